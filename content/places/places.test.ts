/*
 * Checks the finished place records against figures and oddities noted from the content pool. The
 * records are built once, when the tests load, and indexed by id; the tests share them and only
 * read. Those listed as known are counted by register for traits, categories and tags, and those
 * listed as free have to be complete. The remaining tests look at positions and at single records
 * whose peculiarities must survive a change to the registers.
 */
import { amounts } from '../amounts'
import { isInLake } from '../destination/lakes'
import recordIds from '../recordIds.json'
import { type ExploreContentPoi, placeRecord } from '../records/place'
import { table } from '../table'
import filedAmounts from './filedAmounts.json'
import { places } from './places'

const all = places().map(facts => placeRecord(facts, ''))
const byId = new Map(all.map(record => [record.id, record]))

/**
 * Gives the part of the id that stands for the pool. Several registers share one, so their numbers
 * must not overlap. The order of the keys is the order of the columns in the table of traits, so a
 * register inserted here needs its column at the same position.
 */
const pools = {
  editorial: '',
  artAndBooks: 'museum',
  tradesAndShops: 'shopping',
  practicesAndShops: 'shopping',
  wasteCollection: 'shopping',
  shopsAndRentals: 'shopping',
  sights: 'sightseeing',
  fireplacesAndSchools: 'sport',
  playAndIce: 'sport',
  taxis: 'taxis',
}
type RegisterName = keyof typeof pools
const registerNames = Object.keys(pools) as RegisterName[]

/**
 * ('museum', 9245) looks for "imported-content-pool-museum-9245"; with an empty pool the second
 * argument is the whole id. A record that is not found throws here, so a later check cannot pass
 * on undefined.
 */
function place(pool: string, number: string | number) {
  const found = byId.get(pool ? `imported-content-pool-${pool}-${number}` : `${number}`)
  if (!found) throw new Error(`There is no place ${pool} ${number}`)
  return found
}
const listed = (name: RegisterName) => recordIds[name].known.map(number => place(pools[name], number))
const others = registerNames.flatMap(name => recordIds[name].free.map(number => place(pools[name], number)))
/**
 * Takes what follows the last hyphen, which suits ids from the pools; the long ids of the editors
 * can give NaN.
 */
const numbersOf = (records: ExploreContentPoi[]) => records.map(({ id }) => Number(id.split('-').at(-1)))

/**
 * Any truthy result counts as having the trait, so the field itself will do. "no coordinates" asks
 * for a longitude of null: a record without a location gives undefined and is not counted.
 */
const traits: Record<string, (record: ExploreContentPoi) => unknown> = {
  'no English title': ({ title }) => !title.en,
  'one title for both': ({ title }) => title.en === title.de,
  'English summary': ({ summary }) => summary.en,
  'German summary': ({ summary }) => summary.de,
  'no English text': ({ description }) => description.en === null,
  'no German text': ({ description }) => description.de === null,
  'altitude 0': ({ location }) => location?.alt === 0,
  'no coordinates': ({ location }) => location?.lon === null,
  // Counts a record as sparse when none of the four is there; one of them is enough to rule it
  // out.
  sparse: ({ location, address, phone1, socialMedia }) => !(location ?? address ?? phone1 ?? socialMedia),
  'blank street': ({ address }) => address?.street === ' ',
  'null street': ({ address }) => address?.street === null,
  'empty postcode': ({ address }) => address?.zip === '',
  'null town': ({ address }) => address?.city === null,
  telephone: ({ phone1 }) => phone1,
  'second telephone': ({ phone2 }) => phone2,
  'e-mail': ({ email }) => email,
  'null e-mail': ({ email }) => email === null,
  website: ({ website }) => website,
  week: ({ openTimes }) => openTimes?.main,
  range: ({ openTimes }) => openTimes?.ranges,
  'null hours': ({ openTimes }) => openTimes === null,
  'no categories': ({ categories }) => categories === null,
  'no tags': ({ tags }) => tags === null,
  'no picture': ({ images }) => images === null,
  'one picture': ({ images }) => images?.length === 1,
  'two pictures': ({ images }) => images?.length === 2,
  'three pictures': ({ images }) => images?.length === 3,
  'four pictures': ({ images }) => images?.length === 4,
}

