/*
 * Supplies the texts of the live pages' error block, translated at each call.
 */
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { t } from 'i18next'
import type { ComponentProps } from 'react'

export const liveFailureText = () =>
  t(
    'Live landing layout - error - body text',
    'Something went wrong retrieving the live info, please try again. Make sure you have a internet connection.',
  )

/**
 * An empty title also gets the default. The other props are spread last, so a caller can replace
 * the retry text.
 */
export const LiveGenericErrorBlock = ({ title, ...props }: ComponentProps<typeof GenericErrorBlock>) => (
  <GenericErrorBlock
    title={title || t('Live landing layout - error - header text', 'Pretty empty\nin here...')}
    retryText={t('Live landing layout - try again button - button text', 'Try again')}
    {...props}
  />
)
