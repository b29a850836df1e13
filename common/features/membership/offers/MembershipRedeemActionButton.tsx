import { useNavigation } from '@react-navigation/native'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  type MembershipOfferFragment,
  MembershipOfferRedemptionQrPayloadDocument,
} from 'common/backend/operations.generated'
import { useOnReturn } from 'common/backend/useOnReturn'
import { logError } from 'common/base/logger'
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
import { useEffect, useMemo, useRef, useState } from 'react'
import { mainProgramId } from '../programs/membershipStates'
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
  const navigation = useNavigation()
  const nextCode = useNextCode(offer.id, userId)
  const [isAwaited, setAwaited] = useState(false)
  const [shown, setShown] = useState<RedemptionCode>()
  const [isVisible, show, hide] = useBoolean(false)
  const needsActivation = isLoggedIn && availability?.hasMembership === false
  const { dateToday } = useGlobalContext().timeStore
  const dayOfCode = useRef<string>(undefined)

  // A code in the guest's hand outlasts midnight; the next one is of the new day.
  useEffect(() => {
    if (isVisible || dayOfCode.current === dateToday) return
    dayOfCode.current = dateToday
    nextCode.prepare()
  }, [isVisible, dateToday, nextCode])

  const prepareNext = () => {
    nextCode.prepare()
    onUsed()
  }

  const showCode = async () => {
    setAwaited(true)
    const code = await nextCode.get()
    setAwaited(false)
    // The guest may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return
    if (code) {
      setShown(code)
      show()
    } else {
      showToastShortCenter(
        t('Guest Card - Redeem button - Redeem failure message', 'An error occurred redeeming your offer.'),
      )
    }
  }

  const press = () => {
    if (!isLoggedIn) exploreStore.showLoginModal()
    else if (needsActivation) navigateToUrl(`profile/membership/${mainProgramId()}`)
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
        loading={isAwaited}
        onPress={press}
      />
      {shown && (
        <MembershipQRRedemptionModal
          {...shown}
          isVisible={isVisible}
          onClose={hide}
          offer={offer}
          onUsed={prepareNext}
        />
      )}
    </>
  )
})

interface RedemptionCode {
  qrPayload: OfferRedemptionQrPayload
  offerRedemptionId: string
}

/** Each question makes a new code. It is asked ahead, so that the guest has one also where the network ends. */
function useNextCode(offerId: string, userId: string) {
  const nextCode = useMemo(() => {
    let coming: Promise<RedemptionCode | undefined> | undefined
    const prepare = () => {
      const code = askForCode(offerId, userId).catch(error => {
        logError(error)
        // Whoever needs it asks again.
        if (coming === code) coming = undefined
        return undefined
      })
      coming = code
      return code
    }
    return { prepare, get: () => coming ?? prepare(), isAnswered: () => !!coming }
  }, [offerId, userId])
  useOnReturn({ ask: nextCode.get, isAnswered: nextCode.isAnswered, isLasting: true })
  return nextCode
}

async function askForCode(offerId: string, userId: string): Promise<RedemptionCode | undefined> {
  // Only somebody who is signed in gets one.
  if (!userId) return undefined
  const { qrPayloadData } = await kavuQuery({
    query: MembershipOfferRedemptionQrPayloadDocument,
    variables: { input: { offerId, userId } },
  })
  if (!qrPayloadData?.qrPayload) throw new Error('No code came for the offer')
  const { qrPayload, offerRedemptionId } = qrPayloadData
  return {
    qrPayload: { userId, offerId, signature: qrPayload.signature ?? undefined },
    offerRedemptionId: offerRedemptionId ?? '',
  }
}
