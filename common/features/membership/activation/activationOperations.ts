/*
 * Sends a membership code or an application to the backend and turns the answer into a result or a
 * text for the user. Each hook reads the form when its function is called, sends the mutation and
 * treats a missing answer as a failure. The two claims throw an error that carries the text, while
 * the application shows a toast and returns a boolean. After a guest's own claim the new card is
 * also written into the last answers, so that it does not depend on the refetched queries.
 */
import { useNavigation } from '@react-navigation/native'
import { useGuest } from 'common/backend/guestClient'
import { kavuQuery } from 'common/backend/kavuQuery'
import { amendAnswers } from 'common/backend/lastAnswersLink'
import { membershipOutcome } from 'common/backend/membershipOutcome'
import {
  useMembershipClaimCodeMutation,
  useMembershipClaimCodeOfflineMutation,
  useMembershipSubmitApplicationMutation,
} from 'common/backend/operationHooks.generated'
import {
  MembershipApplicationsDocument,
  MembershipGetDefinitionDocument,
  MembershipGetUserMembershipsDocument,
  MembershipLandingDocument,
  MembershipProgramByIdDocument,
  type MembershipUserMembershipFragment,
} from 'common/backend/operations.generated'
import { commonDateFormat } from 'common/base/dateTime/dateFormats'
import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateBack } from 'common/core/navigation/NavigationService'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import { periodLines } from '../offers/offerTexts'
import { outcomeOrNothing, succeedOrFail } from '../results/succeedOrFail'
import { membershipGetDateRangeFromFormStore, membershipMapFormInputs } from './activationForm'

/**
 * Kept as whole mutation options, so that the staff's hook can use it directly and refreshingOwn
 * can extend its list.
 */
const refreshingProgram = (id: string) => ({
  refetchQueries: [{ query: MembershipProgramByIdDocument, variables: { id } }],
})

/** The guest may look for the card, or the application, where there is no network. */
const refreshingOwn = (programId: string, id: string) => ({
  refetchQueries: [
    ...refreshingProgram(programId).refetchQueries,
    { query: MembershipGetDefinitionDocument, variables: { id } },
    { query: MembershipGetUserMembershipsDocument },
    { query: MembershipApplicationsDocument },
  ],
})

/** Adds it to each list of the guest's cards that is known, by the names that the queries give them. */
const withCard = (card: MembershipUserMembershipFragment) => (data: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(data).map(([name, part]) => {
      // Other parts of an answer, and a list that is null, pass through unchanged. The card goes
      // first and an older copy with the same id is removed: adding b to [a, b] gives [b, a].
      const isOfCards = ['activeOrUpcoming', 'memberships'].includes(name) && Array.isArray(part)
      return [name, isOfCards ? [card, ...part.filter(({ id }) => id !== card.id)] : part]
    }),
  )

/**
 * The stay is sent both as dateRange and within inputData. Both are read from the same store in
 * one go, so they cannot differ.
 */
const claimInput = (membershipDefinitionId: string, code: string, formStore: FormStore) => ({
  membershipDefinitionId,
  code,
  dateRange: membershipGetDateRangeFromFormStore(formStore),
  inputData: membershipMapFormInputs(formStore),
})

/**
 * For a claim that brought no outcome at all, where it is unknown whether the card was activated.
 * refusedText is for an outcome that did arrive.
 */
const noAnswerText = () =>
  t('Membership - Code - Redemption error message', 'An error occurred redeeming your membership code.')
const refusedText = () =>
  t('Membership - Code - Refused', 'The card was not activated. Please ask whoever gave you the code.')
/**
 * The default text leaves the backend's message out, but a translation can include it as
 * errorMessage.
 */
const notValidText = ({ message }: { message: string }) =>
  t(
    'Membership - Code - Code not valid error',
    'The code is not valid. Please try again with a different code',
    { errorMessage: message },
  )

/**
 * The refusals that guests and staff are told about in the same words. Both maps below start from
 * these.
 */
const refusalTexts = {
  MembershipCodeEndDateMissingError: notValidText,
  MembershipCodeInvalidDateError: notValidText,
}

// Three texts share one key; the context lets a translation tell them apart.
const onlineRefusalTexts = {
  ...refusalTexts,
  // Shows the backend's own message to the guest, unlike the offline text for the same refusal.
  MembershipCodeNotFoundError: ({ message }: { message: string }) =>
    t(
      'Membership - Code - Redemption error message',
      'An error occurred redeeming your membership code: {{errorMessage}}',
      { errorMessage: message, context: 'reason' },
    ),
}

const offlineRefusalTexts = {
  ...refusalTexts,
  // An earlier try may have got through without an answer, and only the people at the counter can tell.
  MembershipCodeAlreadyClaimedError: () =>
    t(
      'Membership - Code - Claimed, offline',
      'This code is already in use. If you have just activated it yourself, the card is valid and you need no other code.',
    ),
  MembershipCodeDurationExceedsLimitError: notValidText,
  MembershipCodeOfflineForbiddenError: notValidText,
  MembershipCodeNotFoundError: ({ message }: { message: string }) =>
    t(
      'Membership - Code - Redemption error message',
      'Code is already in use. Please try again with a different code',
      { errorMessage: message, context: 'offline' },
    ),
}

