/*
 * Asks for a range of days through CalendarField and saves a start that comes without an end as a
 * range of one day.
 */
import { CalendarField, type DateFieldProps } from './CalendarField'

export function DateRangeField(props: DateFieldProps) {
  return (
    <CalendarField
      {...props}
      maxConsecutiveDays={props.parameter.maximumConsecutiveDays}
      onSave={(start, end) => props.onSave({ start, end: end ?? start })}
    />
  )
}
