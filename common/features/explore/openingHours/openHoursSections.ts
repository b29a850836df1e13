import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import {
  getCurrentSeason,
  getPOIStatusDetailsFromOpenTimes,
  type POIStatusDetails,
} from 'common/core/openingHours/openingHours'
import type { Moment } from 'moment'
import type { ExploreOpenTimeDay, ExploreOpenTimes } from '../records/ExploreContent'

export interface OpenHoursRow extends ExploreOpenTimeDay {
  key: number
  open: boolean
  /** Some day of the section has more than one slot. */
  hasTwoShifts: boolean
  /** Only today, in the section that holds today. */
  status: POIStatusDetails | null
}

/** The standard week or a season in the list of opening hours. */
export interface OpenHoursSection {
  key: string
  start: Moment
  end: Moment
  /** It is the standard week. */
  main: boolean
  localizedComment: string | null
  data: OpenHoursRow[]
}

/** Undefined when there is nothing to list. */
export function getOpenHoursSectionsForPOI(
  openTimes: ExploreOpenTimes,
  now: Moment,
): OpenHoursSection[] | undefined {
  const { main: week = [], ranges } = openTimes
  if (!ranges && week.length === 0) return undefined
  const currentRange = getCurrentSeason(openTimes, now)
  const rows = (days: ExploreOpenTimeDay[], isCurrent: boolean) =>
    days.map(day => ({
      ...day,
      key: day.ISOWeekday,
      open: !day.closed && !!day.times?.length,
      hasTwoShifts: days.some(({ times }) => (times?.length ?? 0) > 1),
      status:
        isCurrent && day.ISOWeekday === now.isoWeekday()
          ? getPOIStatusDetailsFromOpenTimes(openTimes, now)
          : null,
    }))

  const upcoming = upcomingRanges(openTimes, now)
  const seasons = (upcoming.length || week.length ? upcoming : (ranges ?? []).slice(-1)).map(range => ({
    key: `${range.startDate}_${range.endDate}`,
    start: momentTz(range.startDate),
    end: momentTz(range.endDate),
    main: false,
    localizedComment: range.localizedComment,
    data: rows(range.days ?? [], range === currentRange),
  }))
  if (week.length === 0) return seasons

  const standardWeek = {
    key: 'main',
    start: now,
    end: now,
    main: true,
    localizedComment: commentsOf(week),
    data: rows(week, !currentRange),
  }
  return currentRange ? [...seasons, standardWeek] : [standardWeek, ...seasons]
}

/** The first day of the season that a place without a standard week is waiting for. */
export function getReopeningDateFromOpenTimes(openTimes: ExploreOpenTimes, now: Moment) {
  const [next, ...others] = upcomingRanges(openTimes, now)
  if (openTimes.main?.length || !next?.startDate || others.length > 0) return undefined
  return next.startDate > dayText(now) ? momentTz(next.startDate) : undefined
}

const dayText = (now: Moment) => now.format(CALENDAR_DATE_FORMAT)

const upcomingRanges = ({ ranges }: ExploreOpenTimes, now: Moment) =>
  (ranges ?? []).filter(({ endDate }) => (endDate ?? '') >= dayText(now))

const commentsOf = (days: ExploreOpenTimeDay[]) =>
  days.some(day => day.localizedComment) ? days.map(day => day.localizedComment ?? '').join('\n') : null
