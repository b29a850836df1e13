/*
 * Checks the finished records of all restaurants, built once and only read by the tests. They are
 * split into the first run, the second run and the kept rest. For the two runs the tests compare
 * exact tallies of gaps, categories and tags, so a change to the forms or rows of listed houses
 * shows up here as a different count. For the kept houses they check rules instead: payment and
 * price are given, tables are to be had in every village, and descriptions agree with the opening
 * hours.
 */
import { amounts } from '../amounts'
import recordIds from '../recordIds.json'
import { type ExploreContentRestaurant, restaurantRecord } from '../records/restaurant'
import { restaurants } from './restaurants'

const all = restaurants().map(facts => restaurantRecord(facts, ''))
/**
 * A number matches either the whole id or its end. The 'gastronomie-' before it keeps 397 from
 * matching an id that ends in 10397. The result follows the order of all, not that of the numbers.
 */
const withNumbers = (numbers: (number | string)[]) =>
  all.filter(({ id }) => numbers.some(number => id === number || id.endsWith(`gastronomie-${number}`)))
const first = withNumbers(recordIds['restaurants-first'].known)
const second = withNumbers(recordIds['restaurants-second'].known)
/**
 * Compares by object identity, which works because first and second are filtered from this same
 * array.
 */
const kept = all.filter(record => !first.includes(record) && !second.includes(record))

const categoriesOf = ({ categories }: ExploreContentRestaurant) =>
  categories?.map(({ name }) => `${name.en}`) ?? []
/**
 * An empty string counts as missing, so a title of two empty strings is 'none'.
 */
const languages = ({ en, de }: { en: string | null; de: string | null }) =>
  en && de ? 'both' : en ? 'en' : de ? 'de' : 'none'
/**
 * Text made of nothing but spaces counts as 'empty', apart from null.
 */
const presence = (text: string | null) => (text === null ? 'null' : text?.trim() ? 'text' : 'empty')

const aspects = {
  // 'same' means that both languages are there and equal.
  title: ({ title }) => (languages(title) === 'both' && title.en === title.de ? 'same' : languages(title)),
  summary: ({ summary }) => languages(summary),
  description: ({ description }) => languages(description),
  // A longitude of 0 or null makes the position 'unknown'; only a record without a location counts
  // as 'null'.
  position: ({ location }) => (location ? (location.lon ? 'known' : 'unknown') : 'null'),
  street: ({ address }) => presence(address?.street ?? null),
  city: ({ address }) => presence(address?.city ?? null),
  phone1: ({ phone1 }) => presence(phone1),
  phone2: ({ phone2 }) => presence(phone2),
  email: ({ email }) => presence(email),
  website: ({ website }) => presence(website),
  pictures: ({ images }) => images?.length ?? 0,
  categoryCount: record => categoriesOf(record).length,
  // Weekly hours win if a record has both kinds.
  hours: ({ openTimes }) => (openTimes?.main ? 'weekly' : openTimes?.ranges ? 'season' : 'none'),
  price: ({ priceSegment }) => `${priceSegment}`,
} satisfies Record<string, (record: ExploreContentRestaurant) => string | number>

/**
 * Gives one tally for each aspect, from value to number of records.
 */
const spreadOf = (records: ExploreContentRestaurant[]) =>
  Object.fromEntries(
    Object.entries(aspects).map(([name, aspect]) => [name, amounts(records.map(record => aspect(record)))]),
  )

