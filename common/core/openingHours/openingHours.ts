import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { Moment } from 'moment'
import type { OpenTimeDay, OpenTimeRange, OpenTimes } from './OpenTimes'

/** "opening" is closed now and opens later today. */
export type POIStatus = 'open' | 'closing' | 'opening' | 'closed' | 'unknown'

export interface POIStatusDetails {
  status: POIStatus
  color: ThemeColor
  /** "HH:mm", while it is open. */
  closesAt?: string
  /** "HH:mm", when it opens later today. */
  opensAt?: string
  /** When it opens on another day, in words. */
  readonly next?: string
  comment?: string
}

const ALL_DAY = { from: '00:01', to: '23:59' }
const CLOSING_SOON_MINUTES = 30
const DAY_MINUTES = 24 * 60

const closedStatus: POIStatusDetails = { status: 'closed', color: 'red2' }

/**
 * The state of a place at a moment. The next opening is put into words only when it is read: lists ask
 * hundreds of places at once whether they are open.
 */
export function getPOIStatusDetailsFromOpenTimes(
  openTimes: OpenTimes | null | undefined,
  now: Moment,
): POIStatusDetails {
  const { currentRange, currentDay, closed, comment } = getCurrentRangeAndDay(openTimes, now)
  if (currentRange) {
    return {
      ...(currentDay && !closed ? getStatusFromDay(currentDay, now) : closedStatus),
      comment,
      get next() {
        return getNextOpenTime(openTimes?.ranges ?? [], now)
      },
    }
  }
  const week = openTimes?.main ?? []
  if (week.length === 0) return { status: 'unknown', color: 'primary' }
  const today = dayOf(week, now)
  return {
    ...(today ? getStatusFromDay(today, now) : closedStatus),
    comment: today?.comment || undefined,
    get next() {
      return getNextOpenTimeFromDays(week, now, dayAfter(now))
    },
  }
}

export const isPOIOpen = ({ status }: POIStatusDetails) => status === 'open' || status === 'closing'

/** Places that are open without set hours are stored with one slot; its times say nothing to a guest. */
export function hideOpenStatusTextForDefaultAllDayTime(from?: string | null, to?: string | null) {
  if (!from && !to) return false
  return (!from || from === ALL_DAY.from) && (!to || to === ALL_DAY.to)
}

export function getCurrentRangeAndDay(openTimes: OpenTimes | null | undefined, now: Moment) {
  const today = now.format(CALENDAR_DATE_FORMAT)
  const currentRange = openTimes?.ranges?.find(
    ({ startDate, endDate }) => (startDate ?? '') <= today && today <= (endDate ?? ''),
  )
  const currentDay = dayOf(currentRange?.days, now)
  return {
    currentRange,
    currentDay,
    closed: !currentRange || !currentDay || !!currentRange.closed || !!currentDay.closed,
    comment: currentDay?.comment || currentRange?.comment || '',
  }
}

function getStatusFromDay({ times }: OpenTimeDay, now: Moment): POIStatusDetails {
  const time = now.format('HH:mm')
  const slots = (times ?? []).map(({ from, to }) => ({ from: from ?? '', to: to ?? '' }))
  const current = slots.find(({ from, to }) => isOpenBetweenTimes(time, from, to))
  if (current) {
    const { from, to } = current
    return isPOIClosingSoon(time, from, to)
      ? { status: 'closing', color: 'orange2', closesAt: to }
      : { status: 'open', color: 'green2', closesAt: to }
  }
  const later = slots.find(({ from }) => from > time)
  return later ? { status: 'opening', color: 'orange2', opensAt: later.from } : closedStatus
}

const isAllDay = (from: string, to: string) => from === ALL_DAY.from && to === ALL_DAY.to

function isOpenBetweenTimes(time: string, from: string, to: string) {
  return isAllDay(from, to) || (from <= time && (time < to || to <= from))
}

/** For a time at which the place is open. */
function isPOIClosingSoon(time: string, from: string, to: string) {
  if (!to || isAllDay(from, to)) return false
  const minutesLeft = minutesOf(to) - minutesOf(time) + (to > time ? 0 : DAY_MINUTES)
  return minutesLeft <= CLOSING_SOON_MINUTES
}

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))

function getNextOpenTime(ranges: OpenTimeRange[], now: Moment) {
  const today = now.format(CALENDAR_DATE_FORMAT)
  const range = ranges.find(({ endDate, closed }) => (endDate ?? '') > today && !closed)
  if (!range) return ''
  const tomorrow = dayAfter(now)
  const startsLater = range.startDate && range.startDate > tomorrow.format(CALENDAR_DATE_FORMAT)
  return getNextOpenTimeFromDays(range.days ?? [], now, startsLater ? momentTz(range.startDate) : tomorrow)
}

/** Looks at seven days from the first one on. */
function getNextOpenTimeFromDays(days: OpenTimeDay[], now: Moment, firstDay: Moment) {
  const openDays = days.filter(day => !day.closed)
  for (let ahead = 0; ahead < 7; ahead++) {
    const date = firstDay.clone().add(ahead, 'days')
    const day = dayOf(openDays, date)
    if (day) return nextOpeningText(day, date, now)
  }
  return ''
}

function nextOpeningText({ times }: OpenTimeDay, date: Moment, now: Moment) {
  if (!times?.length) return ''
  const [time] = times.map(({ from }) => from ?? '').sort()
  const dateText = date.calendar(now, {
    nextDay: t('POI status - opens tomorrow', '[tomorrow]'),
    nextWeek: 'ddd',
    sameElse: 'D.M',
  })
  const openTime = hideOpenStatusTextForDefaultAllDayTime(time) ? '' : time
  return t('POI status - opens at date and time', 'Opens {{dateText}} {{openTime}}', { dateText, openTime })
}

function dayOf(days: OpenTimeDay[] | null | undefined, date: Moment) {
  const weekday = date.isoWeekday()
  return days?.find(day => day.ISOWeekday === weekday)
}

const dayAfter = (date: Moment) => date.clone().add(1, 'day')
