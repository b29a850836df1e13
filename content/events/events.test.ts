/*
 * Pins the finished event records down with exact figures, so that a change to a row, a mark or
 * the numbering shows up here. The events are built once when the module loads, turned into
 * records and sorted by id, and the tests only read that shared list. Small helpers cut ranges of
 * ids from it or find one record by the start of its id. The counts of gaps, date forms, prices
 * and categories run over such ranges, while the later tests check dates, single oddities and
 * repeated texts.
 */
import { amounts } from '../amounts'
import { type ExploreContentEvent, eventRecord } from '../records/event'
import type { ExploreContentEventOccurrence } from '../records/occurrences'
import { events } from './events'

/**
 * Must equal the prefix that the feed's rows get in feedEvents.ts, because the numbers are read by
 * cutting off exactly this many characters.
 */
const FEED = 'imported-redaktion-event-'
const all = events()
  .map(facts => eventRecord(facts, ''))
  .sort((a, b) => (a.id < b.id ? -1 : 1))
/**
 * The range includes its start and excludes its end, compared as plain strings. The id "2a9d599a"
 * sorts after "2a9d", so it falls into the second run and not the first. The further arguments
 * drop ids by their beginnings.
 */
const between = (from: string, to: string, ...without: string[]) =>
  all.filter(({ id }) => from <= id && id < to && !without.some(start => id.startsWith(start)))
const event = (start: string) => {
  // An editors' event is found by the beginning of its id, a feed event only by its whole number.
  // The first match in id order wins, so a beginning has to be long enough to fit one record.
  const found = all.find(({ id }) => id.startsWith(start) || id === FEED + start)
  if (!found) throw new Error(`No event ${start}`)
  return found
}
/**
 * "j" follows the "i" with which the feed's ids begin, so the range reaches to their end. The
 * editors' third run stops at "g" and therefore holds none of them.
 */
const imported = between(FEED, 'j')
/**
 * Keep these ascending: the test of the gaps takes each next number as the upper end of the gap
 * before it.
 */
const newestNumbers = [
  4711590, 4711638, 4711640, 4711657, 4711658, 4711662, 4711684, 4711700, 4711702, 4711755, 4711776, 4711819,
  4711822, 4711857, 4711862, 4711883, 4711889, 4711897,
]

function formOf({ startTime, endTime, startDate, endDate, allDay }: ExploreContentEventOccurrence) {
  // An end time decides before a start time does, and an empty text counts as no time. A start at
  // 13:00 with the end time "" is therefore "start", not "timed".
  const times = endTime ? 'timed' : startTime ? 'start' : 'untimed'
  // Dates in the form year-month-day compare correctly as strings. An event from 2024-10-03 to
  // 2024-10-04 is a span, while one whose end date lies before its start is not.
  return [allDay && 'all day', times, endDate > startDate && 'span'].filter(Boolean).join(' ')
}

/**
 * Each entry counts the records for which it returns something truthy. Those written with "!" take
 * null and an empty text alike, those with "=== null" take null alone.
 */
const traits = {
  noEnglishTitle: ({ title }) => !title.en,
  sameTitle: ({ title }) => title.en === title.de,
  noEnglishSummary: ({ summary }) => !summary.en,
  noEnglishDescription: ({ description }) => !description.en,
  noGermanDescription: ({ description }) => !description.de,
  // A record without any location yields undefined here and is not counted.
  noPosition: ({ location }) => location?.lon === null,
  altitudeZero: ({ location }) => location?.alt === 0,
  twoPictures: ({ images }) => images?.length === 2,
  credit: ({ images }) => images?.[0]?.author,
  noAddress: ({ address, socialMedia }) => address === null && socialMedia === null,
  noPhone: ({ phone1 }) => !phone1,
  noEmail: ({ email }) => !email,
  website: ({ website }) => website,
  booking: ({ bookingDetails }) => bookingDetails,
  // The first half keeps out records in which both fields are null and would otherwise be equal.
  bookingIsWebsite: ({ bookingDetails, website }) => bookingDetails && bookingDetails === website,
  noMeetingPoint: ({ meetingPoint }) => meetingPoint === null,
  noPrices: ({ priceDetails }) => priceDetails === null,
  noCategories: ({ categories }) => categories === null,
} satisfies Record<string, (record: ExploreContentEvent) => unknown>

/**
 * Forms are taken from occurrences and not from events, so they add up to more than the records:
 * the first run has 52 events but 108 dates. Prices likewise count each entry of an event. A
 * category goes by the first word of its English name.
 */
const figuresOf = (records: ExploreContentEvent[]) => ({
  records: records.length,
  ...Object.fromEntries(
    Object.entries(traits).map(([name, holds]) => [name, records.filter(record => holds(record)).length]),
  ),
  forms: amounts(records.flatMap(({ occurrences }) => occurrences.map(formOf))),
  prices: amounts(
    records.flatMap(({ priceDetails }) => priceDetails?.map(({ priceType }) => priceType) ?? []),
  ),
  categories: amounts(
    records.flatMap(({ categories }) => categories?.map(({ name }) => name.en?.split(/\W/)[0]) ?? []),
  ),
})

