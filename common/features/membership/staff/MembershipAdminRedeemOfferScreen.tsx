/*
 * Lets staff redeem an offer for a scanned card, printed or on a phone. The route brings the code,
 * a preview query tells which membership is eligible, and the button claims the chosen offer for
 * it. useResultModal decides whether the outcome opens a modal or, once the screen is left,
 * becomes a toast. From either modal staff can go on to the next scan.
 */
import { delay } from 'common/base/delay'
import { AlertMessageBox } from 'common/components/blocks/AlertMessageBox'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, ScreenFooterContainer } from 'common/components/layout'
import { navigate } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { useEffect, useState } from 'react'
import type { OfferRedemptionQrPayload } from '../offers/MembershipQRRedemptionModal'
import { HorizontalInfoItem } from '../results/infoItems'
import { MembershipFailureModal } from '../results/MembershipFailureModal'
import { GreenButton, redeemedText } from '../results/ResultView'
import { SentForm } from '../results/SentForm'
import { useResultModal } from '../results/useResultModal'
import { MembershipOfferSuccessModal } from './MembershipOfferSuccessModal'
import { OfferDetails } from './OfferDetails'
import { getOfferTitle, OfferInputFields } from './OfferInputFields'
import { isOnlineQRCode } from './readQRCode'
import {
  useAdminMembershipClaimOfferPreviewQueryWithErrorHandling,
  useAdminMembershipClaimOfferWithErrorHandling,
} from './redemptionOperations'
import { StaffOnly } from './StaffOnly'

interface ScannedCode {
  offlineQrCode: string | null
  onlineQrCode: OfferRedemptionQrPayload | null
}

// A modal cannot open while the one before it is still closing.
const REFUSAL_DELAY = 1000
const NEXT_SCAN_DELAY = 500

export function MembershipAdminRedeemOfferScreen({ route }: { route: { params?: Partial<ScannedCode> } }) {
  const { offlineQrCode = null, onlineQrCode } = route.params ?? {}

  // The key is made from the scanned code, so another code mounts a fresh Redemption and neither
  // the chosen offer nor an open modal carries over to the next guest.
  return (
    <StaffOnly right="redeem">
      <Redemption
        key={JSON.stringify(route.params)}
        offlineQrCode={offlineQrCode}
        onlineQrCode={isOnlineQRCode(onlineQrCode) ? onlineQrCode : null}
      />
    </StaffOnly>
  )
}

/** Staff who did not wait have the form of the next guest before them, who must not be taken for this one. */
const earlierScan = (card: string) =>
  t('Membership Admin - Redeem Offer - Earlier scan', 'Earlier scan ({{card}})', { card })

