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

/** How long the link that opened the app is kept for a later subscription. */
branch.initSessionTtl = 15_000

export const deepLinks: DeepLinks = {
  subscribe: listener => {
    branch.subscribe(listener)
  },
  getFirstReferringParams: () => branch.getFirstReferringParams(),
  getLatestReferringParams: () => branch.getLatestReferringParams(),
  signOut: () => branch.logout(),
}
