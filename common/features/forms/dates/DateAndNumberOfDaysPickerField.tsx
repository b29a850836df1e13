import { addDays, daysBetween } from 'common/base/dateTime/calendarDays'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { IntegerField } from '../choices/IntegerField'
import type { DateRangeParameter } from '../FormParameter'
import { CalendarField, type DateFieldProps, earliestStart } from './CalendarField'

const canStartOn = (day: string, parameter: DateRangeParameter) =>
  earliestStart(parameter) <= day && (!parameter.maximumDate || day <= parameter.maximumDate)

/** Asks for a first day and a number of days after it. There is no answer before the number is chosen. */
export const DateAndNumberOfDaysPickerField = observer(function DateAndNumberOfDaysPickerField({
  last,
  ...props
}: DateFieldProps) {
  const { parameter, value, onSave, onClearDatesPress } = props
  // Picked while there is no number yet; from then on the answer alone says what is shown.
  const [pickedDay, setPickedDay] = useState<string | null>(null)
  if (value && pickedDay) setPickedDay(null)

  const chosenDay = value?.start ?? pickedDay
  const start = chosenDay && canStartOn(chosenDay, parameter) ? chosenDay : earliestStart(parameter)
  const numberOfDays = value && daysBetween(value.start, value.end)
  const saveStay = (firstDay: string, days: number | null) =>
    onSave(days === null ? null : { start: firstDay, end: addDays(firstDay, days) })

  // The chosen day may have passed since, or another parameter may not allow it.
  useEffect(() => {
    if (value && value.start !== start) saveStay(start, numberOfDays)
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
})
