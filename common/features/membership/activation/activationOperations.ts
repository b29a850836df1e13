import { useNavigation } from '@react-navigation/native'
import { membershipOutcome } from 'common/backend/membershipOutcome'
import {
  useMembershipClaimCodeMutation,
  useMembershipClaimCodeOfflineMutation,
  useMembershipSubmitApplicationMutation,
} from 'common/backend/operationHooks.generated'
import { MembershipProgramByIdDocument } from 'common/backend/operations.generated'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateBack } from 'common/core/navigation/NavigationService'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import { outcomeOrNothing, succeedOrFail } from '../results/succeedOrFail'
import { lacksAnswer, noteTry } from './activationCode'
import { membershipGetDateRangeFromFormStore, membershipMapFormInputs } from './activationForm'

const refreshingProgram = (id: string) => ({
  refetchQueries: [{ query: MembershipProgramByIdDocument, variables: { id } }],
})

const claimInput = (membershipDefinitionId: string, code: string, formStore: FormStore) => ({
  membershipDefinitionId,
  code,
  dateRange: membershipGetDateRangeFromFormStore(formStore),
  inputData: membershipMapFormInputs(formStore),
})

const generalText = () =>
  t('Membership - Code - Redemption error message', 'An error occurred redeeming your membership code.')
const notValidText = ({ message }: { message: string }) =>
  t(
    'Membership - Code - Code not valid error',
    'The code is not valid. Please try again with a different code',
    { errorMessage: message },
  )

const refusalTexts = (code: string) => ({
  MembershipCodeAlreadyClaimedError: () =>
    lacksAnswer(code)
      ? t(
          'Membership - Code - Claimed without answer',
          'This code is already in use, most likely through your last try, which got no answer. The card is then active and needs no other code.',
        )
      : t(
          'Membership - Code - Code exists error',
          'Code is already claimed. Please try again with a different code',
        ),
  MembershipCodeEndDateMissingError: notValidText,
  MembershipCodeInvalidDateError: notValidText,
})

// Three texts share one key; the context lets a translation tell them apart.
const onlineRefusalTexts = (code: string) => ({
  ...refusalTexts(code),
  MembershipCodeNotFoundError: ({ message }: { message: string }) =>
    t(
      'Membership - Code - Redemption error message',
      'An error occurred redeeming your membership code: {{errorMessage}}',
      { errorMessage: message, context: 'reason' },
    ),
})

const offlineRefusalTexts = (code: string) => ({
  ...refusalTexts(code),
  MembershipCodeDurationExceedsLimitError: notValidText,
  MembershipCodeOfflineForbiddenError: notValidText,
  MembershipCodeNotFoundError: ({ message }: { message: string }) =>
    t(
      'Membership - Code - Redemption error message',
      'Code is already in use. Please try again with a different code',
      { errorMessage: message, context: 'offline' },
    ),
})

async function outcomeOfClaim<Outcome extends { __typename: string }>(
  code: string,
  request: Promise<{ data?: Outcome | null }>,
) {
  const noteOutcome = noteTry(code)
  const outcome = await outcomeOrNothing(request)
  noteOutcome(outcome)
  return outcome
}

/** `claimCode` fails with the text to show. */
export function useMembershipClaimCodeWithErrorHandling(
  programId: string,
  definitionId: string,
  code: string,
  formStore: FormStore,
) {
  const [send, { loading, data }] = useMembershipClaimCodeMutation(refreshingProgram(programId))

  const claimCode = async () => {
    const input = claimInput(definitionId, code, formStore)
    const request = send({ variables: { input } })
    const outcome = await outcomeOfClaim(
      code,
      request.then(({ data }) => ({ data: data?.membershipClaimCode })),
    )
    succeedOrFail(membershipOutcome(outcome, onlineRefusalTexts(code), generalText()))
  }

  return { claimCode, claimCodeLoading: loading, claimCodeResponse: data }
}

/** For staff, on behalf of a guest without the app. `claimOfflineCode` fails with the text to show. */
export function useMembershipClaimOfflineCodeWithErrorHandling(
  programId: string,
  definitionId: string,
  code: string,
  formStore: FormStore,
) {
  const [send, { loading, data }] = useMembershipClaimCodeOfflineMutation(refreshingProgram(programId))

  const claimOfflineCode = async () => {
    const input = claimInput(definitionId, code, formStore)
    const request = send({ variables: { input } })
    const outcome = await outcomeOfClaim(
      code,
      request.then(({ data }) => ({ data: data?.adminMembershipClaimCodeOffline })),
    )
    succeedOrFail(membershipOutcome(outcome, offlineRefusalTexts(code), generalText()))
  }

  return { claimOfflineCode, claimOfflineCodeLoading: loading, claimOfflineCodeResponse: data }
}

/** `submitApplication` tells the guest how it went, and answers true or false. */
export function useMembershipSubmiApplicationWithErrorHandling(
  programId: string,
  membershipDefinitionId: string,
  formStore: FormStore,
) {
  const [send, { loading }] = useMembershipSubmitApplicationMutation(refreshingProgram(programId))
  const navigation = useNavigation()

  const submitApplication = async () => {
    const input = { membershipDefinitionId, applicationData: membershipMapFormInputs(formStore) }
    const answer = await outcomeOrNothing(send({ variables: { input } }))
    if (!answer?.membershipSubmitApplication) {
      showToastLongCenter(
        t(
          'Membership - Application - Submission error message',
          'An error occurred submitting your application. Please try again.',
        ),
      )
      return false
    }
    showToastLongCenter(
      t(
        'Membership - Application - Submission successful message',
        'Your application has been submitted. It will be reviewed by our support team.',
      ),
    )
    // A guest who did not wait for the answer is on another screen by now.
    if (navigation.isFocused()) navigateBack()
    return true
  }

  return { submitApplication, submitApplicationLoading: loading }
}
