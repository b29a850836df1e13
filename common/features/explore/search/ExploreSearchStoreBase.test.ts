/*
 * Checks the timing of suggestions and the list of recent searches on fresh stores. Fake timers
 * stand in for the typing pause of 150 ms and for a record search that takes 100 ms, so each test
 * can stop the clock at a chosen point between the two.
 */
import type { ExploreContentItem } from '../records/ExploreContent'
import type { ExploreContentStoreBase } from '../records/ExploreContentStoreBase'
import { ExploreSearchStoreBase } from './ExploreSearchStoreBase'
import type { SearchTermMapStore } from './SearchTermMapStore'

beforeEach(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

describe('suggestions', () => {
  const findRecords = jest.fn(async (text: string) => {
    await new Promise(resolve => setTimeout(resolve, 100))
    return [{ id: text } as ExploreContentItem]
  })
  // Returns the text itself as the term, so a suggestion shows which text it was made for.
  const termMap = { findMatchingExploreTermsForSearchTerm: (text: string) => [text] } as SearchTermMapStore
  // Has no snapshotMapped; awaiting undefined just goes on, so only the pause and the search take
  // time.
  const content = { getResultsForSearchTerm: findRecords as unknown } as ExploreContentStoreBase
  const type = async (store: ExploreSearchStoreBase, text: string, pause: number) => {
    store.setSearchText(text, true, termMap, content)
    await jest.advanceTimersByTimeAsync(pause)
  }
  const suggested = ({ searchTermSuggestions, searchSuggestions }: ExploreSearchStoreBase) => [
    ...searchTermSuggestions,
    ...searchSuggestions.map(({ id }) => id),
  ]

  beforeEach(() => findRecords.mockClear())

  test('come once for the text at which the guest pauses, from its third letter on', async () => {
    const store = new ExploreSearchStoreBase()
    await type(store, 'la', 500)
    // One millisecond short of the pause, so "lak" is given up when "lake" follows. The 300 ms
    // after that cover pause and search, 250 together.
    await type(store, 'lak', 149)
    await type(store, 'lake', 300)
    expect(findRecords.mock.calls).toEqual([['lake', 8, expect.anything()]])
    expect(suggested(store)).toEqual(['lake', 'lake'])

    // Two letters clear the list at once, without a pause.
    await type(store, 'la', 0)
    expect(suggested(store)).toEqual([])
  })

  test.each([
    ['types on', (store: ExploreSearchStoreBase) => store.setSearchText('lak', true, termMap, content)],
    ['empties the field', (store: ExploreSearchStoreBase) => store.clearSearchText()],
    ['submits', (store: ExploreSearchStoreBase) => store.submitSearch('lake')],
  ])('for an earlier text are dropped when the guest %s during the search for them', async (_, act) => {
    const store = new ExploreSearchStoreBase()
    // After 200 ms the pause is over and the search, due to end at 250, is still running.
    await type(store, 'lake', 200)
    const signal = (findRecords.mock.lastCall as unknown[])[2] as AbortSignal
    act(store)
    expect(signal.aborted).toBe(true)
    // Lets the dropped search finish. In the first case a new pause has begun as well, but its 150
    // ms are not over yet, so the list has to be empty.
    await jest.advanceTimersByTimeAsync(100)
    expect(suggested(store)).toEqual([])
  })
})

test('recent searches stand once each, newest first, without blanks and at most eight', () => {
  const store = new ExploreSearchStoreBase()
  // After "8" the list runs from 8 down to 1. " 4" is trimmed and moves to the front, the blank is
  // dropped, and "9 " pushes out "1".
  for (const text of ['1', '2', '3', '4', '5', '6', '7', '8', ' 4', '  ', '9 ']) store.submitSearch(text)
  expect(store.getPersistedValues()).toEqual({ recentSearches: ['9', '4', '8', '7', '6', '5', '3', '2'] })
})
