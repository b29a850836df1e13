import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { ContentContainer, ContentDivider, FilledContainer } from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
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
  useEffect(() => {
    if (id) transactionsStore.setSelectedTransaction(id)
  }, [id, transactionsStore])
  // A link may have opened another order on top of this one.
  useOnFocusTrueOnce(() => {
    if (id && id !== transactionsStore.selectedTransaction) transactionsStore.setSelectedTransaction(id)
  })

  const shownId = id ?? transactionsStore.selectedTransaction
  const order = transactionsStore.detailsOf(shownId)
  const isJustPaid = shownId === transactionsStore.paidOrderId
  const reload = () => transactionsStore.loadTransactionByOrderIdGql()
  return (
    <StandardContentScreenHeavyTitle
      title={order ? `#${order.id}` : ''}
      rightButtons={[
        {
          icon: 'back',
          loading: !!order && transactionsStore.isLoading && !transactionsStore.hasDetailsLoadFailed,
          label: t('Profile Transactions - Reload button label', 'Reload'),
          onPress: reload,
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
            onRetry={reload}
          />
        ) : (
          <FilledContainer
            alignItems="center"
            justifyContent="center"
            paddingHorizontal="semi"
            style={{ gap: 16 }}
          >
            <Spinner />
            {isJustPaid && (
              <Body.std role="alert" textAlign="center">
                {t(
                  'Profile Transactions - Fetching paid order',
                  'Your payment went through. We are fetching your tickets.',
                )}
              </Body.std>
            )}
          </FilledContainer>
        ))}
      {order === null && (
        <GenericErrorBlock
          backgroundColor="appBackgroundColor"
          text={t('Profile Transactions - Order not found', 'We could not find this order in your account.')}
        />
      )}
      {order && <Order order={order} />}
    </StandardContentScreenHeavyTitle>
  )
})

const Order = ({ order }: { order: ShopOrderDetails }) => (
  <>
    <ProfileTransactionDetailHeader transaction={order} />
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
