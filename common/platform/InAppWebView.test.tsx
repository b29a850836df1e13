/*
 * Renders the phone's InAppWebView on the package's real JavaScript, with only its native module
 * and native view replaced. Events fired at that view play the phone. The outcome is read from the
 * decision given to the native module, the script sent into the page, the calls to Linking and the
 * callbacks. The cases cover which addresses stay in the page, open an app or are refused, and how
 * a page that ended or failed is loaded anew.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Linking, View } from 'react-native'
import NativeWebView from 'react-native-webview/lib/RNCWebViewNativeComponent'
import { InAppWebView } from './InAppWebView'

// The package itself, down to where the phone begins.
jest.mock('react-native-webview', () => jest.requireActual('react-native-webview'))
const mockDecide = jest.fn()
const mockRunInPage = jest.fn()
// The factory can run during the imports, before the constants above have a value, so the arrow
// looks the mock up only when called.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  shouldStartLoadWithLockIdentifier: (...decision: unknown[]) => mockDecide(...decision),
}))
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: class extends require('react').Component {
    render = () => null
  },
  Commands: { injectJavaScript: (_view: unknown, script: string) => mockRunInPage(script) },
}))

const openURL = jest.spyOn(Linking, 'openURL')
const canOpenURL = jest.spyOn(Linking, 'canOpenURL')
const onMissingApp = jest.fn()

/** The page wants to go to the address: whether it may, as the phone hears it. */
function go(url: string) {
  const view = render(
    <InAppWebView
      uri="https://pay.example/7"
      onLoadEnd={() => {}}
      renderError={() => <></>}
      onMissingApp={onMissingApp}
    />,
  ).UNSAFE_getByType(NativeWebView)
  fireEvent(view, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } })
  // The first argument of the decision says whether the load may start.
  return mockDecide.mock.lastCall?.[0]
}

beforeEach(() => {
  // Clearing forgets calls but keeps implementations, so both answers are set again here.
  // Otherwise the rejection of one test would reach the next.
  jest.clearAllMocks()
  canOpenURL.mockResolvedValue(false)
  openURL.mockResolvedValue(true)
})

const details =
  ';scheme=wallet;package=app.wallet;S.browser_fallback_url=https%3A%2F%2Fpay.example%2Fcode%3Fid%3D7;end'

test.each([
  ['wallet://pay/7', 'wallet://pay/7'],
  [`intent://pay/7?a=b#Intent${details}`, 'wallet://pay/7?a=b'],
  ['intent:wallet:7#Intent;package=app.wallet;end', 'wallet:7'],
  ['tel:+41815550123', 'tel:+41815550123'],
])('a page opens an app by %s, which is not asked for first', (link, opened) => {
  expect(go(link)).toBe(false)
  // The link is opened before openApp first waits, so the call is there as soon as go returns.
  expect(openURL.mock.calls).toEqual([[opened]])
  expect(canOpenURL).not.toHaveBeenCalled()
})

test.each(['https://pay.example/8', 'about:srcdoc'])('a page goes on to %s by itself', url => {
  expect(go(url)).toBe(true)
  expect(openURL).not.toHaveBeenCalled()
})

test.each([
  'javascript:alert(1)',
  'data:text/html,x',
  'File:///data/app',
  'content://contacts',
  'talverobeta:profile',
  'intent://profile#Intent;scheme=TalveroBeta;end',
])('a page gets nowhere with %s', url => {
  expect(go(url)).toBe(false)
  expect(openURL).not.toHaveBeenCalled()
  expect(onMissingApp).not.toHaveBeenCalled()
})

test('without the app the guest is told, or sees the page that is meant for them', async () => {
  openURL.mockRejectedValue(new Error('No app'))
  go('wallet://pay/7')
  await waitFor(() => expect(onMissingApp).toHaveBeenCalledTimes(1))

  go(`intent://pay/7#Intent${details}`)
  await waitFor(() =>
    expect(mockRunInPage).toHaveBeenCalledWith('location.assign("https://pay.example/code?id=7")'),
  )
  // Still the one call from the first link: a fallback page takes the place of the notice.
  expect(onMissingApp).toHaveBeenCalledTimes(1)
})

/** On Android and on iPhones. */
test.each(['renderProcessGone', 'contentProcessDidTerminate'])(
  'a page after its %s is asked for anew',
  end => {
    const onLoadAgain = jest.fn()
    render(
      <InAppWebView
        uri="https://pay.example/7"
        onLoadEnd={() => {}}
        onLoadAgain={onLoadAgain}
        renderError={() => <></>}
      />,
    )
    const ended = screen.UNSAFE_getByType(NativeWebView)
    fireEvent(ended, end, { nativeEvent: {} })

    // A new key mounts another native view, where a mere reload would have kept this instance.
    expect(screen.UNSAFE_getByType(NativeWebView).instance).not.toBe(ended.instance)
    expect(onLoadAgain).toHaveBeenCalledTimes(1)
  },
)

test('a page that did not come has no title, and is asked for anew', () => {
  const onLoadEnd = jest.fn()
  render(
    <InAppWebView
      uri="https://pay.example/7"
      onLoadEnd={onLoadEnd}
      renderError={(description, retry) => <View testID={description} onTouchEnd={retry} />}
    />,
  )
  const failed = screen.UNSAFE_getByType(NativeWebView)
  // Android says this first, and then of which failure.
  fireEvent(failed, 'loadingFinish', { nativeEvent: { title: 'Webpage not available' } })
  fireEvent(failed, 'loadingError', {
    nativeEvent: { description: 'No network' },
    // The package's error handler calls both of these, and shows the error view only if the
    // default was not prevented.
    persist() {},
    isDefaultPrevented: () => false,
  })
  // The first event reported the title of the phone's own error page, so the empty one has to come
  // last.
  expect(onLoadEnd).toHaveBeenLastCalledWith('')
  fireEvent(screen.getByTestId('No network'), 'touchEnd')

  expect(screen.queryByTestId('No network')).toBeNull()
  expect(screen.UNSAFE_getByType(NativeWebView).instance).not.toBe(failed.instance)
})
