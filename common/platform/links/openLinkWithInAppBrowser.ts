import { logError } from 'common/base/logger'
import { platformName } from 'common/platform/device'
import * as WebBrowser from 'expo-web-browser'
import { inAppBrowser, openWithSystemBrowser } from './inAppBrowser'

/** Ends when an iPhone's guest has closed the page, on Android at once. Never rejects. */
export async function openLinkWithInAppBrowser(url: string) {
  try {
    if (!(await inAppBrowser.isAvailable())) return await openWithSystemBrowser(url)
    await WebBrowser.openBrowserAsync(url, {
      presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
      showTitle: true,
      toolbarColor: 'black',
      secondaryToolbarColor: 'black',
      controlsColor: 'white',
      dismissButtonStyle: 'close',
      // One name for two things: hiding the address on Android, shrinking the whole bar on iOS.
      enableBarCollapsing: platformName === 'android',
      enableDefaultShareMenuItem: true,
      readerMode: false,
      showInRecents: true,
    })
  } catch (error) {
    logError(error)
  }
}

/** Nothing on Android, where the page has a window of its own. */
export async function closeInAppBrowser() {
  await WebBrowser.dismissBrowser()?.catch(logError)
}
