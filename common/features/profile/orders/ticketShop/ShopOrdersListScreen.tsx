/*
 * Lists the orders of the ticket shop and opens one when it is pressed. The screen, its rows and
 * the loader in its header are separate observers over the same orderStore, so a change to the
 * loading flag does not by itself redraw the list. The store is optional: without it the list has
 * no data and cannot be pulled to refresh.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { Block, ItemSeparator } from 'common/components/layout'
import { TransactionListItemKavu } from 'common/components/TransactionListItemKavu'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { navigate } from 'common/core/navigation/NavigationService'
import { trackTicketsTransactionsScreenView } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { statusAndColorFromTransactionStatus } from './statusAndColorFromTransactionStatus'
import { QrCodeSymbol } from './ticketCodes'
import { type TicketShopOrder, useShopContextKavu } from './ticketShopContext'

/**
 * The orders are copied with slice because FlatList compares its data by reference: a store that
 * changes its array in place would otherwise go unnoticed. Copying also reads the entries here,
 * where the observer tracks them.
 */
export const ShopOrdersListScreen = observer(function ShopOrdersListScreen() {
  const { orderStore } = useShopContextKavu()
  useEffectOnce(trackTicketsTransactionsScreenView)
  return (
    <BasicScreen
      title={t('Profile - Transactions - Title', 'Ticket transactions')}
      RightComponent={OrdersLoader}
    >
      <FlatList
        data={orderStore?.orders.slice()}
        keyExtractor={({ number }) => number}
        renderItem={({ item }) => <ShopOrderItem order={item} />}
        ItemSeparatorComponent={ItemSeparator}
        refreshing={orderStore?.refreshing}
        onRefresh={orderStore && (() => orderStore.refreshOrders())}
      />
    </BasicScreen>
  )
})

/**
 * Exported for the detail screen too, so either screen can be the one that triggers the load. The
 * async wrapper yields a promise even when there is no store.
 */
export const OrdersLoader = observer(function OrdersLoader() {
  const { orderStore } = useShopContextKavu()
  useLoadOnVisit(async () => orderStore?.loadShopOrders())
  return <HeaderActivityIndicator animating={!!orderStore?.loading} />
})

const ShopOrderItem = observer(function ShopOrderItem({ order }: { order?: TicketShopOrder }) {
  if (!order) return null
  const status = statusAndColorFromTransactionStatus(order.status)
  // A code may belong to the whole order or to a single line, and either is enough for the symbol
  // beside the order number.
  const hasQrCode = order.qrCodes.length > 0 || order.items.some(({ qrCode }) => qrCode)
  return (
    <TransactionListItemKavu
      orderNumber={order.number}
      afterOrderNumber={
        hasQrCode && (
          <Block marginLeft="tiny">
            <QrCodeSymbol />
          </Block>
        )
      }
      timestamp={order.createdAt}
      timestampLabel={t('Shop - Transaction list item - Purchase datetime label', 'Purchased')}
      statusText={status?.text}
      statusColor={status?.color}
      total={order.grandTotal}
      onPress={() => navigate('ProfileTransactionDetail', { id: order.number })}
    />
  )
})
