/*
 * Decides how a calendar day with price and quota looks, from its ground and text colours to the
 * wording of the price, and supplies a matching theme for the month list. The colour rules read
 * one DayLook and test its flags in a fixed order where the first match wins, so disabled goes
 * before selected, and selected before quota. The two rules that start with "use" call a theme
 * hook and must run unconditionally at every render of a component; the rest are plain functions.
 */
import { isNonNullable } from 'common/base/guards'
import { textStyles } from 'common/theme/scales'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeColors } from 'common/theme/useTheme'
import {
  CALENDAR_MARGIN_BETWEEN_DAYS,
  CALENDAR_QUOTA_COLOR_OPACITY,
  CALENDAR_QUOTA_UPSELL_COLOR_OPACITY,
  CALENDAR_SIDE_INSET,
  CALENDAR_WEEK_DAYS_WIDTH,
  DARK_THEME_CALENDAR_QUOTA_COLOR_OPACITY,
  DARK_THEME_CALENDAR_QUOTA_UPSELL_COLOR_OPACITY,
} from './calendarConstants'
import type { DayContainerStyle } from './markedDates'

/** All that decides on the colours of a day with price and quota; each rule reads its share. */
export interface DayLook {
  isDisabled?: boolean
  isToday?: boolean
  isInSelection?: boolean
  isStartingDay?: boolean
  hasDayPrice?: boolean
  quotaColor?: string
  isDarkTheme?: boolean
}

/**
 * A day without a style stands alone and is round on both sides. LEFT-CORNERED rounds only the
 * left, as suits the first day of a range, and a style not named here leaves both sides square.
 */
export const getContainerRadiusForContainerStyle = (style: DayContainerStyle = 'ROUND') => ({
  leftRadius: style === 'ROUND' || style === 'LEFT-CORNERED',
  rightRadius: style === 'ROUND' || style === 'RIGHT-CORNERED',
})

export function useBackgroundColor({ isDisabled, isInSelection, quotaColor }: DayLook) {
  const colors = useThemeColors()
  if (isDisabled) return colors.transparent
  return isInSelection ? colors.accentColorDark : quotaColor || colors.white
}

/**
 * isDisabled is not asked for, since the ground of a disabled day is transparent at whatever
 * opacity. Selection comes first because its colour has to be solid, with or without a day price.
 */
export function getBackgroundColorOpacity({ isInSelection, hasDayPrice, isDarkTheme }: DayLook) {
  if (isInSelection) return 1
  if (hasDayPrice) {
    return isDarkTheme ? DARK_THEME_CALENDAR_QUOTA_UPSELL_COLOR_OPACITY : CALENDAR_QUOTA_UPSELL_COLOR_OPACITY
  }
  return isDarkTheme ? DARK_THEME_CALENDAR_QUOTA_COLOR_OPACITY : CALENDAR_QUOTA_COLOR_OPACITY
}

export function usePriceColor({
  isDisabled,
  isInSelection,
  hasDayPrice,
  isStartingDay,
  isDarkTheme,
}: DayLook) {
  const colors = useThemeColors()
  if (isDisabled) return isDarkTheme ? colors.black : colors.white
  // The starting day stays gray even with a day price. The greens of the next line are thus left
  // to the later days of a selection that have one.
  if (isStartingDay || (isInSelection && !hasDayPrice)) return isDarkTheme ? colors.gray5 : colors.gray2
  if (isInSelection) return isDarkTheme ? '#003315' : '#00FF6A'
  if (hasDayPrice) return colors.green1
  return isDarkTheme ? colors.gray2 : colors.gray4
}

export function getDayTextColor({ isDisabled, isToday, isInSelection }: DayLook): ThemeColor {
  if (isDisabled) return 'gray3'
  return isToday || isInSelection ? 'black' : 'gray6'
}

/** Takes minor units, and drops decimals where the cell has no room for them. A blank keeps the line's height. */
export function formatPriceByNumberOfDigits(amount?: number | null) {
  if (!isNonNullable(amount)) return ' '
  const units = amount / 100
  // Counts the digits in minor units: 4500 gives 45.00, 12550 gives 125.5, 12500 gives 125.- and
  // 129950 gives 1299.-, where the cents are cut off and not rounded.
  const { length } = String(amount)
  if (length === 6 || (length === 5 && Number.isInteger(units))) return `${Math.trunc(units)}.-`
  return units.toFixed(length === 5 ? 1 : 2)
}

/** Lines the month list up with square day cells. */
export const additionalThemeCustomPriceQuotaComponent = (isDarkTheme = false): object => ({
  'stylesheet.calendar.header': {
    header: { flexDirection: 'row', alignItems: 'flex-start', marginVertical: 6 },
    dayHeader: {
      marginTop: 2,
      marginBottom: 7,
      width: CALENDAR_WEEK_DAYS_WIDTH,
      textAlign: 'left',
      fontFamily: textStyles.std.fontFamily,
      color: isDarkTheme ? '#FFFFFF' : '#000000',
    },
    week: { flexDirection: 'row', justifyContent: 'space-evenly' },
  },
  'stylesheet.calendar.main': {
    container: { paddingHorizontal: CALENDAR_SIDE_INSET },
    week: {
      flexDirection: 'row',
      justifyContent: 'space-around',
      marginBottom: CALENDAR_MARGIN_BETWEEN_DAYS,
    },
  },
})
