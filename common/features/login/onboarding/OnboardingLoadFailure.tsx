import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { t } from 'i18next'

/** In place of what a step offers; the guest can go on without it. */
export const OnboardingLoadFailure = ({ refetch }: { refetch: () => Promise<unknown> }) => (
  <RetryNotice
    text={t('Onboarding - Not loaded', 'This could not be loaded. Please check your internet connection.')}
    onRetry={refetch}
  />
)
