/*
 * Tests how the two search-term stores load, merge and look up what the CMS returns.
 * `sanityApiClient.fetch` is replaced by a spy, and the `load` helper of each group queues one
 * answer, runs the store's load and returns what was asked. A fake clock makes the sync times
 * exact.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { SearchTermMapStore } from '../search/SearchTermMapStore'
import { ExploreSearchTermFeatureStore } from './ExploreSearchTermFeatureStore'

const askCms = jest.spyOn(sanityApiClient, 'fetch')
/**
 * Silences the console and records the calls, so that a test can check what was logged.
 */
const log = jest.spyOn(console, 'error').mockReturnValue()

beforeEach(() => {
  // The half second shows that milliseconds are cut off: a load at this time is expected to store
  // 09:30:00Z, thirty minutes earlier.
  jest.useFakeTimers({ now: new Date('2026-07-15T10:00:00.500Z') })
  // `mockReset` also removes queued answers, so none leaks into the next test. For `log`,
  // `mockClear` is enough, as it must stay silent.
  askCms.mockReset()
  log.mockClear()
})
afterAll(() => jest.useRealTimers())

describe('search-term map', () => {
  const map = [
    { terms: ['Hiking', 'Wandern'], contentType: 'tour' },
    { terms: ['Hiking huts', 'Bergrestaurants'], contentType: 'restaurant' },
    { terms: ['Hikes', 'WC'], contentType: 'poi' },
  ]
  const load = async (store: SearchTermMapStore, answer: unknown) => {
    askCms.mockImplementationOnce(async () => {
      // Lets a minute pass during the request. A store that took its time after the answer would
      // arrive at 09:31:00Z instead of the expected 09:30:00Z.
      jest.advanceTimersByTime(60_000)
      return answer
    })
    await store.loadSearchTermMap()
    return askCms.mock.lastCall
  }

  test('is asked for whole at first, and later only when it changed shortly before the last load', async () => {
    const store = new SearchTermMapStore()
    const [query, params] = (await load(store, JSON.stringify(map))) ?? []
    expect(query).not.toContain('_updatedAt')
    expect(params).toBeUndefined()
    expect(store).toMatchObject({ map, lastUpdated: '2026-07-15T09:30:00Z', loading: false })

    expect(await load(store, null)).toEqual([
      expect.stringContaining('_updatedAt > $since'),
      { since: '2026-07-15T09:30:00Z' },
    ])
    // The second load began at 10:01, yet the time stays at 09:30: an answer of null means no
    // change and moves nothing.
    expect(store).toMatchObject({ map, lastUpdated: '2026-07-15T09:30:00Z' })
  })

  test.each(['[{"terms":', '{"terms":["Hiking"]}', '[{"term":"Hiking"}]'])(
    'stays when what comes is %s',
    async text => {
      const store = new SearchTermMapStore()
      await load(store, JSON.stringify(map))
      const { lastUpdated } = store
      await load(store, text)
      // The texts are cut-off JSON, an object in place of a list, and an entry without `terms`. In
      // all three cases the time must stay too, so that the next load asks from the same moment.
      expect(store).toMatchObject({ map, lastUpdated, loading: false })
    },
  )

  test.each([
    ['wandern', 'tour', ['Wandern']],
    ['hiking', 'tour', ['Hiking', 'Hiking huts']],
    ['Bergrestaurnts', 'restaurant', ['Bergrestaurants']],
    ['Bergrestaurrants', 'restaurant', ['Bergrestaurants']],
    ['hik', undefined, []],
    ['wc ', 'poi', ['WC']],
    ['Hikes', 'poi', ['Hikes']],
    ['museum', undefined, []],
  ])('makes of "%s" a search for %s and suggests %j', async (text, contentType, terms) => {
    const store = new SearchTermMapStore()
    await load(store, JSON.stringify(map))
    // The table covers letter case, a trailing space, and one letter missing or too many. "hik"
    // finds nothing although three terms begin with it, while "hiking" matches "Hiking" and also
    // suggests "Hiking huts".
    expect(store.lookupPropsForSearchTerm(text)?.contentType).toBe(contentType)
    expect(store.findMatchingExploreTermsForSearchTerm(text)).toEqual(terms)
  })
})

