/*
 * Turns a list of dated values into a full screen range calendar. The dates become marks keyed by
 * day, and the keys of those marks serve as the available days, so a tinted day and an available
 * one are the same thing. The span runs from today to twelve months on, and the choice goes back
 * to the owner through onSave without being kept here.
 */
import { dayOf } from 'common/base/dateTime/appDate'
import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { useIsDarkTheme, useThemeColors } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { CALENDAR_MIN_HEIGHT } from '../calendarConstants'
import type { DateSelection } from '../dateSelection'
import type { MarkedDates } from '../markedDates'
import { additionalThemeCustomPriceQuotaComponent } from '../priceQuotaDayLook'
import { CustomDayComponentOptionalPriceAndQuota } from './CustomDayComponentOptionalPriceAndQuota'
import {
  DynamicCalendarDayAndPrice,
  type DynamicCalendarDayAndPriceProps,
} from './DynamicCalendarDayAndPrice'

/**
 * Only the date is asked for, so values with more fields fit as they are.
 */
type Values = readonly { date: string }[]

interface DynamicCalendarSelectItemProps
  extends Pick<DynamicCalendarDayAndPriceProps, 'isVisible' | 'hideModal' | 'onSave' | 'maxConsecutiveDays'> {
  /**
   * Best kept as the same array between renders: the marks are memoised on it, and a new array
   * builds them all again.
   */
  values: Values
  selected: DateSelection
}

/**
 * Moment keeps to the end of a shorter month, so 29 February leads to 28 February of the next
 * year.
 */
const getMaxDate = (day: string) => momentTz(day).add(12, 'months').format(CALENDAR_DATE_FORMAT)

/** Tints the days that can be had. The product names no prices for single days. */
function useUniversalCalendarDatesMarking(values: Values): MarkedDates {
  const dotColor = useThemeColors().accentColorDark
  // Values on the same day fall together under one key. The null price gives a blank price line,
  // and dotColor becomes the ground of the cell.
  return useMemo(
    () =>
      Object.fromEntries(
        values.map(({ date }) => [dayOf(date), { price: null, dotColor, marked: true, hasBirthday: false }]),
      ),
    [values, dotColor],
  )
}

/** Built anew at every opening, so that it starts from what is selected then. */
export const DynamicCalendarSelectItem = (props: DynamicCalendarSelectItemProps) =>
  props.isVisible ? <OpenCalendar {...props} /> : null

const OpenCalendar = observer(function OpenCalendar({
  values,
  selected,
  ...modal
}: DynamicCalendarSelectItemProps) {
  const isDarkTheme = useIsDarkTheme()
  // Keeps the same theme object for the month list until the user switches between light and dark.
  const additionalTheme = useMemo(() => additionalThemeCustomPriceQuotaComponent(isDarkTheme), [isDarkTheme])
  const marks = useUniversalCalendarDatesMarking(values)
  // Read once per render, so both ends of the span start from the same day, even around midnight.
  const minDate = getTodaysDate()
  return (
    <DynamicCalendarDayAndPrice
      {...modal}
      minDate={minDate}
      maxDate={getMaxDate(minDate)}
      initialStartDate={selected.startDate}
      initialEndDate={selected.endDate}
      availableDates={Object.keys(marks)}
      calendarDatesMarking={marks}
      dayComponent={CustomDayComponentOptionalPriceAndQuota}
      calendarHeight={CALENDAR_MIN_HEIGHT}
      additionalTheme={additionalTheme}
    />
  )
})
