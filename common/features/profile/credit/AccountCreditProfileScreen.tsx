import { useShopGetUserAccountCreditBalanceQuery } from 'common/backend/operationHooks.generated'
import { formatAmount } from 'common/base/numberFormat'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { ContentDivider, ContentDividerWithoutMargin, Row } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { AccountCreditGiftcardManagement } from './AccountCreditGiftcardManagement'
import { AccountCreditTransactionList } from './AccountCreditTransactionList'

export const AccountCreditProfileScreen = () => (
  <BasicScrollViewScreen title={t('Account credit - Screen title', 'Account credit')}>
    <AccountCreditGiftcardManagement />
    <ContentDivider />
    <AccountCreditBalance />
    <ContentDividerWithoutMargin marginTop="std" />
    <AccountCreditTransactionList />
  </BasicScrollViewScreen>
)

function AccountCreditBalance() {
  const { data, loading, refetch } = useShopGetUserAccountCreditBalanceQuery({
    notifyOnNetworkStatusChange: true,
  })
  if (!loading && typeof data?.balance !== 'number') {
    return (
      <RetryNotice
        text={t('Account credit - Balance not loaded', 'Your balance could not be loaded.')}
        onRetry={refetch}
      />
    )
  }
  return (
    <Row alignItems="center" justifyContent="space-between" marginHorizontal="small">
      <Body.lrg color="black" style={{ flexShrink: 1 }}>
        {t('Account credit - Balance', 'Account credit balance: {{balance}} CHF', {
          balance: data?.balance ?? '',
          price: formatAmount(null, data?.balance ?? null),
        })}
      </Body.lrg>
      {loading && <Spinner />}
    </Row>
  )
}
