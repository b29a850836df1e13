/*
 * Draws one month as rows of seven cells under the weekday names and reports a press on a day that
 * can be had. It holds no state: the parent passes the month, the offered days and the selection.
 * weeksOfMonth lays the days out, stateOf sorts each into a state, and Day turns that state into
 * colours and decides whether the cell can be pressed.
 */
import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { Block, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { screenHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import {
  CALENDAR_MAX_ROWS,
  DAY_CONTAINER_HEIGHT,
  DAY_CONTAINER_MARGIN_LEFT,
  weekdays,
} from '../calendarConstants'
import { type DayState, getDayContainerBackgroundColor } from '../staticDayLook'
import { weeksOfMonth } from './monthDates'

interface StaticCalendarProps {
  selectedYear: number
  /**
   * Counts from 0, as weeksOfMonth expects: 11 is December.
   */
  selectedMonth: number
  /** All days here are "YYYY-MM-DD". */
  selectedDay?: string
  /**
   * A day from today on that is missing here is drawn as inactive.
   */
  validDates: string[]
  onSelect: (day: string) => void
}

/**
 * Also part of the fixed height of the month, so a change here moves both together.
 */
const WEEK_GAP = 5
/** A short screen needs its room for the times and buttons below the month. */
const DAY_HEIGHT = screenHeight < 700 ? 32 : DAY_CONTAINER_HEIGHT

/**
 * Shared by the weekday names and the days, so that both have the same gaps and their columns line
 * up.
 */
const Week = styled(Row)({ gap: DAY_CONTAINER_MARGIN_LEFT, marginBottom: WEEK_GAP })

export const StaticCalendar = observer(function StaticCalendar({
  selectedYear,
  selectedMonth,
  selectedDay,
  validDates,
  onSelect,
}: StaticCalendarProps) {
  const today = getTodaysDate()
  const weekdayNames = weekdays()
  // Text comparison is enough because "YYYY-MM-DD" sorts by time. The order of the checks counts:
  // an offered day before today is still past, and a selected day that is not offered is inactive,
  // not single.
  const stateOf = (day: string): DayState => {
    if (day < today) return 'past'
    if (!validDates.includes(day)) return 'inactive'
    return day === selectedDay ? 'single' : 'active'
  }

  return (
    <>
      <Week>
        {weekdayNames.map(weekday => (
          <Block key={weekday} flex={1} marginBottom="micro">
            <Body.tiny style={{ marginLeft: 4 }}>{weekday}</Body.tiny>
          </Block>
        ))}
      </Week>
      {/* As high as the longest month, so that the buttons above stay under the finger. */}
      <Block height={CALENDAR_MAX_ROWS * (DAY_HEIGHT + WEEK_GAP)}>
        {weeksOfMonth(selectedMonth, selectedYear).map(week => (
          <Week key={week.join()}>
            {week.map((day, weekday) => (
              <Block key={weekdayNames[weekday]} flex={1}>
                {day && (
                  <Day day={day} state={stateOf(day)} isToday={day === today} onPress={() => onSelect(day)} />
                )}
              </Block>
            ))}
          </Week>
        ))}
      </Block>
    </>
  )
})

const Cell = styled(View)<{ state: DayState }>({ height: DAY_HEIGHT }, ({ state }) =>
  applyTheme({
    backgroundColor: getDayContainerBackgroundColor(state),
    borderRadius: 'std',
    padding: 'micro',
  }),
)

/**
 * The number comes from the last two characters without a leading zero: "2026-12-05" shows 5.
 * Being today changes the font weight alone, whatever the state.
 */
function Day({
  day,
  state,
  isToday,
  onPress,
}: {
  day: string
  state: DayState
  isToday: boolean
  onPress: () => void
}) {
  const { activeTextColor } = useThemeComponents().universalShop.actionButton
  const isSelected = state === 'single'
  const isActive = isSelected || state === 'active'
  const cell = (
    <Cell state={state}>
      <Body.std
        color={isSelected ? activeTextColor : isActive ? 'black' : 'gray3'}
        fontWeight={isToday ? 'lrg' : 'std'}
      >
        {Number(day.slice(8))}
      </Body.std>
    </Cell>
  )
  // Past and inactive days end here as a bare cell, without a press handler or a label for screen
  // readers.
  if (!isActive) return cell
  return (
    <Touchable aria-label={formatDateWithTimezone(day)} aria-selected={isSelected} onPress={onPress}>
      {cell}
    </Touchable>
  )
}