test.each([
  [
    'the editors’ first',
    between('0', '2a9d'),
    {
      records: 52,
      noEnglishTitle: 2,
      sameTitle: 13,
      noEnglishSummary: 1,
      noPosition: 21,
      altitudeZero: 14,
      credit: 2,
      noAddress: 1,
      noPhone: 12,
      noEmail: 7,
      website: 28,
      booking: 23,
      bookingIsWebsite: 10,
      noMeetingPoint: 3,
      noPrices: 23,
      noCategories: 2,
      forms: {
        timed: 66,
        start: 26,
        'all day untimed': 10,
        'timed span': 4,
        'start span': 1,
        'all day untimed span': 1,
      },
      prices: { FREE: 10, FIXED: 17, MORETHAN: 6 },
    },
  ],
  [
    'the editors’ second',
    between('2a9d', 'a3', '682f'),
    {
      records: 128,
      noEnglishTitle: 4,
      sameTitle: 32,
      noEnglishSummary: 5,
      noEnglishDescription: 4,
      noGermanDescription: 1,
      noPosition: 54,
      altitudeZero: 37,
      twoPictures: 2,
      credit: 4,
      noAddress: 5,
      noPhone: 25,
      noEmail: 18,
      website: 56,
      booking: 40,
      bookingIsWebsite: 17,
      noMeetingPoint: 10,
      noPrices: 56,
      noCategories: 3,
      forms: {
        timed: 209,
        start: 69,
        'all day untimed': 23,
        'all day timed': 3,
        untimed: 1,
        'timed span': 2,
        'all day untimed span': 5,
      },
      prices: { FREE: 31, FIXED: 27, MORETHAN: 17 },
      categories: {
        Music: 55,
        Children: 30,
        Sport: 16,
        Gastronomy: 13,
        Courses: 12,
        Excursions: 11,
        Market: 7,
        Exhibitions: 6,
        Museums: 3,
        Cinema: 2,
      },
    },
  ],
  [
    'the editors’ third',
    between('a3', 'g', 'e94b', 'f27d'),
    {
      records: 106,
      noEnglishTitle: 5,
      sameTitle: 21,
      noEnglishSummary: 3,
      noEnglishDescription: 5,
      noGermanDescription: 2,
      noPosition: 51,
      altitudeZero: 30,
      twoPictures: 1,
      credit: 2,
      noAddress: 4,
      website: 55,
      booking: 42,
      bookingIsWebsite: 14,
      noMeetingPoint: 9,
      noPrices: 48,
      noCategories: 1,
      forms: {
        timed: 202,
        start: 72,
        'all day untimed': 42,
        'all day untimed span': 3,
        'timed span': 3,
        'all day timed': 1,
      },
      prices: { FREE: 22, FIXED: 21, MORETHAN: 17 },
      categories: {
        Music: 44,
        Sport: 18,
        Gastronomy: 17,
        Children: 17,
        Excursions: 13,
        Courses: 8,
        Market: 6,
        Cinema: 4,
        Exhibitions: 3,
        Congress: 2,
      },
    },
  ],
  [
    'the feed’s newest',
    newestNumbers.map(number => event(`${number}`)),
    {
      noEnglishTitle: 0,
      sameTitle: 4,
      noEnglishDescription: 1,
      noPosition: 5,
      altitudeZero: 2,
      noPhone: 1,
      noEmail: 2,
      website: 9,
      booking: 7,
      bookingIsWebsite: 2,
      noPrices: 10,
      forms: { timed: 73, start: 12, 'start span': 1, 'all day untimed': 15 },
      prices: { FREE: 3, FIXED: 1, MORETHAN: 3, FROMTO: 1 },
      categories: {
        Children: 6,
        Music: 6,
        Sport: 3,
        Gastronomy: 3,
        Market: 1,
        Congress: 1,
        Excursions: 1,
        Courses: 1,
      },
    },
  ],
])('%s run has its gaps, forms of dates, prices and categories', (_, records, figures) => {
  // Only the figures that a run lists are compared, so one that is left out, such as the
  // categories of the first run, may have any value.
  expect(figuresOf(records)).toMatchObject(figures)
})

test('the feed has its numbers, a meeting point for every event, and neither films nor exhibitions', () => {
  const numbers = imported.map(({ id }) => Number(id.slice(FEED.length)))
  // These 439, the 18 newest and the 18 numbers that lie between or after those make up the 475
  // records expected below.
  expect(numbers.filter(number => number >= 1e6 && number < 4711590)).toHaveLength(439)
  expect(numbers).toContain(4710988)
  // For each of the newest numbers, how many others follow before the next one. After 4711684 come
  // 4711688, 4711691, 4711695 and 4711698, then 4711700, which gives 4. The last gap has no next
  // number and is closed by 1e7.
  const gaps = newestNumbers.map(
    (from, index) =>
      numbers.filter(number => from < number && number < (newestNumbers[index + 1] ?? 1e7)).length,
  )
  expect(gaps).toEqual([1, 1, 1, 0, 0, 1, 4, 0, 1, 1, 4, 0, 2, 0, 1, 0, 0, 1])

  const { categories, ...figures } = figuresOf(imported)
  expect(figures).toMatchObject({ records: 475, noMeetingPoint: 0, noGermanDescription: 0 })
  expect(Object.keys(categories).filter(name => /Cinema|Exhibitions/.test(name))).toEqual([])
  expect(Object.keys(categories)).toHaveLength(10)
})

