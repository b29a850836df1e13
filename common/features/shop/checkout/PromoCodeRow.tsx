import { TextButton } from 'common/components/buttons/TextButton'
import { StandardButton } from 'common/components/buttons/themed/StandardButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Block, Row } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { Keyboard } from 'react-native'
import { useUniversalShopContext } from '../shopStores'

export const PromoCodeRow = observer(function PromoCodeRow() {
  const { cartStore } = useUniversalShopContext()
  const { promoCodes, promoCodeInput } = cartStore
  const isEmpty = !promoCodeInput.trim()

  const apply = () => {
    Keyboard.dismiss()
    // Enter may be pressed twice, and a code that counts once would be refused.
    if (!isEmpty && !cartStore.applyingPromoCode) cartStore.applyPromoCode()
  }
  const remove = (code: string) => {
    // The guest may be typing another one.
    if (promoCodeInput.trim().toUpperCase() === code) cartStore.clearPromoCodeInputValue()
    cartStore.removePromoCode(code)
  }

  return (
    <Block marginTop="std">
      <StandardTextField
        title={t('Universal Shop - promo code - field title', 'Promotion code')}
        placeholder={t('Universal Shop - promo code - field placeholder', 'Enter a code')}
        autoCapitalize="characters"
        autoCorrect={false}
        value={promoCodeInput}
        onChangeText={code => cartStore.setPromoCodeInputValue(code)}
        onSubmitEditing={apply}
      >
        <StandardButton
          text={t('Universal Shop - promo code - apply button', 'APPLY')}
          disabled={isEmpty}
          onPress={apply}
        />
      </StandardTextField>
      {promoCodes.map(code => (
        <Row key={code} alignItems="center" marginBottom="tiny">
          <Body.small color="green1" style={{ flex: 1 }}>
            {t('Universal Shop - promo code - applied', '{{code}} is included in the prices', { code })}
          </Body.small>
          <TextButton textSize="small" onPress={() => remove(code)}>
            {t('Universal Shop - promo code - remove button', 'Remove')}
          </TextButton>
        </Row>
      ))}
    </Block>
  )
})
