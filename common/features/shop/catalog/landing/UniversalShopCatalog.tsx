import { settings } from 'common/base/settings/settings'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { ContentContainer, ContentDivider } from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useCartButton } from '../../cart/useCartButton'
import { ShopLoadFailure } from '../ShopLoadFailure'
import type { ShopContentsItem } from '../UniversalShopStore'
import { ShopEntryRow } from './ShopEntryRow'
import { useShopSections } from './useShopSections'

const DEFAULT_VISIBLE_ITEMS = 6

export const UniversalShopCatalog = observer(function UniversalShopCatalog() {
  const { sections, hasFailed, retry } = useShopSections()
  const cartButton = useCartButton()
  return (
    <StandardContentScreenHeavyTitle
      title={t('Shop - Catalog - Screen title', 'Catalog')}
      rightButtons={[cartButton]}
      paddingBottom="std"
    >
      {sections.map(({ sectionId, title, items }, position) => (
        <UniversalShopCatalogList
          key={sectionId ?? title}
          title={title}
          items={items ?? []}
          isLast={position === sections.length - 1}
        />
      ))}
      {hasFailed && <ShopLoadFailure onRetry={retry} />}
    </StandardContentScreenHeavyTitle>
  )
})

function UniversalShopCatalogList({
  title,
  items,
  isLast,
}: {
  title: string
  items: ShopContentsItem[]
  isLast: boolean
}) {
  const visibleItems = settings.features.shop?.visibleItems || DEFAULT_VISIBLE_ITEMS
  const [isExpanded, setExpanded] = useState(false)
  const shown = isExpanded ? items : items.slice(0, visibleItems)
  return (
    <>
      <ContentContainer marginTop="tiny">
        <Title.std accessibilityRole="header">{title}</Title.std>
      </ContentContainer>
      {shown.map((category, position) => (
        <UniversalShopCatalogListItem
          key={category.categoryId ?? category.title}
          category={category}
          isLast={position === shown.length - 1}
        />
      ))}
      {items.length > visibleItems && (
        <FullWidthButton
          backgroundColor="white"
          borderColor="black"
          color="black"
          bold={false}
          height={44}
          marginHorizontal="small"
          marginVertical="xSmall"
          onPress={() => setExpanded(!isExpanded)}
        >
          {isExpanded
            ? t('Shop - Catalog - Show less button label', 'Show less')
            : t('Shop - Catalog - Show more button label', 'Show more')}
        </FullWidthButton>
      )}
      {!isLast && <ContentDivider />}
    </>
  )
}

function UniversalShopCatalogListItem({ category, isLast }: { category: ShopContentsItem; isLast: boolean }) {
  const { sectionId, categoryId, title, summary } = category
  return (
    <ShopEntryRow
      isLast={isLast}
      onPress={() => navigateToUniversalShopScreen('UniversalShopProducts', { sectionId, categoryId })}
    >
      <Body.semi fontWeight="small" color="titleTextColor">
        {title}
      </Body.semi>
      {!!summary && <Body.small color="gray4">{summary}</Body.small>}
    </ShopEntryRow>
  )
}