test('no event begins before the snapshot was taken, and only the feed repeats or swaps dates', () => {
  // A missing start time becomes the word "null" in the text, which the pattern below allows for.
  const startsOf = ({ occurrences }: ExploreContentEvent) =>
    occurrences.map(({ startDate, startTime }) => `${startDate} ${startTime}`)
  const idsWhere = (holds: (starts: string[]) => boolean) =>
    all.filter(record => holds(startsOf(record))).map(({ id }) => id)
  // Lists the ids that break a rule, so that a failure names them: no dates at all, a time off the
  // quarter hour, or a start before the snapshot. "2024-07-09 10:00" is longer than "2024-07-09"
  // and sorts after it, so the day itself is allowed.
  expect(
    idsWhere(
      starts =>
        starts.length === 0 ||
        starts.some(
          start => !/^202[45]-\d\d-\d\d (\d\d:(00|15|30|45)|null)$/.test(start) || start < '2024-07-09',
        ),
    ),
  ).toEqual([])
  expect(idsWhere(starts => new Set(starts).size < starts.length)).toEqual([`${FEED}4710988`])
  // The copy matters, since sort() works in place and would otherwise put both sides into the same
  // order.
  expect(idsWhere(starts => String(starts) !== String([...starts].sort()))).toEqual([`${FEED}4711822`])
})

test.each<[string, object]>([
  ['2a9d599a', { categories: null, occurrences: [{ startTime: null, allDay: false }] }],
  [
    '2acefc58',
    { title: { en: null }, searchKeywords: [expect.any(String)], location: { lon: null, alt: 0 } },
  ],
  ['346770be', { address: null, phone1: null, phone2: null, email: null, website: expect.any(String) }],
  ['37d803cc', { priceDetails: [{ priceType: 'FREE', price: 285 }] }],
  ['3cf6fc81', { priceDetails: [{ priceType: 'MORETHAN', price: null, minPrice: 30, maxPrice: null }] }],
  ['3df7870e', { phone1: '', email: '', website: expect.any(String) }],
  ['4ed68d1b', { occurrences: [{ startTime: '13:00', endTime: '' }] }],
  ['59053850', { priceDetails: [{ price: 30 }, { price: 20 }, { price: 10 }] }],
  ['64514ad7', { priceDetails: [{ price: 135, minPrice: 135 }], address: { district: null, country: null } }],
  ['77e67049', { description: { en: expect.stringContaining('<a href') } }],
  ['8b1d4464', { occurrences: [{ startDate: '2024-10-03', endDate: '2024-10-04', endTime: '00:00' }] }],
  ['b4aa9d29', { location: { lon: null, alt: 2973 } }],
  [
    'bd54ea1c',
    { title: { de: expect.stringMatching(/\S {3}$/) }, address: { city: null, country: 'Deutschland' } },
  ],
  [
    'fb67ee71',
    { summary: { en: expect.stringMatching(/:$/) }, description: { en: expect.stringMatching(/^two /) } },
  ],
  ['4711662', { priceDetails: [{ priceType: 'FIXED', price: 28 }], address: { street: ' ' } }],
  ['4711702', { occurrences: [{}, {}, {}, {}, { startDate: '2024-10-02', endDate: '2023-10-02' }] }],
  [
    '4711776',
    { summary: { en: expect.stringContaining('12 October'), de: expect.stringContaining('5. Oktober') } },
  ],
  ['4711822', { priceDetails: [{ priceType: 'FROMTO', price: null, minPrice: 10, maxPrice: 30 }] }],
])('%s is stored as its editor left it', (start, oddity) => {
  // Fields that are not named are ignored, but an array must have the same length. That is why
  // 4711702 lists four empty objects, which match any occurrence, before the fifth that is meant.
  expect(event(start)).toMatchObject(oddity)
})

test.each(['en', 'de'] as const)(
  'hardly a text in "%s" is told twice, and most say more than a headline',
  language => {
    const texts = all.flatMap(({ description }) => description[language] ?? [])
    expect(new Set(texts).size).toBeGreaterThan(texts.length * 0.9)
    // Half is enough, because a venue may run out of notes before a description reaches this
    // length.
    expect(texts.filter(({ length }) => length >= 120).length).toBeGreaterThan(texts.length / 2)
  },
)

test('no two events have one title', () => {
  // The language in front keeps a title that is the same in German and English from counting as a
  // repetition.
  const titles = all.flatMap(({ title }) => [`de ${title.de}`, ...(title.en ? [`en ${title.en}`] : [])])
  expect(titles.filter((title, index) => titles.indexOf(title) !== index)).toEqual([])
})
