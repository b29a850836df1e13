import { useOnReturn } from 'common/backend/useOnReturn'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { Block, ContentContainer, ContentDividerWithoutMargin } from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { trackShopLandingView } from 'common/features/analytics/shopTracking'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type ShopImage, UniversalShopImage } from '../../cards/UniversalShopImage'
import { useCartButton } from '../../cart/useCartButton'
import { useUniversalShopContext } from '../../shopStores'
import { openShopPage } from '../../webShop/openShopPage'
import { ShopLoadFailure } from '../ShopLoadFailure'
import type { ShopContentsItem } from '../UniversalShopStore'
import { ShopEntryRow } from './ShopEntryRow'
import { useShopSections } from './useShopSections'

export const UniversalShopLanding = observer(function UniversalShopLanding() {
  const { cartStore } = useUniversalShopContext()
  const { sections, hasFailed, retry } = useShopSections()
  const cartButton = useCartButton()
  useOnFocusTrueOnce(trackShopLandingView)
  useOnReturn({ ask: () => cartStore.load() })

  return (
    <StandardContentScreenHeavyTitle
      title={t('Shop - Screen title', 'Shop')}
      noBackButton
      rightButtons={[cartButton]}
    >
      {sections.map((section, position) => (
        <Block key={section.sectionId ?? section.title}>
          {position > 0 && <ContentDividerWithoutMargin marginTop="tiny" marginBottom="std" />}
          <UniversalShopList section={section} />
        </Block>
      ))}
      {hasFailed ? (
        <ShopLoadFailure onRetry={retry} />
      ) : (
        sections.length === 0 && <FullScreenLoadingIndicator />
      )}
    </StandardContentScreenHeavyTitle>
  )
})

function onPressAction({ sectionId, categoryId, title, url }: ShopContentsItem) {
  if (url) return openShopPage(url)
  navigateToUniversalShopScreen('UniversalShopProducts', {
    sectionId,
    categoryId: categoryId ?? '',
    sectionTitle: title,
  })
}

function UniversalShopList({ section }: { section: ShopContentsItem }) {
  const categories = section.items ?? []
  return (
    <>
      <ContentContainer>
        <Title.small accessibilityRole="header">{section.title}</Title.small>
      </ContentContainer>
      {categories.map((category, position) => (
        <UniversalShopListItem
          key={category.categoryId ?? category.title}
          image={category.image}
          title={category.title}
          text={category.summary}
          isLast={position === categories.length - 1}
          onPress={() => onPressAction(category)}
        />
      ))}
      {categories.length === 0 && (
        <UniversalShopListItem
          image={section.image}
          title={t('Shop - Catalog - Title all', 'All {{title}}', { title: section.title })}
          text={section.summary}
          isLast
          onPress={() => onPressAction({ ...section, categoryId: '' })}
        />
      )}
    </>
  )
}

interface UniversalShopListItemProps {
  image: ShopImage
  title: string
  text: string | null
  isLast: boolean
  onPress: () => void
}

function UniversalShopListItem({ image, title, text, ...row }: UniversalShopListItemProps) {
  return (
    <ShopEntryRow {...row} picture={<UniversalShopImage image={image} width={60} height={60} />}>
      <Body.std fontWeight="med" color="titleTextColor">
        {title}
      </Body.std>
      {!!text && <Body.tiny color="gray4">{text}</Body.tiny>}
    </ShopEntryRow>
  )
}
