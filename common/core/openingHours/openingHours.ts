import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { Moment } from 'moment'
import type { OpenTimes } from './OpenTimes'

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

type MaybeOpenTimes = OpenTimes | null | undefined

const ALL_DAY = { from: '00:01', to: '23:59' }
const CLOSING_SOON_MINUTES = 30
const DAY_MINUTES = 24 * 60

const closedStatus: POIStatusDetails = { status: 'closed', color: 'red2' }

/**
 * The state of a place at a moment. The next opening is put into words only when it is read: lists ask
 * hundreds of places at once whether they are open.
 */
export function getPOIStatusDetailsFromOpenTimes(openTimes: MaybeOpenTimes, now: Moment): POIStatusDetails {
  const { today, yesterday, time } = rememberedDatesAt(now)
  const hours = hoursOn(openTimes, today)
  const { season, day } = hours
  if (!season && !openTimes?.main?.length) return { status: 'unknown', color: 'primary' }
  return {
    ...getStatusFromSlots(slotsOf(hours), slotsOf(hoursOn(openTimes, yesterday)), time),
    comment: day?.comment || season?.comment || '',
    get next() {
      return getNextOpenTime(openTimes, now)
    },
  }
}

export const isPOIOpen = ({ status }: POIStatusDetails) => status === 'open' || status === 'closing'

/** Places that are open without set hours are stored with one slot; its times say nothing to a guest. */
export function hideOpenStatusTextForDefaultAllDayTime(from?: string | null, to?: string | null) {
  if (!from && !to) return false
  return (!from || from === ALL_DAY.from) && (!to || to === ALL_DAY.to)
}

const dateOf = (moment: Moment) => ({
  text: moment.format(CALENDAR_DATE_FORMAT),
  weekday: moment.isoWeekday(),
})

const datesAt = (now: Moment) => ({
  now,
  today: dateOf(now),
  yesterday: dateOf(now.clone().subtract(1, 'day')),
  time: now.format('HH:mm'),
})
let lastDates: ReturnType<typeof datesAt> | undefined

/** The places of a list are all asked about one moment, and to write it out takes longer than the rest. */
function rememberedDatesAt(now: Moment) {
  if (lastDates?.now !== now) lastDates = datesAt(now)
  return lastDates
}

/** The first season that holds the date, and the date's weekday in it, or else in the standard week. */
function hoursOn(openTimes: MaybeOpenTimes, { text, weekday }: ReturnType<typeof dateOf>) {
  const season = openTimes?.ranges?.find(
    ({ startDate, endDate }) => (startDate ?? '') <= text && text <= (endDate ?? ''),
  )
  const days = season ? season.days : openTimes?.main
  return { season, day: days?.find(({ ISOWeekday }) => ISOWeekday === weekday) }
}

export const getCurrentSeason = (openTimes: MaybeOpenTimes, now: Moment) =>
  hoursOn(openTimes, dateOf(now)).season

function slotsOf({ season, day }: ReturnType<typeof hoursOn>) {
  if (!day?.times || day.closed || season?.closed) return []
  return day.times.map(({ from, to }) => ({ from: from ?? '', to: to ?? '' })).sort(byStart)
}

type Slot = Record<'from' | 'to', string>
const byStart = (a: Slot, b: Slot) => (a.from < b.from ? -1 : Number(a.from > b.from))

function getStatusFromSlots(today: Slot[], yesterday: Slot[], time: string): POIStatusDetails {
  const current =
    // A night that began yesterday.
    yesterday.find(({ from, to }) => to <= from && time < to) ??
    today.find(({ from, to }) => isOpenBetweenTimes(time, from, to))
  if (current) {
    const { from, to } = current
    return isPOIClosingSoon(time, from, to)
      ? { status: 'closing', color: 'orange2', closesAt: to }
      : { status: 'open', color: 'green2', closesAt: to }
  }
  const later = today.find(({ from }) => from > time)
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

/** Within a week from tomorrow, or from the first day of a later season. */
function getNextOpenTime(openTimes: MaybeOpenTimes, now: Moment) {
  const tomorrow = now.clone().add(1, 'day')
  const seasons = (openTimes?.ranges ?? [])
    .map(({ startDate }) => startDate ?? '')
    .filter(start => start > tomorrow.format(CALENDAR_DATE_FORMAT))
    .sort()
  for (const firstDay of [tomorrow, ...seasons.map(momentTz)]) {
    for (let ahead = 0; ahead < 7; ahead++) {
      const date = firstDay.clone().add(ahead, 'days')
      const [first] = slotsOf(hoursOn(openTimes, dateOf(date)))
      if (first) return nextOpeningText(first.from, date, now)
    }
  }
  return ''
}

function nextOpeningText(time: string, date: Moment, now: Moment) {
  const dateText = date.calendar(now, {
    nextDay: t('POI status - opens tomorrow', '[tomorrow]'),
    nextWeek: 'ddd',
    sameElse: 'D.M',
  })
  const openTime = hideOpenStatusTextForDefaultAllDayTime(time) ? '' : time
  return t('POI status - opens at date and time', 'Opens {{dateText}} {{openTime}}', { dateText, openTime })
}
