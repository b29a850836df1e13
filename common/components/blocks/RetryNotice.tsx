import { logError } from 'common/base/logger'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { Block, CenteredContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

interface RetryButtonProps {
  /** Whether it worked shows on the screen, so a rejection is only logged. */
  onRetry: () => unknown
}

interface RetryNoticeProps extends RetryButtonProps {
  text: string
}

/** Says in a line what did not load, on a screen that is of use without it. */
export const RetryNotice = ({ text, onRetry }: RetryNoticeProps) => (
  <CenteredContainer marginTop="std" paddingHorizontal="small">
    <Block marginBottom="tiny">
      <Body.std role="alert" textAlign="center">
        {text}
      </Body.std>
    </Block>
    <RetryButton onRetry={onRetry} />
  </CenteredContainer>
)

export const RetryButton = ({ onRetry }: RetryButtonProps) => (
  <LinkButton
    text={t('Generic error block - try again button - button text', 'Try again')}
    onPress={() => Promise.resolve(onRetry()).catch(logError)}
  />
)
