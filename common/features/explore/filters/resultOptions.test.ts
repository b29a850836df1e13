/*
 * Checks how options are counted and when filters are offered, using small partial records cast to
 * the full types. The counting tests pin the order of the options as well as the numbers, since
 * `toEqual` compares arrays by position.
 */
import i18next from 'i18next'
import type { ExploreContentItem, ExploreContentTour } from '../records/ExploreContent'
import * as options from './resultOptions'

// The labels under test are produced through i18next, which has to be initialised first. No
// translations are loaded.
beforeAll(() => i18next.init())

/**
 * `members` comes last, so a test can replace the content type.
 */
const item = (id: string, members: object) => ({ id, contentType: 'poi', ...members }) as ExploreContentItem

test('categories and tags count the records that have them', () => {
  const lake = { id: '1', name: 'Lake' }
  const records = [
    item('a', { categories: [lake], tags: ['View', 'View'] }),
    item('b', { tags: null }),
    item('c', { categories: [lake], tags: ['Sauna', 'View'] }),
  ]

  // Record "b" has no categories and null tags, and must neither fail nor count. "View" stands
  // twice in "a" but counts once there, which with "c" makes 2.
  expect(options.getCategoriesWithCountsFromPOIs(records)).toEqual([{ ...lake, count: 2 }])
  expect(options.getTagsWithCountsFromPOIs(records)).toEqual([
    { id: 'View', name: 'View', count: 2 },
    { id: 'Sauna', name: 'Sauna', count: 1 },
  ])
})

test('a filter is offered when some record can pass it', () => {
  // Restaurants need a `tableReservation` even if it is empty, because the code under test
  // destructures it unchecked.
  const restaurant = (members: object) =>
    item('r', { contentType: 'restaurant', tableReservation: {}, ...members })
  // Runs each export whose name starts with "allow" on a single record and returns the names of
  // those that accept it. A new export with that prefix therefore takes part in these expectations
  // by itself.
  const offers = (record: ExploreContentItem) =>
    Object.entries(options).flatMap(([name, isOffered]) =>
      name.startsWith('allow') && (isOffered as typeof options.allowOpenHoursForPOIs)([record]) ? name : [],
    )

  expect(offers(item('a', { openTimes: { main: undefined, ranges: null } }))).toEqual([])
  expect(offers(item('a', { openTimes: { main: [{ ISOWeekday: 1 }] } }))).toEqual(['allowOpenHoursForPOIs'])
  expect(offers(item('a', { contentType: 'tour' }))).toEqual(['allowTourFiltersForPOIs'])
  expect(offers(restaurant({ orderingId: '7' }))).toEqual(['allowOnlineGastroOrdersForPOIs'])
  // An id alone is not enough: `inApp` has to be set too.
  expect(offers(restaurant({ tableReservation: { inAppId: '12' } }))).toEqual([])

  const bookable = restaurant({ tableReservation: { inApp: true, inAppId: '12' } })
  expect(offers(bookable)).toEqual(['allowBookATableForPOIs'])
  // The numeric key 12 equals the string key "12" in an object. The plain record adds no entry.
  expect(options.getReservationIdsMappedToRestaurantId([bookable, item('a', {})])).toEqual({ 12: 'r' })
})

const tours = (...members: Partial<ExploreContentTour>[]) => members as ExploreContentTour[]

test('filters offer what some tour has, with the number of tours', () => {
  const found = tours(
    { difficulty: 'difficult', status: 'OPEN' },
    { difficulty: 'easy', status: null },
    { difficulty: 'easy', status: 'UNKNOWN' },
    { difficulty: 'access-trail', status: 'OPEN' },
  )

  // "difficult" is found first but listed second, as the order is fixed. "access-trail" is not
  // among the offered levels and drops out.
  expect(options.getExploreTourDifficultyOptionsWithCounts(found).map(({ text }) => text)).toEqual([
    'Easy (2)',
    'Difficult (1)',
  ])
  // The null status becomes "UNKNOWN" through the callback and joins the tour that already has it,
  // giving 2. "CLOSED" is left out because no tour has it.
  expect(
    options.getExploreTourOpenStatusOptionsWithCounts(found, ({ status }) => status ?? 'UNKNOWN'),
  ).toEqual([
    { id: 'OPEN', text: 'Open (2)' },
    { id: 'UNKNOWN', text: 'No status available (2)' },
  ])
})

test('communes come in the order in which tours name them', () => {
  const arvetta = { id: '1', name: 'Arvetta' }
  const giavrina = { id: '2', name: 'Giavrina' }
  const found = tours({ communes: [giavrina] }, {}, { communes: [arvetta, giavrina] })

  // Giavrina leads because the first tour names it. The tour without communes is passed over.
  expect(options.getExploreTourCommunesOptionsWithCounts(found)).toEqual([
    { ...giavrina, count: 2 },
    { ...arvetta, count: 1 },
  ])
})
