/*
 * Shows the guest's orders as a list that can be pulled to refresh, each row leading to the
 * details of its order. transactionsStore holds the orders and the state of their loading; the
 * components here turn them into text and send presses, refreshes and retries back. An empty list
 * is handed to EmptyAnswer, which gets one text for a failed load and another for a guest without
 * purchases.
 */
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { DEFAULT_CURRENCY, formatAmount } from 'common/base/numberFormat'
import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Block, ItemSeparator } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { navigateToProfileScreen } from 'common/core/navigation/NavigationService'
import { trackTransactionsScreenView } from 'common/features/analytics/profileTracking'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { getOrderStatusLabel, getStatusColor } from './orderStatus'
import type { ShopOrderSummary } from './ShopOrder'
import { StandardContentScreenHeavyTitleFlatList } from './StandardContentScreenHeavyTitleFlatList'

export const ProfileTransactionsList = observer(function ProfileTransactionsList() {
  const { transactionsStore } = useProfileContext()
  // Read during the render so that the observer notices a new list. The list component calls
  // renderItem on its own, outside of this tracking.
  const { transactions } = transactionsStore
  useEffectOnce(trackTransactionsScreenView)
  // The loader, like the refresh below, is handed over without its store, so it has to work when
  // called on its own.
  useLoadOnVisit(transactionsStore.loadTransactionsGql)

  return (
    <StandardContentScreenHeavyTitleFlatList
      title={t('Transactions - Screen title', 'Transactions')}
      data={transactions}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, ...order }, index }) => (
        <TransactionsListItem {...order} transactionId={id} isLast={index === transactions.length - 1} />
      )}
      ListEmptyComponent={ProfileTransactionListEmptyComponent}
      refreshing={transactionsStore.refreshingTransactionsList}
      onRefresh={transactionsStore.refreshTransactions}
    />
  )
})

interface TransactionsListItemProps extends Omit<ShopOrderSummary, '__typename' | 'id'> {
  /**
   * Takes the place of the omitted id. The list renames it while spreading the order into the
   * props.
   */
  transactionId: string
  isLast: boolean
}

const openOrder = (id: string) => navigateToProfileScreen('ProfileTransactionDetails', { id })

const timeLine = (time: string) =>
  `${formatDateWithTimezone(time)} ${t('Profile Transactions - at date string', 'at')} ${getTimeStringFromDate(time)}`

/**
 * The built-in text uses currency and amount: a total of 20 in CHF becomes "Total: CHF 20". A
 * translation may use price instead, which is already formatted. A null or empty currency falls
 * back to DEFAULT_CURRENCY in the currency value.
 */
function totalLine(total: number, currency: string | null) {
  const amount = t('Transactions - Transaction item - total amount', '{{currency}} {{amount}}', {
    currency: currency || DEFAULT_CURRENCY,
    amount: total,
    price: formatAmount(currency, total),
  })
  return `${t('Transactions - Transaction item - total title', 'Total')}: ${amount}`
}

/**
 * memo compares the props one by one. As the order is spread into them, a reload that brings new
 * objects with equal plain values does not draw the row again. When an order is appended, the
 * former last row does change, because isLast turns false and it needs a separator.
 */
const TransactionsListItem = memo(function TransactionsListItem(props: TransactionsListItemProps) {
  // The backend may leave parts of an order open, and each missing part drops its own line.
  // totalPaid is tested for being a number and not for being truthy, so an order that cost 0 still
  // shows its total.
  const { transactionId, createdAt, status, totalPaid, currency, isLast } = props
  const title = `#${transactionId}`
  return (
    <>
      <TouchableRow
        alignItems="center"
        padding="small"
        activeOpacity={0.8}
        onPress={() => openOrder(transactionId)}
      >
        <Block flex={1} style={{ gap: 2 }}>
          <Block marginBottom="micro">
            <Body.std color="black">{title}</Body.std>
          </Block>
          {!!createdAt && <Body.tiny color="gray4">{timeLine(createdAt)}</Body.tiny>}
          {typeof totalPaid === 'number' && (
            <Body.tiny color="gray4">{totalLine(totalPaid, currency)}</Body.tiny>
          )}
          {status && <Body.tiny color={getStatusColor(status)}>{getOrderStatusLabel(status)}</Body.tiny>}
        </Block>
        <KavuIcon name="caret-right" iconSize="small" />
      </TouchableRow>
      {!isLast && <ItemSeparator />}
    </>
  )
})

/**
 * Defined outside the list so that its identity stays the same between renders; a component
 * created inside would be mounted anew each time. The retry uses the plain load and not
 * refreshTransactions, which is the one for pulling the list.
 */
const ProfileTransactionListEmptyComponent = () => {
  const { listQuestion, loadTransactionsGql } = useProfileContext().transactionsStore
  return (
    <EmptyAnswer
      question={listQuestion}
      failureText={t('Transactions - Not loaded', 'Your transactions could not be loaded.')}
      onRetry={loadTransactionsGql}
    >
      <GenericErrorBlock
        backgroundColor="appBackgroundColor"
        text={t(
          'Transactions - list empty component - info text',
          "No transactions yet to show. Once you made a purchase, you'll see your details here",
        )}
      />
    </EmptyAnswer>
  )
}