test('the first run of the content pool has its gaps and its categories', () => {
  // These follow from the forms of the first run. A summary in both languages comes from 'both
  // both both' and 'both both none', 14 + 3 = 17.
  expect(spreadOf(first)).toEqual({
    title: { same: 31, both: 12, none: 1 },
    summary: { both: 17, de: 7, none: 20 },
    description: { both: 31, en: 3, none: 10 },
    position: { known: 41, unknown: 1, null: 2 },
    street: { text: 39, empty: 3, null: 2 },
    city: { text: 38, null: 6 },
    phone1: { text: 38, empty: 4, null: 2 },
    phone2: { text: 5, empty: 35, null: 4 },
    email: { text: 37, empty: 5, null: 2 },
    website: { text: 34, empty: 7, null: 3 },
    pictures: { 0: 4, 1: 9, 2: 19, 3: 5, 4: 6, 6: 1 },
    categoryCount: { 0: 1, 1: 22, 2: 13, 3: 5, 4: 1, 5: 2 },
    hours: { none: 33, weekly: 8, season: 3 },
    price: { null: 34, high: 4, medium: 3, low: 3 },
  })
  // A house counts once for each of its categories: the numbers add up to 77, as do those of
  // categoryCount, 22 + 26 + 15 + 4 + 10.
  expect(amounts(first.flatMap(categoriesOf))).toEqual({
    Bar: 20,
    Restaurant: 17,
    'Coffee / Bistro': 7,
    'Grill specialities': 6,
    'Fish specialities': 6,
    Snacks: 5,
    Pizza: 3,
    'Gourmet restaurant': 3,
    Nightclub: 2,
    'Cheese Fondue': 2,
    'Local specialities': 2,
    Pasta: 2,
    Raclette: 1,
    Brasserie: 1,
  })
  // An empty list would be counted too, so the other houses must have no list at all.
  expect(first.filter(({ tags }) => tags)).toHaveLength(29)
  expect(new Set(first.flatMap(({ tags }) => tags ?? [])).size).toBe(25)
})

test('the second run has its gaps, its categories and its tags', () => {
  // As in the first run, the forms give the sums: a description only in German comes from 'de none
  // de' and 'both none de', 2 + 1 = 3.
  expect(spreadOf(second)).toEqual({
    title: { same: 47, both: 4, de: 3 },
    summary: { both: 27, de: 4, none: 23 },
    description: { both: 34, de: 3, en: 4, none: 13 },
    position: { known: 50, unknown: 3, null: 1 },
    street: { text: 45, empty: 8, null: 1 },
    city: { text: 48, null: 6 },
    phone1: { text: 49, empty: 4, null: 1 },
    phone2: { text: 4, empty: 49, null: 1 },
    email: { text: 48, empty: 4, null: 2 },
    website: { text: 44, empty: 9, null: 1 },
    pictures: { 0: 2, 1: 8, 2: 19, 3: 13, 4: 9, 5: 2, 7: 1 },
    categoryCount: { 0: 1, 1: 19, 2: 17, 3: 6, 4: 7, 6: 3, 7: 1 },
    hours: { none: 43, weekly: 5, season: 6 },
    price: { null: 40, medium: 7, low: 7 },
  })
  expect(amounts(second.flatMap(categoriesOf))).toEqual({
    Restaurant: 26,
    Bar: 18,
    'Mountain restaurant': 9,
    'Coffee / Bistro': 5,
    'Mountain hut': 4,
    Nightclub: 1,
    'Gourmet restaurant': 1,
    'Local specialities': 15,
    Snacks: 11,
    Pasta: 9,
    'Grill specialities': 6,
    'Fish specialities': 4,
    'Cheese Fondue': 4,
    Pizza: 4,
    'Wild specialities': 3,
    Raclette: 2,
    'Meat fondue': 1,
    'Wholefood cuisine': 1,
  })
  expect(amounts(second.flatMap(({ tags }) => tags ?? []))).toEqual({
    'Family-friendly': 17,
    Parking: 16,
    Terrace: 13,
    'Barrier-free access': 11,
    WIFI: 11,
    'Within walking distance of the mountain railway': 11,
    'No pets': 8,
    View: 7,
    'Particularly quiet location': 5,
    'Fumoir / smoking room': 4,
    'Roof terrace': 4,
    'Take-Away': 3,
    'Central location': 2,
    Garden: 2,
    'Piano bar': 1,
    'Self-service': 1,
    Vegetarian: 15,
    'Gluten-free': 1,
    Vegan: 1,
    Classic: 7,
    Italian: 7,
    International: 4,
    Asian: 3,
    Swiss: 3,
    Mediterranean: 1,
  })
  // The tallies of single tags and of tags per house both come to 158.
  expect(amounts(second.map(({ tags }) => tags?.length ?? 0))).toEqual({
    0: 12,
    1: 10,
    2: 8,
    3: 5,
    4: 6,
    5: 1,
    6: 4,
    7: 4,
    8: 1,
    9: 2,
    10: 1,
  })
  // categoriesOf turns null into an empty list, so the tallies above cannot tell the two apart.
  expect(withNumbers([84719])[0]?.categories).toBeNull()
})

