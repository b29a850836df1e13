import { CTAButton } from 'common/components/buttons/CTAButton'
import { CenteredContainer } from 'common/components/layout'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'

export function UniversalShopCartEmptyComponent({ hasExpiredItems }: { hasExpiredItems?: boolean }) {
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