// A column for each register, in the order of `pools`.
test.each(
  table(`
    no English title   |   5  1  1  3   0  1  1  4  0  0
    one title for both |  45 15 58 45   5 61 22 20 14 26
    English summary    |   9  9 19 14   7 20  6 18  5  5
    German summary     |  10  9 20 18   8 21 26 18  5  5
    no English text    | 106  9 15 14   1 22  5 15  3  0
    no German text     | 103  9 15 12   1 18 17  9  1  0
    altitude 0         | 105  0  0  0   0  0  0  0  0  0
    no coordinates     |   6  4  1  2   4  0  3  9  2  3
    sparse             |   3  0  0  0   0  0  3  1  2  0
    blank street       |   6  8 10  7  59 12 68 63 19  9
    null street        |  53  0  0  0   0  0  0  0  0  0
    empty postcode     |   0  2  0  4  24  2  5  4  2  1
    null town          |   9  8 10  6  20  8 17 29  7  2
    telephone          |  23 24 98 85 110 87 92 97 31 20
    second telephone   |   0  6 14 14   3  5  1 15  6 16
    e-mail             |  23 22 88 79 109 80 90 96 27 22
    null e-mail        | 106  0  0  0   1  0  3  1  2  0
    website            |  19 20 70 63  88 71 45 41 18 12
    week               |   5  2  8  3   0 13  0  0  0  1
    range              |   2  3 20 40   6 14  0  4  2  0
    null hours         |   3  0  0  0   0  0 19  0  0  0
    no categories      | 107  0 11  8   1 18  0 49 28  0
    no tags            | 107 23 67 56  32 63 58 76 28  1
    no picture         |  12  2  4  6   0  7  3  1  0 18
    one picture        | 114  9 38 37  85 34  4 21 16  4
    two pictures       |   2 11 28 34  20 25 37 32 11  3
    three pictures     |   0  2 13 12  10 14 26 30  5  0
    four pictures      |   1  2 11  5   2  4 27 13  6  2
  `),
)('as many records as in the content pool have the trait "%s"', (trait = '', counts = '') => {
  // Looks at the known records alone. The third figure for "telephone", 98, is the number of
  // records with a first telephone in `tradesAndShops`. A trait missing from `traits` finds 0
  // everywhere, so a misspelt row fails unless it expects zeros throughout.
  const found = registerNames.map(name => listed(name).filter(record => traits[trait]?.(record)).length)
  expect(found).toEqual(counts.split(/ +/).map(Number))
})

test.each(registerNames)('the records of %s are filed as in the content pool', name => {
  // The filed amounts are spread last and replace the placeholder for tags; a register filed
  // without tags accepts whatever amounts its records have. Records whose categories or tags are
  // null add nothing.
  expect({
    categories: amounts(
      listed(name).flatMap(({ categories }) => categories?.map(({ name }) => name.en) ?? []),
    ),
    tags: amounts(listed(name).flatMap(({ tags }) => tags ?? [])),
  }).toEqual({ tags: expect.anything(), ...filedAmounts[name] })
})

test.each([
  ['playAndIce', 17, { Classic: 3 }],
  ['taxis', 19, { 'Individual transport': 20, 'Limousine transfer': 18 }],
] as const)('%s use %i tags', (name, count, some) => {
  // The count is of different tags, not of uses: taxis have 19 of them, and one alone is used 20
  // times. Tags that are not named here may occur in any amount.
  const tags = amounts(listed(name).flatMap(({ tags }) => tags ?? []))
  expect(Object.keys(tags)).toHaveLength(count)
  expect(tags).toMatchObject(some)
})

test('only the records that are known for it lie outside the valley, and only lakes in the water', () => {
  // Records without coordinates drop out here, so they count neither as outside nor as afloat.
  const positions = all.flatMap(record => {
    const { lon, lat } = record.location ?? {}
    return lon && lat ? [{ record, lon, lat }] : []
  })
  // The box runs from 9.7 to 10.1 in longitude and from 46.38 to 46.65 in latitude. A position
  // with the two swapped, such as 46.5 and 9.8, falls outside.
  const outside = positions.filter(({ lon, lat }) => lon < 9.7 || lon > 10.1 || lat < 46.38 || lat > 46.65)
  // The order counts too: it is that in which `places` returns the records, so moving one of these
  // in the registers changes the list.
  expect(numbersOf(outside.map(({ record }) => record))).toEqual([
    220710, 187303, 57261, 212204, 59995, 60745, 6705,
  ])
  // The title decides what may lie in the water: it begins with "Lej" or has "Lischna" or "jetty"
  // anywhere in it. The anchor applies to the first of the three only.
  const afloat = positions.filter(
    ({ record, lon, lat }) => isInLake([lon, lat]) && !/^Lej|Lischna|jetty/.test(`${record.title.en}`),
  )
  // Compares titles rather than counting, so a failure tells which places are afloat.
  expect(afloat.map(({ record }) => record.title.en)).toEqual([])
})

