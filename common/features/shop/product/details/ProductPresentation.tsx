/*
 * Draws the title, the further pictures, the price and the description of the product that the
 * content store holds. It takes no props: as an observer it reads the store while rendering and is
 * drawn again when the fields it read change. The pictures go through a carousel of cards with a
 * fixed size worked out once when the module loads, and the first price found goes to a small
 * display of its own.
 */
import { SnappingCarousel } from 'common/components/carousels/SnappingCarousel'
import { WebImage } from 'common/components/images/WebImage'
import { Block, ContentContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { contentWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { PriceDisplay, struckThrough } from '../../prices/PriceDisplay'
import { pickFirstCurrencyUnitPrice, type ShopProductPrice } from '../../prices/ShopProductPrice'
import { useUniversalShopContext } from '../../shopStores'
import { InfoText } from './InfoText'

/** On a narrow screen the cards shrink, so that the next one still looks in. */
const CAROUSEL_CARD_WIDTH = Math.min(318, contentWidth - 24)
/**
 * Keeps the proportions of 318 to 191 when the card shrinks: a content width of 300 gives a card
 * 276 wide and 166 high.
 */
const CAROUSEL_CARD_HEIGHT = Math.round((191 / 318) * CAROUSEL_CARD_WIDTH)

/** What every guest sees of the open product, signed in or not. */
export const ProductPresentation = observer(function ProductPresentation() {
  const { productTitle, productImages, productDescription, basePrices } =
    useUniversalShopContext().contentStore
  // The first one is behind the header.
  const images = productImages?.slice(1) ?? []
  // Without base prices the list is empty, and the price block is left out when no price comes
  // back.
  const price = pickFirstCurrencyUnitPrice(basePrices ?? [])
  return (
    <>
      <ContentContainer marginTop="std" marginBottom="tiny">
        <Title.semi accessibilityRole="header">{productTitle}</Title.semi>
      </ContentContainer>
      {images.length > 0 && (
        <Block>
          <SnappingCarousel
            items={images}
            renderItem={image => <ImageCarouselItem image={image.url} />}
            itemWidth={CAROUSEL_CARD_WIDTH}
            itemSpacing="xSmall"
            hideSelectedIndicator
          />
        </Block>
      )}
      <ContentContainer>
        {price && <UniversalShopProductDetailPriceDisplay price={price} />}
        <InfoText text={productDescription} />
      </ContentContainer>
    </>
  )
})

/**
 * The margins above and below belong to the card, which leaves room for its shadow within the
 * carousel.
 */
const ImageCard = styled(View)(
  applyTheme({
    backgroundColor: 'appBackgroundColor',
    shadow: 'tiny',
    borderRadius: 'lrg',
    marginTop: 'tiny',
    marginBottom: 'std',
    marginRight: 'xSmall',
  }),
)
/**
 * The card has rounded corners but does not clip its content, so the picture has to round its own.
 * Clipping on the card would cut off its shadow on iOS.
 */
const RoundedImage = styled(WebImage)(applyTheme({ borderRadius: 'lrg' }))

/**
 * Width and height are given outright, so the card has its full size before the picture has
 * loaded.
 */
const ImageCarouselItem = ({ image }: { image?: string }) => (
  <ImageCard>
    <RoundedImage source={{ uri: image }} width={CAROUSEL_CARD_WIDTH} height={CAROUSEL_CARD_HEIGHT} />
  </ImageCard>
)

/**
 * `PriceDisplay` hands the formatted texts to the function below. The struck-through original
 * price appears above the current one only when there is such a text.
 */
const UniversalShopProductDetailPriceDisplay = ({ price }: { price: ShopProductPrice }) => (
  <PriceDisplay price={price}>
    {({ formattedOriginalPrice, formattedCurrentPrice }) => (
      <Block marginBottom="tiny">
        {formattedOriginalPrice && (
          <Body.tiny color="gray5" style={struckThrough}>
            {formattedOriginalPrice}
          </Body.tiny>
        )}
        <Body.semi color="titleTextColor" fontWeight="lrg">
          {formattedCurrentPrice}
        </Body.semi>
      </Block>
    )}
  </PriceDisplay>
)
