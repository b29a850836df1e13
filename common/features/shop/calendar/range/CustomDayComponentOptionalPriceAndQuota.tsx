/*
 * Draws one day of the month list as a button with its number, a birthday mark, a price line and a
 * tinted ground. The marking is folded into one DayLook, from which the shared look rules derive
 * colours, opacity and corners. The cell keeps no state: a press hands out the date, and a new
 * look comes back as a new marking. The memo at the end compares marking and state by identity, so
 * a marking has to be replaced and not changed in place; a new date or onPress alone does not
 * redraw the cell.
 */
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { Row } from 'common/components/layout'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isAndroid, isSmallScreen } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import {
  CALENDAR_DAY_WIDTH,
  CALENDAR_MARGIN_BETWEEN_DAYS,
  CALENDAR_MAX_CHARS_IN_BOX,
} from '../calendarConstants'
import type { CalendarDayMarking } from '../markedDates'
import {
  type DayLook,
  formatPriceByNumberOfDigits,
  getBackgroundColorOpacity,
  getContainerRadiusForContainerStyle,
  getDayTextColor,
  useBackgroundColor,
  usePriceColor,
} from '../priceQuotaDayLook'

interface CalendarDate {
  day: number
  dateString: string
}

interface DayProps {
  date?: CalendarDate
  state?: string
  marking?: CalendarDayMarking
  onPress?(date?: CalendarDate): void
}

const BIRTHDAY_CAKE = '🎂'
/**
 * Serves as both width and height, which keeps the cell square; the margin taken off the day width
 * remains as the gap between cells.
 */
const SIZE = CALENDAR_DAY_WIDTH - CALENDAR_MARGIN_BETWEEN_DAYS

/** A day of the month list, tinted by its quota and with its price where it has one. */
export const CustomDayComponentOptionalPriceAndQuota = memo(
  function CustomDayComponentOptionalPriceAndQuota({ date, state, marking = {}, onPress }: DayProps) {
    const { darkTheme, colors, radii, borderWidths, components } = useTheme()
    // The marking and the list's own state are joined here. Either of them can disable a day,
    // while marking.today overrules the state as soon as it is set, also when it is false. Both
    // ends of a range count as selected even without the selected flag.
    const look: DayLook = {
      isDisabled: marking.disabled || state === 'disabled',
      isToday: marking.today ?? state === 'today',
      isInSelection: !!(marking.startingDay || marking.endingDay || marking.selected),
      isStartingDay: marking.startingDay,
      hasDayPrice: !!marking.dayPrice,
      quotaColor: marking.dotColor,
      isDarkTheme: darkTheme,
    }
    const { isDisabled, isInSelection } = look
    // The ground becomes a layer of its own behind the content, because an opacity on the button
    // itself would fade the number and the price as well.
    const ground = { backgroundColor: useBackgroundColor(look), opacity: getBackgroundColorOpacity(look) }
    const priceColor = usePriceColor(look)
    // A selected day lies on the dark accent colour, so its number takes the text colour of the
    // active shop button instead of the usual grays.
    const numberColor = isInSelection
      ? components.universalShop.actionButton.activeTextColor
      : getDayTextColor(look)

    const { leftRadius, rightRadius } = getContainerRadiusForContainerStyle(marking.containerStyle)
    // Android keeps the old corners of a view that is given none.
    const square = isAndroid ? 1 : 0
    // For LEFT-CORNERED this gives the standard radius on the left, and on the right 1 on Android
    // and 0 elsewhere.
    const [left, right] = [leftRadius ? radii.std : square, rightRadius ? radii.std : square]
    const corners = {
      borderTopLeftRadius: left,
      borderBottomLeftRadius: left,
      borderTopRightRadius: right,
      borderBottomRightRadius: right,
    }
    // The dashed border marks a day price that is still on offer; it goes once the day is
    // selected.
    const isProposed = look.hasDayPrice && !isInSelection && !isDisabled

    // The day price goes before the ordinary one. While loading, the blank holds the line open, so
    // the cell does not shift when the price arrives.
    const price = marking.loading ? ' ' : formatPriceByNumberOfDigits(marking.dayPrice ?? marking.price)
    // Chosen by the formatted text and not by the amount: what counts is the number of characters
    // in the box.
    const PriceText = isSmallScreen || price.length > CALENDAR_MAX_CHARS_IN_BOX ? Body.tiny : Body.small
    return (
      <Pressable
        accessibilityRole="button"
        aria-label={formatDateWithTimezone(date?.dateString)}
        aria-selected={isInSelection}
        disabled={isDisabled}
        style={[
          { width: SIZE, height: SIZE, justifyContent: 'space-between', padding: 4 },
          corners,
          isProposed && { borderStyle: 'dashed', borderColor: colors.black, borderWidth: borderWidths.semi },
        ]}
        onPress={() => onPress?.(date)}
      >
        <View style={[StyleSheet.absoluteFill, corners, ground]} />
        <Row justifyContent="space-between" alignItems="center">
          <Body.std color={numberColor} fontWeight={look.isToday ? 'lrg' : 'std'}>
            {date?.day}
          </Body.std>
          {marking.hasBirthday &&
            (isAndroid ? (
              <KavuIcon name="cake" iconSize="tiny" color={numberColor} />
            ) : (
              <Body.tiny>{BIRTHDAY_CAKE}</Body.tiny>
            ))}
        </Row>
        <PriceText numberOfLines={1} style={{ color: priceColor }}>
          {price}
        </PriceText>
      </Pressable>
    )
  },
  (before, after) => before.marking === after.marking && before.state === after.state,
)
