import {
  CommonActions,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native'
import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { onRehydratedHandler } from 'common/core/stores/hydration'
import { links } from 'common/platform/links/links'
import {
  type ExploreDeepLinkParams,
  type ExploreDeepLinkStore,
  routeExploreDeepLink,
} from './exploreDeepLink'
import {
  type PermissionDeepLinkParams,
  type PermissionDeepLinkStore,
  routeAppPermissionDeeplink,
} from './permissionDeepLink'
import type { ScreenName } from './RouteTable'

type Navigator = Pick<
  NavigationContainerRef<ParamListBase>,
  'canGoBack' | 'dispatch' | 'getRootState' | 'goBack'
>
type Params = object

/** Where the guest goes after signing in. Links carry only texts, so a record is always the app's own wish. */
type RedirectTarget = string | { routeName?: ScreenName; params?: Params; url?: string }

let navigator: Navigator | undefined
let exploreStore: ExploreDeepLinkStore | undefined
let settingsStore: PermissionDeepLinkStore | undefined

export function setTopLevelNavigator(handle: Navigator) {
  navigator = handle
}

export function setNavigatorExploreStoreRef(store: ExploreDeepLinkStore) {
  exploreStore = store
}

export function setNavigatorSettingsStoreRef(store: PermissionDeepLinkStore) {
  settingsStore = store
}

/** Goes back to the route where it is in the stack already. */
export function navigate(name: ScreenName, params: Params = {}) {
  navigator?.dispatch(CommonActions.navigate(name, { ...params }, { pop: true }))
}

/** False on the first screen, from which no way leads back. */
export function navigateBack() {
  if (!navigator?.canGoBack()) return false
  navigator.goBack()
  return true
}

export function popToTop() {
  if (navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop())
}

/** Of the tab in which the screen is open, whichever tab is in front. */
export function popToTopFrom(screen: ScreenName) {
  const stack = navigator
    ?.getRootState()
    ?.routes.find(({ state }) => state?.routes.some(({ name }) => name === screen))?.state
  if (stack?.index) navigator?.dispatch({ ...StackActions.popToTop(), target: stack.key })
}

export interface ScreenInTab {
  screen?: string
  params?: Params
  path?: string
  pop?: boolean
}

/** An order for the tab's own stack, if the tab is open: one that the tab hands down draws both of them twice. */
export function orderForOpenTab(tab: string, { screen, params, path }: ScreenInTab) {
  const tabs = navigator?.getRootState()
  const open = tabs?.routes[tabs.index]
  if (!screen || open?.name !== tab || !open.state?.routeNames?.includes(screen)) return undefined
  return {
    type: 'NAVIGATE',
    payload: { name: screen, params, path, pop: true },
    target: open.state.key,
  } as const
}

const navigateInTab =
  <Screen extends ScreenName>(tab: ScreenName) =>
  (screen: Screen, params: Params = {}) => {
    const order = orderForOpenTab(tab, { screen, params })
    if (order) navigator?.dispatch(order)
    // A tab that was never open gets its first screen below, so that the way back stays in it.
    else navigate(tab, { screen, params, pop: true, initial: false })
  }

export const navigateToExploreScreen = navigateInTab<keyof ReactNavigation.ExploreTab>('Explore')
export const navigateToLiveScreen = navigateInTab<keyof ReactNavigation.LiveTab>('Live')
export const navigateToProfileScreen = navigateInTab<keyof ReactNavigation.ProfileTab>('Profile')
export const navigateToTransportTimetableScreen = navigate
export const navigateToUniversalShopScreen = navigate
export const navigateToShopScreen = navigate
export const navigateToLoyaltyShopScreen = navigate

/** Opens the route anew, also when it is in the stack already. */
export function pushScreen(name: ScreenName, id: string) {
  navigator?.dispatch(StackActions.push(name, { id }))
}

export const isWebUrl = (text: string) => /^https?:\/\//.test(text)

/** Web, phone and mail links leave the app; all others come back to it as links of its own scheme. */
export function navigateToUrl(link: string) {
  const url = /^(https?:\/\/|tel:|mailto:)/.test(link) ? link : toAppLink(link)
  links.open(url).catch(logError)
  return true
}

/** Whatever the text is, what comes back names a place in the app. */
export function toAppLink(link: string) {
  const path = link.replace(/^([a-z0-9]+:\/\/|\/)/, '')
  return `${settings.app.urlScheme}://${path}`
}

const SCREENS_READY = 750

/** For links that may arrive while the app starts. */
export async function navigateToUrlAfterRehydration(link: string) {
  await onRehydratedHandler()
  await delay(SCREENS_READY)
  return navigateToUrl(link)
}

/** A link from outside may name a place in the app and nothing else. */
export function handleAuthRedirectScreenNavigation(target?: RedirectTarget) {
  if (typeof target === 'string') {
    if (target) links.open(toAppLink(target)).catch(logError)
  } else if (target?.url) {
    navigateToUrl(target.url)
  } else if (target?.routeName) {
    navigate(target.routeName, target.params)
  }
}

export function navigateToExploreDeepLink(params?: ExploreDeepLinkParams) {
  return params && exploreStore ? routeExploreDeepLink(exploreStore, params) : undefined
}

export function navigatePermissionRequestDeepLink(params?: PermissionDeepLinkParams) {
  if (params && settingsStore) routeAppPermissionDeeplink(settingsStore, params)
}
