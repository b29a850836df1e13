/*
 * Guides a guest through redeeming an offer at the counter: a code to show, then a confirmation or
 * a refusal. The modal polls the redemption's status and picks one of three views from it, so
 * nothing on the guest's phone has to be pressed after the scan. A final status stops the polling
 * and is reported to the caller. The number of people the card is valid for is fetched separately,
 * once the success view is mounted.
 */
import {
  useMembershipOfferRedemptionQuery,
  useMembershipRedeemedCardQuery,
} from 'common/backend/operationHooks.generated'
import type { MembershipOfferFragment } from 'common/backend/operations.generated'
import { FullScreenScrollView } from 'common/components/basicScreens/FullScreenScrollView'
import { AlertMessageBox } from 'common/components/blocks/AlertMessageBox'
import { QrCode } from 'common/components/codes/QrCode'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { CenteredContainer, ContentContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { onLinkFollowed } from 'common/core/navigation/uncoverScreens'
import { applyTheme } from 'common/theme/applyTheme'
import { contentWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { adultsText, CHILDREN, childrenText, countOf } from '../activation/validFor'
import { HorizontalInfoItemLeftAlignment } from '../results/infoItems'
import { FailureView } from '../results/MembershipFailureModal'
import { RedeemedView } from '../results/ResultView'

/** What the guest's code holds, as JSON. */
export interface OfferRedemptionQrPayload {
  userId: string
  offerId: string
  /**
   * JSON.stringify leaves out a key whose value is undefined, so a payload without a signature has
   * no such key in the code.
   */
  signature?: string
}

interface MembershipQRRedemptionModalProps {
  isVisible: boolean
  onClose: () => void
  qrPayload: OfferRedemptionQrPayload
  offer: MembershipOfferFragment
  offerRedemptionId: string
  /** Called when staff have redeemed or refused the code. */
  onUsed: () => void
}

/**
 * In milliseconds: the guest sees the result about two seconds after the scan at the latest, plus
 * the time of the request.
 */
const POLL_INTERVAL = 2000

/** Shows the code until the backend says what staff have made of it. */
export function MembershipQRRedemptionModal({
  isVisible,
  onClose,
  qrPayload,
  offer,
  offerRedemptionId,
  onUsed,
}: MembershipQRRedemptionModalProps) {
  // Also while the code is hidden.
  const { data, stopPolling } = useMembershipOfferRedemptionQuery({
    variables: { offerRedemptionId },
    fetchPolicy: 'cache-and-network',
    pollInterval: POLL_INTERVAL,
  })
  // Only the two statuses below are final. While there is no answer yet, or any other status, both
  // flags are false and the code stays on screen.
  const redemption = data?.redemption
  const isRedeemed = redemption?.status === 'SUCCESSFUL'
  const isRefused = redemption?.status === 'ERROR'

  // Holds the callback of the latest render, so the effect below can call it without depending on
  // it. A caller that passes a new function each time would otherwise run the effect again and
  // have the same redemption reported repeatedly.
  const tellUsed = useRef(onUsed)
  tellUsed.current = onUsed
  useEffect(() => {
    // Goes on only with a final status. A cached final answer can already be there at the first
    // render, and it is reported in the same way.
    if (!isRedeemed && !isRefused) return
    stopPolling()
    tellUsed.current()
  }, [isRedeemed, isRefused, stopPolling])

  // Listens only while the modal is visible, so that a followed link closes it instead of opening
  // a screen beneath it. What onLinkFollowed returns serves as the effect's cleanup, run when the
  // modal is hidden or unmounted.
  useEffect(() => (isVisible ? onLinkFollowed(onClose) : undefined), [isVisible, onClose])

  // Success is checked first, then refusal, and the code is what remains. The refusal text is a
  // general one that sends the guest to the staff, as no reason is read from the backend here.
  return (
    <FullScreenModal isVisible={isVisible}>
      {isRedeemed ? (
        <MembershipQRRedemptionSuccess
          redemptionCreatedAt={redemption.createdAt}
          offerRedemptionId={offerRedemptionId}
          offer={offer}
          onClose={onClose}
        />
      ) : isRefused ? (
        <MembershipQRRedemptionFailure
          errorMessage={t(
            'Membership - Redeem Offer - Generic error',
            'For more information, please consult the person redeeming the offer.',
          )}
          onClose={onClose}
        />
      ) : (
        <QRCodeContent title={offer.title} qrCodeValue={JSON.stringify(qrPayload)} onClose={onClose} />
      )}
    </FullScreenModal>
  )
}

const Panel = styled(CenteredContainer)(
  applyTheme({
    backgroundColor: 'gray0',
    borderRadius: 'lrg',
    paddingVertical: 'std',
    paddingHorizontal: 'small',
  }),
)

// The panel's and the tile's margins stay on a narrow phone too.
const CODE_SIZE = Math.min(240, contentWidth - 64)

// Scanners need a white margin of some modules around the code.
const Tile = styled(View)(
  applyTheme({ backgroundColor: 'white', borderRadius: 'semi', padding: 'std', marginTop: 'small' }),
)

/**
 * The code is at most 240 wide: a content width of 360 allows 296 and gives 240, while one of 280
 * gives 216. For screen readers the tile counts as a single labelled image, since the drawn code
 * itself has nothing to read out.
 */
function QRCodeContent({
  title,
  qrCodeValue,
  onClose,
}: {
  title: string | null
  qrCodeValue: string
  onClose: () => void
}) {
  return (
    <>
      <ModalHeader
        title={t('Membership - QR Redemption Modal - Redeem offer', 'Redeem offer')}
        hideModal={onClose}
      />
      <FullScreenScrollView>
        <ContentContainer paddingVertical="std">
          <Panel>
            <Title.std fontWeight="small" textAlign="center">
              {title}
            </Title.std>
            <Tile
              accessible
              role="img"
              aria-label={t('Membership - QR Redemption Modal - QR code label', 'QR code')}
            >
              <QrCode value={qrCodeValue} size={CODE_SIZE} />
            </Tile>
          </Panel>
          <AlertMessageBox
            text={t(
              'Membership - QR Redemption Modal - QR info',
              'Show this QR code to a responsible employee to redeem the offer.',
            )}
            color="black"
            backgroundColor="gray0"
            marginTop="small"
          />
        </ContentContainer>
      </FullScreenScrollView>
    </>
  )
}

interface MembershipQRRedemptionSuccessProps {
  redemptionCreatedAt: string | null
  offerRedemptionId: string
  offer: MembershipOfferFragment
  onClose: () => void
}

function MembershipQRRedemptionSuccess({
  redemptionCreatedAt,
  offerRedemptionId,
  offer,
  onClose,
}: MembershipQRRedemptionSuccessProps) {
  // Runs when this view mounts, which is after the redemption has succeeded, so the polled query
  // does not have to carry the input data.
  const { data } = useMembershipRedeemedCardQuery({ variables: { offerRedemptionId }, isLasting: true })
  const inputData = data?.redemption?.inputData

  // The confirmation does not wait for the input data; the row with the people joins it when that
  // arrives. The row names one adult in any case, plus the children: a count of 2 is shown as 2,
  // and input data without a count for children is shown as 0.
  return (
    <RedeemedView
      offerName={offer.title}
      redeemedAt={redemptionCreatedAt}
      timeFormat="H:mm:ss"
      onClose={onClose}
    >
      {/* Staff read this at the gate: no answer is not "no children". */}
      {inputData && (
        <HorizontalInfoItemLeftAlignment
          title={`${t('Membership Admin - Redeem Offer Modal - Valid for', 'Valid for')}:`}
          info={[adultsText(1), childrenText(countOf(CHILDREN, inputData) ?? 0)]}
        />
      )}
    </RedeemedView>
  )
}

/**
 * An alias, so that the two outcomes have matching names where the modal chooses between them.
 */
const MembershipQRRedemptionFailure = FailureView
