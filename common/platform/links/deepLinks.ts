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

export const deepLinks: DeepLinks = {
  subscribe: listener => {
    service?.subscribe(listener)
  },
  getFirstReferringParams: async () => (await service?.getFirstReferringParams()) ?? null,
  getLatestReferringParams: async () => (await service?.getLatestReferringParams()) ?? null,
  signOut: () => service?.logout(),
}
