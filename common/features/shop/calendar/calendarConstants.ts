import { momentTz } from 'common/base/dateTime/momentTz'
import { screenWidth } from 'common/theme/screenMetrics'

export const START_DATE_ATTRIBUTE_ID = 'startDate'
export const END_DATE_ATTRIBUTE_ID = 'endDate'

// The month list with prices and quotas.
export const CALENDAR_SIDE_INSET = 15
export const CALENDAR_MARGIN_BETWEEN_DAYS = 4
export const CALENDAR_CONTENT_WIDTH = screenWidth - 2 * CALENDAR_SIDE_INSET
export const CALENDAR_DAY_WIDTH = CALENDAR_CONTENT_WIDTH / 7
export const CALENDAR_WEEK_DAYS_WIDTH = CALENDAR_DAY_WIDTH - CALENDAR_MARGIN_BETWEEN_DAYS
export const CALENDAR_HEADER_PLACEHOLDER_TEXT_SIZE = 30
export const CALENDAR_HEADER_SIZE = 24
export const CALENDAR_MAX_ROWS = 6
export const CALENDAR_MIN_HEIGHT =
  CALENDAR_MAX_ROWS * (CALENDAR_DAY_WIDTH + CALENDAR_MARGIN_BETWEEN_DAYS) +
  CALENDAR_HEADER_PLACEHOLDER_TEXT_SIZE +
  CALENDAR_HEADER_SIZE
/** A longer price is drawn in a smaller type. */
export const CALENDAR_MAX_CHARS_IN_BOX = 5

export const CALENDAR_QUOTA_COLOR_OPACITY = 0.2
export const DARK_THEME_CALENDAR_QUOTA_COLOR_OPACITY = 0.6
export const CALENDAR_QUOTA_UPSELL_COLOR_OPACITY = 0.1
export const DARK_THEME_CALENDAR_QUOTA_UPSELL_COLOR_OPACITY = 0.2

// The calendar of a single month.
export const DAY_CONTAINER_WIDTH = 52
export const DAY_CONTAINER_HEIGHT = 48
export const DAY_CONTAINER_MARGIN_LEFT = 4
/** From Monday on, in the app's language. */
export function weekdays() {
  const [sunday = '', ...others] = momentTz().localeData().weekdaysMin()
  return [...others, sunday]
}
