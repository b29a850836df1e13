/*
 * The explore search is tested against the real content snapshot and the terms of the local
 * content service. Each test first sets the clock, which also loads the terms and features of that
 * day, then searches and looks at the results or at the link that was opened. The stores are
 * shared by all tests, so the language, the content and the clock stay as the last call left them.
 */
import { LanguageProvider } from 'common/backend/LanguageProvider'
import { readableTitle } from 'common/base/texts'
import { timeStore } from 'common/core/global/globalStores'
import { exploreContentStore, exploreStore } from 'common/features/explore/exploreStores'
import {
  type ExploreContentItem,
  isExploreContentEvent,
} from 'common/features/explore/records/ExploreContent'
import { links } from 'common/platform/links/links'
import { ContentSnapshot } from 'content/contentSnapshot'
import { readDocuments } from '../../local-services/cms/cmsService'
import { localTime } from '../../local-services/localTime'

/**
 * Keeps the number of searches down, as each record is searched for one by one.
 */
const OF_EACH_KIND = 20

/** The editors' terms change with the season. */
function setClock(time: string) {
  // The system time and the time store have to move together, since the store does not get the new
  // time by itself here.
  jest.setSystemTime(new Date(time))
  timeStore.setCurrentDateTime(new Date().toISOString())
  const documents = readDocuments(localTime(time))
  const settings = documents.find(({ _type }) => _type === 'settingsGlobal')
  // The map is kept in the settings document as a JSON text, so it needs parsing of its own.
  exploreStore.searchTermMapStore.map = JSON.parse(settings.searchTermMap)
  const features = JSON.stringify(documents.filter(({ _type }) => _type === 'exploreSearchTermFeature'))
  // The documents point to others by "_ref", while the store is given "id". Renaming in the text
  // reaches the references at any depth.
  exploreContentStore.searchTermFeatureStore.features = JSON.parse(features.replaceAll('"_ref"', '"id"'))
}

/**
 * Nothing is really opened, and the recorded call shows where a term led.
 */
const openLink = jest.spyOn(links, 'open').mockResolvedValue(undefined)

/** Some terms lead to the search for another. */
async function search(term: string): Promise<ExploreContentItem[]> {
  // Without this, a link from an earlier search would be taken for the answer to this one.
  openLink.mockClear()
  exploreStore.submitSearch(term)
  await jest.runAllTimersAsync()
  // A link that ends in explore/search?term=Ski%20tour gives "Ski tour", which is then searched
  // for in turn. Any other link, or none, leaves otherTerm undefined and ends the chain, so terms
  // must not lead round in a circle.
  const [, otherTerm] = /explore\/search\?term=([^&]+)/.exec(openLink.mock.lastCall?.[0] ?? '') ?? []
  return otherTerm ? search(decodeURIComponent(otherTerm)) : exploreStore.filteredSearchResults
}

/**
 * One after the other, because the searches share one store. The id and title of each missed
 * record are returned, so a failing test names them.
 */
async function findInVain(records: ExploreContentItem[]) {
  const missed: string[] = []
  for (const { id, title } of records) {
    const results = await search(readableTitle(title))
    if (!results.some(result => result.id === id)) missed.push(`${id} ${title}`)
  }
  return missed
}

/**
 * The language and the snapshot must be set before initContent, and the content is there only
 * after the timers have run.
 */
async function readSnapshot(language: 'en' | 'de') {
  LanguageProvider.setStore({ language })
  exploreContentStore.snapshot = new ContentSnapshot('https://pictures.example')
  exploreContentStore.initContent()
  await jest.runAllTimersAsync()
}

// The fake timers come first, as both the loading and setClock depend on them.
beforeAll(async () => {
  jest.useFakeTimers()
  await readSnapshot('en')
})

test('whoever types the title of a record finds it in the list of results', async () => {
  // The events of the snapshot lie ahead.
  setClock('2024-07-01T12:00:00+02:00')
  const listed = exploreContentStore.contentList.filter(({ contentType }) => contentType !== 'info-content')
  const kinds = new Set(listed.map(({ primaryCategory }) => primaryCategory.id))
  // The first twenty titled records of each primary category, so that a large category does not
  // crowd out the small ones.
  const samples = [...kinds].flatMap(kind =>
    listed
      .filter(({ title, primaryCategory }) => title && primaryCategory.id === kind)
      .slice(0, OF_EACH_KIND),
  )
  // Guards against a pass on too few records, since an empty sample would miss nothing.
  expect(samples.length).toBeGreaterThan(200)

  expect(await findInVain(samples)).toEqual([])
})

