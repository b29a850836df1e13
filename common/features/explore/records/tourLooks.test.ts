/*
 * Covers the names, tags and seasonal states of tours, partly with made-up values and partly with
 * the tours of the content snapshot.
 */
import { amounts } from 'content/amounts'
import { ContentSnapshot } from 'content/contentSnapshot'
import i18next from 'i18next'
import { getCommaSeparatedStringFromDifficulties, getExploreTourOpenStatus, getTourStatus } from './tourLooks'

// Without this, t would not return the default texts that the tests expect.
beforeAll(() => i18next.init())

test('a link may name what does not exist', () => {
  // "constructor" exists on every plain object, so a lookup in one would find something; a Map
  // does not.
  expect(getCommaSeparatedStringFromDifficulties(['easy', 'constructor', 'difficult'])).toBe(
    'Easy, Difficult',
  )
})

test('only a known state has a tag', () => {
  expect([null, 'UNKNOWN'].map(getExploreTourOpenStatus)).toEqual([undefined, undefined])
  expect(getExploreTourOpenStatus('CLOSED')).toEqual({ statusText: 'Closed', statusColor: 'red2', text: '' })
})

/**
 * flatMap rather than filter, so that the type narrows to tours as well.
 */
const tours = [...new ContentSnapshot('').records()].flatMap(record =>
  record.__typename === 'ExploreContentTour' ? [record] : [],
)

// The days lie on both sides of a month's edge, since seasons are kept by whole months: nothing on
// 31 March, 60 tours on 1 April. Changed content can change these amounts.
test.each([
  ['2028-02-29', {}],
  ['2027-03-31', {}],
  ['2027-04-01', { 'hike-trail': 50, 'bike-tour': 10 }],
  ['2027-07-15', { 'hike-trail': 162, 'bike-tour': 70 }],
  ['2027-10-10', { 'hike-trail': 104, 'bike-tour': 45 }],
  ['2027-11-30', { 'hike-trail': 50, 'bike-tour': 10 }],
  ['2027-12-31', {}],
])('on %s only tours that are in season read "Open"', (day, open) => {
  const opened = tours.filter(tour => getTourStatus(tour, day) === 'OPEN')
  expect(amounts(opened.map(({ primaryCategory }) => primaryCategory.id))).toEqual(open)
})

test('a tour that names no season keeps the state that it was given', () => {
  // January would be out of season for most tours, but null sets no limits.
  expect(getTourStatus({ status: 'OPEN', season: null }, '2027-01-15')).toBe('OPEN')
})
