/*
 * Draws a result's pictures: a single one or a carousel on the wide card, and just the first on
 * the small one. A carousel mounts few pictures until it is scrolled, which spares a long list
 * from loading many that nobody looks at. The card's tap recogniser is passed through to the
 * carousel, so that tapping and swiping work on the same area.
 */
import { ImageCarousel } from 'common/components/images/ImageCarousel'
import { WebImage } from 'common/components/images/WebImage'
import { Block } from 'common/components/layout'
import { useBoolean } from 'common/core/hooks/state'
import { contentWidth } from 'common/theme/screenMetrics'
import { useTheme } from 'common/theme/useTheme'
import type { RefObject } from 'react'
import type { GestureType } from 'react-native-gesture-handler'
import { SEARCH_RESULT_IMAGE_HEIGHT } from '../../records/exploreImageSizes'
import { SEARCH_RESULT_CAROUSEL_BASE_HEIGHT, SEARCH_RESULT_CAROUSEL_IMAGE_WIDTH } from './searchResultSizes'

export interface ResultImage {
  url: string
}

/**
 * The limit once the carousel has moved: of seven pictures two are mounted at rest, then five, and
 * the last two stay out.
 */
const MOST_IMAGES = 5
/** The second one already shows its edge. */
const IMAGES_AT_REST = 2

interface SearchResultImagesProps {
  images: ResultImage[]
  /** Recognises taps on the card. */
  buttonRef: RefObject<GestureType | undefined>
}

/** One picture as wide as the screen's content, or several to swipe through. */
export function SearchResultImages({ images, buttonRef }: SearchResultImagesProps) {
  const [isMoved, setMoved] = useBoolean(false)
  // A result without pictures takes this way too: the url is undefined, and the picture's fixed
  // size keeps the place over which markers and buttons float.
  if (images.length < 2) {
    return (
      <Block marginHorizontal="small">
        <Picture url={images[0]?.url} width={contentWidth} />
      </Block>
    )
  }
  // Each picture is 24 narrower than the content, which leaves the edge of the next one in sight.
  return (
    <ImageCarousel simultaneousHandlers={buttonRef} onScroll={setMoved}>
      {images.slice(0, isMoved ? MOST_IMAGES : IMAGES_AT_REST).map(({ url }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a place may have one picture twice
        <Block key={position} paddingRight="micro">
          <Picture url={url} width={contentWidth - 24} />
        </Block>
      ))}
    </ImageCarousel>
  )
}

function Picture({ url, width }: { url?: string; width: number }) {
  const { radii, components } = useTheme()
  return (
    <WebImage
      source={{ uri: url }}
      width={width}
      height={SEARCH_RESULT_IMAGE_HEIGHT}
      backgroundColor="gray1"
      style={{ borderRadius: radii[components.searchResults.imageResults.borderRadius] }}
    />
  )
}

/** The first picture, at the left edge of a small card. */
export function CarouselSearchResultImages({ images }: { images: ResultImage[] }) {
  // Only the left corners are rounded, as the right side meets the text.
  const { radii } = useTheme()
  return (
    <WebImage
      source={{ uri: images[0]?.url }}
      width={SEARCH_RESULT_CAROUSEL_IMAGE_WIDTH}
      height={SEARCH_RESULT_CAROUSEL_BASE_HEIGHT}
      backgroundColor="gray1"
      style={{ borderTopLeftRadius: radii.semi, borderBottomLeftRadius: radii.semi }}
    />
  )
}
