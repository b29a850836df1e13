import type { ExploreContentStoreBase } from '../records/ExploreContentStoreBase'
import type { SearchTermFeature } from '../searchTerms/searchTermFeatures'
import type { SearchTermMapEntry } from './SearchTermMapStore'

interface Query {
  text: string
  /** What editors make of the text. */
  searchProps: SearchTermMapEntry | null
  /** What they put above its results, or in their place. */
  feature: SearchTermFeature | null
}

export async function findResults(
  contentStore: ExploreContentStoreBase,
  { text, searchProps, feature }: Query,
  signal: AbortSignal,
) {
  if (feature?.useSearchTermLayoutsAsContent) {
    const references = (feature.layouts ?? []).flatMap(({ content }) => content ?? [])
    return contentStore.filterContentByIds(references.map(({ id }) => id))
  }
  // Without a term, the filters choose among all records.
  const hasNoTerm = searchProps?.terms.length === 0
  return searchProps?.categories || searchProps?.contentType || hasNoTerm
    ? contentStore.getContentForSearchTermProps(searchProps, text, signal)
    : contentStore.getResultsForSearchTerm(text, undefined, signal)
}
