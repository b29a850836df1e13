import { sharedByKey } from './sharedByKey'

export interface ExploreContentEventOccurrence {
  startTime: string | null
  endTime: string | null
  startDate: string
  endDate: string
  allDay: boolean
  __typename: 'ExploreContentEventOccurrence'
}

/**
 * Days followed by their times, in the order to store them: "2024-07-12 2024-07-20 14:00-16:30; 2024-08-07 all-day".
 * - "2024-07-15*11" is that weekday in eleven weeks, "2024-07-15+5" five days in a row
 * - "2024-08-03/2024-08-08" is one occurrence over several days
 * - "20:00" has no end time, "20:00-" an empty one
 */
export type Dates = string

export function occurrencesOf(dates: Dates): ExploreContentEventOccurrence[] {
  return dates.split('; ').flatMap(part => {
    const words = part.split(' ')
    const [startTime = null, endTime = null] = words.find(word => word.includes(':'))?.split('-') ?? []
    const allDay = words.includes('all-day')
    return words
      .filter(word => /^\d{4}-/.test(word))
      .flatMap(sharedSpans)
      .map(([startDate, endDate]) => ({
        startTime,
        endTime,
        startDate,
        endDate,
        allDay,
        __typename: 'ExploreContentEventOccurrence',
      }))
  })
}

function spans(days: string): [startDate: string, endDate: string][] {
  const [first, sign, rest] = [days.slice(0, 10), days[10], days.slice(11)]
  if (sign !== '*' && sign !== '+') return [[first, rest || first]]
  return Array.from({ length: Number(rest) }, (_, index) => {
    const day = daysLater(first, index * (sign === '*' ? 7 : 1))
    return [day, day]
  })
}

const sharedSpans = sharedByKey(spans)

const DAY = 86_400_000

export const daysLater = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10)

export const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / DAY
