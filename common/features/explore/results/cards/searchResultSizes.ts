import { screenWidth } from 'common/theme/screenMetrics'
import { SEARCH_RESULT_IMAGE_HEIGHT } from '../../records/exploreImageSizes'

/** About as high as a card of the list is; its content decides. */
export const SEARCH_RESULT_HEIGHT = SEARCH_RESULT_IMAGE_HEIGHT + 130
export const SEARCH_RESULT_CTA_BUTTON_HEIGHT = 38

export const SEARCH_RESULT_CAROUSEL_WIDTH = screenWidth - 24 - 24
/** Of a card, and of the picture in it. */
export const SEARCH_RESULT_CAROUSEL_BASE_HEIGHT = 120
/** A square, unless the words beside it need the room. */
export const SEARCH_RESULT_CAROUSEL_IMAGE_WIDTH = Math.min(
  SEARCH_RESULT_CAROUSEL_BASE_HEIGHT,
  Math.round(0.35 * SEARCH_RESULT_CAROUSEL_WIDTH),
)
/** What the map keeps free for the cards. */
export const SEARCH_RESULT_CAROUSEL_HEIGHT = SEARCH_RESULT_CAROUSEL_BASE_HEIGHT + 16
