import { readableTitle } from 'common/base/texts'
import { timeStore } from 'common/core/global/globalStores'
import { exploreContentStore, exploreStore } from 'common/features/explore/exploreStores'
import {
  type ExploreContentItem,
  isExploreContentEvent,
} from 'common/features/explore/records/ExploreContent'
import { ContentSnapshot } from 'content/contentSnapshot'
import { readDocuments } from '../../local-services/cms/cmsService'
import { localTime } from '../../local-services/localTime'

const OF_EACH_KIND = 20

/** The editors' terms change with the season. */
function setClock(time: string) {
  jest.setSystemTime(new Date(time))
  timeStore.setCurrentDateTime(new Date().toISOString())
  const settings = readDocuments(localTime(time)).find(({ _type }) => _type === 'settingsGlobal')
  exploreStore.searchTermMapStore.map = JSON.parse(settings.searchTermMap)
}

async function search(term: string) {
  exploreStore.submitSearch(term)
  await jest.runAllTimersAsync()
  return exploreStore.filteredSearchResults
}

beforeAll(async () => {
  jest.useFakeTimers()
  exploreContentStore.snapshot = new ContentSnapshot('https://pictures.example')
  exploreContentStore.initContent()
  await jest.runAllTimersAsync()
})

test('whoever types the title of a record finds it in the list of results', async () => {
  // The events of the snapshot lie ahead.
  setClock('2024-07-01T12:00:00+02:00')
  const listed = exploreContentStore.contentList.filter(({ contentType }) => contentType !== 'info-content')
  const kinds = new Set(listed.map(({ primaryCategory }) => primaryCategory.id))
  const samples = [...kinds].flatMap(kind =>
    listed
      .filter(({ title, primaryCategory }) => title && primaryCategory.id === kind)
      .slice(0, OF_EACH_KIND),
  )
  expect(samples.length).toBeGreaterThan(200)

  const missed: string[] = []
  for (const { id, title } of samples) {
    const results = await search(readableTitle(title))
    if (!results.some(result => result.id === id)) missed.push(`${id} ${title}`)
  }
  expect(missed).toEqual([])
})

test.each(['Events', 'market', 'concert', 'guided tour'])(
  'on a January evening a search for "%s" finds and suggests only events that are still to come',
  async term => {
    setClock('2025-01-15T22:00:00+01:00')
    const isPast = (item: ExploreContentItem) =>
      isExploreContentEvent(item) &&
      item.occurrences.every(({ startDate, endDate }) => (endDate || startDate || '') < '2025-01-15')
    expect(exploreContentStore.contentList.filter(isPast).length).toBeGreaterThan(100)

    const results = await search(term)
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
  expect([...new Set(results.map(({ primaryCategory }) => primaryCategory.id))]).toEqual([type])
})

test('what has no name stays out of the lists', async () => {
  setClock('2027-07-15T12:00:00+02:00')
  expect(exploreContentStore.contentList.some(({ title }) => !title)).toBe(true)
  expect((await search('Restaurants')).filter(({ title }) => !title)).toEqual([])
})
