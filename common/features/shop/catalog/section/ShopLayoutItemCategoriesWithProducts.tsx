import { Block, ContentContainer, FullWidthSeparator, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { runInAction } from 'mobx'
import { useRef } from 'react'
import { View } from 'react-native'
import { itemCardStyle } from '../../cards/StdUniversalShopContainer'
import { UniversalShopImage } from '../../cards/UniversalShopImage'
import { useUniversalShopContext } from '../../shopStores'
import {
  getCategoryProducts,
  type ProductEntry,
  type ShopLayoutProduct,
  toProductEntries,
} from './productEntries'
import { ShopLayoutItemPriceDisplay } from './ShopLayoutItemPriceDisplay'

export const CATEGORY_BUTTON_WIDTH = 145
export const CATEGORY_BUTTON_MARGIN = 12

interface ShopCategoriesWithProductsLayout {
  categories: { categoryId: string; title: string; productIds: string[] }[]
  products: ShopLayoutProduct[]
}

/** Tells the content store where each category begins, for the filter bar. */
export function ShopLayoutItemCategoriesWithProducts({
  layout,
}: {
  layout: ShopCategoriesWithProductsLayout
}) {
  const { contentStore } = useUniversalShopContext()
  const { categories, products } = layout
  useCleanupEffect(() => contentStore.clearCategoryItemsCords())

  // Positions are added up from heights: a browser reports when a view grows, but not when it is pushed down. Of a
  // covered screen it reports no height.
  const measured = useRef({ top: 0, heights: [] as number[] }).current
  const report = () => {
    let position = measured.top
    const positions = categories.map((_, index) => {
      const start = position
      position += measured.heights[index] ?? 0
      return start
    })
    runInAction(() => {
      contentStore.clearCategoryItemsCords()
      contentStore.setCategoryItemsCords(positions)
    })
  }

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (!layout.height) return
        measured.top = layout.y
        report()
      }}
    >
      {categories.map(({ categoryId, title, productIds }, index) => (
        <View
          key={categoryId}
          onLayout={({ nativeEvent: { layout } }) => {
            if (!layout.height) return
            measured.heights[index] = layout.height
            report()
          }}
        >
          <ShopLayoutItemCategoryWithProducts
            title={title}
            products={getCategoryProducts(products, productIds)}
          />
        </View>
      ))}
    </View>
  )
}

const Card = styled(View)(itemCardStyle, { padding: 0 })

function ShopLayoutItemCategoryWithProducts({
  title,
  products,
}: {
  title: string
  products: ShopLayoutProduct[]
}) {
  const entries = toProductEntries(products, title)
  return (
    <ContentContainer paddingTop="std">
      <Block marginBottom="small">
        <Title.std accessibilityRole="header">{title}</Title.std>
      </Block>
      <Card>
        {entries.map((entry, position) => (
          <ShopLayoutItemCategoryWithProductsListItem
            key={entry.id}
            {...entry}
            isLast={position === entries.length - 1}
          />
        ))}
      </Card>
    </ContentContainer>
  )
}

function ShopLayoutItemCategoryWithProductsListItem(entry: ProductEntry & { isLast: boolean }) {
  return (
    <>
      <Touchable activeOpacity={0.8} onPress={entry.onPress}>
        <ContentContainer marginTop="small" marginBottom="xSmall">
          <Row style={{ gap: 12 }}>
            <UniversalShopImage image={entry.image} width={64} height={64} />
            <Block flex={1} marginTop="tiny" style={{ gap: 4 }}>
              <Title.small>{entry.title}</Title.small>
              {!!entry.text && <Body.std color="black">{entry.text}</Body.std>}
            </Block>
          </Row>
          <ShopLayoutItemPriceDisplay price={entry.basePrice} />
        </ContentContainer>
      </Touchable>
      {!entry.isLast && <FullWidthSeparator />}
    </>
  )
}
