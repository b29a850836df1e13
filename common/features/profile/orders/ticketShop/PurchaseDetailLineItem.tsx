/*
 * Draws one line of a ticket shop order, or its total, inside a frame with a line on top. A line
 * that carries a QR code becomes pressable, takes the action colour and mounts a QrCodeModal,
 * whose visibility comes from useModalProps. Without a code the same row is drawn plain.
 */
import { DEFAULT_CURRENCY } from 'common/base/numberFormat'
import { QrCode } from 'common/components/codes/QrCode'
import { Block, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useModalProps } from 'common/core/hooks/state'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { View } from 'react-native'
import { QrCodeModal } from './ticketCodes'
import type { TicketShopOrderLine } from './ticketShopContext'

/**
 * Serves both as the margin of a sub item and as the least width of the number column.
 */
const INDENT = 32

const Frame = styled(View)<{ isTotal?: boolean; isIndented?: boolean }>(
  ({ isTotal, isIndented }) => ({ borderTopWidth: isTotal ? 2 : 1, marginLeft: isIndented ? INDENT : 0 }),
  ({ isTotal }) => applyTheme({ borderTopColor: isTotal ? 'black' : 'gray2' }),
)

export function PurchaseDetailLineItem(props: TicketShopOrderLine & { totalRow?: boolean }) {
  const { number, subItem, title, subtitle, details, price, priceNegative, qrCode, totalRow } = props
  const [showModal, modal] = useModalProps()
  const codeSize = useThemeSpaceSize('lrg')
  const color = qrCode ? 'actionTextColor' : 'black'
  const position = `#${number}`
  // The leading spaces set the subtitle off from the title, since both run in one text and no gap
  // applies between them.
  const aside = `  ${subtitle}`
  // Built even without a price, when it would read "undefined"; the check on price below keeps
  // that off the screen, and also hides a price of 0. A price of 5 with priceNegative gives "–
  // 5.00": the sign comes from the flag, so the price itself is expected to be positive.
  const amount = `${priceNegative ? '– ' : ''}${price?.toFixed(2)}`

  const row = (
    <Row alignItems="center" paddingVertical={subtitle || qrCode ? 'small' : 'tiny'} style={{ gap: 12 }}>
      {!!number && <Body.std style={{ minWidth: INDENT }}>{position}</Body.std>}
      <Block flex={1}>
        <Body.lrg color={color} fontWeight="small" style={subItem && { fontSize: 16 }}>
          {title}
          {!!subtitle && <Body.small color="gray5">{aside}</Body.small>}
        </Body.lrg>
        {!!details && <Body.small color={color}>{details}</Body.small>}
      </Block>
      <QrCode value={qrCode?.data} size={codeSize} color="actionTextColor" />
      {!!price && (
        <Block alignItems="flex-end">
          <Body.std>{amount}</Body.std>
          <Body.tiny>{DEFAULT_CURRENCY}</Body.tiny>
        </Block>
      )}
    </Row>
  )
  return (
    <Frame isTotal={totalRow} isIndented={subItem}>
      {qrCode ? <Touchable onPress={showModal}>{row}</Touchable> : row}
      {qrCode && <QrCodeModal {...modal} {...qrCode} />}
    </Frame>
  )
}
