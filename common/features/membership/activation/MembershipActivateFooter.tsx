import { useReactiveVar } from '@apollo/client'
import { useNavigation } from '@react-navigation/native'
import type { MembershipDefinitionFragment } from 'common/backend/operations.generated'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { ScreenFooterContainer } from 'common/components/layout'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackMembershipApplicationSubmitted } from 'common/features/analytics/membershipTracking'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { MembershipFailureModal } from '../results/MembershipFailureModal'
import { membershipActivateCodeVar } from './activationCode'
import {
  useMembershipClaimCodeWithErrorHandling,
  useMembershipClaimOfflineCodeWithErrorHandling,
  useMembershipSubmiApplicationWithErrorHandling,
} from './activationOperations'
import { MembershipActivateSuccessModal } from './MembershipActivateSuccessModal'

interface MembershipActivateFooterProps {
  definition: Pick<MembershipDefinitionFragment, 'id' | 'type' | 'submissionType'>
  formStore: FormStore
  isOffline: boolean
  membershipProgramId: string
}

export const MembershipActivateFooter = observer(function MembershipActivateFooter({
  definition: { id, type, submissionType },
  formStore,
  isOffline,
  membershipProgramId,
}: MembershipActivateFooterProps) {
  const code = useReactiveVar(membershipActivateCodeVar)
  const online = useMembershipClaimCodeWithErrorHandling(membershipProgramId, id, code, formStore)
  const offline = useMembershipClaimOfflineCodeWithErrorHandling(membershipProgramId, id, code, formStore)
  const application = useMembershipSubmiApplicationWithErrorHandling(membershipProgramId, id, formStore)

  const navigation = useNavigation()
  const [openModal, setOpenModal] = useState<'success' | 'failure'>()
  // Both stay while their modal slides out.
  const [claimedCode, setClaimedCode] = useState('')
  const [failureText, setFailureText] = useState<string>()
  const isCode = submissionType === 'CODE'

  const claim = async () => {
    try {
      await (isOffline ? offline.claimOfflineCode() : online.claimCode())
      setClaimedCode(code)
      setOpenModal('success')
    } catch (error) {
      setFailureText((error as Error).message)
      setOpenModal('failure')
    }
  }

  const apply = async () => {
    if (submissionType !== 'APPLICATION') return
    if (await application.submitApplication()) trackMembershipApplicationSubmitted(id, type ?? '')
  }

  const clearCodeAndModals = () => {
    membershipActivateCodeVar('')
    setOpenModal(undefined)
  }

  const clearFormAndModals = () => {
    formStore.clearValues()
    formStore.setValue('date-range', null)
    clearCodeAndModals()
  }

  const onSuccessModalHide = () => {
    clearFormAndModals()
    // The receipt of a purchase may have come to lie on the form.
    if (!isOffline && navigation.isFocused()) navigateBack()
  }

  return (
    <ScreenFooterContainer>
      <FullWidthButton
        loading={
          online.claimCodeLoading || offline.claimOfflineCodeLoading || application.submitApplicationLoading
        }
        disabled={!formStore.valuesOk || (isCode && !code)}
        onPress={isCode ? claim : apply}
      >
        {isCode
          ? t('Membership - Activate - Code submit button text', 'Activate')
          : t('Membership - Activate - Application submit button text', 'Submit your application')}
      </FullWidthButton>
      <MembershipActivateSuccessModal
        isVisible={openModal === 'success'}
        hideModal={onSuccessModalHide}
        onPress={clearFormAndModals}
        activationCode={claimedCode}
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
          hideModal={() => setOpenModal(undefined)}
          errorMessage={failureText}
          subtitle={t(
            'Membership Admin - Activate Success Modal - Error subtitle',
            'An error occurred activating membership code:',
          )}
          buttonText={t('Membership Admin - Activate Success Modal - Activated', 'Activate a new guest card')}
          onPress={isOffline ? clearCodeAndModals : undefined}
        />
      )}
    </ScreenFooterContainer>
  )
})
