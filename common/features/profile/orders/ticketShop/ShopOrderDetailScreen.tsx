/*
 * Shows one ticket shop order, picked from the shared orderStore by the id in the route. The
 * screen finds the order and passes it to Order, which lists the purchase date, the status, the
 * codes of the whole order, its lines and finally the total. OrdersLoader in the header loads the
 * orders, so a screen opened before they are there stays empty and fills in once the store has
 * them.
 */
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { Block, ContentContainer, Row } from 'common/components/layout'
import type { ThemeColor, ThemeFontWeight } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { PurchaseDetailLineItem } from './PurchaseDetailLineItem'
import { OrdersLoader } from './ShopOrdersListScreen'
import { statusAndColorFromTransactionStatus } from './statusAndColorFromTransactionStatus'
import { ShopTransactionItemQrCode } from './ticketCodes'
import { type TicketShopOrder, useShopContextKavu } from './ticketShopContext'

export const ShopOrderDetailScreen = observer(function ShopOrderDetailScreen({
  route,
}: {
  route: { params?: { id?: string } }
}) {
  // The route's id is the order number, as the list passes it on. A missing store, a missing id or
  // a number that is not in the list leaves order undefined, and then both title and content are
  // omitted.
  const order = useShopContextKavu().orderStore?.orders.find(({ number }) => number === route.params?.id)
  return (
    <BasicScrollViewScreen title={order && `#${order.number}`} RightComponent={OrdersLoader}>
      {order && <Order order={order} />}
    </BasicScrollViewScreen>
  )
})

const Order = observer(function Order({ order }: { order: TicketShopOrder }) {
  // Undefined for a status without a look, in which case the status row is left out.
  const status = statusAndColorFromTransactionStatus(order.status)
  return (
    <ContentContainer paddingVertical="small" style={{ gap: 12 }}>
      <TransactionDetailRow
        label={t('Shop - Transaction list item - Purchase datetime label', 'Purchased')}
        value={formatDateWithTimezone(order.createdAt)}
      />
      {status && (
        <TransactionDetailRow
          label={t('Transaction list item - Order status label', 'Status')}
          value={status.text}
          valueColor={status.color}
        />
      )}
      {order.qrCodes.map(({ data }) => !!data && <ShopTransactionItemQrCode key={data} data={data} />)}
      <Block>
        {order.items.map((line, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an order have no ids and never move
          <PurchaseDetailLineItem key={position} {...line} />
        ))}
        <PurchaseDetailLineItem
          totalRow
          title={t('Transaction list item - Purchase total label', 'Total')}
          price={order.grandTotal}
        />
      </Block>
    </ContentContainer>
  )
})

/**
 * Both colours fall back to primary and the label's weight to small, while the value's weight is
 * left to Body.std.
 */
interface TransactionDetailRowProps {
  label: string
  value: string
  labelColor?: ThemeColor
  valueColor?: ThemeColor
  labelFontWeight?: ThemeFontWeight
  valueFontWeight?: ThemeFontWeight
}

/**
 * Adds the colon itself, so labels come without one. The label takes the free width, which pushes
 * the value to the right edge.
 */
function TransactionDetailRow(props: TransactionDetailRowProps) {
  const { labelColor = 'primary', valueColor = 'primary', labelFontWeight = 'small' } = props
  const label = `${props.label}:`
  return (
    <Row>
      <Body.std color={labelColor} fontWeight={labelFontWeight} style={{ flex: 1 }}>
        {label}
      </Body.std>
      <Body.std color={valueColor} fontWeight={props.valueFontWeight}>
        {props.value}
      </Body.std>
    </Row>
  )
}
