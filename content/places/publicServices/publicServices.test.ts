/*
 * Checks the public services after they have been turned into records, mostly by counting: ids,
 * categories, tags, empty fields, pictures and titles. The remaining tests pick out single records
 * by number and check their oddities and the forms of their opening times. The records are built
 * once and shared by all tests, which only read them. Many totals are sums over several groups of
 * places, so a change to one list or gap count shows up here.
 */
import { amounts } from '../../amounts'
import recordIds from '../../recordIds.json'
import { placeRecord } from '../../records/place'
import { publicServices } from './publicServices'

const places = publicServices().map(place => placeRecord(place, ''))
const numberOf = ({ id }: { id: string }) => Number(id.split('-').at(-1))
/**
 * The sort has no comparison function and therefore compares numbers as text: 23116 comes after
 * 207159. Expected lists have to be written in that order.
 */
const numbersWhere = (holds: (place: (typeof places)[number]) => boolean) =>
  places.filter(holds).map(numberOf).sort()
/**
 * Throws for an unknown number, so a test that asks for a removed place fails with that number in
 * the message.
 */
const place = (number: number) => {
  const found = places.find(({ id }) => numberOf({ id }) === number)
  if (!found) throw new Error(`No place ${number}`)
  return found
}

test('the places are those of the content pool', () => {
  expect(places.map(numberOf).sort()).toEqual(recordIds.publicServices.known)
})

test('the categories and tags are spread over the places as in the content pool', () => {
  // 'Public facilities' is six municipal and three lost property offices; 'Other' is eight tourist
  // offices and one shop. A place with two categories counts under both, and one without any adds
  // nothing.
  expect(amounts(places.flatMap(({ categories }) => categories?.map(({ name }) => name.en) ?? []))).toEqual({
    'Public WC': 28,
    Screen: 16,
    'Waste disposal': 10,
    'Public facilities': 9,
    Other: 9,
    Fashion: 6,
    Delicatessen: 5,
    Beauty: 4,
    'Banks & Asset Management': 4,
    'Therapy & Massage': 4,
    'Beauty & Health': 3,
    'Building & Maintenance': 2,
    Sport: 2,
    'Souvenirs & Gifts': 2,
    'Pet Supplies': 2,
    'Garage / Car': 2,
    'Trust & Real Estate': 1,
    'Multimedia & electronics': 1,
  })
  expect(amounts(places.flatMap(({ tags }) => tags ?? []))).toEqual({
    Ladies: 3,
    "Men's": 3,
    'Classic massage': 3,
    'Lymphatic drainage': 3,
    Planning: 2,
    'Reflexology massage': 2,
    Architect: 1,
    Accessories: 1,
    'Fur Fashion': 1,
    'Sports Massage': 1,
    'Hazardous waste': 1,
    'Car rental': 1,
    'Nordic Walking Sticks': 1,
    'Hiking shoes': 1,
    'Tennis equipment': 1,
  })
})

test('as many fields are empty as in the content pool', () => {
  // Each check yields either false or the name of the empty field, and the false values are
  // dropped before counting. An absent street is recognised by a single space, not by an empty
  // value.
  const empty = places.flatMap(({ title, summary, description, images, address, openTimes, ...place }) => [
    !title.en && 'English title',
    !summary.de && !summary.en && 'summary',
    !description.de && 'German description',
    !description.en && 'English description',
    !images && 'pictures',
    address?.street === ' ' && 'street',
    !address?.zip && 'postcode',
    !address?.city && 'town',
    !place.phone1 && 'telephone',
    !place.phone2 && 'second telephone',
    !place.email && 'e-mail',
    !place.website && 'website',
    !openTimes?.main && !openTimes?.ranges && 'opening times',
  ])
  // The totals can be traced to their sources. Town is 6 toilets, 4 screens, 9 waste points and
  // the one tourist office with its town in the postcode. Telephone is 9 toilets, 10 screens and
  // the 8 places that have only a second number. The 16 in both description rows is 12 screens and
  // 4 shops without any text; the 5 and 3 are places that lack one language.
  expect(amounts(empty.filter(field => field !== false))).toEqual({
    'English title': 5,
    summary: 89,
    'German description': 16 + 5,
    'English description': 16 + 3,
    pictures: 7,
    street: 26,
    postcode: 8,
    town: 20,
    telephone: 27,
    'second telephone': 94,
    'e-mail': 12,
    website: 48,
    'opening times': 77,
  })
})

test('as many pictures belong to a place as in the content pool, and as many titles need no translation', () => {
  // The 53 places with two pictures are 50 dealt ones and the three whose pictures are named
  // outright.
  expect(amounts(places.map(({ images }) => `${images?.length ?? 0}`))).toEqual({
    0: 7,
    1: 23,
    2: 53,
    3: 16,
    4: 4,
    5: 1,
    6: 2,
    7: 1,
  })
  // Of these, 23 are shops whose name is the same in both languages.
  expect(places.filter(({ title }) => title.en === title.de)).toHaveLength(31)
})

test('records that are known for an oddity have it', () => {
  expect(numbersWhere(({ title }) => title.en === '')).toEqual([191821, 191934, 192402, 217098, 221680])
  // A place without a position still has a location, whose longitude is null.
  expect(numbersWhere(({ location }) => location?.lon === null)).toEqual([
    191821, 198841, 198842, 214811, 217788, 217929, 220291, 221143,
  ])
  // A longitude above 40 reveals the one place whose coordinates are swapped. Missing longitudes
  // count as 0 and stay out.
  expect(numbersWhere(({ location }) => (location?.lon ?? 0) > 40)).toEqual([220710])
  expect(numbersWhere(({ categories }) => categories === null)).toEqual([207159, 23116])
  expect(numbersWhere(({ phone1, phone2 }) => phone1 === '' && phone2 !== '')).toEqual([
    192347, 192551, 200816, 200870, 207159, 217017, 217098, 220710,
  ])
  expect(place(219706).description.de).toBe('\n')
  // Two numbers share one set of pictures, so the picture names must not be derived from each
  // place's own id here.
  expect(place(219706).images).toEqual(place(219707).images)
  expect(place(215961).title.de).toMatch(/ $/)
  expect(place(198843).address).toMatchObject({ zip: expect.stringMatching(/^\d{4} \D+$/), city: null })
})

test('opening times take the forms that the screens must cope with', () => {
  // Lists weekday and first opening hour from the main times or, failing that, from the first
  // range. A closed day has no times and reads '7 undefined'.
  const days = (number: number) => {
    const { main, ranges } = place(number).openTimes ?? {}
    return (main ?? ranges?.[0]?.days ?? []).map(
      ({ ISOWeekday, times }) => `${ISOWeekday} ${times?.[0]?.from}`,
    )
  }
  // The days keep the order in which the week was written, '2-6' before '1' and '7'; they are not
  // sorted.
  expect(days(200870).map(day => day[0])).toEqual(['2', '3', '4', '5', '6', '1', '7'])
  expect(days(210376)).toEqual([
    '1 08:00',
    '2 08:00',
    '3 08:00',
    '4 08:00',
    '5 08:00',
    '6 09:00',
    '7 undefined',
  ])
  // Days 3 and 7 are missing from the written week and stay missing, which differs from being
  // listed as closed.
  expect(days(221532).map(day => day[0])).toEqual(['1', '2', '4', '5', '6'])
  expect(place(198842).openTimes?.ranges).toMatchObject([{ startDate: null, endDate: null }])
  expect(place(219916).openTimes?.ranges).toMatchObject([
    { endDate: null, comment: null, localizedComment: { en: null, de: expect.any(String) } },
  ])
})
