/*
 * Turns the offered dates into sorted days from today on, shows those of one month in
 * StaticCalendar and lets the arrows change the month. The month shown is its only state. The
 * selection belongs to the parent: a pressed or preselected day goes out through onSelect and has
 * to come back as the selected prop to be highlighted.
 */
import { dayOf, formatMonthTitle, startOfDayText } from 'common/base/dateTime/appDate'
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { IconButton } from 'common/components/buttons/IconButton'
import { Row } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { getDatesForCurrentYearAndMonth, isCurrentMonthAndYear } from './monthDates'
import { StaticCalendar } from './StaticCalendar'

interface StaticDatePickerProps {
  attributeId: string
  values: readonly { date: string }[]
  selected?: string | null
  /** Gets the start of the day, with its offset. */
  onSelect: (attributeId: string, date: string) => void
}

/** One month at a time. Where nothing is selected yet it picks the first day that can be had. */
export const StaticDatePicker = observer(function StaticDatePicker({
  attributeId,
  values,
  selected,
  onSelect,
}: StaticDatePickerProps) {
  const today = getTodaysDate()
  // Sorting the text sorts by time, so the first entry is the earliest day that can be had.
  // Duplicates stay in until the days of a month are taken.
  const days = useMemo(
    () =>
      values
        .map(({ date }) => dayOf(date))
        .filter(day => day >= today)
        .sort(),
    [values, today],
  )
  // What was picked before midnight has passed.
  const selectedDay = selected && dayOf(selected) >= today ? dayOf(selected) : undefined
  // The initial month is worked out once. A selection or offer that changes later does not move
  // the calendar to another month.
  const [shown, setShown] = useState(() => momentTz(selectedDay ?? days[0] ?? today).startOf('month'))
  const [month, year] = [shown.month(), shown.year()]
  // Moment's add changes the object in place. Without the clone the state would keep the same
  // reference and React could skip the render.
  const step = (months: number) => setShown(shown.clone().add(months, 'months'))

  // Becomes undefined once the parent hands a valid day back, which ends the preselection. Until
  // then an onSelect with a new identity runs the effect again, so the parent should keep it
  // stable.
  const preselected = selectedDay ? undefined : days[0]
  useEffect(() => {
    if (preselected) onSelect(attributeId, startOfDayText(preselected))
  }, [preselected, attributeId, onSelect])

  return (
    <>
      <Row alignItems="center" justifyContent="space-between" paddingHorizontal="tiny" marginBottom="small">
        <IconButton
          icon="caret-left"
          iconSize="small"
          label={t('Shop calendar - Previous month', 'Previous month')}
          disabled={isCurrentMonthAndYear(month, year)}
          onPress={() => step(-1)}
        />
        <Body.semi color="titleTextColor">{formatMonthTitle(shown)}</Body.semi>
        <IconButton
          icon="caret-right"
          iconSize="small"
          label={t('Shop calendar - Next month', 'Next month')}
          onPress={() => step(1)}
        />
      </Row>
      <StaticCalendar
        selectedYear={year}
        selectedMonth={month}
        selectedDay={selectedDay}
        validDates={getDatesForCurrentYearAndMonth(days, month, year)}
        onSelect={day => onSelect(attributeId, startOfDayText(day))}
      />
    </>
  )
})
