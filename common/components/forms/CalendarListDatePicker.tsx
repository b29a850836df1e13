import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { SemiboldTextWeight, Title } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type ComponentType, type Ref, useImperativeHandle, useMemo, useRef } from 'react'
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native'
import type { CalendarProps } from 'react-native-calendars/src/calendar'

// Many screens keep a calendar in a closed sheet, so the package runs only when one is drawn. Its entry would
// bring its agendas and timelines along.
const loadCalendar = (): ComponentType<CalendarProps> =>
  require('react-native-calendars/src/calendar').default
const calendarNames = (): object => require('react-native-calendars/src/services').getDefaultLocale()

export interface MonthScroller {
  /** Takes the month as "YYYY-MM". */
  scrollToMonth: (month: string) => void
}

interface CalendarListDatePickerProps
  extends Pick<CalendarProps, 'markedDates' | 'markingType' | 'dayComponent'> {
  /** First day that can be chosen; the list starts at its month. */
  minDate: string
  maxDate?: string
  /** How many months follow the first one. */
  futureScrollRange?: number
  onDayPress: (day: string) => void
  /** Days are drawn as disabled unless their marking says otherwise. */
  disableByDefault?: boolean
  /** Wins over the picker's own colours. */
  additionalTheme?: CalendarProps['theme']
  /** Drawn above the first month. */
  listHeaderComponent?: ComponentType
  /** In place of the short name of each month. */
  MonthHeader?: ComponentType<{ firstDay: string }>
  calendarHeight?: number
  calendarContentContainerStyle?: StyleProp<ViewStyle>
  scrollerRef?: Ref<MonthScroller>
}

const MONTH_HEIGHT = 372

export function CalendarListDatePicker({
  minDate,
  maxDate,
  futureScrollRange = 12,
  onDayPress,
  markingType = 'period',
  disableByDefault,
  additionalTheme,
  listHeaderComponent: ListHeader,
  MonthHeader = MonthTitle,
  calendarHeight = MONTH_HEIGHT,
  calendarContentContainerStyle,
  scrollerRef,
  markedDates: ownMarks,
  ...days
}: CalendarListDatePickerProps) {
  const Calendar = loadCalendar()
  const colors = useThemeColors()
  const theme = useMemo(
    () => ({
      calendarBackground: colors.white,
      textSectionTitleColor: colors.gray4,
      dayTextColor: colors.black,
      todayTextColor: colors.accentColorDark,
      textDisabledColor: colors.gray3,
      ...additionalTheme,
    }),
    [colors, additionalTheme],
  )
  const months = useMemo(() => monthsFrom(minDate, futureScrollRange + 1), [minDate, futureScrollRange])
  const { dayComponent } = days
  const today = getTodaysDate()
  const markedDates = useMemo(() => {
    const marks = withDestinationsToday(ownMarks, minDate, today)
    return dayComponent ? marks : withSpokenStates(marks)
  }, [ownMarks, minDate, today, dayComponent])
  useMemo(nameDaysLikeMoment, [])

  const list = useRef<FlatList<string>>(null)
  const listHeaderHeight = useRef(0)
  useImperativeHandle(scrollerRef, () => ({
    scrollToMonth: month => {
      const index = months.findIndex(firstDay => firstDay.startsWith(month))
      if (index < 0) return
      const offset = listHeaderHeight.current + index * calendarHeight
      list.current?.scrollToOffset({ offset, animated: false })
    },
  }))

  // Days are drawn anew when their press handler changes, which would be all of them at each choice.
  const latestOnDayPress = useRef(onDayPress)
  latestOnDayPress.current = onDayPress
  const pressDay = useRef(({ dateString }: { dateString: string }) => latestOnDayPress.current(dateString))

  return (
    <FlatList
      ref={list}
      data={months}
      keyExtractor={firstDay => firstDay}
      extraData={markedDates}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={calendarContentContainerStyle}
      showsVerticalScrollIndicator={false}
      initialNumToRender={3}
      windowSize={5}
      getItemLayout={(_, index) => ({ length: calendarHeight, offset: calendarHeight * index, index })}
      ListHeaderComponent={
        ListHeader && (
          <View
            onLayout={({ nativeEvent }) => {
              listHeaderHeight.current = nativeEvent.layout.height
            }}
          >
            <ListHeader />
          </View>
        )
      }
      renderItem={({ item: firstDay }) => (
        <Calendar
          {...days}
          markedDates={markedDates}
          current={firstDay}
          minDate={minDate}
          maxDate={maxDate}
          firstDay={1}
          hideArrows
          hideExtraDays
          disableMonthChange
          disabledByDefault={disableByDefault}
          markingType={markingType}
          theme={theme}
          style={{ height: calendarHeight }}
          renderHeader={() => <MonthHeader firstDay={firstDay} />}
          onDayPress={pressDay.current}
        />
      )}
    />
  )
}

function MonthTitle({ firstDay }: { firstDay: string }) {
  const format = t('Calendar - Month title - date format', 'MMM YY')
  return (
    <Title.semi color="primary">
      <SemiboldTextWeight>{momentTz(firstDay).format(format)}</SemiboldTextWeight>
    </Title.semi>
  )
}

/** The calendar component takes today from the phone, which may be in another time zone. */
function withDestinationsToday(marks: CalendarProps['markedDates'], minDate: string, today: string) {
  const phonesToday = momentTz().local().format(CALENDAR_DATE_FORMAT)
  if (phonesToday === today) return marks
  return {
    ...marks,
    [phonesToday]: { disabled: phonesToday < minDate, ...marks?.[phonesToday], today: false },
    [today]: { ...marks?.[today], today: true },
  }
}

/** Said after the date. The calendar component's own words are English, and speak of entries for a chosen day. */
function withSpokenStates(marks: CalendarProps['markedDates'] = {}) {
  const spoken = Object.entries(marks).map(([day, mark]) => {
    const isChosen = mark.selected || mark.startingDay || mark.endingDay
    const accessibilityLabel = mark.disabled
      ? t('Calendar - Disabled day - label', 'not available')
      : isChosen && t('Shop calendar - Selected day - label', 'selected')
    return [day, accessibilityLabel ? { accessibilityLabel, ...mark } : mark]
  })
  return Object.fromEntries(spoken)
}

function monthsFrom(day: string, count: number) {
  const first = momentTz(day).startOf('month')
  return Array.from({ length: count }, (_, index) =>
    first.clone().add(index, 'months').format(CALENDAR_DATE_FORMAT),
  )
}

/** The calendar component has names of its own, which know nothing of the app's language. */
function nameDaysLikeMoment() {
  const names = momentTz().localeData()
  Object.assign(calendarNames(), {
    monthNames: names.months(),
    monthNamesShort: names.monthsShort(),
    dayNames: names.weekdays(),
    dayNamesShort: names.weekdaysShort().map(name => name.replace('.', '')),
    today: t('Date picker - Today', 'Today'),
  })
}
