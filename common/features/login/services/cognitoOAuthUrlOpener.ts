import { logError } from 'common/base/logger'
import { AppStateService } from 'common/platform/AppStateService'
import { platformName } from 'common/platform/device'
import { inAppBrowser, openWithSystemBrowser } from 'common/platform/links/inAppBrowser'
import { links } from 'common/platform/links/links'

/** The link that brings the guest back may arrive a moment after the guest. */
const WAIT_FOR_REDIRECT = 1000

/** Shows a hosted sign-in page and gives the address that completes the sign-in, if any. Never rejects. */
export async function cognitoOAuthUrlOpener(url: string, redirectUrl: string) {
  try {
    const isAppleOnAndroid =
      platformName === 'android' && /[?&]identity_provider=SignInWithApple(&|$)/.test(url)
    if (isAppleOnAndroid || !(await inAppBrowser.isAvailable())) return await signInOutside(url, redirectUrl)
    return await inAppBrowser.openAuthSession(url, redirectUrl)
  } catch (error) {
    logError(error)
    return undefined
  }
}

function signInOutside(url: string, redirectUrl: string) {
  let stopListening = () => {}
  return new Promise<string | undefined>((resolve, reject) => {
    const unsubscribe = links.subscribe(link => link.startsWith(redirectUrl) && resolve(link))
    const giveUp = () => setTimeout(() => resolve(undefined), WAIT_FOR_REDIRECT)
    AppStateService.addOnResumeListener(giveUp)
    stopListening = () => {
      unsubscribe()
      AppStateService.removeOnResumeListener(giveUp)
    }
    openWithSystemBrowser(url).catch(reject)
  }).finally(() => stopListening())
}
