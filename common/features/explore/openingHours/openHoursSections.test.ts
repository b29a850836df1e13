/*
 * Checks which sections are listed at a fixed moment, in which order, and what their rows say,
 * then the date at which a place reopens. The seasons are chosen around that moment: one over, one
 * ending on the very day and one still to come. The section tests reduce the result to keys plus
 * the weekday that carries the status.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import i18next from 'i18next'
import type { ExploreOpenTimeDay, ExploreOpenTimeRange, ExploreOpenTimes } from '../records/ExploreContent'
import { getOpenHoursSectionsForPOI, getReopeningDateFromOpenTimes } from './openHoursSections'

beforeAll(() => i18next.init())

// A Monday.
const now = momentTz('2027-08-02T10:00')

/**
 * Zero slots give an empty list, which counts as closed.
 */
const day = (ISOWeekday: number, slots = 1, localizedComment: string | null = null): ExploreOpenTimeDay => ({
  ISOWeekday,
  times: Array(slots).fill({ from: '08:00', to: '18:00' }),
  localizedComment,
})
/**
 * Monday comes second by default, so today has to be found by its weekday and not by its position.
 */
const season = (startDate: string, endDate: string, days = [day(7), day(1)]): ExploreOpenTimeRange => ({
  startDate,
  endDate,
  days,
  localizedComment: null,
})

const past = season('2027-01-01', '2027-03-31')
/**
 * Its last day is the day of the test, which proves that the end date is included.
 */
const current = season('2027-07-01', '2027-08-02')
const next = season('2027-12-01', '2028-03-31')
const main = [day(7), day(1)]

/** The keys in order, with the weekday that carries today's status. */
const summary = (openTimes: ExploreOpenTimes) =>
  getOpenHoursSectionsForPOI(openTimes, now)?.map(({ key, data }) => {
    // Rows other than today's have a null status, so the first hit is today; a section without one
    // yields its bare key.
    const today = data.find(({ status }) => status)
    return today ? `${key} today ${today.key}` : key
  })

// With the current season the status sits in its Monday row and the standard week, moved to the
// end, has none. Once no season holds, the week takes both the first place and the status. Two
// past seasons without a week still leave the later entry, so the guest sees something.
test.each<[string, ExploreOpenTimes, string[] | undefined]>([
  [
    'the standard week stands last while a season holds',
    { main, ranges: [past, current, next] },
    ['2027-07-01_2027-08-02 today 1', '2027-12-01_2028-03-31', 'main'],
  ],
  ['it stands first otherwise', { main, ranges: [past, next] }, ['main today 1', '2027-12-01_2028-03-31']],
  ['the last season stays when there is nothing else', { ranges: [past, past] }, ['2027-01-01_2027-03-31']],
  ['past seasons go when there is a standard week', { main, ranges: [past] }, ['main today 1']],
  ['nothing is listed without hours', { main: [], ranges: null }, undefined],
])('%s', (_, openTimes, expected) => {
  expect(summary(openTimes)).toEqual(expected)
})

test('rows tell open days, and whether any day has two shifts', () => {
  const [section] =
    getOpenHoursSectionsForPOI(
      { main: [day(1, 2, 'Ring the bell'), day(2), { ...day(3), closed: true }, day(4, 0)], ranges: null },
      now,
    ) ?? []

  // Monday has two slots and Tuesday one; Wednesday has a slot but is marked closed, and Thursday
  // has none.
  expect(section?.data.map(({ open }) => open)).toEqual([true, true, false, false])
  // Monday alone has two slots, yet the flag is set on all rows of the section.
  expect(section?.data.every(({ hasTwoShifts }) => hasTwoShifts)).toBe(true)
  // A line is kept for each of the four days, so three days without a comment leave three line
  // breaks.
  expect(section?.localizedComment).toBe('Ring the bell\n\n\n')
})

// A date needs exactly one season that is not over, a start after today and no standard week. The
// past season in the first case does not count as a second one.
test.each<[string, ExploreOpenTimes, string | undefined]>([
  ['the one season to come', { main: [], ranges: [past, next] }, '2027-12-01'],
  ['not a season that has begun', { ranges: [current] }, undefined],
  ['not one of two', { ranges: [next, next] }, undefined],
  ['not beside a standard week', { main, ranges: [next] }, undefined],
])('a place reopens with %s', (_, openTimes, expected) => {
  expect(getReopeningDateFromOpenTimes(openTimes, now)?.format('YYYY-MM-DD')).toBe(expected)
})
