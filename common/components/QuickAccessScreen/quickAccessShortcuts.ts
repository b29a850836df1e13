import type { QuickAccessHeaderButton } from 'common/core/global/QuickAccessHeaderStore'
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'

/** Two shortcuts may share a label. */
export const shortcutKey = ({ text }: QuickAccessHeaderButton, position: number) => `${position} ${text}`

/** The tabs whose shortcuts the tracking plan knows. */
const quickAccessButtonId = {
  live: 'live_quick_access',
  shop: 'shop_quick_access',
  explore: 'explore_quick_access',
  play: 'play_quick_access',
} as const

interface ShortcutClick {
  buttonId: (typeof quickAccessButtonId)[keyof typeof quickAccessButtonId]
  cmsId: string
}

let reportClick = (_click: ShortcutClick) => {}

/** Analytics is a feature, so it tells this shared screen how to report a click. */
export function setShortcutClickReporter(reporter: typeof reportClick) {
  reportClick = reporter
}

export function openShortcut(button: QuickAccessHeaderButton, tabId: string, isLoggedIn: boolean) {
  if (button.requiresLogin && !isLoggedIn) {
    navigateToExploreScreen('ExploreLogin', { redirectAfterLogin: { url: button.deeplinkUrl } })
    return
  }
  navigateToUrl(button.deeplinkUrl)
  const buttonId = quickAccessButtonId[tabId as keyof typeof quickAccessButtonId]
  if (button.analyticsId && buttonId) reportClick({ buttonId, cmsId: button.analyticsId })
}
