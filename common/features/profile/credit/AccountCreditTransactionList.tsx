import { useShopGetUserAccountCreditTransactionsQuery } from 'common/backend/operationHooks.generated'
import type { ShopGetUserAccountCreditTransactionsQuery } from 'common/backend/operations.generated'
import { formatAmount } from 'common/base/numberFormat'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, BorderBottomContainer, ContentContainer, LoadingContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

type AccountCreditTransaction = NonNullable<
  ShopGetUserAccountCreditTransactionsQuery['response']
>['results'][number]

export function AccountCreditTransactionList() {
  const { data, loading, refetch } = useShopGetUserAccountCreditTransactionsQuery({
    variables: { page: 1, limit: 100 },
    notifyOnNetworkStatusChange: true,
  })
  if (loading && !data) {
    return (
      <LoadingContainer>
        <Spinner />
      </LoadingContainer>
    )
  }
  if (!data?.response) {
    return (
      <Block marginBottom="std">
        <RetryNotice
          text={t(
            'Account credit - Transactions not loaded',
            'The movements of your credit could not be loaded.',
          )}
          onRetry={refetch}
        />
      </Block>
    )
  }
  return (
    <ContentContainer marginBottom="std">
      {data.response.results.map(transaction => (
        <AccountCreditTransactionListItem key={transaction.id} transaction={transaction} />
      ))}
    </ContentContainer>
  )
}

function textsOf({ type, giftcardLast4, orderNumber, message }: AccountCreditTransaction) {
  const order = t('Account credit - Order number', 'Order number: {{orderNumber}}', { orderNumber })
  switch (type) {
    case 'GIFTCARD':
      return {
        title: t('Account credit - Giftcard redemption', 'Giftcard redemption'),
        description: t('Account credit - Giftcard code', 'Giftcard code: •••• •••• •••• {{giftcardLast4}}', {
          giftcardLast4,
        }),
      }
    case 'REFUND':
      return { title: t('Account credit - Order refund', 'Order refund'), description: order }
    case 'PAYMENT':
      return { title: t('Account credit - Order payment', 'Order payment'), description: order }
    default:
      return { title: message || t('Account credit - Screen title', 'Account credit') }
  }
}

function AccountCreditTransactionListItem({ transaction }: { transaction: AccountCreditTransaction }) {
  const { title, description } = textsOf(transaction)
  const amount = t('Account credit - Transaction amount', '{{amount}}CHF', {
    amount: transaction.amount,
    price: formatAmount(null, transaction.amount),
  })
  return (
    <BorderBottomContainer>
      <Block flex={1} marginVertical="small" marginRight="small">
        <Body.semi color="black">{title}</Body.semi>
        {!!description && <Body.std color="gray4">{description}</Body.std>}
      </Block>
      <Body.std color={transaction.amount > 0 ? 'green2' : 'red2'}>{amount}</Body.std>
    </BorderBottomContainer>
  )
}
