import { delayAtMost } from 'common/base/delay'
import { settings } from 'common/base/settings/settings'
import { hasServiceKey } from 'common/platform/services/hasServiceKey'
import { hasRestartedItself } from 'common/platform/start/restartApp'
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

// A fresh installation knows of no link until the service has looked it up, which ends in the first report.
let hearFirstReport: () => void
const firstReport = new Promise<void>(resolve => {
  hearFirstReport = resolve
})
const LONGEST_LOOK_UP = 3000

export const deepLinks: DeepLinks = {
  subscribe: listener => {
    service?.subscribe(async report => {
      hearFirstReport()
      // Until the app ends, the service hands the report of its start to each new subscriber.
      if (report.params?.['+rn_cached_initial_event'] && (await hasRestartedItself())) return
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
