/*
 * Holds the QR code symbol, the link that opens an order's ticket, and the full-screen modal that
 * shows a code. The link owns the visibility of its modal through useModalProps; a caller that has
 * its own trigger, as an order line does, uses QrCodeModal directly and passes the same props.
 */
import { QrCode } from 'common/components/codes/QrCode'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { CenteredContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { TouchableRow } from 'common/components/touchables'
import { useModalProps } from 'common/core/hooks/state'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, SemiboldTextWeight } from 'common/theme/typography'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { TicketQrCode } from './ticketShopContext'

export const QrCodeSymbol = ({ color }: { color?: ThemeColor }) => (
  <KavuIcon name="qr-code" color={color} style={{ fontSize: 18, lineHeight: 18 }} />
)

/**
 * Passes no orderNumber, so the modal opened from here has no order row beneath the code.
 */
export function ShopTransactionItemQrCode({ data }: { data: string }) {
  const [showModal, modal] = useModalProps()
  return (
    <>
      <TouchableRow alignItems="center" justifyContent="flex-end" style={{ gap: 8 }} onPress={showModal}>
        <QrCodeSymbol color="actionTextColor" />
        <Body.std color="actionTextColor">
          {t('Shop - Transaction detail - View ticket', 'Tap here to view your ticket')}
        </Body.std>
      </TouchableRow>
      <QrCodeModal {...modal} data={data} label={data} />
    </>
  )
}

/**
 * Extends the code's own type, so a TicketQrCode can be spread straight into the modal.
 */
interface QrCodeModalProps extends TicketQrCode {
  isVisible: boolean
  hideModal: () => void
}

export function QrCodeModal({ isVisible, hideModal, data, label, used, orderNumber }: QrCodeModalProps) {
  // The code's ink follows the theme, white on dark and black on light, unless the ticket is used,
  // which turns it gray4.
  const ink = useIsDarkTheme() ? 'white' : 'black'
  // Holds the colon as well, since the word before it is set in a heavier weight. For order 7 the
  // row reads "Order: #7"; without an order number it is not rendered.
  const number = `: #${orderNumber}`
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={hideModal}>
      <ModalHeader title={t('QR Code modal - Title text', 'QR Code')} hideModal={hideModal} />
      <CenteredContainer flex={1} padding="small" style={{ gap: 24 }}>
        <QrCode value={data} size={screenWidth / 2} color={used ? 'gray4' : ink} />
        <Body.std textAlign="center">{label || data}</Body.std>
        {!!orderNumber && (
          <Body.std>
            <SemiboldTextWeight>{t('QR Code modal - Oreder number label', 'Order')}</SemiboldTextWeight>
            {number}
          </Body.std>
        )}
      </CenteredContainer>
    </FullScreenModal>
  )
}
