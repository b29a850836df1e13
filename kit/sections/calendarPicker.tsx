/*
 * Opens the calendar modal with made-up limits, messages and prices, and keeps the range that the
 * guest saves. Saving sets the range, from which the offer and the summary are worked out anew on
 * the next render and passed back into the modal; clearing removes all three. The selectable days
 * are fixed when the module loads.
 */
import { addDays, getDateRange } from 'common/base/dateTime/calendarDays'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { useModalProps } from 'common/core/hooks/state'
import type { DateRange } from 'common/features/forms/answers/formAnswers'
import { formatDateRangeSummary } from 'common/features/forms/dates/formatDateRangeSummary'
import { CalendarPickerModal } from 'common/features/shop/calendar/picker/CalendarPickerModal'
import type { CalendarMessage } from 'common/features/shop/calendar/picker/DraftOffer'
import { useThemeColors } from 'common/theme/useTheme'
import { useMemo, useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Calendar with an offer'

const today = getTodaysDate()
const lastDay = addDays(today, 60)
const soldOutDay = addDays(today, 9)
/**
 * The sold-out day is removed here and marked in `quotas` below. Both use the one constant, so the
 * dot stays on the day that cannot be chosen.
 */
const availableDates = getDateRange(today, lastDay).filter(day => day !== soldOutDay)

const messages: CalendarMessage[] = [
  { name: 'calendarInfoBox', type: 'SUCCESS', text: 'Each further day costs less.' },
  { name: 'calendarFooter', type: 'INFO', text: 'Prices for one adult.' },
]

export function Section() {
  const [open, modal] = useModalProps()
  const [range, setRange] = useState<DateRange>()
  const { red1 } = useThemeColors()
  // Built inside the component because the colour comes from the theme, and remembered so that the
  // modal gets the same object until that colour changes.
  const quotas = useMemo(() => ({ [soldOutDay]: { marked: true, dotColor: red1 } }), [red1])
  // Zero without a range, but then no offer is passed either. A range of one day costs 1000 + 6500
  // = 7500, equal to the maximum price. Three days cost 20500 against 22500, so each further day
  // saves 1000, as the message promises. A save without an end counts as a range from the start to
  // the start.
  const days = range ? getDateRange(range.start, range.end).length : 0
  return (
    <Sample caption="Seven days at most, one day sold out">
      <StandardButton text="CalendarPickerModal" onPress={open} />
      <CalendarPickerModal
        {...modal}
        minDate={today}
        maxDate={lastDay}
        availableDates={availableDates}
        maxConsecutiveDays={7}
        calendarDatesMarking={quotas}
        calendarMessages={messages}
        draftOffer={range && { basePrice: 1000 + days * 6500, maxPrice: days * 7500 }}
        dateSummary={range && formatDateRangeSummary(range)}
        onSave={(start, end) => setRange({ start, end: end ?? start })}
        onClearDatesPress={() => setRange(undefined)}
      />
    </Sample>
  )
}
