import { delay } from 'common/base/delay'
import { navigate, navigateToUrl } from 'common/core/navigation/NavigationService'
import { onboardingStore } from '../onboardingStore'

const TABS_READY = 100

/** Resolves when the tabs have taken the onboarding's place, and can be sent somewhere. */
export async function finishOnboarding() {
  onboardingStore.setAppOnboarded()
  await delay(TABS_READY)
}

export async function finishOnboardingWithLink(link: string) {
  await finishOnboarding()
  navigateToUrl(link)
}

export function openLoginStep() {
  const home = { routeName: 'ExploreLanding' }
  navigate('AppOnboardingLogin', { redirectAfterLogin: home, onSkipLoginDeeplinkUrl: home })
}
