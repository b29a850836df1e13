import { useNavigation } from '@react-navigation/native'
import type { MembershipDefinitionFragment } from 'common/backend/operations.generated'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { ScreenFooterContainer } from 'common/components/layout'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackMembershipApplicationSubmitted } from 'common/features/analytics/membershipTracking'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type Dispatch, type SetStateAction, useState } from 'react'
import { Keyboard } from 'react-native'
import { MembershipFailureModal } from '../results/MembershipFailureModal'
import { useResultModal } from '../results/useResultModal'
import {
  useMembershipClaimCodeWithErrorHandling,
  useMembershipClaimOfflineCodeWithErrorHandling,
  useMembershipSubmiApplicationWithErrorHandling,
} from './activationOperations'
import { activatedText, MembershipActivateSuccessModal } from './MembershipActivateSuccessModal'

interface MembershipActivateFooterProps {
  definition: Pick<MembershipDefinitionFragment, 'id' | 'type' | 'submissionType'>
  code: string
  setCode: Dispatch<SetStateAction<string>>
  formStore: FormStore
  isOffline: boolean
  membershipProgramId: string
  isSending: boolean
  setSending: (isSending: boolean) => void
}

export const MembershipActivateFooter = observer(function MembershipActivateFooter({
  definition: { id, type, submissionType },
  code,
  setCode,
  formStore,
  isOffline,
  membershipProgramId,
  isSending,
  setSending,
}: MembershipActivateFooterProps) {
  const online = useMembershipClaimCodeWithErrorHandling(membershipProgramId, id, code, formStore)
  const offline = useMembershipClaimOfflineCodeWithErrorHandling(membershipProgramId, id, code, formStore)
  const application = useMembershipSubmiApplicationWithErrorHandling(membershipProgramId, id, formStore)

  const navigation = useNavigation()
  const { openModal, failureText, run, closeModal } = useResultModal()
  const [sentCode, setSentCode] = useState('')
  const isCode = submissionType === 'CODE'

  const clearForm = () => {
    formStore.clearValues()
    formStore.setValue('date-range', null)
    // A link may have brought the next one meanwhile.
    setCode(current => (current === code ? '' : current))
  }

  const claim = () => {
    const trimmed = code.trim()
    setSentCode(trimmed)
    return run(trimmed, async () => {
      await (isOffline ? offline.claimOfflineCode() : online.claimCode())
      clearForm()
      return activatedText(trimmed, isOffline)
    })
  }

  const apply = async () => {
    if (submissionType !== 'APPLICATION') return
    if (await application.submitApplication()) trackMembershipApplicationSubmitted(id, type ?? '')
  }

  const send = async () => {
    Keyboard.dismiss()
    setSending(true)
    await (isCode ? claim() : apply())
    setSending(false)
  }

  const clearFormAndModals = () => {
    clearForm()
    closeModal()
  }

  const onSuccessModalHide = () => {
    closeModal()
    // The receipt of a purchase may have come to lie on the form, and a link may have brought it the next code.
    if (!isOffline && !code && navigation.isFocused()) navigateBack()
  }

  return (
    <ScreenFooterContainer>
      <FullWidthButton loading={isSending} disabled={!formStore.valuesOk || (isCode && !code)} onPress={send}>
        {isCode
          ? t('Membership - Activate - Code submit button text', 'Activate')
          : t('Membership - Activate - Application submit button text', 'Submit your application')}
      </FullWidthButton>
      <MembershipActivateSuccessModal
        isVisible={openModal === 'success'}
        hideModal={onSuccessModalHide}
        onPress={closeModal}
        activationCode={sentCode}
        codeClaimResponse={
          isOffline
            ? offline.claimOfflineCodeResponse?.adminMembershipClaimCodeOffline
            : online.claimCodeResponse?.membershipClaimCode
        }
        isOffline={isOffline}
      />
      {failureText !== undefined && (
        <MembershipFailureModal
          isVisible={openModal === 'failure'}
          hideModal={closeModal}
          errorMessage={failureText}
          subtitle={`${t(
            'Membership Admin - Activate Success Modal - Error subtitle',
            'An error occurred activating membership code:',
          )}\n${sentCode}`}
          buttonText={t('Membership Admin - Activate Success Modal - Activated', 'Activate a new guest card')}
          onPress={isOffline ? clearFormAndModals : undefined}
        />
      )}
    </ScreenFooterContainer>
  )
})
