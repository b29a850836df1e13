/*
 * Shows pickers for numbers, dates, times and ranges, all controlled by local state. Option lists
 * are prepared up front, and each picker reports its choice to a setter, which feeds the new value
 * back in. The time is shared by two pickers, so a choice in one reaches the other, and the marked
 * calendar range is derived from a single start day.
 */
import { getCalendarFormattedDates } from 'common/base/dateTime/getCalendarFormattedDates'
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import {
  getDatePickerItemsForNumDays,
  getTimePickerItemsWithHalfHourInterval,
} from 'common/base/dateTime/pickerItems'
import { CalendarListDatePicker } from 'common/components/forms/CalendarListDatePicker'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { MultiOptionsButtonSelect } from 'common/components/forms/MultiOptionsButtonSelect'
import { MultiPickerSingleRow } from 'common/components/forms/MultiPickerSingleRow'
import { SliderMultiValueSelect } from 'common/components/forms/SliderMultiValueSelect'
import { Block } from 'common/components/layout'
import { useThemeColors } from 'common/theme/useTheme'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Pickers'

const times = getTimePickerItemsWithHalfHourInterval()
/**
 * Turns indexes 0 to 7 into the values 1 to 8, with the label as a string and the value as a
 * number.
 */
const guests = Array.from({ length: 8 }, (_, index) => ({ value: index + 1, label: String(index + 1) }))
const freeTimes = ['11:30', '12:00', '12:30', '13:15', '18:00', '18:30', '19:45'].map(time => ({
  text: time,
  value: time,
}))

export function Section() {
  const isGerman = i18next.language === 'de'
  const colors = useThemeColors()
  // The initialiser function builds the 100-day list once instead of on each render.
  const [days] = useState(() => getDatePickerItemsForNumDays(100))
  const [number, setNumber] = useState(2)
  // Starts on the fourth entry of the list. The fallback covers a list shorter than that, where
  // days[3] is undefined.
  const [day, setDay] = useState(days[3]?.value ?? '')
  // Must be a string in the form 'HH:mm', like the values in freeTimes, for the option buttons to
  // find their selected entry.
  const [time, setTime] = useState('12:00')
  // Starts at 4 and 18, within the slider's limits of 1 and 24. The slider takes the pair as
  // initial values, and the labels on either side are built from the same state, so they follow
  // each change.
  const [[shortest, longest], setLengths] = useState([4, 18])
  // A 'YYYY-MM-DD' string, because onDayPress is wired straight to setStart and the end date is
  // parsed from it.
  const [start, setStart] = useState(() => momentTz().add(2, 'days').format('YYYY-MM-DD'))
  // Derived on each render rather than stored, so it can't drift from the start: a start of
  // 2027-08-02 gives 2027-08-06. A press on a day moves both marks.
  const end = momentTz(start).add(4, 'days').format('YYYY-MM-DD')
  return (
    <>
      <ModalHeader
        title={isGerman ? 'Tischreservation für den Sonnenuntergang' : 'Book a table for the sunset'}
        hideModal={() => {}}
      />
      <Sample caption="MultiPickerSingleRow">
        <MultiPickerSingleRow
          pickers={[
            { items: guests, selectedValue: number, onValueChange: setNumber },
            { items: days, selectedValue: day, onValueChange: setDay },
            { items: times, selectedValue: time, onValueChange: setTime },
          ]}
        />
      </Sample>
      <Sample caption="MultiOptionsButtonSelect">
        <MultiOptionsButtonSelect items={freeTimes} selected={time} onItemSelected={setTime} />
      </Sample>
      <Sample caption="SliderMultiValueSelect">
        <Block alignItems="center">
          <SliderMultiValueSelect
            minVal={1}
            maxVal={24}
            initialMin={shortest}
            initialMax={longest}
            onValuesChange={(lower, upper) => setLengths([lower, upper])}
            leftLabel={`${shortest} km`}
            rightLabel={`${longest} km`}
            centerLabel={isGerman ? '37 Wanderungen' : '37 hikes'}
          />
        </Block>
      </Sample>
      <Sample caption="CalendarListDatePicker">
        <Block height={560}>
          <CalendarListDatePicker
            minDate={getTodaysDate()}
            markedDates={getCalendarFormattedDates([start, end], colors.accentColorDark, 'white').markedDates}
            onDayPress={setStart}
          />
        </Block>
      </Sample>
    </>
  )
}
