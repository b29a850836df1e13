import { readableTitle } from 'common/base/texts'
import { timeStore } from 'common/core/global/globalStores'
import { exploreContentStore, exploreStore } from 'common/features/explore/exploreStores'
import { ContentSnapshot } from 'content/contentSnapshot'
import { searchTermMap } from '../../local-services/cms/documents/settingsGlobal.json'

const OF_EACH_KIND = 20

test('whoever types the title of a record finds it in the list of results', async () => {
  // The events of the snapshot lie ahead.
  jest.useFakeTimers({ now: new Date('2024-07-01T12:00:00+02:00') })
  timeStore.setCurrentDateTime(new Date().toISOString())
  exploreStore.searchTermMapStore.map = searchTermMap as typeof exploreStore.searchTermMapStore.map
  exploreContentStore.snapshot = new ContentSnapshot('https://pictures.example')
  exploreContentStore.initContent()
  await jest.runAllTimersAsync()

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
    exploreStore.submitSearch(readableTitle(title))
    await jest.runAllTimersAsync()
    if (!exploreStore.filteredSearchResults.some(result => result.id === id)) missed.push(`${id} ${title}`)
  }
  expect(missed).toEqual([])
})
