import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { t } from 'i18next'

export const ShopLoadFailure = ({ onRetry }: { onRetry?: () => void }) => (
  <GenericErrorBlock
    backgroundColor="appBackgroundColor"
    text={t(
      'Shop - Loading failed - text',
      'The shop could not be loaded. Please check your internet connection and try again.',
    )}
    onRetryPress={onRetry}
  />
)
