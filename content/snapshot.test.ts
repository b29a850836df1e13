/*
 * Makes the records once from the collected facts and checks them as a whole, from their number,
 * order and members to their wording, tour lines, links and station boards. The records are split
 * by type into families, which the tests share and do not change. Rules for single records go
 * through faultsIn, which returns the ids of those that break them, so that a failed test names
 * the culprits.
 */
import { amounts } from './amounts'
import { collectFacts } from './collect'
import { metresApart, type Position } from './destination/geo'
import { landmarks } from './destination/landmarks'
import { village, villageIds } from './destination/villages'
import { makeRecords, type StoredRecord } from './records/records'

/**
 * Spread into an array because the tests go through the records many times. The picture pattern
 * further down expects this same address.
 */
const records = [...makeRecords(collectFacts(), 'https://images.example')]
/**
 * The type predicate narrows the union, so that the tests can read the members of one family
 * without a cast.
 */
const ofType = <Typename extends StoredRecord['__typename']>(typename: Typename) =>
  records.filter(
    (record): record is Extract<StoredRecord, { __typename: Typename }> => record.__typename === typename,
  )
const houses = ofType('ExploreContentAccommodation')
const events = ofType('ExploreContentEvent')
const infoPages = ofType('ExploreContentInfoPage')
const places = ofType('ExploreContentPoi')
const restaurants = ofType('ExploreContentRestaurant')
const tours = ofType('ExploreContentTour')
const stations = ofType('ExploreContentTransportHighlightStation')

/**
 * Single blanks matter here, since the text is compared with the joined keys of an object.
 */
const envelope =
  'id _type contentType title summary description location images address phone1 phone2 email website ' +
  'primaryCategory categories tags localizedTags openTimes searchKeywords socialMedia __typename'
/**
 * Members stand in stored order. A type without an entry here is reported as a fault, so a new
 * type needs its line.
 */
const membersByTypename: Record<string, string> = {
  ExploreContentAccommodation: envelope,
  ExploreContentPoi: `${envelope} guestCardOffers`,
  ExploreContentRestaurant: `${envelope} priceSegment paymentOptions menuUrl tableReservation orderingId orderInfoMarkdown guestCardOffers`,
  ExploreContentTableReservation: 'byPhone online inApp inAppId __typename',
  ExploreContentEvent: `${envelope} occurrences bookingDetails meetingPoint priceDetails`,
  ExploreContentEventOccurrence: 'startTime endTime startDate endDate allDay __typename',
  PriceDetails: 'price priceType maxPrice minPrice __typename',
  ExploreContentAddress: 'street zip district city country __typename',
  ExploreContentImage: 'thumbnail medium image title author __typename',
  ExploreContentInfoPage:
    'id _type contentType infoPageId title description hideFromSearch headerImage primaryCategory __typename',
  ExploreContentInfoPageImage: 'url crop __typename',
  ExploreContentLocation: 'lon lat alt __typename',
  ExploreContentOpenTimeDay: 'ISOWeekday times comment localizedComment closed __typename',
  ExploreContentOpenTimeRange: 'startDate endDate days comment localizedComment closed __typename',
  ExploreContentOpenTimes: 'main ranges __typename',
  Commune: 'id name __typename',
  ExploreContentTour:
    `${envelope} ascent descent distance duration maxAltitude minAltitude difficulty stamina landscape ` +
    'qualityOfExperience technique loop season startDescription gettingThere parking directions safetyGuidelines ' +
    'equipment tip additionalInformation destination publicTransit icon feature status communes',
  ExploreContentTourFeature: 'line simplifiedLine center northEast southWest start end __typename',
  ExploreContentTourSeason: 'jan feb mar apr may jun jul aug sep oct nov dec __typename',
  ExploreContentTransportHighlightStation:
    '_type id stationId contentType name image priority winter fullSize __typename',
  ExploreContentTransportHighlightStationImage: 'url crop __typename',
  LocaleMarkdown: 'en de __typename',
  LocaleString: 'en de __typename',
  LocalizedTag: 'id text __typename',
  PrimaryCategory: 'id name __typename',
  SocialMedia: 'twitter facebook youtube flickr wikipedia instagram __typename',
  TimeRange: 'from to __typename',
}