// One matching category is enough, and a house with several counts once. Pizza has 4 houses and
// Pasta 9, yet 11 remain, because two have both.
test.each([
  [['Bar', 'Nightclub'], 18],
  [['Pizza', 'Pasta'], 11],
  [['Mountain hut', 'Mountain restaurant'], 13],
  [['Cheese Fondue', 'Meat fondue', 'Raclette'], 4],
])('in the second run a filter on %j keeps %i houses', (chosen, count) => {
  expect(second.filter(record => categoriesOf(record).some(name => chosen.includes(name)))).toHaveLength(
    count,
  )
})

test('in the second run kinds of venue stand before kinds of food, and amenities before diets and cuisines', () => {
  // The first matching pattern decides the block, so the one that matches anything has to stand
  // last.
  const categoryBlocks = [/^(Restaurant|Bar)$/, /^(Mountain|Coffee|Nightclub|Gourmet)/, /^Local/, /./]
  const tagBlocks = [
    /^(Take-Away|Self-service)/,
    /^Garden/,
    /^(Barrier|Central|Family|No pets|Parking|Particularly|Terrace|View|WIFI)/,
    /^(Roof|Piano)/,
    /^Within/,
    /^Fumoir/,
    /^Vegetarian/,
    /^Gluten/,
    /^Vegan/,
    /^Classic/,
    /^Italian/,
    /^International/,
    /./,
  ]
  // Order within a block is free. Bar, Snacks, Pizza gives 0, 3, 3 and passes; Pizza, Bar gives 3,
  // 0 and fails. An empty list passes.
  const isInOrder = (names: string[], blocks: RegExp[]) =>
    names
      .map(name => blocks.findIndex(block => block.test(name)))
      .every((block, index, found) => block >= (found[index - 1] ?? 0))
  const disordered = second.filter(
    record => !isInOrder(categoriesOf(record), categoryBlocks) || !isInOrder(record.tags ?? [], tagBlocks),
  )
  // Comparing the ids with an empty list makes a failure name the houses concerned.
  expect(disordered.map(({ id }) => id)).toEqual([])
})

test('only houses that keep their entry up to date tell how to pay and take bookings', () => {
  for (const record of [...first, ...second]) {
    expect(record).toMatchObject({ paymentOptions: null, tableReservation: null, orderingId: null })
  }
  expect(kept).toHaveLength(344)
  expect(kept.filter(record => !record.paymentOptions || !record.priceSegment)).toEqual([])
  const bookingIds = kept.flatMap(({ tableReservation }) => tableReservation?.inAppId ?? [])
  // Without a minimum the check for unique ids would also pass if there were no bookings at all.
  expect(bookingIds.length).toBeGreaterThan(10)
  expect(new Set(bookingIds).size).toBe(bookingIds.length)
})

test.each(['12:00', '21:00'])('at %s there is a table in every village on every day of the week', time => {
  for (let weekday = 1; weekday <= 7; weekday++) {
    // Times are compared as text, with the opening time included and the closing time not. A range
    // that ends at 00:00 does not count as open at 21:00.
    const open = kept.filter(({ openTimes }) =>
      openTimes?.main?.some(
        ({ ISOWeekday, times }) =>
          ISOWeekday === weekday && times?.some(({ from, to }) => from <= time && time < to),
      ),
    )
    const restaurantsOpen = open.filter(record => categoriesOf(record).includes('Restaurant'))
    // Twelve different villages must appear, however many restaurants each has open.
    expect(new Set(restaurantsOpen.map(({ address }) => address?.city)).size).toBe(12)
  }
})

test('a house that closes in the afternoon promises nothing for the evening', () => {
  // Closed days have no times and pass. The test from < to keeps out houses open past midnight,
  // whose closing time of, say, 02:00 would otherwise look earlier than 18:00.
  const lunchPlaces = kept.filter(({ openTimes }) =>
    openTimes?.main?.every(({ times }) => (times ?? []).every(({ from, to }) => from < to && to < '18:00')),
  )
  expect(lunchPlaces.length).toBeGreaterThan(10)
  expect(lunchPlaces.filter(({ description }) => /evening|sunset|dinner/.test(`${description.en}`))).toEqual(
    [],
  )
})

test('no two houses have one name', () => {
  const names = all.map(({ title }) => title.de)
  // Lists each repeated name from its second appearance on; two houses without a German title
  // would count as well.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([])
})
