/*
 * Sends hand-made stored records through the whole mapping and checks the outcome: languages,
 * payment options, prices, routes, info pages, stations and broken records. `record` fills in the
 * few members that a case needs, and `map` maps a single record in English and picks it from the
 * result by its id. Cases about several records, info pages or stations call
 * localizeAndMapExploreContent themselves, as they need more than one item of `content`.
 */
import type {
  ExploreContentEvent,
  ExploreContentRestaurant,
  ExploreContentTour,
  ExploreContentVelundaTrail,
  StoredExploreContent,
} from '../ExploreContent'
import { localizeAndMapExploreContent } from './localizeAndMapExploreContent'
import { parseContentType } from './mapAndLocalizeGenerics'

/**
 * With one argument the German text is null, so the case has English alone.
 */
const text = (en: string | null, de: string | null = null) => ({ en, de })
/**
 * The two names differ, so an expectation shows which language was taken.
 */
const category = (id: string) => ({ id, name: text(`${id} in English`, `${id} auf Deutsch`) })

/** The members that a case is not about are missing. */
const record = (__typename: StoredExploreContent['__typename'], members: object) =>
  ({ __typename, id: 'a', primaryCategory: category('poi'), ...members }) as StoredExploreContent

/**
 * A record that breaks is logged and left out, so here it shows as undefined and not as a thrown
 * error. `Item` is the caller's word and is not checked.
 */
async function map<Item>(stored: StoredExploreContent) {
  const { content } = await localizeAndMapExploreContent([stored], 'en')
  return content.get(stored.id) as Item
}

test('texts come in one language, and only a title falls back to the other', async () => {
  // The description and the comment on Monday exist in German alone and must come out empty.
  // `tags` and `localizedTags` are both set to show that the localized ones win.
  const place = record('ExploreContentPoi', {
    contentType: 'poi',
    title: text('Lake Arvetta', 'Arvettasee'),
    description: text(null, 'Badesee'),
    categories: [category('lake')],
    tags: ['Grillstelle'],
    localizedTags: [{ id: 't', text: text('Fireplace', 'Grillstelle') }],
    openTimes: {
      main: [{ ISOWeekday: 1, times: null, closed: true, comment: null, localizedComment: text(null, 'Zu') }],
      ranges: null,
    },
    website: 'https://arvetta.example',
  })

  expect(await map(place)).toMatchObject({
    title: 'Lake Arvetta',
    description: '',
    primaryCategory: { id: 'poi', name: 'poi in English' },
    categories: [{ id: 'lake', name: 'lake in English' }],
    tags: ['Fireplace'],
    openTimes: { main: [{ ISOWeekday: 1, closed: true, localizedComment: null }], ranges: null },
    website: 'https://arvetta.example',
  })
  // The stored record still has both languages: mapping builds a new object and leaves its input
  // as it was.
  expect(place).toMatchObject({ title: text('Lake Arvetta', 'Arvettasee') })
  expect(await map(record('ExploreContentPoi', { title: text(null, 'Kino Sulagl') }))).toMatchObject({
    title: 'Kino Sulagl',
  })
})

test.each([
  ['webcam', 'webcam'],
  ['velunda-trail', 'tour'],
  ['something new', 'poi'],
  [null, 'poi'],
])('a record of type %s becomes one of type %s', (stored, contentType) => {
  // "webcam" is a known type and stays, the trail has a rule of its own, and an unknown or missing
  // type falls to "poi".
  expect(parseContentType(stored)).toBe(contentType)
})

test('a restaurant names each way to pay once and leaves out what nobody knows', async () => {
  const restaurant = await map<ExploreContentRestaurant>(
    record('ExploreContentRestaurant', {
      contentType: 'restaurant',
      paymentOptions: ['DEBITCARD', 'CREDITCARD', 'SHELLS', 'CASH'],
      tableReservation: { inApp: true, inAppId: '12', online: null },
    }),
  )

  // Both cards map to 'credit-card', which is then kept once; 'SHELLS' has no entry in the table
  // and drops out.
  expect(restaurant.paymentOptions).toEqual(['credit-card', 'cash'])
  // toEqual takes undefined members as absent, so `byPhone` and `online`, which the mapper sets to
  // undefined, are not listed.
  expect(restaurant.tableReservation).toEqual({ inApp: true, inAppId: '12' })
})

test('an event states the prices that it has', async () => {
  const event = await map<ExploreContentEvent>(
    record('ExploreContentEvent', {
      priceDetails: [{ price: null }, { price: 20 }, { price: 0 }, { price: 7.5 }],
    }),
  )

  // null and 0 are both left out; the others keep their order.
  expect(event.priceDetails).toBe('20 CHF / 7.5 CHF')
})

/**
 * The corners are stored the wrong way round on purpose: `northEast` has the smaller numbers.
 * There is no `start`, `end` or `distance`, so the cases below also see what stands in for them.
 */
const route = {
  difficulty: 'EASY',
  feature: {
    line: '[[9.8,46.5,1800],[9.9,46.4,1900]]',
    simplifiedLine: '[[9.8,46.5],[9.9,46.4]]',
    center: '[9.85,46.45]',
    northEast: '[9.8,46.4]',
    southWest: '[9.9,46.5]',
  },
  images: [{ thumbnail: 'own' }],
}