test('the families follow each other in ascending order of id, and no id comes twice', () => {
  const families = [houses, events, infoPages, places, restaurants, tours, stations]
  // The numbers follow the order of the families above. Whoever adds or removes a record has to
  // adjust them.
  expect(families.map(({ length }) => length)).toEqual([217, 764, 225, 1687, 442, 483, 28])
  const ids = families.map(family => family.map(({ id }) => id))
  // Sorting works in place, so a copy is sorted; otherwise the list would be compared with itself.
  // Without a comparator the order is that of the character codes, which puts "10" before "9".
  expect(ids).toEqual(ids.map(ofFamily => [...ofFamily].sort()))
  // The Set drops repeated ids, so a duplicate makes the expected list shorter than the records. A
  // record of a type outside the families fails here too.
  expect(records.map(({ id }) => id)).toEqual([...new Set(ids.flat())])
})

test('every object has the members of its type in their stored order, and no list is empty', () => {
  const faults = new Set<string>()
  // Walks through a value and all that it holds. Null is a valid end, while undefined is a fault.
  const check = (value: unknown, path: string) => {
    if (value === undefined) faults.add(`${path} is undefined`)
    if (typeof value !== 'object' || value === null) return
    // Lists are objects too and have to be caught before the members are compared. Entries keep
    // the path of their list, so the same fault in many of them is reported once.
    if (Array.isArray(value)) {
      if (value.length === 0) faults.add(`${path} is empty`)
      for (const entry of value) check(entry, path)
      return
    }
    const typename = (value as { __typename: string }).__typename
    // Keys come in the order in which they were set, so two swapped members are a fault even if
    // both are there.
    const members = Object.keys(value).join(' ')
    if (members !== membersByTypename[typename]) faults.add(`${path} (${typename}): ${members}`)
    for (const [member, entry] of Object.entries(value)) check(entry, `${path}.${member}`)
  }
  for (const record of records) check(record, record._type)
  expect([...faults]).toEqual([])
})

test.each<[string, StoredRecord[], object]>([
  [
    'houses',
    houses,
    { contentType: 'poi', primaryCategory: { id: 'accommodation' }, location: { alt: null } },
  ],
  ['events', events, { contentType: 'event', primaryCategory: { id: 'event' }, tags: null, openTimes: null }],
  ['info pages', infoPages, { contentType: 'info-content', primaryCategory: { id: 'poi' } }],
  ['places', places, { contentType: 'poi', primaryCategory: { id: 'poi' }, guestCardOffers: null }],
  [
    'restaurants',
    restaurants,
    { contentType: 'restaurant', primaryCategory: { id: 'restaurant' }, menuUrl: null },
  ],
  ['tours', tours, { contentType: 'tour', address: null, openTimes: null, searchKeywords: null }],
  ['stations', stations, { contentType: 'public-transport', image: { crop: null } }],
])('all %s have in common what sets their family apart', (_, family, constants) => {
  // Only the listed members are compared, at every depth. A null in the table demands null, not
  // just a missing value.
  for (const record of family) expect(record).toMatchObject(constants)
})

test('an id of the vocabulary always carries the same words, and belongs to one family', () => {
  // The type is part of a category's words, so an id used by two families shows up as two
  // different texts. Tags go without it, as families may share them, and their prefix keeps them
  // apart from category ids.
  const uses = [...houses, ...places, ...restaurants, ...events, ...tours].flatMap(
    ({ __typename, primaryCategory, categories, localizedTags }) => [
      ...[primaryCategory, ...(categories ?? [])].map(({ id, name }) => [
        id,
        `${__typename} ${name.en} ${name.de}`,
      ]),
      ...(localizedTags ?? []).map(({ id, text }) => [`tag ${id}`, `${text.en} ${text.de}`]),
    ],
  )
  // The Map keeps the last words of each id, and any earlier use that differs from them is then
  // listed.
  const words = new Map(uses.map(([id, text]) => [id, text]))
  expect(uses.filter(([id, text]) => words.get(id) !== text)).toEqual([])
})

const villageNames = villageIds.map(id => village(id).name)
/**
 * Longitude comes first. A place without a location counts as lying at 0, 0.
 */