test.each(['Events', 'market', 'concert', 'guided tour'])(
  'on a January evening a search for "%s" finds and suggests only events that are still to come',
  async term => {
    setClock('2025-01-15T22:00:00+01:00')
    // The dates are compared as texts: an end on 2025-01-14 in the evening sorts before the day
    // and is past, one at any hour of the 15th is not. Without an end the start counts, and
    // without either the occurrence is past.
    const isPast = (item: ExploreContentItem) =>
      isExploreContentEvent(item) &&
      item.occurrences.every(({ startDate, endDate }) => (endDate || startDate || '') < '2025-01-15')
    // There must be past events in the content, or their absence from the results would prove
    // nothing.
    expect(exploreContentStore.contentList.filter(isPast).length).toBeGreaterThan(100)

    const results = await search(term)
    // Suggestions follow the typed text and not the submitted search, so the term is also typed.
    exploreStore.setSearchText(term)
    await jest.runAllTimersAsync()

    expect(results.some(isExploreContentEvent)).toBe(true)
    expect([...results, ...exploreStore.searchStore.searchSuggestions].filter(isPast)).toEqual([])
  },
)

test.each([
  ['Wandern', '2027-07-15', 'hike-trail'],
  ['Wandern', '2027-12-31', 'winter-hiking-trail'],
  ['Wanderung', '2028-02-29', 'winter-hiking-trail'],
  ['Spaziergang', '2027-12-01', 'winter-hiking-trail'],
  ['Wanderwege', '2027-12-31', 'hike-trail'],
  ['Rodeln', '2027-12-31', 'unknown'],
])('a search for "%s" on %s finds tours of the type %s', async (term, day, type) => {
  setClock(`${day}T12:00:00+01:00`)
  const results = await search(term)
  // The set leaves each category once, so a single result of another type fails the test, and so
  // does an empty list.
  expect([...new Set(results.map(({ primaryCategory }) => primaryCategory.id))]).toEqual([type])
})

// A destination is either the path of a link or the name of a category. Rows without a day are
// searched in the winter season.
test.each<[term: string, destination: string, day?: string]>([
  ['Avalanche', 'live/snow-report/talvero'],
  ['Lawine', 'live/snow-report/talvero'],
  ['last bus', 'explore/transport-timetable'],
  ['Letzte Talfahrt', 'live'],
  ['my tickets', 'profile/shop-transactions'],
  ['Rechnung', 'profile/shop-transactions'],
  ['Skipass Preise', 'shop'],
  ['Skiunfall', 'explore/info/emergency'],
  ['Hund', 'explore/info/dogs'],
  ['wheelchair', 'explore/info/accessibility'],
  ['parking', 'Garage / Car'],
  ['Geldautomat', 'Banks & Asset Management'],
  ['rooms', 'Hotel'],
  ['rain', 'Cinema'],
  ['Frühstück', 'Coffee / Bistro'],
  ['market', 'Market, Tradition, Festival'],
  ['fish', 'Fish specialities'],
  ['Fisch', 'Fish specialities'],
  ['Wild', 'Wild specialities'],
  ['rink', 'Sport'],
  ['Buch', 'Other'],
  ['Boot', 'Lake'],
  ['shoes', 'Fashion'],
  ['Handy', 'Multimedia & electronics'],
  ['Tanz', 'Music, concerts, dance, theatre'],
  ['tour', 'Ski tour'],
  ['tours', 'Walk', '2024-07-15'],
  ['Kurse', 'Courses, Conferences', '2024-07-15'],
])('whoever types "%s" is led to %s', async (term, destination, day = '2024-12-27') => {
  setClock(`${day}T12:00:00+01:00`)
  const results = await search(term)
  const [link] = openLink.mock.lastCall ?? []
  const kinds = results.slice(0, 5).map(({ categories }) => categories?.map(({ name }) => name))
  // With a link, the part after "://" must equal the destination. Without one, the destination has
  // to be among the categories of the first five results.
  expect(link?.split('://')[1] ?? kinds.flat()).toEqual(
    link ? destination : expect.arrayContaining([destination]),
  )
})

test('what has no name stays out of the lists', async () => {
  setClock('2027-07-15T12:00:00+02:00')
  // Makes sure that the content does hold records without a title.
  expect(exploreContentStore.contentList.some(({ title }) => !title)).toBe(true)
  expect((await search('Restaurants')).filter(({ title }) => !title)).toEqual([])
})

test('no term takes the place of a German title, though it may hold a similar word', async () => {
  // The German content stays in the shared stores, so a test added below would run on it.
  await readSnapshot('de')
  setClock('2024-07-01T12:00:00+02:00')
  // Titles of a single word are the ones that can be mistaken for a term.
  const words = exploreContentStore.contentList.filter(
    ({ title, contentType }) => /^\S+$/.test(title) && contentType !== 'info-content',
  )
  expect(words.length).toBeGreaterThan(100)
  expect(await findInVain(words)).toEqual([])
})
