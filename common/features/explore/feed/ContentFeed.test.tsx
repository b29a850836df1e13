/*
 * Renders a feed of six items, one of each kind, with the base configuration and checks what is
 * drawn and what a press does. The query is mocked, so the answer is there at the first render;
 * tracking and `navigateToUrl` are mocked too, and their recorded calls are what the press tests
 * compare.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useContentGetFeedQuery } from 'common/backend/operationHooks.generated'
import { ContentDivider } from 'common/components/layout'
import { GlobalContext, type GlobalStores } from 'common/core/contexts/featureContexts'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { trackNewsFeedCardClicked } from 'common/features/analytics/exploreTracking'
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { BaseExploreFeatureConfig } from '../BaseExploreFeatureConfig'
import { ContentFeed } from './ContentFeed'

jest.mock('common/backend/operationHooks.generated', () => ({ useContentGetFeedQuery: jest.fn() }))
// The impression mock is needed although no test looks at it: the feed reports its items as soon
// as they are rendered.
jest.mock('common/features/analytics/exploreTracking', () => ({
  trackNewsFeedCardClicked: jest.fn(),
  trackNewsFeedCardImpression: jest.fn(),
}))
// Everything but `navigateToUrl` stays real, so other imports from this module keep working.
jest.mock('common/core/navigation/NavigationService', () => ({
  ...jest.requireActual('common/core/navigation/NavigationService'),
  navigateToUrl: jest.fn(),
}))

const item = (kind: string, type: string, fields: object) => ({
  __typename: `ContentFeedItem${kind}`,
  type: `FEED_ITEM_${type}`,
  id: kind,
  ...fields,
})
/**
 * The url follows from the title, so 'Large' leads to 'to/Large'; fields come last and can
 * override it, as 'Nowhere' does with null.
 */
const card = (title: string, fields?: object) => ({ title, url: `to/${title}`, ...fields })

const items = [
  item('FullWidthCta', 'FULL_WIDTH_CTA', { title: 'Wide', url: 'to/Wide', showWebsiteInModal: true }),
  item('LargeCarousel', 'LARGE_CAROUSEL', {
    cards: [card('Large', { category: 'Hike', subCategory: 'Easy', carouselCardId: 'c1' })],
  }),
  item('TwoByTwo', 'TWO_BY_TWO', { cards: ['A', 'B', 'C', 'D', 'E'].map(title => card(title)) }),
  item('SmallCarousel', 'SMALL_CAROUSEL', { cards: [card('Nowhere', { url: null, carouselCardId: '' })] }),
  item('DividerCta', 'DIVIDER_CTA', { buttonText: 'First', button2Text: 'Second', button2Url: 'to/Second' }),
  item('LoginCta', 'LOGIN_CTA', { title: 'Welcome' }),
]

beforeEach(() => {
  // Forgets the calls of the test before, since the press tests compare the complete list of
  // calls.
  jest.clearAllMocks()
  jest.mocked(useContentGetFeedQuery).mockReturnValue({ data: { items }, networkStatus: 7 } as never)
  render(
    <ThemeProvider theme={{ ...defaultTheme, colors: {} } as Theme}>
      <GlobalContext.Provider value={{ exploreConfig: BaseExploreFeatureConfig } as GlobalStores}>
        <ContentFeed feedId="offers" />
      </GlobalContext.Provider>
    </ThemeProvider>,
  )
})

test('an edition without drawings of its own gets the default cards, divided where both neighbours want it', () => {
  screen.getByText('Hike · Easy')
  // E is the fifth card of a grid for four, First is a button without a url, and Welcome belongs
  // to the login item, which has no default drawing.
  expect(screen.queryAllByText(/^(E|First|Welcome)$/)).toEqual([])
  // Six items make five pairs of neighbours, and three of them get a divider; the last item has no
  // neighbour after it and ends with a gap.
  expect(screen.UNSAFE_getAllByType(ContentDivider)).toHaveLength(3)
})

// Each row holds the text to press, the expected calls of `navigateToUrl` and what is reported
// after the feed id. 'Nowhere' has no url, so nothing opens, yet the press is reported, with its
// empty card id turned into undefined.
test.each([
  ['Wide', [['to/Wide']], ['FullWidthCta']],
  ['Large', [['to/Large']], ['LargeCarousel', 'c1']],
  ['D', [['to/D']], ['TwoByTwo', undefined]],
  ['Second', [['to/Second']], ['DividerCta', undefined]],
  ['Nowhere', [], ['SmallCarousel', undefined]],
])('a press on %s opens %j and is reported as %j', (text, opened, ids) => {
  fireEvent.press(screen.getByText(text))
  expect(jest.mocked(navigateToUrl).mock.calls).toEqual(opened)
  expect(jest.mocked(trackNewsFeedCardClicked).mock.calls).toEqual([['offers', ...ids]])
})
