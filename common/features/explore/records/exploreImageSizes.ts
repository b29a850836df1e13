import { contentWidth } from 'common/theme/screenMetrics'

/** Heights of the pictures on result cards, detail screens and activity-feed cards. */
export const SEARCH_RESULT_IMAGE_HEIGHT = (contentWidth - 24) * 0.6
export const EXPLORE_POI_DETAIL_IMAGE_HEIGHT = 254
export const USER_ACTIVITY_FEED_CARD_IMAGE_HEIGHT = 128