test('a tour shows its route first and has its corners in order', async () => {
  const tour = await map<ExploreContentTour>(record('ExploreContentTour', route))

  // One picture of its own, and the drawn route before it.
  expect(tour.images).toHaveLength(2)
  expect(tour.images[0]?.thumbnail).toContain('/static/geojson(')
  expect(tour.carouselImages).toEqual([{ thumbnail: 'own' }])
  // The larger of 9.8 and 9.9 and of 46.4 and 46.5 make the north-east corner, the smaller ones
  // the south-west.
  expect(tour.feature).toMatchObject({ northEast: [9.9, 46.5], southWest: [9.8, 46.4], start: [] })
  expect(tour.feature.line).toMatchObject({
    id: 'a',
    geometry: { coordinates: [[9.8, 46.5, 1800], expect.anything()] },
    properties: { id: 'a', category: 'poi', difficulty: 'easy' },
  })
  // Without a feature there is no line to draw, so no route picture is added and the coordinates
  // are an empty list.
  expect(await map(record('ExploreContentTour', { images: null, feature: null }))).toMatchObject({
    difficulty: 'unknown',
    images: [],
    feature: { line: { geometry: { coordinates: [] } } },
  })
})

test('a bike-park trail is a tour with a region', async () => {
  const trail = (region: string | null) =>
    map<ExploreContentVelundaTrail>(record('ExploreContentVelundaTrail', { ...route, region }))

  // The stored route has no distance, which comes out as 0.
  expect(await trail('PIRELDOSK')).toMatchObject({ contentType: 'tour', distance: 0, region: 'pirel-dosk' })
  expect((await trail(null)).region).toBe('gorsa-lenwick')
  // A region that is named but unknown gives undefined; the default is for a missing one alone.
  expect((await trail('ATLANTIS')).region).toBeUndefined()
})

test('info pages are found by their key, else by their id', async () => {
  const { content, infoContent } = await localizeAndMapExploreContent(
    [
      record('ExploreContentInfoPage', { id: '1', infoPageId: 'dogs', headerImage: { url: 'dog.jpg' } }),
      record('ExploreContentInfoPage', { id: '2', infoPageId: null }),
    ],
    'en',
  )

  // Info pages go into their own map and leave `content` empty.
  expect(content.size).toBe(0)
  expect([...infoContent.keys()]).toEqual(['dogs', '2'])
  // The one address of the header image serves as all three sizes.
  expect(infoContent.get('dogs')?.images).toEqual([
    { thumbnail: 'dog.jpg', medium: 'dog.jpg', image: 'dog.jpg' },
  ])
  expect(infoContent.get('2')).toMatchObject({ images: [], hideFromSearch: false })
})

test('of two records with one id the later counts; unknown kinds are left out', async () => {
  const { content } = await localizeAndMapExploreContent(
    [
      record('ExploreContentPoi', { title: text('Old') }),
      record('ExploreContentPoi', { title: text('New') }),
      { __typename: 'ExploreContentNovelty', id: 'b' } as unknown as StoredExploreContent,
    ],
    'en',
  )

  // Both places have the id 'a' that `record` gives, so the second replaces the first. The unknown
  // kind matches no case of the switch and passes without an error.
  expect([...content.values()].map(({ title }) => title)).toEqual(['New'])
})

test('stations of one priority share a cell of the board, and winter stations have none', async () => {
  const station = (stationId: string, priority: number | null, more = {}) =>
    record('ExploreContentTransportHighlightStation', { stationId, priority, name: text(stationId), ...more })
  const { transportStations } = await localizeAndMapExploreContent(
    [
      station('without priority', null),
      station('upper', 3, { image: { url: 'upper.jpg' } }),
      station('alone', 1, { fullSize: false }),
      station('winter', 1, { winter: true }),
      station('lower', 3),
    ],
    'en',
  )

  // Cells come in the order of priority: 1, then 3, then the station without one, which counts as
  // 999, and the winter cell last. 'upper' and 'lower' share priority 3 and so one cell, with the
  // picture of 'upper'. 'alone' comes out as FULL although its record says `fullSize: false`, and
  // 'winter' does not join it although both have priority 1.
  expect(transportStations).toMatchObject([
    { type: 'STANDARD', size: 'FULL', id: 'alone' },
    { type: 'STANDARD', size: 'HALF', image: 'upper.jpg', children: [{ id: 'upper' }, { id: 'lower' }] },
    { type: 'STANDARD', size: 'FULL', id: 'without priority', priority: 999 },
    { type: 'CUSTOM_LOCATION', size: 'FULL' },
  ])
})

test('a broken record is logged and left out, alone', async () => {
  // Keeps the expected errors out of the test output and counts them.
  const log = jest.spyOn(console, 'error').mockReturnValue()
  const { content } = await localizeAndMapExploreContent(
    [
      record('ExploreContentPoi', { id: 'no category', primaryCategory: null }),
      record('ExploreContentPoi', { id: 'no restaurant', contentType: 'restaurant' }),
      record('ExploreContentEvent', { id: 'no restaurant either', contentType: 'restaurant' }),
      record('ExploreContentRestaurant', { id: 'no tour', contentType: 'tour' }),
      record('ExploreContentPoi', { id: 'lake' }),
    ],
    'en',
  )

  expect([...content.keys()]).toEqual(['lake'])
  // One error for each broken record: the first fails when its missing category is read, the other
  // three because their content type belongs to another kind.
  expect(log).toHaveBeenCalledTimes(4)
  log.mockRestore()
})
