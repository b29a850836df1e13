/*
 * Plays the part of the deep-link service in a browser: subscribers hear the reports made from the
 * console, and both questions for a link's parameters answer null.
 */
import { playableByConsole } from 'common/platform/windowDevice'
import type { DeepLinks, LinkReport } from './deepLinks'

// `window.device.reportLink({ params: { '+clicked_branch_link': true, $deeplink_path: 'live' } })`
const listeners = new Set<(report: LinkReport) => void>()

playableByConsole({
  reportLink: (report: LinkReport) => {
    for (const listener of listeners) listener(report)
  },
})

export const deepLinks: DeepLinks = {
  subscribe: listener => {
    listeners.add(listener)
  },
  getFirstReferringParams: async () => null,
  getLatestReferringParams: async () => null,
  signOut: () => {},
}
