import { useMembershipOfferRedemptionQrPayloadQuery } from 'common/backend/operationHooks.generated'
import type { MembershipOfferFragment } from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { ActionButton, highlighted } from 'common/components/buttons/actions/ActionButton'
import {
  useExploreContext,
  useGlobalContext,
  useLoginContext,
  useProfileContext,
} from 'common/core/contexts/featureContexts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { useBoolean } from 'common/core/hooks/state'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { ExploreLoginModal } from 'common/features/login/entry/ExploreLoginModal'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { MembershipQRRedemptionModal, type OfferRedemptionQrPayload } from './MembershipQRRedemptionModal'
import { type MembershipOfferAvailability, redeemButtonText } from './offerTexts'

export interface OfferAndAvailability {
  offer: MembershipOfferFragment
  /** Missing until the backend has told what this guest can redeem today. */
  availability?: MembershipOfferAvailability
  /** Whoever has redeemed the offer may not be able to do so again. */
  onUsed: () => void
}

export const MembershipRedeemActionButton = observer(function MembershipRedeemActionButton(
  props: OfferAndAvailability,
) {
  const userId = useProfileContext().profileStore.userId ?? ''

  return (
    <>
      {/* The code of one guest, and what came of it, is gone for the next. */}
      <RedeemButton key={userId} userId={userId} {...props} />
      <ExploreLoginModal />
    </>
  )
})

const RedeemButton = observer(function RedeemButton({
  userId,
  offer,
  availability,
  onUsed,
}: OfferAndAvailability & { userId: string }) {
  const { isLoggedIn } = useLoginContext().userStore
  const { exploreStore } = useExploreContext()
  const { data, loading, error, refetch } = useMembershipOfferRedemptionQrPayloadQuery({
    variables: { input: { offerId: offer.id, userId } },
    notifyOnNetworkStatusChange: true,
    // Each question makes a new code.
    isLasting: true,
  })
  const [shown, setShown] = useState<{ qrPayload: OfferRedemptionQrPayload; offerRedemptionId: string }>()
  const [usedId, setUsedId] = useState<string>()
  const [isVisible, show, hide] = useBoolean(false)
  const needsActivation = isLoggedIn && availability?.hasMembership === false
  const { dateToday } = useGlobalContext().timeStore
  const dayOfCode = useRef(dateToday)

  // A code in the guest's hand outlasts midnight; the next one is of the new day.
  useEffect(() => {
    if (isVisible || dayOfCode.current === dateToday) return
    dayOfCode.current = dateToday
    refetch().catch(logError)
  }, [isVisible, dateToday, refetch])

  const prepareNext = (offerRedemptionId: string) => {
    setUsedId(offerRedemptionId)
    refetch().catch(logError)
    onUsed()
  }

  const showCode = () => {
    if (loading) return
    if (error || !data?.qrPayloadData?.qrPayload || data.qrPayloadData.offerRedemptionId === usedId) {
      showToastShortCenter(
        t('Guest Card - Redeem button - Redeem failure message', 'An error occurred redeeming your offer.'),
      )
      // For the next press.
      refetch().catch(logError)
      return
    }
    const { qrPayload, offerRedemptionId } = data.qrPayloadData
    setShown({
      qrPayload: { userId, offerId: offer.id, signature: qrPayload.signature ?? undefined },
      offerRedemptionId: offerRedemptionId ?? '',
    })
    show()
  }

  const press = () => {
    if (!isLoggedIn) exploreStore.showLoginModal()
    else if (needsActivation) navigateToUrl(`profile/membership/${programId()}`)
    else if (offer.deepLinkUrl) navigateToUrl(offer.deepLinkUrl)
    else showCode()
  }

  return (
    <>
      <ActionButton
        {...highlighted}
        icon={needsActivation ? 'guest-card' : 'qr-code'}
        text={redeemButtonText(isLoggedIn, availability)}
        disabled={isLoggedIn && !needsActivation && !availability?.available}
        // The next code is on its way.
        loading={!!usedId && loading}
        onPress={press}
      />
      {shown && (
        <MembershipQRRedemptionModal
          {...shown}
          isVisible={isVisible}
          onClose={hide}
          offer={offer}
          onUsed={() => prepareNext(shown.offerRedemptionId)}
        />
      )}
    </>
  )
})

const programId = () => (settings.app.projectId === 'talvero' ? 'memberships' : 'membership-general')
