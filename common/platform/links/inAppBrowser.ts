import { logError } from 'common/base/logger'
import { platformName } from 'common/platform/device'
import * as WebBrowser from 'expo-web-browser'
import { links } from './links'

/** The system's browser, shown over the app. */
interface InAppBrowser {
  isAvailable(): Promise<boolean>
  /** A private session that ends at the redirect address; gives the whole address, or none when the guest left. */
  openAuthSession(url: string, redirectUrl: string): Promise<string | undefined>
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () =>
    platformName !== 'android' ||
    (await WebBrowser.getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  openAuthSession: async (url, redirectUrl) => {
    const result = await WebBrowser.openAuthSessionAsync(url, redirectUrl, {
      showTitle: false,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
      preferEphemeralSession: true,
    })
    return result.type === 'success' ? result.url : undefined
  },
}

export async function openWithSystemBrowser(url: string) {
  await links.open(url)
  logError(new Error('The in-app browser is not available; the system opener was used'))
}
