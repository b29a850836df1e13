import { ApolloError } from '@apollo/client'
import { ApolloComponentContainer } from 'common/backend/ApolloComponentContainer'
import { useMembershipGetDefinitionQuery } from 'common/backend/operationHooks.generated'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Spinner } from 'common/components/blocks/Spinner'
import { BackgroundContainer, LoadingContainer } from 'common/components/layout'
import {
  trackMembershipApplicationFormScreenView,
  trackMembershipCodeActivationScreenView,
} from 'common/features/analytics/membershipTracking'
import { createFormStoreWithProfileRef } from 'common/features/forms/FormStore'
import { screenHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { mainProgramId } from '../programs/membershipStates'
import { SentForm } from '../results/SentForm'
import { StaffOnly } from '../staff/StaffOnly'
import { activationParameters } from './activationForm'
import { MembershipActivateApplication, MembershipActivateCode } from './activationSections'
import { MembershipActivateFooter } from './MembershipActivateFooter'

interface Params {
  id: string
  /** Staff activate the card of a guest without the app. A link brings it as a text. */
  isOffline?: boolean | string
  activationCode?: string
  membershipProgramId?: string
}

interface MembershipActivateScreenProps {
  route: { params?: Partial<Params> }
  navigation: { setParams: (params: Partial<Params>) => void }
}

export function MembershipActivateScreen({
  route: { params = {} },
  navigation,
}: MembershipActivateScreenProps) {
  const { id = '', activationCode, membershipProgramId = mainProgramId() } = params
  const isOffline = String(params.isOffline) === 'true'

  // A link may put another card in the place of the open one.
  const form = (
    <ActivationForm
      key={id}
      id={id}
      isOffline={isOffline}
      membershipProgramId={membershipProgramId}
      activationCode={activationCode}
      navigation={navigation}
    />
  )
  return isOffline ? <StaffOnly right="activateOffline">{form}</StaffOnly> : form
}

interface ActivationFormProps extends Pick<MembershipActivateScreenProps, 'navigation'> {
  id: string
  isOffline: boolean
  membershipProgramId: string
  activationCode?: string
}

const ActivationForm = observer(function ActivationForm({
  id,
  isOffline,
  membershipProgramId,
  activationCode,
  navigation,
}: ActivationFormProps) {
  // The code and the persons are one guest's, so both go with the screen.
  const [formStore] = useState(createFormStoreWithProfileRef)
  const [code, setCode] = useState('')
  const [isSending, setSending] = useState(false)
  const query = useMembershipGetDefinitionQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
    // A new answer would empty the form.
    isLasting: true,
  })
  const definition = query.data?.membershipDefinition
  const submissionType = definition?.submissionType

  useEffect(() => {
    if (!activationCode) return
    navigation.setParams({ activationCode: undefined })
    setCode(activationCode)
  }, [activationCode, navigation])

  const today = getTodaysDate()
  useEffect(() => {
    if (definition) formStore.setParameters(activationParameters(definition, isOffline, today))
  }, [definition, isOffline, today, formStore])

  useEffect(() => {
    if (submissionType === 'CODE') trackMembershipCodeActivationScreenView()
    if (submissionType === 'APPLICATION') trackMembershipApplicationFormScreenView()
  }, [submissionType])

  return (
    <BackgroundContainer>
      <BasicScrollViewScreen
        title={
          isOffline
            ? t('Membership - Activate offline - Screen title', 'Offline Activation')
            : t('Membership - Activate - Screen title', 'My guest card')
        }
      >
        <ApolloComponentContainer
          // A query that the backend refuses ends with neither a card nor an error.
          queryResult={definition ? query : { ...query, data: undefined, error: new ApolloError({}) }}
          renderLoadingPlaceholder={() => (
            <LoadingContainer>
              <Spinner />
            </LoadingContainer>
          )}
          renderError={() => (
            <GenericErrorBlock
              isCentered
              height={screenHeight / 2}
              backgroundColor="transparent"
              text={t(
                'Membership - Activate - Error loading membership text',
                'Something went wrong retrieving the membership. Please try again or select a different membership.',
              )}
              onRetryPress={query.refetch}
            />
          )}
          renderContent={() => (
            <DelayedRenderWrapper>
              <SentForm isSending={isSending}>
                {definition?.submissionType === 'CODE' && (
                  <MembershipActivateCode
                    codeInputContent={definition.codeInputContent}
                    code={code}
                    setCode={setCode}
                    formStore={formStore}
                    isOffline={isOffline}
                  />
                )}
                {submissionType === 'APPLICATION' && <MembershipActivateApplication formStore={formStore} />}
              </SentForm>
            </DelayedRenderWrapper>
          )}
        />
      </BasicScrollViewScreen>
      {definition && (
        <MembershipActivateFooter
          definition={definition}
          code={code}
          setCode={setCode}
          formStore={formStore}
          isOffline={isOffline}
          membershipProgramId={membershipProgramId}
          isSending={isSending}
          setSending={setSending}
        />
      )}
    </BackgroundContainer>
  )
})
