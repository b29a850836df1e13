/*
 * Checks where links that lead out of the app end up: in another app, in the phone's browser or in
 * the browser over the app. onPhone sets the platform and whether an app is installed, and has to
 * run first in a test, as it also renews the openURL spy. The last test follows the closers that
 * openWebsite and a modal share through uncoverScreens.
 */
import { dismissBrowser, openBrowserAsync, type WebBrowserResult } from 'expo-web-browser'
import { Linking } from 'react-native'
import { callPOI, openMapDirectionsLink, openWebsite, openYoutubeLink } from './outsideLinks'
import { onLinkFollowed, uncoverScreens } from './uncoverScreens'

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * names begin with "mock".
 */
let mockPlatform = 'ios'
jest.mock('common/platform/device', () => ({
  // A getter, so that a platform set after the import still counts.
  get platformName() {
    return mockPlatform
  },
}))
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: jest.fn(),
  dismissBrowser: jest.fn(async () => {}),
  getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['a browser'] }),
  WebBrowserPresentationStyle: {},
}))
jest.mock('common/platform/links/ownLinks', () => ({ ownLinks: { includes: () => false } }))

const openURL = jest.spyOn(Linking, 'openURL')

function onPhone(platform: string, hasApp = true) {
  mockPlatform = platform
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasApp)
  // The reset also drops a rejection left by an earlier test.
  openURL.mockReset().mockResolvedValue(true)
}
const opened = () => openURL.mock.calls.map(([url]) => url)

// Android gets the web address even with the app installed, because openLink asks for an app on
// iOS only.
test.each([
  ['ios', true, /^comgooglemapsurl:.*\?api=1&query=46\.5,9\.8$/],
  ['ios', false, /^https:.*\?api=1&query=46\.5,9\.8$/],
  ['android', true, /^https:.*\?api=1&query=46\.5,9\.8$/],
])('directions on %s, map app installed: %s', async (platform, hasApp, link) => {
  onPhone(platform, hasApp)
  await openMapDirectionsLink(46.5, 9.8)
  expect(opened()).toEqual([expect.stringMatching(link)])
})

test('a link that cannot be opened fails nobody', async () => {
  onPhone('ios')
  openURL.mockRejectedValue(new Error('Declined'))
  await expect(openMapDirectionsLink(46.5, 9.8)).resolves.toBeUndefined()
})

// The id ends at "?", "&" or "#", so "?t=3" and "&list=1" fall away. Twelve characters are no id,
// and the address is then opened as it stands.
test.each([
  ['https://youtu.be/abcdefghijk?t=3', true],
  ['https://www.youtube.com/watch?v=abcdefghijk&list=1', true],
  ['https://www.youtube.com/embed/abcdefghijk', true],
  ['https://www.youtube.com/watch?v=abcdefghijkl', false],
])('%s opens in the video app: %s', async (address, inApp) => {
  onPhone('ios')
  await openYoutubeLink(address)
  expect(opened()).toEqual([inApp ? 'youtube://www.youtube.com/watch?v=abcdefghijk' : address])
})

test.each([
  ['ios', 'telprompt:+41815550123'],
  ['android', 'tel:+41815550123'],
])('%s dials a place without its trunk zero', (platform, link) => {
  onPhone(platform)
  callPOI('+41 (0)81 555 01 23')
  expect(opened()).toEqual([link])
})

test('a website opens in the browser that lies over the app, and a script nowhere', async () => {
  onPhone('android')
  for (const address of ['javascript:alert(1)', 'www.hotel.example']) openWebsite(address)
  // openWebsite returns nothing to wait for, so pending promises get a turn here.
  await new Promise(setImmediate)

  expect(jest.mocked(openBrowserAsync).mock.calls.map(([url]) => url)).toEqual(['https://www.hotel.example'])
  expect(opened()).toEqual([])
})

test("a link or a message that opens a screen closes the iPhone's page above it, then the modal below", async () => {
  onPhone('ios')
  const order: string[] = []
  // Registered before the page, and uncoverScreens goes backwards: the page closes first.
  const leaveModal = onLinkFollowed(() => order.push('modal'))
  jest.mocked(dismissBrowser).mockImplementationOnce(async () => {
    // Closing takes a turn, so the order holds only if uncoverScreens awaits each closer.
    await new Promise(setImmediate)
    order.push('page')
    return { type: 'dismiss' } as never
  })
  let close = (_result?: unknown) => {}
  // Stays pending like a page that is still open, which keeps its closer registered until close is
  // called.
  jest.mocked(openBrowserAsync).mockReturnValue(
    new Promise<WebBrowserResult>(resolve => {
      close = resolve as typeof close
    }),
  )
  openWebsite('https://hotel.example')
  await uncoverScreens()
  expect(order).toEqual(['page', 'modal'])
  leaveModal()

  close()
  await new Promise(setImmediate)
  // The page has ended and taken its closer out of the set, so nothing is dismissed a second time.
  await uncoverScreens()
  expect(dismissBrowser).toHaveBeenCalledTimes(1)
})