describe('search-term features', () => {
  // The second layout has no content at all, so the tests also cover the optional access in the
  // store.
  const feature = (id: string, searchTerms: string[], content: object[] = [{ id: 'lake', type: 'poi' }]) => ({
    id,
    searchTerms,
    layouts: [{ content }, {}],
  })
  const load = async (store: ExploreSearchTermFeatureStore, language: string, answer: unknown) => {
    askCms.mockResolvedValueOnce(answer)
    await store.loadFeatures(language)
    // The second argument of the request holds the query parameters.
    return askCms.mock.lastCall?.[1]
  }

  test('changed ones replace their last version, deleted ones go, and a new language brings all anew', async () => {
    const store = new ExploreSearchTermFeatureStore()
    const [hiking, lakes, huts] = ['hiking', 'lakes', 'huts'].map(id => feature(id, [id]))

    const first = await load(store, 'en', {
      features: [hiking, lakes, huts],
      ids: ['hiking', 'lakes', 'huts'],
    })
    expect(first).toEqual({ since: '1970-01-01T00:00:00Z', language: 'en' })

    const changed = feature('hiking', ['walks'])
    // huts is missing from `ids` and counts as deleted; lakes is listed but unchanged, so its
    // stored version stays.
    const second = await load(store, 'en', { features: [changed], ids: ['hiking', 'lakes'] })
    expect(second).toEqual({ since: '2026-07-15T09:30:00Z', language: 'en' })
    // `toEqual` ignores undefined properties, so the `content: undefined` that the store adds to
    // the second layout still equals `{}`.
    expect(store.features).toEqual([lakes, changed])

    // Destructuring null throws inside the store, which logs the error and keeps its list.
    await load(store, 'en', null)
    expect(store.features).toEqual([lakes, changed])

    const inGerman = await load(store, 'de', { features: [changed, lakes], ids: ['hiking', 'lakes'] })
    // The stored sync time applies to English, so German starts from the epoch again.
    expect(inGerman).toEqual({ since: '1970-01-01T00:00:00Z', language: 'de' })
    expect(store.features).toEqual([changed, lakes])
  })

  test('a record that is not published yet is left out', async () => {
    const store = new ExploreSearchTermFeatureStore()
    const content = [null, { id: 'hut', type: 'exploreContentPOI' }]
    await load(store, 'en', { features: [feature('huts', ['huts'], content as [])], ids: ['huts'] })
    expect(store.features[0]?.layouts?.[0]?.content).toEqual(content.slice(1))
  })

  test('the first that shares a term is the current one, and empty layouts are reported', async () => {
    const store = new ExploreSearchTermFeatureStore()
    const features = [
      feature('lakes', ['Lakes']),
      feature('hiking', ['Hiking'], []),
      feature('walks', ['Hiking']),
    ]
    // The empty `ids` do no harm here, because they filter the features already stored and not
    // those that arrive.
    await load(store, 'en', { features, ids: [] })

    store.setCurrentFeatureForSearchTerms(['Walking', 'Hiking'])
    expect(store.currentFeature?.id).toBe('hiking')
    // One report, for the empty list. The layout without content is not reported, nor is walks,
    // which shares the term but comes later.
    expect(log.mock.calls).toEqual([
      [new RangeError('Search term feature hiking - feature has content length 0')],
    ])

    // Lower case does not match "Hiking", and a search without a match clears the feature of the
    // previous one.
    store.setCurrentFeatureForSearchTerms(['hiking'])
    expect(store.currentFeature).toBeNull()
  })
})
