import type { ShopItemProductsListType } from 'common/backend/operations.generated'
import { WebImage } from 'common/components/images/WebImage'
import { Block, ContentContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme, type StyleFunction } from 'common/theme/applyTheme'
import { textGrowth } from 'common/theme/scales'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { itemCardStyle } from '../../cards/StdUniversalShopContainer'
import { addressOf, UniversalShopImage } from '../../cards/UniversalShopImage'
import { type ProductEntry, type ShopLayoutProduct, toProductEntries } from './productEntries'
import { ShopLayoutItemPriceDisplay } from './ShopLayoutItemPriceDisplay'

interface ShopLayoutItemProductsProps {
  products: ShopLayoutProduct[]
  itemProductsListType: ShopItemProductsListType | null
  categoryTitle: string | null
}

export function ShopLayoutItemProducts({
  products,
  itemProductsListType,
  categoryTitle,
}: ShopLayoutItemProductsProps) {
  const Layout = getLayoutVariant(itemProductsListType)
  return (
    <Block marginBottom="std">
      {toProductEntries(products, categoryTitle).map(entry => (
        <ShopLayoutItemProductsListItem key={entry.id} entry={entry} Layout={Layout} />
      ))}
    </Block>
  )
}

const Card = styled(Touchable)(itemCardStyle, { padding: 0 })

/** Cuts pictures to the corners of the card, whose own shadow would be cut with them. */
const cardCorners: StyleFunction = ({ theme }) =>
  applyTheme({ borderRadius: theme.components.universalShop.itemCard.borderRadius })({ theme })
const Face = styled(View)({ overflow: 'hidden' }, cardCorners)

function ShopLayoutItemProductsListItem({
  entry,
  Layout,
}: {
  entry: ProductEntry
  Layout: ComponentType<ProductEntry>
}) {
  return (
    <ContentContainer marginTop="small">
      <Card activeOpacity={0.8} onPress={entry.onPress}>
        <Face>
          <Layout {...entry} />
        </Face>
      </Card>
    </ContentContainer>
  )
}

function Words({ title, text, color }: Pick<ProductEntry, 'title' | 'text'> & { color: ThemeColor }) {
  return (
    <Block style={{ gap: 4 }}>
      <Title.small numberOfLines={textGrowth > 1 ? 3 : 2}>{title}</Title.small>
      {!!text && (
        <Body.small color={color} numberOfLines={3}>
          {text}
        </Body.small>
      )}
    </Block>
  )
}

const MediumCardList = (entry: ProductEntry) => (
  <Block padding="small">
    <Row marginBottom="tiny" style={{ gap: 16 }}>
      <UniversalShopImage image={entry.image} width={64} height={64} />
      <Block flex={1}>
        <Words {...entry} color="gray4" />
      </Block>
    </Row>
    <ShopLayoutItemPriceDisplay price={entry.basePrice} />
  </Block>
)

function MediumCardTile(entry: ProductEntry) {
  const uri = addressOf(entry.image)
  return (
    <Row>
      {uri && (
        <Block width="35%">
          <WebImage source={{ uri }} style={{ position: 'absolute', inset: 0 }} />
        </Block>
      )}
      <Block flex={1} padding="small">
        <Words {...entry} color="black" />
        <ShopLayoutItemPriceDisplay price={entry.basePrice} hasMarginTop />
      </Block>
    </Row>
  )
}

function LargeCardTile(entry: ProductEntry) {
  const uri = addressOf(entry.image)
  return (
    <>
      {uri && <WebImage source={{ uri }} width="100%" height={160} />}
      <Block padding="small">
        <Words {...entry} color="gray4" />
        <ShopLayoutItemPriceDisplay price={entry.basePrice} hasMarginTop />
      </Block>
    </>
  )
}

const layoutVariants: Record<ShopItemProductsListType, ComponentType<ProductEntry>> = {
  MEDIUM_CARD_LIST: MediumCardList,
  MEDIUM_CARD_TILES: MediumCardTile,
  LARGE_CARD_TILES: LargeCardTile,
}

const getLayoutVariant = (listType: ShopItemProductsListType | null) =>
  (listType && layoutVariants[listType]) || MediumCardList
