/*
 * Wraps the two backend calls of a redemption, so that screens get either a result or a text to
 * show. First the preview query tells what a scanned code may be redeemed for, then the mutation
 * claims the chosen offer. Each has its own table of refusals, and membershipOutcome combines an
 * answer with that table and a general text. All texts are functions, so they are translated when
 * needed and not when the module loads.
 */
import { membershipOutcome } from 'common/backend/membershipOutcome'
import {
  useAdminMembershipClaimOfferMutation,
  useAdminMembershipClaimOfferPreviewQuery,
} from 'common/backend/operationHooks.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { settings } from 'common/base/settings/settings'
import { t } from 'i18next'
import type { OfferRedemptionQrPayload } from '../offers/MembershipQRRedemptionModal'
import { LONG_DAY_FORMAT } from '../results/infoItems'
import { outcomeOrNothing, succeedOrFail } from '../results/succeedOrFail'

const generalText = () =>
  t(
    'Membership Admin - Redeem Offer - Generic error',
    'Try again. If the error persists, contact the administrator.',
  )

/**
 * Differs from the general text because the claim was sent: without an answer nobody knows whether
 * it took effect, so staff are told to find out by redeeming again.
 */
const noAnswerText = () =>
  t(
    'Membership Admin - Redeem Offer - No answer',
    'No answer came, so the offer may be redeemed already. Scan the code and redeem it again to see whether it was, and when.',
  )

/**
 * The keys are the names of the refusals that the preview knows. A new one needs an entry here to
 * get a text of its own.
 */
const previewRefusalTexts = {
  MembershipInvalidQrPayloadError: () =>
    t(
      'Membership Admin - Offer Preview - MembershipInvalidQrPayloadError',
      'Invalid QR Code. Please try another QR Code.',
    ),
  MembershipUnauthorizedOfferRedemptionError: () =>
    t(
      'Membership Admin - Offer Preview - MembershipUnauthorizedOfferRedemptionError',
      'Missing permission for redeeming this offer. Please ask for permission to redeem offers of this provider.',
    ),
  MembershipCodeNotFoundError: () =>
    t(
      'Membership Admin - Offer Preview - MembershipCodeNotFoundError',
      'Invalid Code. Please try with another QR Code.',
    ),
  MembershipNotActivatedError: () =>
    t(
      'Membership Admin - Offer Preview - MembershipNotActivatedError - V2',
      'This code is not activated yet. Please add it to your {{appName}} app or ask your host to make it available offline.',
      { appName: settings.app.displayName },
    ),
  MembershipInactiveError: () =>
    t(
      'Membership Admin - Offer Preview - MembershipInactiveError',
      'Code is not activated as membership - Please activate your membership in the app or as offline version at the host.',
    ),
}

const claimRefusalTexts = {
  // The day and time appear only if the backend sent them; with null the shorter text has to do.
  // Both come from the same moment, with the time on a 24-hour clock, such as 14:05.
  MembershipOfferAlreadyClaimedError: ({ lastClaimed }: { lastClaimed: string | null }) =>
    lastClaimed
      ? t(
          'Membership Admin - Redeem Offer - Already claimed at',
          'Offer already claimed on {{day}} at {{time}}',
          {
            day: momentTz(lastClaimed).format(LONG_DAY_FORMAT),
            time: momentTz(lastClaimed).format('HH:mm'),
          },
        )
      : t(
          'Membership Admin - Redeem Offer - Membership Offer Already Claimed Error',
          'Offer already claimed',
        ),
  MembershipOfferUnavailableError: () =>
    t(
      'Membership Admin - Redeem Offer - MembershipOfferUnavailableError',
      'Offer currently not available - Please check the availability of the offer.',
    ),
  MembershipInactiveError: () =>
    t(
      'Membership Admin - Redeem Offer - MembershipInactiveError',
      'Membership offer already claimed - Please check how often can the offer be redeemed.',
    ),
}

/** What a scanned code may be redeemed for. The error's message is the text to show. */
export function useAdminMembershipClaimOfferPreviewQueryWithErrorHandling(
  activationCode: string | null,
  onlineInput: OfferRedemptionQrPayload | null,
) {
  // A missing or empty activation code makes offlineInput null as a whole, not an object with an
  // empty code. The policy 'network-only' keeps an earlier preview in the cache from answering for
  // a code whose state may have changed.
  const { data, loading } = useAdminMembershipClaimOfferPreviewQuery({
    variables: { input: { offlineInput: activationCode ? { activationCode } : null, onlineInput } },
    fetchPolicy: 'network-only',
    isLasting: true,
    momentary: 'adminMembershipClaimOfferPreview',
  })
  const { success, failure } = membershipOutcome(
    data?.adminMembershipClaimOfferPreview,
    previewRefusalTexts,
    generalText(),
  )

  // A failure is held back while the query runs, since missing data says nothing until then. The
  // Error is a new object at each render, so an effect should depend on its message and not on the
  // object.
  return { data: success, error: failure && !loading ? new Error(failure) : undefined, loading }
}

/** `adminMembershipClaimOffer` fails with the text to show. */
export function useAdminMembershipClaimOfferWithErrorHandling(
  offerId?: string,
  eligibleMembershipId?: string | null,
) {
  const [send, { data, loading }] = useAdminMembershipClaimOfferMutation()

  const adminMembershipClaimOffer = async () => {
    // Call this only once an offer and a membership are known: a missing id goes out as an empty
    // string.
    const input = { offerId: offerId ?? '', eligibleMembershipId: eligibleMembershipId ?? '' }
    const answer = await outcomeOrNothing(send({ variables: { input } }))
    const claimed = answer?.adminMembershipClaimOffer
    // The fallback text depends on whether anything came back. An answer that the table does not
    // cover gets the general text, and no answer at all gets the one that leaves open whether the
    // offer was redeemed.
    return succeedOrFail(
      membershipOutcome(claimed, claimRefusalTexts, claimed ? generalText() : noAnswerText()),
    )
  }

  // The response is the mutation's raw data, next to the function whose promise tells of success
  // or failure.
  return { adminMembershipClaimOffer, adminMembershipClaimOfferResponse: data, loading }
}