test('the other records are complete, and those with a door keep weekly hours', () => {
  const incomplete = others.filter(
    ({ title, summary, description, images, location }) =>
      !(title.en && summary.de && description.en && description.de && images && location?.lon),
  )
  expect(incomplete).toEqual([])
  // Places without weekly hours are left out, so this does not notice if one of them should have
  // had some.
  const weeks = others.flatMap(({ openTimes }) => (openTimes?.main ? [openTimes.main] : []))
  expect(weeks.filter(week => week.length !== 7)).toEqual([])
  // These are lower bounds, so further places do not upset them. They make sure that closed days
  // and days with two opening times, as around a midday break, stay common.
  expect(weeks.filter(week => week.some(({ closed }) => closed)).length).toBeGreaterThan(100)
  expect(weeks.filter(week => week.some(({ times }) => times?.length === 2)).length).toBeGreaterThan(100)
})

test('records that are known for an oddity have it', () => {
  // The title is empty and not null, the street is a single blank, the postcode is empty and the
  // town null: four ways of having nothing, which must not be evened out.
  expect(place('museum', 158065)).toMatchObject({
    title: { en: '' },
    address: { street: ' ', zip: '', city: null },
  })
  expect(place('museum', 8941)).toMatchObject({
    summary: { de: expect.any(String) },
    description: { en: expect.any(String), de: null },
  })
  expect(place('museum', 214614).location).toEqual(place('museum', 128058).location)
  expect(place('sightseeing', 9659).location).toEqual(place('sightseeing', 9658).location)
  // Two slips on one address: http instead of https, and nothing from the top-level domain on, so
  // no dot may follow the one after "www".
  expect(place('sightseeing', 11104).website).toMatch(/^http:\/\/www\.[^.]+$/)
  expect(place('sightseeing', 9655).description.en).toMatch(/^[a-z]/)
  expect(place('shopping', 14551).description).toMatchObject({ en: '\n', de: null })
  expect(place('shopping', 8863).tags?.filter(tag => tag === 'E-Bike')).toHaveLength(2)
  // Compares the order as well, so sorting the tags would fail here.
  expect(place('shopping', 49181).tags).toEqual(["Men's", 'Ladies', 'Climbing equipment', 'Hiking shoes'])
  expect(place('sport', 212204).website).toMatch(/^https;\/\//)
  expect(place('sport', 60472).title).toEqual(place('sport', 100271).title)
  // The sixth picture repeats the first, so pictures must not be reduced to different ones.
  expect(place('sport', 60750).images?.[5]).toEqual(place('sport', 60750).images?.[0])
  expect(place('sport', 10545).images?.[0]).toEqual(place('sport', 11717).images?.[1])
  expect(place('', '6dad0ee4-8bc5-4c72-952c-dae0ad0be011').images?.[0]?.image).toMatch(/\.tif\?/)
})

test('opening times take the forms that the screens must cope with', () => {
  const range = (pool: string, number: string | number) => place(pool, number).openTimes?.ranges?.[0]
  // Joins the weekdays in the order of the record, with 1 for Monday. In '1245367' Wednesday comes
  // after Friday, and '123456' has no Sunday, so a screen can rely neither on the order nor on
  // seven days.
  const weekdays = (days?: { ISOWeekday: number }[] | null) => days?.map(day => day.ISOWeekday).join('')
  expect(weekdays(place('museum', 9245).openTimes?.main)).toBe('1245367')
  expect(weekdays(place('shopping', 183584).openTimes?.main)).toBe('123456')
  expect(weekdays(range('shopping', 48668)?.days)).toBe('2451367')
  expect(range('', '867e105f-4fb9-4c71-98de-382fa704f28e')).toMatchObject({
    endDate: '2023-10-22',
    days: null,
  })
  // A start far ahead with no end: the range has not begun and stays open.
  expect(range('shopping', 14568)).toMatchObject({ startDate: '2030-12-31', endDate: null })
  // The German comment is on the first six days and missing on the seventh, so a comment on one
  // day cannot stand for the whole week.
  expect(range('shopping', 9741)?.days?.map(({ localizedComment }) => localizedComment.de !== null)).toEqual([
    ...Array(6).fill(true),
    false,
  ])
})