const positionOf = ({ location }: (typeof places)[number]): Position => [
  location?.lon ?? 0,
  location?.lat ?? 0,
]

const venues = [...houses, ...places, ...restaurants, ...events]
/**
 * Describes the narrowest width; the two others are derived from it by replacing the number at the
 * end.
 */
const pictureAddress =
  /^https:\/\/images\.example\/images\/\w+\/production\/[0-9a-f]{40}-\d+x\d+\.(jpg|png|webp|tif)\?w=400$/
/**
 * Days of the regular week and of the special ranges together. Without opening times the list is
 * empty, and a rule about every day holds.
 */
const daysOf = ({ openTimes }: (typeof venues)[number]) => [
  ...(openTimes?.main ?? []),
  ...(openTimes?.ranges?.flatMap(({ days }) => days ?? []) ?? []),
]

// Each row brings a function rather than a result, so the search runs inside its own test and an
// error in one leaves the others standing.
test.each([
  [
    'texts are complete, short and in Swiss spelling',
    () =>
      faultsIn(records, record => {
        // Stations have no description and count as having a text of length 0.
        const { description = null } = 'description' in record ? record : {}
        const length = Math.max(...[description?.en, description?.de].map(text => text?.length ?? 0))
        const isPage = record.__typename === 'ExploreContentInfoPage'
        // Looks for placeholders left unfilled, for undefined, for ß and for the word null within
        // a text. A null that is a value is followed by a comma or a closing bracket in JSON and
        // passes, while "null m" is found. Info pages may be longer than 600 characters.
        return (isPage || length < 600) && !/\{\w+\}|undefined|ß|\bnull\b[^,}\]]/.test(JSON.stringify(record))
      }),
  ],
  [
    'no description says a sentence twice, and no tip repeats one',
    () =>
      faultsIn([...venues, ...tours], record =>
        (['en', 'de'] as const).every(language => {
          // Tours add their tip, so that a sentence found in both is noticed.
          const text = `${record.description[language]} ${'tip' in record ? record.tip[language] : ''}`
          // The text is cut after each full stop that blanks follow, and the full stop stays with
          // its sentence. Pieces of 20 characters or fewer may come twice.
          const sentences = text.split(/(?<=\.)\s+/).filter(({ length }) => length > 20)
          return new Set(sentences).size === sentences.length
        }),
      ),
  ],
  [
    'search keywords are the titles, and tags their English texts',
    () =>
      faultsIn(
        venues,
        ({ title, searchKeywords, tags, localizedTags }) =>
          String(searchKeywords ?? '') === String([title.de, title.en].filter(Boolean)) &&
          String(tags) === String(localizedTags?.map(({ text }) => text.en) ?? null),
      ),
  ],
  [
    'a day is closed when it has no times, and its comment is the English one',
    () =>
      faultsIn(venues, place =>
        daysOf(place).every(
          ({ closed, times, comment, localizedComment }) =>
            closed === (times === null) && comment === localizedComment.en,
        ),
      ),
  ],
  [
    'a picture has one address in three widths',
    () =>
      faultsIn(venues, ({ images }) =>
        (images ?? []).every(
          ({ thumbnail, medium, image }) =>
            pictureAddress.test(thumbnail) &&
            thumbnail.replace('w=400', 'w=750') === medium &&
            thumbnail.replace('w=400', 'w=1152') === image,
        ),
      ),
  ],
  [
    'a house has its stars first and its kind second, and a week that does not begin on Monday',
    () =>
      faultsIn(
        houses,
        ({ categories, openTimes }) =>
          categories?.length === 2 &&
          /stars|classification/.test(`${categories[0]?.name.en}`) &&
          (!openTimes?.main || (openTimes.main.length === 7 && openTimes.main[0]?.ISOWeekday !== 1)),
      ),
  ],
  [
    'the figures, ends and corners of a tour follow from its line',
    () =>
      faultsIn(tours, ({ feature, location, ...tour }) => {
        // The line is stored as JSON text, with longitude, latitude and altitude for each point.
        const line: number[][] = JSON.parse(feature.line)
        // Turns the list of points into three lists, one for each axis.
        const [longitudes = [], latitudes = [], altitudes = []] = [0, 1, 2].map(axis =>
          line.map(point => point[axis] ?? 0),
        )
        const [east, north] = JSON.parse(feature.northEast)
        const [west, south] = JSON.parse(feature.southWest)
        const [longitude, latitude] = JSON.parse(feature.center)
        const simplified: number[][] = JSON.parse(feature.simplifiedLine)
        // Start and end are compared as text, so they must be written just as in the line. Ascent
        // less descent has to be the difference between the ends: 300 up and 100 down finish 200
        // higher. The simplified line has no altitudes, hence the cut to two figures.
        return (
          feature.start === JSON.stringify(line[0]) &&
          feature.end === JSON.stringify(line.at(-1)) &&
          tour.loop === (String(line[0]) === String(line.at(-1))) &&
          location?.lon === line[0]?.[0] &&
          east === Math.max(...longitudes) &&
          south === Math.min(...latitudes) &&
          longitude > west &&
          longitude < east &&
          latitude > south &&
          latitude < north &&
          tour.maxAltitude === Math.max(...altitudes) &&
          tour.ascent - tour.descent === (altitudes.at(-1) ?? 0) - (altitudes[0] ?? 0) &&
          simplified.length <= line.length &&
          String(simplified.at(-1)) === String(line.at(-1)?.slice(0, 2))
        )
      }),
  ],
  [
    'a tour that ends up in the mountains says how to get back',
    () =>
      faultsIn(
        tours.filter(({ loop, feature, destination }) => {
          const [, , altitude] = JSON.parse(feature.end)
          // Loops need no way back, and neither do tours that finish in a village or at 1900 or
          // lower.
          return !loop && altitude > 1900 && !villageNames.includes(`${destination.de}`)
        }),
        ({ description }) =>
          /(Hinweg|Rückweg|Abstieg|Abfahrt|Zurück)[^.]*\.$/.test(`${description.de}`) &&
          /(way|down|back|descent|top)[^.]*\.$/.test(`${description.en}`),
      ),
  ],
  [
    'a text that places far apart have in common names no village',
    () =>
      faultsIn(places, place => {
        const { de } = place.description
        // The place itself is no distance from itself and does not count. Places within 1000
        // metres may share a text that names their village.
        const isToldElsewhere = places.some(
          other => other.description.de === de && metresApart(positionOf(other), positionOf(place)) > 1000,
        )
        // A place without a German text has nothing to check.
        return !de || !isToldElsewhere || !villageNames.some(name => de.includes(name))
      }),
  ],
  [
    'no house is closed to its guests',
    () => faultsIn(houses, house => daysOf(house).every(({ closed }) => !closed)),
  ],
  [
    'no tour leads through a lake',
    () =>
      faultsIn(tours, ({ feature }) => {
        const lakes = [...landmarks].flatMap(([id, { position }]) =>
          id.startsWith('lej-') ? [position] : [],
        )
        const line: Position[] = JSON.parse(feature.line)
        // Measured from each point of the line to the one position of the lake, so stretches
        // between points are not looked at.
        return line.every(([longitude, latitude]) =>
          lakes.every(lake => metresApart(lake, [longitude, latitude]) > 150),
        )
      }),
  ],
])('%s', (_, findFaults) => {
  expect(findFaults()).toEqual([])
})

