import { OfflineFloatingBanner } from 'common/components/blocks/OfflineFloatingBanner'
import { BackgroundContainer } from 'common/components/layout'
import { t } from 'i18next'
import type { ReactNode } from 'react'

/** For the pages of the destination and its mountains, and what they lead to. */
export const LIVE_POLL_INTERVAL = 120_000

/** Says under everything live that there is no internet to keep it so. */
export const LiveScreen = ({ children }: { children: ReactNode }) => (
  <BackgroundContainer>
    {children}
    <OfflineFloatingBanner
      message={t(
        'Offline Banner Live - banner text',
        'You are currently offline, we could not update your feed.',
      )}
    />
  </BackgroundContainer>
)
