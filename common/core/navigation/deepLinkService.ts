import { logError, logInfo } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { deepLinks } from 'common/platform/links/deepLinks'
import { navigateToUrlAfterRehydration, toAppLink } from './NavigationService'

type LinkParams = Record<string, unknown> | null | undefined

deepLinks.subscribe(({ error, params }) => {
  if (error) {
    logError(new Error(error))
    return
  }
  // Links of the app's own scheme come by themselves.
  if (!params || params['+non_branch_link'] || !params['+clicked_branch_link']) return
  const link = toLink(params)
  if (!link) return
  // The query may hold a code that only this guest should know.
  logInfo(`BRANCH: ${link.replace(/\?.*/, '')}`)
  navigateToUrlAfterRehydration(link).catch(logError)
})

function toLink(params: LinkParams) {
  const code = params?.activationCode
  if (typeof params?.$deeplink_path !== 'string') return null
  // Anybody can make such a link, so it leads nowhere but into the app.
  const path = toAppLink(params.$deeplink_path)
  if (typeof code !== 'string') return path
  return `${path}${path.includes('?') ? '&' : '?'}activationCode=${encodeURIComponent(code)}`
}

/** The link that led to the installation of the app, if one did. */
export async function getFirstReferringParamsBranchDeeplink() {
  try {
    return toLink(await deepLinks.getFirstReferringParams())
  } catch (error) {
    showToastLongCenter(error as Error)
    return null
  }
}

export const getLatestReferringParamsBranchDeeplink = async () =>
  toLink(await deepLinks.getLatestReferringParams())
