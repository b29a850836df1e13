import { OfflineFloatingBanner } from 'common/components/blocks/OfflineFloatingBanner'
import { BackgroundContainer } from 'common/components/layout'
import { t } from 'i18next'
import type { ReactNode } from 'react'

/** Says over everything live that there is no internet to keep it so. */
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
