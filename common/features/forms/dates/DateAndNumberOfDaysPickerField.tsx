import { addDays, daysBetween } from 'common/base/dateTime/calendarDays'
import { useEffect, useRef, useState } from 'react'
import { IntegerField } from '../choices/IntegerField'
import { CalendarField, type DateFieldProps, earliestStart } from './CalendarField'

/** Asks for a first day and a number of days after it. There is no answer before the number is chosen. */
export function DateAndNumberOfDaysPickerField({ last, ...props }: DateFieldProps) {
  const { parameter, value, onSave, onClearDatesPress } = props
  // Picked while there is no number yet; from then on the answer alone says what is shown.
  const [pickedDay, setPickedDay] = useState<string | null>(null)
  if (value && pickedDay) setPickedDay(null)

  const start = value?.start ?? pickedDay ?? earliestStart(parameter)
  const numberOfDays = value && daysBetween(value.start, value.end)
  const saveStay = (firstDay: string, days: number | null) =>
    onSave(days === null ? null : { start: firstDay, end: addDays(firstDay, days) })

  // Another parameter may not allow the day that was picked for the last one.
  const lastParameter = useRef(parameter)
  useEffect(() => {
    if (lastParameter.current === parameter) return
    lastParameter.current = parameter
    setPickedDay(null)
    saveStay(earliestStart(parameter), numberOfDays)
  })

  return (
    <>
      <CalendarField
        {...props}
        value={value ?? { start, end: start }}
        maxConsecutiveDays={1}
        onSave={day => (value ? saveStay(day, numberOfDays) : setPickedDay(day))}
        onClearDatesPress={() => {
          setPickedDay(null)
          onClearDatesPress()
        }}
      />
      <IntegerField
        parameter={{
          __typename: 'IntegerParameter',
          id: 'number-of-days',
          name: parameter.numberOfDaysInputTitle ?? '',
          required: parameter.required,
          minimum: 1,
          maximum: parameter.maximumConsecutiveDays,
          initialIntegerValue: null,
        }}
        value={numberOfDays}
        onSave={days => saveStay(start, days)}
        last={last}
      />
    </>
  )
}
