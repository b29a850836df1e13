import { useShopGetGiftcardLazyQuery } from 'common/backend/operationHooks.generated'
import { formatAmount } from 'common/base/numberFormat'
import { Spinner } from 'common/components/blocks/Spinner'
import { TextButton } from 'common/components/buttons/TextButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Block, ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'

export function AccountCreditGiftcardManagement() {
  const [giftcardCode, setGiftcardCode] = useState('')
  const [check, { data, loading, error, variables }] = useShopGetGiftcardLazyQuery({
    notifyOnNetworkStatusChange: true,
    // Without its error, a check that has failed would read as an unknown code.
    errorPolicy: 'all',
  })
  const giftcard = loading || error ? undefined : data?.giftcard

  const submit = () => {
    if (giftcardCode) check({ variables: { giftcardCode } })
  }

  const checkLabel = t('Account credit - Check giftcard', 'Check giftcard')
  return (
    <ContentContainer marginTop="std">
      <StandardTextField
        title={checkLabel}
        placeholder={t('Account credit - Giftcard code placeholder', 'Enter a giftcard code')}
        autoCapitalize="characters"
        autoCorrect={false}
        value={giftcardCode}
        onChangeText={setGiftcardCode}
        onSubmitEditing={submit}
        editable={!loading}
      >
        {loading && <Spinner />}
      </StandardTextField>
      <TextButton disabled={!giftcardCode || loading} onPress={submit}>
        {checkLabel}
      </TextButton>
      {error && !loading && (
        <Block marginTop="small">
          <Body.std role="alert" color="red1">
            {t(
              'Account credit - Giftcard not checked',
              'The gift card could not be checked. Please try again.',
            )}
          </Body.std>
        </Block>
      )}
      {giftcard === null && (
        <Block marginTop="small">
          <Body.std role="alert">
            {t('Account credit - Giftcard unknown', 'There is no gift card with the code {{code}}.', {
              code: variables?.giftcardCode,
            })}
          </Body.std>
        </Block>
      )}
      {giftcard && (
        <Block marginTop="std" style={{ gap: 2 }}>
          <Body.lrg fontWeight="semi">{t('Account credit - Giftcard data', 'Giftcard data')}</Body.lrg>
          <Body.std>{giftcard.codeFormatted}</Body.std>
          <Body.std>
            {t('Account credit - Giftcard amount', 'original amount: {{amount}}', {
              amount: giftcard.amount,
              price: formatAmount(giftcard.currency, giftcard.amount),
            })}
          </Body.std>
          <Body.std>
            {t('Account credit - Giftcard amount spent', 'amount spent: {{amount}}', {
              amount: giftcard.amountSpent,
              price: formatAmount(giftcard.currency, giftcard.amountSpent),
            })}
          </Body.std>
        </Block>
      )}
      {/* The backend has no operation that claims a gift card. */}
      <Block marginTop="lrg" style={{ gap: 4 }}>
        <Body.small>{t('Account credit - Claim giftcard', 'Claim giftcard')}</Body.small>
        <Body.std>
          {t(
            'Account credit - Giftcard not claimable',
            'Gift cards cannot be claimed in the app. The money stays on the card.',
          )}
        </Body.std>
      </Block>
    </ContentContainer>
  )
}
