import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'

type SearchTermFeatureLayoutType =
  | 'exploreSearchTermFeatureFullWidthCard'
  | 'exploreSearchTermFeatureLargeCarousel'
  | 'exploreSearchTermFeatureFullWidthCardDeepLink'
  | 'exploreSearchTermFeatureLargeCarouselNearMe'
  | 'exploreSearchTermFeatureSmallCarousel'
  | 'exploreSearchTermFeatureTwoByTwo'

interface SearchTermFeatureContent {
  /** The key of the record in the content store. */
  id: string
  /** The CMS type of the record. */
  type: string
}

interface SearchTermFeatureTexts {
  title?: string | null
  description?: string | null
  content?: SearchTermFeatureContent[] | null
}

interface SearchTermFeatureDeepLinkLayout extends SearchTermFeatureTexts {
  _type: 'exploreSearchTermFeatureFullWidthCardDeepLink'
  deepLinkUrl: string
  /** A picture of the CMS. */
  image: object
}

export type SearchTermFeatureLayout =
  | SearchTermFeatureDeepLinkLayout
  | (SearchTermFeatureTexts & {
      _type: Exclude<SearchTermFeatureLayoutType, SearchTermFeatureDeepLinkLayout['_type']>
    })

/** What editors put above the results of a search. */
export interface SearchTermFeature {
  id: string
  searchTerms: string[] | null
  /** The records of the layouts are the results. */
  useSearchTermLayoutsAsContent: boolean | null
  layouts: SearchTermFeatureLayout[] | null
}

export const isSearchTermFeatureWithLayoutDeeplink = (
  layout: SearchTermFeatureLayout,
): layout is SearchTermFeatureDeepLinkLayout =>
  layout._type === 'exploreSearchTermFeatureFullWidthCardDeepLink'

export function handleSearchTermFeatureDeeplink(type: string, id: string) {
  navigateToExploreScreen(type === 'exploreContentInfoPage' ? 'ExploreInfo' : 'ExplorePOIDetail', { id })
}
