import { addDays, getDateRange } from 'common/base/dateTime/calendarDays'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { useModalProps } from 'common/core/hooks/state'
import {
  type CalendarLook,
  CalendarPickerModal,
  type CalendarPickerModalProps,
} from 'common/features/shop/calendar/picker/CalendarPickerModal'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import type { DateRange } from '../answers/formAnswers'
import type { DateRangeParameter } from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import { formatDateRangeSummary } from './formatDateRangeSummary'

export interface DateFieldProps extends FieldProps<DateRangeParameter>, CalendarLook {
  onClearDatesPress: () => void
}

interface CalendarFieldProps
  extends Omit<DateFieldProps, 'onSave'>,
    Pick<CalendarPickerModalProps, 'onSave' | 'maxConsecutiveDays'> {
  value: DateRange | null
}

/** The list of months needs an end, also where the parameter sets none. */
const DAYS_OFFERED_WITHOUT_MAXIMUM = 730

/** The first day that is neither past nor before the parameter's minimum. */
export function earliestStart({ minimumDate }: DateRangeParameter) {
  const today = getTodaysDate()
  return minimumDate && minimumDate > today ? minimumDate : today
}

/** A row that names a range of days and opens the calendar on it. */
export const CalendarField = observer(function CalendarField({
  parameter,
  value,
  last,
  onSave,
  ...calendar
}: CalendarFieldProps) {
  const [show, modal] = useModalProps()
  // Each opening gets a new calendar, which starts from the answer as it is by then.
  const [openings, setOpenings] = useState(0)
  // The answer outlasts the clearing until the guest picks another day or closes the calendar.
  const [isCleared, setCleared] = useState(false)

  const minDate = parameter.minimumDate ?? getTodaysDate()
  const maxDate = parameter.maximumDate ?? addDays(earliestStart(parameter), DAYS_OFFERED_WITHOUT_MAXIMUM)
  const availableDates = useMemo(
    () => parameter.availableDates?.map(({ date }) => date) ?? getDateRange(minDate, maxDate),
    [parameter.availableDates, minDate, maxDate],
  )
  const summary = value && formatDateRangeSummary(value)

  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        value={summary}
        placeholder={t('Shop Product - Checkout - Select dates', 'Select dates')}
        last={last}
        onPress={() => {
          setOpenings(openings + 1)
          show()
        }}
      />
      <CalendarPickerModal
        key={openings}
        {...calendar}
        isVisible={modal.isVisible}
        hideModal={() => {
          // Nobody wants to leave a required question without the answer it had.
          if (isCleared && !parameter.required) calendar.onClearDatesPress()
          setCleared(false)
          modal.hideModal()
        }}
        onSave={(start, end) => {
          setCleared(false)
          onSave(start, end)
        }}
        onClearDatesPress={() => setCleared(true)}
        minDate={minDate}
        maxDate={maxDate}
        availableDates={availableDates}
        initialStartDate={value ? value.start : parameter.initialStartDate}
        initialEndDate={value ? value.end : parameter.initialEndDate}
        dateSummary={isCleared ? null : summary}
        useFooterWithoutPrice
      />
    </>
  )
})
