import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { t } from 'i18next'

export const ShopLoadFailure = ({ text, onRetry }: { text?: string; onRetry?: () => void }) => (
  <GenericErrorBlock
    backgroundColor="appBackgroundColor"
    text={
      text ??
      t(
        'Shop - Loading failed - text',
        'The shop could not be loaded. Please check your internet connection and try again.',
      )
    }
    onRetryPress={onRetry}
  />
)
