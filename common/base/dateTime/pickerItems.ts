import { twoDigits } from 'common/base/texts'
import type { Moment } from 'moment'
import { addDays, getDateRange } from './calendarDays'
import { getDateLabelForPicker } from './dateLabels'
import { getTodaysDate } from './momentTz'

interface PickerItem {
  value: string
  label: string
}

/** One item for each day from today on. */
export const getDatePickerItemsForNumDays = (numberOfDays: number, today = getTodaysDate()): PickerItem[] =>
  getDateRange(today, addDays(today, numberOfDays - 1)).map(value => ({
    value,
    label: getDateLabelForPicker(value),
  }))

export const getTimePickerItemsWithHalfHourInterval = () => timePickerItems(30)
export const getTimePickerItemsWith15MinuteInterval = () => timePickerItems(15)

function timePickerItems(interval: number): PickerItem[] {
  return Array.from({ length: (24 * 60) / interval }, (_, index) => {
    const minutes = index * interval
    const value = `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`
    return { value, label: value }
  })
}

export function roundDateToInterval(date: Moment, minutes: number, mode: 'floor' | 'ceil' | 'round') {
  const interval = minutes * 60_000
  return date.clone().add(Math[mode](date.valueOf() / interval) * interval - date.valueOf(), 'ms')
}
