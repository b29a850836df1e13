/*
 * Renders the search results feature with both context hooks mocked and checks which titles, cards
 * and dividers reach the screen. `show` builds the stores from the shared `records` and the given
 * layouts, and `texts` reads back what was drawn, in screen order.
 */
import { render, screen } from '@testing-library/react-native'
import { ContentDivider } from 'common/components/layout'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { ExploreSearchResultsFeature } from './ExploreSearchResultsFeature'

jest.mock('common/core/contexts/featureContexts', () => ({
  useExploreContext: jest.fn(),
  useGlobalContext: jest.fn(),
}))

const records = [...'abcdefgh'].map(id => ({ id, title: `Hut ${id}`, primaryCategory: { name: 'Hut' } }))
/**
 * Without `ids` the content stays undefined, as for a layout that has no entries; a letter outside
 * a to h, such as x, makes an entry whose record is missing.
 */
const layout = (kind: string, ids?: string) => ({
  _type: `exploreSearchTermFeature${kind}`,
  title: `Layout ${kind}`,
  content: ids && [...ids].map(id => ({ id, type: 'exploreContentPoi' })),
})

function show(
  layouts: object[],
  { contentDistance = null as Map<string, number> | null, hasFiltersSet = false } = {},
) {
  // One object serves as both `exploreStore.contentStore` and `exploreContentStore`, because the
  // feature checks for cards through the first and the default layouts read records through the
  // second.
  const contentStore = { content: new Map(records.map(record => [record.id, record])), contentDistance }
  jest.mocked(useGlobalContext).mockReturnValue({ exploreConfig: {} } as never)
  jest.mocked(useExploreContext).mockReturnValue({
    exploreStore: {
      contentStore,
      searchResults: records,
      filterStore: { hasFiltersSet },
      tableBookingStore: {},
    },
    exploreContentStore: contentStore,
    exploreSearchStore: { searchText: 'Huts' },
    searchTermFeatureStore: { currentFeature: { layouts } },
  } as never)
  render(
    <ThemeProvider theme={{ ...defaultTheme, colors: {} } as Theme}>
      <ExploreSearchResultsFeature />
    </ThemeProvider>,
  )
}
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children)

test('missing records and layouts with nothing to show leave neither headline nor divider', () => {
  show([
    layout('LargeCarousel', 'axb'),
    layout('TwoByTwo', 'cxdef'),
    layout('SmallCarousel', 'x'),
    layout('FullWidthCard'),
    layout('FullWidthCardDeepLink'),
    layout('LargeCarouselNearMe'),
    layout('OfTomorrow', 'a'),
  ])
  expect(texts(/^Layout/)).toEqual([
    'Layout LargeCarousel',
    'Layout TwoByTwo',
    'Layout FullWidthCardDeepLink',
  ])
  // The gap left by x takes up a place in the grid, so c, d and e appear and f, the fifth entry,
  // does not.
  expect(texts(/^Hut \w$/)).toEqual(['Hut a', 'Hut b', 'Hut c', 'Hut d', 'Hut e'])
  expect(screen.UNSAFE_getAllByType(ContentDivider)).toHaveLength(3)
  screen.getByText('8 search results for "Huts"')
})

test('near the guest are the six nearest results that have a distance', () => {
  // h gets distance 1, g gets 2 and so on up to b with 7, while a gets none. Six cards fit, so b
  // drops out.
  const contentDistance = new Map([...'hgfedcb'].map((id, position) => [id, position + 1]))
  // The near-me layout has no entries of its own; the entry of the first layout is what lets the
  // feature show at all.
  show([layout('FullWidthCard', 'a'), layout('LargeCarouselNearMe')], { contentDistance })
  expect(texts(/^Hut \w$/)).toEqual([...'hgfedc'].map(id => `Hut ${id}`))
  screen.getByText('Hut · 1.0km')
})

test.each([
  ['a filter is set', layout('LargeCarousel', 'a'), true],
  ['no layout has entries', layout('FullWidthCardDeepLink'), false],
])('nothing shows while %s', (_, only, hasFiltersSet) => {
  show([only], { hasFiltersSet })
  expect(texts(/./)).toEqual([])
})