/** Recycling points all announce their list in the same words. */
const WASTE = 'Waste disposal'

test.each(['en', 'de'] as const)('no category tells the same again and again in "%s"', language => {
  // Under each category stands one list of sentences per record, not one long list, so that
  // records can be counted later.
  const texts = new Map<string, string[][]>()
  for (const { __typename, categories, summary, description } of [...venues, ...tours]) {
    // The line break keeps a summary without a full stop from running into the description.
    const sentences = `${summary[language] ?? ''}\n${description[language] ?? ''}`.split(/(?<=[.!?])\s+|\n+/)
    for (const { name } of categories ?? []) {
      // The type keeps categories of the same name in different families apart.
      const category = `${__typename} ${name.en}`
      texts.set(category, [...(texts.get(category) ?? []), sentences])
    }
  }
  const repeated = [...texts].flatMap(([category, records]) => {
    // In fewer than ten records a few repetitions would already exceed the quarter allowed below.
    // With ten, a sentence may stand in two but not in three.
    if (records.length < 10 || category.endsWith(WASTE)) return []
    // The inner Set counts a sentence once per record, however often the record says it.
    const counts = amounts(records.flatMap(sentences => [...new Set(sentences)].filter(Boolean)))
    return Object.entries(counts).flatMap(([sentence, count]) =>
      count > records.length / 4 ? `${category}: ${sentence}` : [],
    )
  })
  expect(repeated).toEqual([])
})

