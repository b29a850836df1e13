import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native'
import { UserProvider } from 'common/backend/UserProvider'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { links } from 'common/platform/links/links'
import {
  navigatePermissionRequestDeepLink,
  navigateToExploreDeepLink,
  navigateToExploreScreen,
  navigateToUrlAfterRehydration,
  orderForOpenTab,
  type ScreenInTab,
} from './NavigationService'
import type { RouteTable } from './RouteTable'
import { uncoverScreens } from './uncoverScreens'

/** The links of one tab: its own path and those of its routes below it. */
export interface TabPathConfig {
  path: string
  initialRouteName: string
  screens: RouteTable
}

interface AppLink {
  url: string
  path: string
  query: Record<string, string>
}

const appPrefix = () => `${settings.app.urlScheme}://`

/** Links that are carried out instead of opened as a screen, by their host. Each tells whether it took the link. */
const urlRouters: Record<string, (link: AppLink) => boolean> = {
  'request-permission': routeAppPermissionsUrl,
  explore: routeExploreUrl,
  profile: routeProfileUrl,
}

function routeAppPermissionsUrl({ url, query }: AppLink) {
  if (!url.includes(`${appPrefix()}request-permission?type=`)) return false
  navigatePermissionRequestDeepLink(query)
  return true
}

function routeExploreUrl({ url, path, query }: AppLink) {
  if (!['search', 'favorites'].some(action => url.includes(`${appPrefix()}explore/${action}`))) return false
  navigateToExploreDeepLink({ ...query, action: path })
  return true
}

/** All but the tab itself needs an account: the sign-in leads on to the screen, with all that the link carries. */
function routeProfileUrl({ url, path }: AppLink) {
  if (UserProvider.isLoggedIn || path.length <= 1) return false
  navigateToExploreScreen('ExploreLogin', { redirectAfterLogin: url.replace(appPrefix(), '') })
  return true
}

function parseAppLink(url: string): AppLink & { host: string } {
  // Only web addresses are parsed alike by every URL parser.
  const { hostname, pathname, searchParams } = new URL(url.replace(/^[^:]+:\/\//, 'https://'))
  return { url, host: hostname, path: pathname, query: Object.fromEntries(searchParams) }
}

export function getLinkingConfig(config: {
  screens: Record<string, TabPathConfig>
}): LinkingOptions<ParamListBase> {
  // A link that comes before there are screens waits for them.
  const stopWaiting = links.subscribe(url => {
    navigateToUrlAfterRehydration(url).catch(logError)
  })

  return {
    prefixes: [appPrefix()],
    config: { screens: pathsOf(config.screens) },
    getStateFromPath: (path, options) => getStateFromPath(withoutSteering(path), options),
    // Of the tabs, which a browser can open in a page of their own.
    getPathFromState: (state, options) =>
      `/?link=${encodeURIComponent(getPathFromState(state, options).replace('/', appPrefix()))}`,
    getActionFromState: (state, options) => {
      const action = getActionFromState(state, options)
      const { name, params } =
        (action as { payload?: { name?: string; params?: ScreenInTab } })?.payload ?? {}
      if (!name || !params) return action
      // A screen that is open already comes back to the front, instead of a copy of it.
      params.pop = true
      return orderForOpenTab(name, params) ?? action
    },
    getInitialURL: getLaunchLink,
    subscribe: listener => {
      stopWaiting()
      return links.subscribe(async url => {
        try {
          const link = parseAppLink(url)
          await uncoverScreens()
          if (!urlRouters[link.host]?.(link)) listener(url)
        } catch {
          // What is no link leads nowhere.
        }
      })
    },
  }
}

let launchLink: Promise<string | null> | undefined

function getLaunchLink() {
  launchLink ??= links.takeLaunchUrl().then(url => (url?.startsWith(settings.app.urlScheme) ? url : null))
  return launchLink
}

/** It has opened its screen at once. Opened again, now that there are screens, it also reaches the routers above. */
export async function reopenLaunchLink() {
  const url = await getLaunchLink()
  launchLink = undefined
  if (url) await links.open(url)
}

/** The navigation library takes parameters of these names as orders. */
const STEERING = ['screen', 'params', 'state', 'initial', 'path', 'pop', 'merge']

function withoutSteering(link: string) {
  const [path = '', ...query] = link.split('?')
  const kept = query
    .join('?')
    .split('&')
    .filter(pair => [...new URLSearchParams(pair).keys()].some(name => !STEERING.includes(name.trim())))
  return kept.length > 0 ? `${path}?${kept.join('&')}` : path
}

function pathsOf(tabs: Record<string, TabPathConfig>): PathConfigMap<ParamListBase> {
  return Object.fromEntries(
    Object.entries(tabs).map(([tab, { path, initialRouteName, screens }]) => [
      tab,
      {
        path,
        initialRouteName,
        screens: Object.fromEntries(
          Object.entries(screens).map(([name, route]) => [name, { path: route.path }]),
        ),
      },
    ]),
  )
}