function Redemption({ offlineQrCode, onlineQrCode }: ScannedCode) {
  // A code from a phone may already name the offer. This is only the initial value; the input
  // fields can change it afterwards.
  const [offerId, setOfferId] = useState(onlineQrCode?.offerId)
  const { openModal, failureText, run, showFailure, closeModal } = useResultModal()
  const {
    data: preview,
    error,
    loading,
  } = useAdminMembershipClaimOfferPreviewQueryWithErrorHandling(offlineQrCode, onlineQrCode)
  const claim = useAdminMembershipClaimOfferWithErrorHandling(offerId, preview?.eligibleMembershipId)
  // The claim needs both the offer and a membership eligible for it, so the button stays disabled
  // until the two are known.
  const canRedeem = !!offerId && !!preview?.eligibleMembershipId
  const claimed = claim.adminMembershipClaimOfferResponse?.adminMembershipClaimOffer

  const refusal = error?.message
  // A refused preview opens the failure modal without any press. The effect depends on the
  // message, not the error object, so a render with the same text does not start the timer again,
  // and leaving the screen cancels it.
  useEffect(() => {
    if (!refusal) return
    const timer = setTimeout(() => showFailure(refusal), REFUSAL_DELAY)
    return () => clearTimeout(timer)
  }, [refusal, showFailure])

  // Only the first load hides the form. A later one keeps it, and with it what has been entered.
  if (loading && !preview) return <EmptyScreen loading />

  // Missing parts are left out, so the text has no stray comma when there is no printed code or no
  // preview yet.
  const scanned = [offlineQrCode, preview && getOfferTitle(preview, offerId)].filter(Boolean).join(', ')

  // The first argument goes before a failure that arrives after leaving, so it is built from the
  // scan. A late success has no such prefix from run and must bring its own, here with the code
  // and address from the answer.
  const redeem = () =>
    run(earlierScan(scanned), async () => {
      const { offer, activationCode, userEmail } = await claim.adminMembershipClaimOffer()
      const card = [activationCode, userEmail].filter(Boolean).join(', ')
      return `${earlierScan(card)}: ${redeemedText(offer?.title)}`
    })

  // The order matters: the modal starts to close, half a second passes for it to disappear, and
  // only then does the navigation ask for the scanner.
  const scanNext = async () => {
    closeModal()
    await delay(NEXT_SCAN_DELAY)
    navigate('MembershipAdmin', { triggerQRScanner: true })
  }

  // Closing a failure leaves the form for the admin screen without starting the scanner, whereas
  // closing a success only hides the modal.
  const giveUp = () => {
    navigate('MembershipAdmin')
    closeModal()
  }

  return (
    <InputFieldScrollViewScreen
      title={t('Membership Admin - Redeem Offer - Redeem an Offer', 'Redeem an offer')}
      Footer={<Footer onPress={redeem} disabled={!canRedeem} loading={claim.loading} />}
    >
      {(offlineQrCode || onlineQrCode) && (
        <ScannedCard offlineQrCode={offlineQrCode} onlineQrCode={onlineQrCode} />
      )}
      {preview && (
        <SentForm isSending={claim.loading}>
          <OfferInputFields membershipClaimOfferPreview={preview} offerId={offerId} setOfferId={setOfferId} />
        </SentForm>
      )}
      {!!offerId && <OfferDetails offerId={offerId} />}
      {claimed?.__typename === 'MembershipClaimedOfferExtended' && (
        <MembershipOfferSuccessModal
          isVisible={openModal === 'success'}
          hideModal={closeModal}
          onPress={scanNext}
          MembershipClaimedOfferExtended={claimed}
        />
      )}
      {!!failureText && (
        <MembershipFailureModal
          isVisible={openModal === 'failure'}
          hideModal={giveUp}
          errorMessage={failureText}
          subtitle={`${t(
            'Membership Admin - Redeem Offer - Error subtitle',
            'An error occurred redeeming membership offer:',
          )}\n${scanned}`}
          buttonText={t('Membership Admin - Redeem Offer - Redeem a new offer', 'Redeem a new offer')}
          onPress={scanNext}
        />
      )}
    </InputFieldScrollViewScreen>
  )
}

/**
 * Kept outside the components because Redemption is mounted anew for another code and would forget
 * it.
 */
let lastCard: string | undefined

/** After an offer the camera opens at once, and the last guest's card may still lie under it. */
function ScannedCard({ offlineQrCode, onlineQrCode }: ScannedCode) {
  const card = offlineQrCode ?? onlineQrCode?.userId
  // The comparison is made once, at mounting, and then kept. The effect below stores this very
  // card, so comparing again on a later render would always find them equal. For the scans A, B, B
  // the notice appears only at the third.
  const [isSameAsBefore] = useState(card === lastCard)
  useEffect(() => {
    lastCard = card
  }, [card])

  return (
    <ContentContainer paddingVertical="xSmall">
      <HorizontalInfoItem
        title={t('Membership Admin - Redeem Offer - Card', 'Card')}
        info={offlineQrCode ?? t('Membership Admin - Redeem Offer - Card on phone', 'On the guest’s phone')}
      />
      {isSameAsBefore && (
        <AlertMessageBox
          text={t(
            'Membership Admin - Redeem Offer - Same card',
            'This is the same card as before. If it is the next guest’s turn, please scan their card.',
          )}
          color="black"
          backgroundColor="gray0"
          marginVertical="tiny"
        />
      )}
    </ContentContainer>
  )
}

const Footer = (button: { onPress: () => void; disabled: boolean; loading: boolean }) => (
  <ScreenFooterContainer>
    <GreenButton text={t('Membership Admin - Redeem Offer - Redeem Offer', 'Redeem Offer')} {...button} />
  </ScreenFooterContainer>
)