/** An earlier try may have got through without an answer, or on the guest's other phone: only their cards tell. */
async function claimedText(definitionId: string) {
  // A failed query is logged and turned into undefined, so it leads to the text about unknown
  // cards below and does not replace the claim's message with a network error.
  const answer = await kavuQuery({ query: MembershipLandingDocument }).catch(error => void logError(error))
  if (!answer?.activeOrUpcoming) {
    return t(
      'Membership - Code - Claimed, own cards unknown',
      'This code is already in use. We could not check whether it was you: please look under “My guest cards” before you try a different code.',
    )
  }
  // A card of another membership does not explain why this code is in use, so only cards of the
  // same definition count.
  const own = answer.activeOrUpcoming.filter(card => card.membershipDefinition.id === definitionId)
  // The cards were loaded and none fits, so here the guest can be told to try a different code.
  if (own.length === 0) {
    return t(
      'Membership - Code - Code exists error',
      'Code is already claimed. Please try again with a different code',
    )
  }
  // Renames the dates to the fields that periodLines is given. A guest with two cards of this
  // definition gets both stays, joined by a comma.
  const stays = own.map(({ startDate, endDate }) => ({ dateFrom: startDate, dateTo: endDate }))
  return t(
    'Membership - Code - Claimed, own cards',
    'This code is already in use. You have a card for {{stays}}. If this is your stay, you need no other code.',
    { stays: periodLines(stays, commonDateFormat).join(', ') },
  )
}

/** `claimCode` fails with the text to show. */
export function useMembershipClaimCodeWithErrorHandling(
  programId: string,
  definitionId: string,
  code: string,
  formStore: FormStore,
) {
  const { lastAnswers } = useGuest()
  const [send, { data }] = useMembershipClaimCodeMutation(refreshingOwn(programId, definitionId))

  const claimCode = async () => {
    // Built on sending and not on rendering, so it holds what the form contains at that moment.
    const input = claimInput(definitionId, code, formStore)
    const answer = await outcomeOrNothing(send({ variables: { input } }))
    const outcome = answer?.membershipClaimCode
    // Handled ahead of the other refusals because its text depends on a query, whereas the texts
    // in onlineRefusalTexts are made from the outcome alone.
    if (outcome?.__typename === 'MembershipCodeAlreadyClaimedError') {
      throw new Error(await claimedText(definitionId))
    }
    // The last argument separates two failures: without an outcome the text speaks of an error,
    // with one that has no text of its own it says that the card was not activated.
    const card = succeedOrFail(
      membershipOutcome(outcome, onlineRefusalTexts, outcome ? refusedText() : noAnswerText()),
    )
    // Reached only after success. Apollo does not wait for refetchQueries unless told to, and they
    // may fail without a network, so the card is added to the known lists here.
    amendAnswers(lastAnswers, withCard(card))
  }

  return { claimCode, claimCodeResponse: data }
}

/** For staff, on behalf of a guest without the app. `claimOfflineCode` fails with the text to show. */
export function useMembershipClaimOfflineCodeWithErrorHandling(
  programId: string,
  definitionId: string,
  code: string,
  formStore: FormStore,
) {
  // The card belongs to the guest at the counter and not to the member of staff who is signed in,
  // so only the program is loaded again and no list of own cards is amended.
  const [send, { data }] = useMembershipClaimCodeOfflineMutation(refreshingProgram(programId))

  const claimOfflineCode = async () => {
    const input = claimInput(definitionId, code, formStore)
    const answer = await outcomeOrNothing(send({ variables: { input } }))
    const outcome = answer?.adminMembershipClaimCodeOffline
    // The card is not needed here, so the call serves only to throw the text when the claim
    // failed.
    succeedOrFail(membershipOutcome(outcome, offlineRefusalTexts, outcome ? refusedText() : noAnswerText()))
  }

  return { claimOfflineCode, claimOfflineCodeResponse: data }
}

/** `submitApplication` tells the guest how it went, and answers true or false. */
export function useMembershipSubmiApplicationWithErrorHandling(
  programId: string,
  membershipDefinitionId: string,
  formStore: FormStore,
) {
  const [send] = useMembershipSubmitApplicationMutation(refreshingOwn(programId, membershipDefinitionId))
  const navigation = useNavigation()

  const submitApplication = async () => {
    // An application has no separate dateRange as a claim does. Dates, if the form asks for any,
    // travel within applicationData.
    const input = { membershipDefinitionId, applicationData: membershipMapFormInputs(formStore) }
    const answer = await outcomeOrNothing(send({ variables: { input } }))
    if (!answer?.membershipSubmitApplication) {
      showToastLongCenter(
        t(
          'Membership - Application - Submission error message',
          'An error occurred submitting your application. Please try again.',
        ),
      )
      // Returning before the navigation leaves the guest on the form, so the same entries can be
      // sent again.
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

  return { submitApplication }
}
