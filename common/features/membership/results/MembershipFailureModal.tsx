/*
 * Shows a failed operation by filling ResultView with an error message, either as a bare view or
 * inside a full-screen modal that passes its hideModal on as onClose.
 */
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { ResultView } from './ResultView'

interface FailureViewProps {
  errorMessage: string
  subtitle?: string
  buttonText?: string
  onPress?: () => void
}

export const MembershipFailureBody = ({ errorMessage }: { errorMessage: string }) => (
  <Body.lrg color="primary" textAlign="center">
    {errorMessage}
  </Body.lrg>
)

/**
 * A missing subtitle falls back to the general text, whereas an empty one is kept. The button text
 * and its handler go through to ResultView, which shows no button without a handler.
 */
export function FailureView({ errorMessage, subtitle, ...view }: FailureViewProps & { onClose: () => void }) {
  return (
    <ResultView
      {...view}
      isSuccess={false}
      title={t('Membership Admin - Failure Modal - Title', 'Oops!')}
      subTitle={subtitle ?? t('Membership Admin - Failure Modal - Subtitle', 'Something went wrong.')}
    >
      <MembershipFailureBody errorMessage={errorMessage} />
    </ResultView>
  )
}

interface MembershipFailureModalProps extends FailureViewProps {
  isVisible?: boolean
  hideModal: () => void
}

export function MembershipFailureModal({
  isVisible = true,
  hideModal,
  ...view
}: MembershipFailureModalProps) {
  return (
    <FullScreenModal isVisible={isVisible}>
      <FailureView {...view} onClose={hideModal} />
    </FullScreenModal>
  )
}
