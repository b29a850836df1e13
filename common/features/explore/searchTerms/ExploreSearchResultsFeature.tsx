/*
 * Draws the editors' layouts for the current search term, followed by a headline with the number
 * of results. The outer component decides from the filters and the layouts' entries whether
 * anything shows. It then gives each layout to `Layout`, which asks `useDrawing` for the element
 * and adds a divider if there is one. `useDrawing` prefers a renderer from `exploreConfig` where
 * the kind allows one and otherwise takes the default layout.
 */
import { formatNumber } from 'common/base/numberFormat'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { Block, ContentContainer, ContentDivider } from 'common/components/layout'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import {
  ExploreSearchResultsFeatureFullWidthCard,
  ExploreSearchResultsFeatureFullWidthCardDeepLink,
  ExploreSearchResultsFeatureLargeCarousel,
  ExploreSearchResultsFeatureLargeCarouselNearMe,
  ExploreSearchResultsFeatureSmallCarousel,
  ExploreSearchResultsFeatureTwoByTwo,
} from './defaultLayouts'
import { layoutCards } from './layoutCards'
import type { SearchTermFeatureLayout } from './searchTermFeatures'

/** What editors put above the results of a term. It gives way as soon as the guest narrows them. */
export const ExploreSearchResultsFeature = observer(function ExploreSearchResultsFeature() {
  const { exploreStore, exploreSearchStore, searchTermFeatureStore } = useExploreContext()
  const { filterStore, tableBookingStore, searchResults } = exploreStore
  const layouts = searchTermFeatureStore.currentFeature?.layouts ?? []
  const isNarrowed = filterStore.hasFiltersSet || filterStore.filterOnlyFavorites || tableBookingStore.config
  // At least one layout needs entries. A deep-link or near-me layout without content does not
  // count, so a feature made of those alone leaves just the margin, without the results headline.
  if (isNarrowed || !layouts.some(({ content }) => content?.length)) return <Block marginTop="std" />

  return (
    <Block paddingTop="std">
      {layouts.map((layout, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: layouts have no id
        <Layout key={position} layout={layout} />
      ))}
      <ContentContainer paddingBottom="tiny">
        <SectionHeadline
          headline={t(
            'Explore - Search term feature - Results headline',
            '{{number}} search results for "{{term}}"',
            {
              number: formatNumber(searchResults?.length ?? 0),
              term: exploreSearchStore.searchText,
            },
          )}
        />
      </ContentContainer>
    </Block>
  )
})

const Layout = observer(function Layout({ layout }: { layout: SearchTermFeatureLayout }) {
  // `useDrawing` calls context hooks, so it has to run before the early return. It also runs
  // inside this observer, which makes the layout redraw when the records or distances it read
  // change.
  const drawing = useDrawing(layout)
  // The drawing can be null, undefined or false, as `hasCards && …` yields false. All of them must
  // end here, or a divider would stand below nothing.
  if (!drawing) return null
  return (
    <>
      {drawing}
      <ContentDivider />
    </>
  )
})

/** Nothing for a layout that has nothing to show, or whose kind the app does not know. */
function useDrawing(layout: SearchTermFeatureLayout): ReactNode {
  const { contentStore, searchResults } = useExploreContext().exploreStore
  const config = useGlobalContext().exploreConfig
  // Entries without a record are not counted: a, x, b with x missing gives two cards, and x alone
  // gives none.
  const hasCards = layoutCards(layout, contentStore.content).length > 0
  switch (layout._type) {
    case 'exploreSearchTermFeatureFullWidthCard':
      // An entry is enough for a configured renderer, even if its record is missing; the default
      // card below needs a record as well. With `??`, a renderer that returns null or undefined
      // hands over to the default.
      if (!layout.content?.length) return null
      return (
        config.renderExploreSearchFeatureFullWidthCTA?.(layout) ??
        (hasCards && <ExploreSearchResultsFeatureFullWidthCard layout={layout} />)
      )
    // Needs neither entries nor records, since picture and link are part of the layout itself.
    case 'exploreSearchTermFeatureFullWidthCardDeepLink':
      return (
        config.renderExploreSearchFeatureFullWidthCTA?.(layout) ?? (
          <ExploreSearchResultsFeatureFullWidthCardDeepLink layout={layout} />
        )
      )
    case 'exploreSearchTermFeatureLargeCarousel':
      // Comes before the configured renderer, so that one is not called for a carousel without
      // cards.
      if (!hasCards) return null
      return (
        config.renderExploreSearchFeatureLargeCarousel?.(layout) ?? (
          <ExploreSearchResultsFeatureLargeCarousel layout={layout} />
        )
      )
    case 'exploreSearchTermFeatureSmallCarousel':
      if (!hasCards) return null
      return (
        config.renderExploreSearchFeatureSmallCarousel?.(layout) ?? (
          <ExploreSearchResultsFeatureSmallCarousel layout={layout} />
        )
      )
    case 'exploreSearchTermFeatureLargeCarouselNearMe': {
      const { contentDistance } = contentStore
      // Compares with undefined because a distance of 0 is valid. While `contentDistance` or
      // `searchResults` is null, the outcome is falsy and the layout is left out.
      const hasDistances = searchResults?.some(({ id }) => contentDistance?.get(id) !== undefined)
      return hasDistances && <ExploreSearchResultsFeatureLargeCarouselNearMe layout={layout} />
    }
    case 'exploreSearchTermFeatureTwoByTwo':
      return hasCards && <ExploreSearchResultsFeatureTwoByTwo layout={layout} />
    default:
      return null
  }
}