test.each([
  ['places', places],
  ['restaurants', restaurants],
])('half of the %s name their village', (_, family) => {
  // Records without a German description are left out of both counts.
  const told = family.filter(({ description }) => description.de)
  const villages = told.filter(({ address, description }) => description.de?.includes(`${address?.city}`))
  expect(villages.length).toBeGreaterThan(told.length / 2)
})

test('a house or a tour has a title that no other one has', () => {
  // The language in front lets one record bear the same title in English and German.
  const titles = [...houses, ...tours].flatMap(({ title }) => [`en ${title.en}`, `de ${title.de}`])
  // Lists each title from its second appearance on, so the first bearer is not shown.
  expect(titles.filter((title, index) => titles.indexOf(title) !== index)).toEqual([])
})

test('one house stands where its swapped coordinates point', () => {
  // Everywhere else the latitude is the larger number. Exactly one house is expected to be
  // swapped, so straightening its coordinates breaks this test.
  expect(houses.filter(({ location }) => Number(location?.lon) > Number(location?.lat))).toHaveLength(1)
})

test('links between info pages lead somewhere, and only one old page has no key', () => {
  // An empty list stands in for a missing key, and flatMap drops it.
  const keys = infoPages.flatMap(({ infoPageId }) => infoPageId ?? [])
  // A second page without a key would lower the number, and so would a key used twice besides the
  // missing one.
  expect(new Set(keys).size).toBe(infoPages.length - 1)
  expect(keys).toContain('guestcard-faq')
  expect(keys.filter(key => !/^[a-z0-9-]{1,50}$/.test(key))).toEqual([])
  // A link ends at the closing bracket, as in Markdown; the part before it is the key.
  const targets = infoPages.flatMap(({ description }) =>
    [...`${description.en} ${description.de}`.matchAll(/talvero:\/\/explore\/info\/([^)]+)/g)].map(
      ([, key]) => key,
    ),
  )
  // Without this, the next check would pass on an empty list if the pattern no longer matched.
  expect(targets.length).toBeGreaterThan(0)
  expect(targets.filter(key => !keys.includes(`${key}`))).toEqual([])
})

// The first list holds the places of all stations, where a repeated number is a shared cell; the
// second holds those that fill a cell alone.
test.each([
  ['summer', false, [1, 2, 3, 3, 4, 4, 5, 7, 8, 9, 10, 11, 12], [5, 11]],
  ['winter', true, [1, 1, 2, 3, 4, 5, 6, 6, 6, 7, 9, 9, 10, 13, 14], [5, 13]],
])(
  'the %s board has its stations in their places, and each stands on a board twice',
  (_, winter, board, full) => {
    const shown = stations.filter(station => station.winter === winter)
    // Sorts in place, which is harmless as both callers pass a list just made.
    const ascending = (priorities: number[]) => priorities.sort((a, b) => a - b)
    expect(ascending(shown.map(({ priority }) => priority))).toEqual(board)
    expect(ascending(shown.flatMap(({ fullSize, priority }) => (fullSize ? [priority] : [])))).toEqual(full)
    for (const { stationId } of shown) {
      // Counts on both boards together, since a station may stand twice on one and be absent from
      // the other.
      expect(stations.filter(station => station.stationId === stationId)).toHaveLength(2)
    }
  },
)

/** The ids of those records for which it does not hold. */
function faultsIn<Entry extends { id: string }>(entries: Entry[], holds: (entry: Entry) => boolean) {
  // An empty result means that the rule holds for all entries, and also when there were none to
  // check.
  return entries.filter(entry => !holds(entry)).map(({ id }) => id)
}
