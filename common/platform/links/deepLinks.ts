import { delayAtMost } from 'common/base/delay'
import { settings } from 'common/base/settings/settings'
import { hasServiceKey } from 'common/platform/services/hasServiceKey'
import branch from 'react-native-branch'

export interface LinkReport {
  error?: string | null
  params?: Record<string, unknown>
}

/** The service that finds out which link brought the guest here, even through the app's installation. */
export interface DeepLinks {
  subscribe(listener: (report: LinkReport) => void): void
  getFirstReferringParams(): Promise<Record<string, unknown> | null>
  getLatestReferringParams(): Promise<Record<string, unknown> | null>
  signOut(): void
}

const service = hasServiceKey('The deep-link service', settings.services.branch.key) ? branch : undefined
/** How long the link that opened the app is kept for a later subscription. */
if (service) service.initSessionTtl = 15_000

// A fresh installation knows of no link until the service has looked it up, which ends in the first report.
let hearFirstReport: () => void
const firstReport = new Promise<void>(resolve => {
  hearFirstReport = resolve
})
const LONGEST_LOOK_UP = 3000

export const deepLinks: DeepLinks = {
  subscribe: listener => {
    service?.subscribe(report => {
      hearFirstReport()
      listener(report)
    })
  },
  getFirstReferringParams: async () => {
    if (!service) return null
    await delayAtMost(firstReport, LONGEST_LOOK_UP)
    return (await service.getFirstReferringParams()) ?? null
  },
  getLatestReferringParams: async () => (await service?.getLatestReferringParams()) ?? null,
  signOut: () => service?.logout(),
}
