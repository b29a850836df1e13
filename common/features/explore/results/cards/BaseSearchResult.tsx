/*
 * Draws the frame that result cards share: pictures, title, tags, a favourite button and whatever
 * the caller lays over or under them. One flag picks between a wide card for lists and a small one
 * of fixed size for the map. Both send category and distance, as the rest of their props, to one
 * row of tags. The wide card recognises taps with a gesture tied through refs to the pictures and
 * the favourite button; the small one is a Touchable.
 */
import { readableTitle } from 'common/base/texts'
import { Block, FloatingContainer } from 'common/components/layout'
import { formatDistance } from 'common/components/Search/formatDistance'
import { TapDetector, Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { isIOS } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { type ComponentProps, type ReactNode, useRef } from 'react'
import { View } from 'react-native'
import { Gesture, type GestureType } from 'react-native-gesture-handler'
import { FavoriteButton } from '../../favorites/FavoriteButton'
import { SEARCH_RESULT_IMAGE_HEIGHT } from '../../records/exploreImageSizes'
import { CarouselSearchResultImages, type ResultImage, SearchResultImages } from './SearchResultImages'
import {
  SEARCH_RESULT_CAROUSEL_BASE_HEIGHT,
  SEARCH_RESULT_CAROUSEL_WIDTH,
  SEARCH_RESULT_CTA_BUTTON_HEIGHT,
} from './searchResultSizes'
import { CategoryTags } from './tags'

/** What every card can show, whatever its record. */
export interface SearchResultProps {
  /**
   * May be empty; the small card shows just the first.
   */
  images: ResultImage[]
  title: string
  category?: string
  /** In kilometres. */
  distance?: number | null
  onPress: () => void
  /**
   * Without it no favourite button is drawn.
   */
  onFavorite?: () => Promise<void>
  favorite?: boolean
  /** Draws the small card that lies over a map. */
  renderForCarousel?: boolean
}

interface BaseSearchResultProps extends SearchResultProps {
  /** Lie over the picture; touches go through them. */
  renderMarkers?: () => ReactNode
  /** Lie over the lower edge of the picture; the small card has none. */
  renderButtons?: () => ReactNode
  children?: ReactNode
}

/**
 * Takes renderButtons out of the props, so that the small card never gets it.
 */
export const BaseSearchResult = ({ renderForCarousel, renderButtons, ...card }: BaseSearchResultProps) =>
  renderForCarousel ? (
    <BaseCarouselSearchResult {...card} />
  ) : (
    <ListSearchResult {...card} renderButtons={renderButtons} />
  )

/** A finger that moves further scrolls. */
const LONGEST_TAP_MOVE = 10

/**
 * Whatever is not named here ends up in `tags`, so a new prop that the card itself needs must be
 * taken out by name.
 */
function ListSearchResult({
  images,
  title,
  onPress,
  onFavorite,
  favorite,
  renderMarkers,
  renderButtons,
  children,
  ...tags
}: BaseSearchResultProps) {
  // Handed to the pictures, so that a swipe through them and a tap on the card can be recognised
  // side by side.
  const cardTap = useRef<GestureType>(undefined)
  const favoriteTap = useRef<GestureType>(undefined)
  // The tap waits until the favourite button's own recogniser has failed; without this a touch on
  // the button could open the card as well. runOnJS is needed because onPress is an ordinary
  // function and not a worklet.
  const press = Gesture.Tap()
    .withRef(cardTap)
    .maxDistance(LONGEST_TAP_MOVE)
    .requireExternalGestureToFail(favoriteTap)
    .runOnJS(true)
    .onEnd(() => onPress())

  // The margin to the right of the title keeps a long one from running under the favourite button,
  // which floats in the same corner.
  return (
    <TapDetector gesture={press}>
      <Block marginBottom="std">
        <SearchResultImages images={images} buttonRef={cardTap} />
        <Block paddingLeft="small" paddingTop="xSmall">
          <Block marginRight="xLrg" marginBottom="micro">
            <Title title={title} onPress={onPress} />
          </Block>
          <Tags {...tags} marginBottom={isIOS ? 'micro' : 'none'} />
          {children}
          {onFavorite && (
            <FloatingContainer top={0} right={0}>
              <FavoriteButton onPress={onFavorite} favorite={favorite} buttonRef={favoriteTap} />
            </FloatingContainer>
          )}
        </Block>
        {renderMarkers && (
          <FloatingContainer top={10} left={26} pointerEvents="none">
            {renderMarkers()}
          </FloatingContainer>
        )}
        {renderButtons && (
          <FloatingContainer top={BUTTONS_TOP} left={26}>
            {renderButtons()}
          </FloatingContainer>
        )}
      </Block>
    </TapDetector>
  )
}

/**
 * Puts the lower edge of the buttons 16 above that of the picture, counted from the top of the
 * card. A picture 200 high with buttons 40 high would give 200 - 40 - 16 = 144.
 */
const BUTTONS_TOP = SEARCH_RESULT_IMAGE_HEIGHT - SEARCH_RESULT_CTA_BUTTON_HEIGHT - 16

/**
 * The favourite button and the markers are siblings of Clip, so its rounded edge does not cut
 * them. The title gets one line and may grow by little, because the height of the card is fixed.
 */
function BaseCarouselSearchResult({
  images,
  title,
  onPress,
  onFavorite,
  favorite,
  renderMarkers,
  children,
  ...tags
}: Omit<BaseSearchResultProps, 'renderButtons'>) {
  const favoriteTap = useRef<GestureType>(undefined)
  return (
    <CarouselCard onPress={onPress}>
      <Clip>
        <CarouselSearchResultImages images={images} />
        <Block flex={1} padding="xSmall">
          <Block marginRight="std" marginBottom="micro">
            <Body.std color="titleTextColor" fontWeight="semi" numberOfLines={1} maxFontSizeMultiplier={1.15}>
              {readableTitle(title)}
            </Body.std>
          </Block>
          <Tags {...tags} marginBottom="micro" textSize="small" />
          {children}
        </Block>
      </Clip>
      {onFavorite && (
        <FloatingContainer top={0} right={0}>
          <FavoriteButton
            onPress={onFavorite}
            favorite={favorite}
            buttonRef={favoriteTap}
            horizontalPadding="tiny"
            verticalPadding="tiny"
          />
        </FloatingContainer>
      )}
      {renderMarkers && (
        <FloatingContainer top={8} left={6} pointerEvents="none">
          {renderMarkers()}
        </FloatingContainer>
      )}
    </CarouselCard>
  )
}

const CarouselCard = styled(Touchable)(
  { width: SEARCH_RESULT_CAROUSEL_WIDTH, height: SEARCH_RESULT_CAROUSEL_BASE_HEIGHT, marginHorizontal: 6 },
  applyTheme({
    marginTop: 'xSmall',
    marginBottom: 'small',
    backgroundColor: 'white',
    borderRadius: 'semi',
    shadow: 'std',
  }),
)
// Apart from the card, whose shadow it would cut off.
const Clip = styled(View)({ flexDirection: 'row', overflow: 'hidden' }, applyTheme({ borderRadius: 'semi' }))

/** Stands for the whole card to those who cannot tap it: a gesture alone has no name and no key. */
const Title = ({ title, onPress }: Pick<SearchResultProps, 'title' | 'onPress'>) => (
  <View
    accessible
    accessibilityRole="button"
    accessibilityActions={[{ name: 'activate' }]}
    onAccessibilityAction={onPress}
    tabIndex={0}
  >
    <Body.lrg color="titleTextColor" fontWeight="semi" numberOfLines={1}>
      {readableTitle(title)}
    </Body.lrg>
  </View>
)

interface TagsProps extends Pick<SearchResultProps, 'category' | 'distance'> {
  marginBottom: ThemeSpace
  textSize?: ComponentProps<typeof CategoryTags>['textSize']
}

function Tags({ category, distance, marginBottom, textSize }: TagsProps) {
  // Empty texts drop out, and so does a distance of 0, null or undefined, which `&&` hands on
  // unformatted. "Lake" with 0.85 km gives "Lake" and "850m"; with 0 km just "Lake".
  const tags = [category, distance && formatDistance(distance)].filter(text => !!text)
  // An empty block would still push the children down by its margin.
  if (tags.length === 0) return null
  return (
    <Block marginBottom={marginBottom}>
      <CategoryTags tags={tags.map(text => ({ text: text as string }))} textSize={textSize} />
    </Block>
  )
}
