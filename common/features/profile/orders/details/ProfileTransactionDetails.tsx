import { useOnReturn } from 'common/backend/useOnReturn'
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import {
  CenteredContainer,
  ContentContainer,
  ContentDivider,
  FilledContainer,
} from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { awaitsCodes } from '../awaitsCodes'
import {
  getOrderStatusLabel,
  getPaymentStatusColor,
  getPaymentStatusLabel,
  getStatusColor,
} from '../orderStatus'
import type { ShopOrderDetails } from '../ShopOrder'
import { NameValuePairSection, Spacer } from './NameValuePairSection'
import { ProfileTransactionDetailsClaim } from './ProfileTransactionDetailsClaim'
import { ProfileTransactionDetailsProducts, ProfileTransactionDetailTotalSum } from './receipt'

interface ProfileTransactionDetailsProps {
  /** Without an id the order is the one that the list has selected. */
  route: { params?: { id?: string } }
}

export const ProfileTransactionDetails = observer(function ProfileTransactionDetails({
  route,
}: ProfileTransactionDetailsProps) {
  const { transactionsStore } = useProfileContext()
  const id = route.params?.id
  const ask = () =>
    id ? transactionsStore.setSelectedTransaction(id) : transactionsStore.loadTransactionByOrderIdGql()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each order is asked for once
  useEffect(() => {
    if (id) ask()
  }, [id])
  // A link may have opened another order on top of this one, too.
  useOnReturn({ ask, isAnswered: () => !transactionsStore.hasDetailsLoadFailed })

  const shownId = id ?? transactionsStore.selectedTransaction
  const order = transactionsStore.detailsOf(shownId)
  const isJustPaid = transactionsStore.paidOrderIds.includes(shownId)
  return (
    <StandardContentScreenHeavyTitle
      title={order ? `#${order.id}` : ''}
      rightButtons={[
        {
          icon: 'back',
          loading: !!order && transactionsStore.isLoading && !transactionsStore.hasDetailsLoadFailed,
          label: t('Profile Transactions - Reload button label', 'Reload'),
          onPress: transactionsStore.reloadOrder,
        },
      ]}
    >
      {order === undefined &&
        (transactionsStore.hasDetailsLoadFailed ? (
          <RetryNotice
            text={t(
              'Profile Transactions - Order not loaded',
              'This order could not be loaded. What you have bought is safe in your account.',
            )}
            onRetry={() => transactionsStore.loadTransactionByOrderIdGql()}
          />
        ) : (
          <FilledContainer alignItems="center" justifyContent="center">
            {isJustPaid ? <FetchingTickets /> : <Spinner />}
          </FilledContainer>
        ))}
      {order === null && (
        <GenericErrorBlock
          backgroundColor="appBackgroundColor"
          text={t('Profile Transactions - Order not found', 'We could not find this order in your account.')}
        />
      )}
      {order && <Order order={order} isJustPaid={isJustPaid} />}
    </StandardContentScreenHeavyTitle>
  )
})

const FetchingTickets = () => (
  <CenteredContainer marginTop="std" paddingHorizontal="semi" style={{ gap: 16 }}>
    <Spinner />
    <Body.std role="alert" textAlign="center">
      {t(
        'Profile Transactions - Fetching paid order',
        'Your payment went through. We are fetching your tickets.',
      )}
    </Body.std>
  </CenteredContainer>
)

/** Of what comes by post the backend never names a code, and of the rest it may take a moment. */
const TicketsMayFollow = () => (
  <CenteredContainer marginTop="std" paddingHorizontal="semi">
    <Body.std role="alert" textAlign="center">
      {t(
        'Profile Transactions - Tickets may follow',
        'Your payment went through. If there are tickets in this order, they will appear here by themselves.',
      )}
    </Body.std>
  </CenteredContainer>
)

const Order = ({ order, isJustPaid }: { order: ShopOrderDetails; isJustPaid: boolean }) => (
  <>
    <ProfileTransactionDetailHeader transaction={order} />
    {isJustPaid && awaitsCodes(order) && <FetchingTickets />}
    {isJustPaid && !order.products?.some(({ claim }) => claim) && <TicketsMayFollow />}
    {order.products && <ProfileTransactionDetailsClaim products={order.products} />}
    <ContentDivider />
    <ContentContainer>
      <Title.std>{t('Profile Transactions - Transaction details title', 'Transaction details')}</Title.std>
      <Spacer size="std" />
      {order.products && <ProfileTransactionDetailsProducts products={order.products} />}
      <ProfileTransactionDetailTotalSum />
    </ContentContainer>
  </>
)

function ProfileTransactionDetailHeader({ transaction }: { transaction: ShopOrderDetails }) {
  const { createdAt, status, paymentStatus } = transaction
  return (
    <ContentContainer style={{ gap: 12 }}>
      {!!createdAt && (
        <NameValuePairSection
          name={t('Profile Transactions - Purchased label', 'Purchased')}
          value={[
            getTimeStringFromDate(createdAt),
            // The same word stands before a time in the list, where most languages need another one.
            t('Profile Transactions - at date string', 'at', { context: 'beforeDate' }),
            formatDateWithTimezone(createdAt),
          ].join(' ')}
        />
      )}
      {status && (
        <NameValuePairSection
          name={t('Profile Transactions - Status label', 'Status')}
          value={getOrderStatusLabel(status)}
          valueColor={getStatusColor(status)}
        />
      )}
      {paymentStatus && (
        <NameValuePairSection
          name={t('Profile Transactions - Payment', 'Payment')}
          value={getPaymentStatusLabel(paymentStatus)}
          valueColor={getPaymentStatusColor(paymentStatus)}
        />
      )}
    </ContentContainer>
  )
}
