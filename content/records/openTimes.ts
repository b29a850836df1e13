/*
 * Expands opening hours from their short text form into day entries. openTimesRecord handles the
 * standard week and the dated ranges, and hands each week text to daysOfWeek, which splits it into
 * parts and makes one entry for each weekday a part covers. Equal time slots are one shared object
 * across records, so finished entries must be treated as read-only.
 */
import { sharedByKey } from './sharedByKey'
import { type LocaleMarkdown, localeMarkdown, type Texts } from './texts'

export interface TimeRange {
  from: string
  to: string
  __typename: 'TimeRange'
}

export interface ExploreContentOpenTimeDay {
  ISOWeekday: number
  times: TimeRange[] | null
  comment: string | null
  localizedComment: LocaleMarkdown
  closed: boolean
  __typename: 'ExploreContentOpenTimeDay'
}

export interface ExploreContentOpenTimeRange {
  startDate: string | null
  endDate: string | null
  days: ExploreContentOpenTimeDay[] | null
  comment: string | null
  localizedComment: LocaleMarkdown | null
  closed: boolean | null
  __typename: 'ExploreContentOpenTimeRange'
}

export interface ExploreContentOpenTimes {
  main: ExploreContentOpenTimeDay[] | null
  ranges: ExploreContentOpenTimeRange[] | null
  __typename: 'ExploreContentOpenTimes'
}

/**
 * Days and their hours in the order to store them, as in "1-5 08:00-12:00 14:00-18:00; 6 08:00-12:00; 7 closed".
 * A weekday that is left out has no entry at all.
 */
export type Week = string

export interface OpenTimesFacts {
  main?: Week
  /** Stands on every day of the standard week. */
  comment?: Texts
  ranges?: {
    from: string | null
    to: string | null
    days: Week | null
    /** Stands on the range and on each of its days. */
    comment?: Texts
    /** The closed days go without the comment. */
    commentsOpenDays?: boolean
  }[]
}

/**
 * Written as a slot of a week text, so it can follow the days as in "1-7 00:01-23:59".
 */
export const ALL_DAY = '00:01-23:59'

/**
 * Without arguments both main and ranges are null. An empty list of ranges stays an empty list.
 */
export function openTimesRecord({ main, comment, ranges }: OpenTimesFacts = {}): ExploreContentOpenTimes {
  return {
    main: main ? daysOfWeek(main, comment) : null,
    ranges: ranges
      ? ranges.map(range => ({
          startDate: range.from,
          endDate: range.to,
          days: range.days ? daysOfWeek(range.days, range.comment, range.commentsOpenDays) : null,
          comment: range.comment?.[0] ?? null,
          localizedComment: range.comment ? localeMarkdown(range.comment) : null,
          closed: null,
          __typename: 'ExploreContentOpenTimeRange',
        }))
      : null,
    __typename: 'ExploreContentOpenTimes',
  }
}

/**
 * "1-5 08:00-12:00 14:00-18:00" gives five entries, which share one array of two time ranges.
 * Entries follow the text's order and are not sorted by weekday.
 */
function daysOfWeek(week: Week, note?: Texts, onOpenDays = false): ExploreContentOpenTimeDay[] {
  return week.split('; ').flatMap(part => {
    const [days = '', ...slots] = part.split(' ')
    // With onOpenDays set, a closed day loses the note: its comment is null and its
    // localizedComment holds null in both languages.
    const comment = onOpenDays && slots[0] === 'closed' ? undefined : note
    const times = slots[0] === 'closed' ? null : slots.map(timeRange)
    return weekdays(days).map(ISOWeekday => ({
      ISOWeekday,
      times,
      comment: comment?.[0] ?? null,
      localizedComment: localeMarkdown(comment),
      closed: slots[0] === 'closed',
      __typename: 'ExploreContentOpenTimeDay',
    }))
  })
}

function weekdays(days: string) {
  // Reads just the first and last characters: "1-5" gives 1 to 5, and "6" is both first and last,
  // so it gives 6 alone.
  const first = Number(days[0])
  const last = Number(days.at(-1))
  return Array.from({ length: last - first + 1 }, (_, index) => first + index)
}

const timeRange = sharedByKey((slot): TimeRange => {
  const [from = '', to = ''] = slot.split('-')
  return { from, to, __typename: 'TimeRange' }
})
