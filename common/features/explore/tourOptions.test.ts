/*
 * Tests the filter options, counts and labels derived from a list of tours. The tours are partial
 * objects with just the fields that a case needs.
 */
import i18next from 'i18next'
import type { ExploreContentTour } from './ExploreContent'
import {
  getCommaSeparatedStringFromDifficulties,
  getExploreTourCommunesOptionsWithCounts,
  getExploreTourDifficultyOptionsWithCounts,
  getExploreTourOpenStatus,
  getExploreTourOpenStatusOptionsWithCounts,
} from './tourOptions'

// The labels go through i18next, which has to be initialised first; without loaded translations
// the expected texts are English.
beforeAll(() => i18next.init())

const tours = (...members: Partial<ExploreContentTour>[]) => members as ExploreContentTour[]

test('filters offer what some tour has, with the number of tours', () => {
  const found = tours(
    { difficulty: 'difficult', status: 'OPEN' },
    { difficulty: 'easy', status: null },
    { difficulty: 'easy', status: 'UNKNOWN' },
    { difficulty: 'access-trail', status: 'OPEN' },
  )

  // Easy comes first although a difficult tour leads the list, so the order is not that of the
  // tours. No option is expected for "access-trail".
  expect(getExploreTourDifficultyOptionsWithCounts(found).map(({ text }) => text)).toEqual([
    'Easy (2)',
    'Difficult (1)',
  ])
  // Null and "UNKNOWN" count as one state, which gives 1 + 1 = 2.
  expect(getExploreTourOpenStatusOptionsWithCounts(found)).toEqual([
    { id: 'OPEN', text: 'Open (2)' },
    { id: 'UNKNOWN', text: 'No status available (2)' },
  ])
})

test('communes come in the order in which tours name them', () => {
  const [arvetta, giavrina] = [
    { id: '1', name: 'Arvetta' },
    { id: '2', name: 'Giavrina' },
  ] as const
  const found = tours({ communes: [giavrina] }, {}, { communes: [arvetta, giavrina] })

  // Giavrina leads because the first tour names it, despite its higher id. The tour without
  // communes adds nothing.
  expect(getExploreTourCommunesOptionsWithCounts(found)).toEqual([
    { ...giavrina, count: 2 },
    { ...arvetta, count: 1 },
  ])
})

test('a link may name what does not exist', () => {
  // Plain objects inherit a `constructor` property, so a bare lookup by name would find something
  // for it; the expected text leaves it out.
  expect(getCommaSeparatedStringFromDifficulties(['easy', 'constructor', 'difficult'])).toBe(
    'Easy, Difficult',
  )
})

test('only a known state has a tag', () => {
  expect([null, 'UNKNOWN'].map(getExploreTourOpenStatus)).toEqual([undefined, undefined])
  expect(getExploreTourOpenStatus('CLOSED')).toEqual({ statusText: 'Closed', statusColor: 'red2', text: '' })
})
