import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { CenteredContainer } from 'common/components/layout'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useUniversalShopContext } from '../shopStores'

/** Where there is nothing to buy. */
export const UniversalShopCartEmptyComponent = observer(function UniversalShopCartEmptyComponent() {
  const { cartStore } = useUniversalShopContext()
  return (
    <EmptyAnswer
      question={cartStore.cartQuestion}
      failureText={t('Shop - Cart - Loading failed', 'Your cart could not be loaded.')}
      onRetry={() => cartStore.show()}
    >
      <NothingToBuy hasExpiredItems={!!cartStore.cart?.items.length} />
    </EmptyAnswer>
  )
})

function NothingToBuy({ hasExpiredItems }: { hasExpiredItems: boolean }) {
  const { backgroundColor, borderRadius, textColor } = useThemeComponents().universalShop.actionButton
  return (
    <CenteredContainer flex={1} paddingHorizontal="semi" paddingBottom="xLrg">
      <Body.std textAlign="center">
        {hasExpiredItems
          ? t(
              'Universal shop - Universal shop expired list description',
              'The offers in your shopping cart have expired. Please choose new ones.',
            )
          : t(
              'Universal shop - Universal shop empty list description',
              'Your shopping cart is currently empty, please add items to your cart at any time.',
            )}
      </Body.std>
      <CTAButton
        text={t('Universal Shop - Universal shop empty list - button text', 'Browse the shop')}
        CustomIcon={<KavuIcon name="cart" iconSize="xSmall" color={textColor} />}
        marginTop="std"
        width={0.6 * screenWidth}
        height={44}
        backgroundColor={backgroundColor}
        borderRadius={borderRadius}
        textColor={textColor}
        onPress={() => navigateToUniversalShopScreen('UniversalShop')}
      />
    </CenteredContainer>
  )
}
