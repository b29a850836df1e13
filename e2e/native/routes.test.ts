/*
 * Opens the app's links one after another and checks that each leads to its route without the text
 * for a screen that failed. visit does this for a single link, and visitAllRoutes feeds it the
 * routes that the app itself lists, first signed out and then signed in. The last test leaves the
 * links aside and presses its way from the shop to the payment page.
 */
import { fireEvent, screen } from '@testing-library/react-native/pure'
import { screenLinks } from '../screenLinks'
import {
  currentRoute,
  fill,
  find,
  openLink,
  press,
  pressInDialog,
  routesOfApp,
  settled,
  startNativeApp,
  until,
} from './nativeApp'

startNativeApp()

async function visit(link: string, isReached: () => void) {
  openLink(link)
  // The error of until would not tell which link was open, so it gives way to one that names the
  // link and the route reached.
  await until(isReached).catch(() => Promise.reject(new Error(`${link} leads to ${currentRoute()?.name}`)))
  await settled()
  // The link stands in both arrays just so that a failed comparison prints it.
  expect([link, screen.queryByText(/could not be shown/)]).toEqual([link, null])
}

/** Each route, with parameters that name nothing. */
async function visitAllRoutes(isOpen: (link: string) => boolean) {
  const routes = routesOfApp()
  // An empty list would let the loop below pass without a single visit.
  expect(routes.length).toBeGreaterThan(60)
  for (const { name, path } of routes) {
    const link = path.replace(/:\w+/g, 'nothing')
    // Where isOpen says no, the route's name is not compared, but the screen must still draw.
    await visit(link, () => isOpen(link) && expect(currentRoute()?.name).toBe(name))
  }
}

test('every route draws for a guest who is signed out', async () => {
  await press('Log in now')
  await press('Skip')
  await find('Hiking')

  await visitAllRoutes(link => !link.startsWith('profile/'))
  openLink('explore/favorites')
  await find('Log in to see your favorites.')
})

test('and for one who has signed in', async () => {
  openLink('profile')
  await press('Log in now')
  await fill('E-mail', 'guest@talvero.example')
  fireEvent(await fill('Password', 'mountains'), 'submitEditing')
  await find('Transactions')

  await visitAllRoutes(link => !link.includes('/login/'))
})

test('and with something to show', async () => {
  for (const link of screenLinks) {
    const before = currentRoute()
    // Search links may stay on the route where the app already is.
    await visit(link, () => link.includes('/search?') || expect(currentRoute()).not.toEqual(before))
  }
})

test('a purchase gets as far as the page of the payment partner', async () => {
  openLink('shop')
  await press('Mountain railways')
  await press('Lift card')
  await press('Select Rides')
  await press('10 rides')
  await press('SAVE')
  await find('CHF 65.00')
  await press('ADD TO CART')
  await press('CHECKOUT')
  await find(/Seeweg 4/)
  fireEvent.press(await until(() => screen.getByTestId('terms')))
  await press('CONFIRM & PAY')
  await pressInDialog('Buy now')

  await until(() => expect(screen.UNSAFE_getByType('WebView' as never).props.source.uri).toContain('/pay/'))
})
