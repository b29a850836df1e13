/*
 * Sets how tolerant the content search is and which texts of an item it reads.
 */
import type { ExploreContentItem } from '../records/ExploreContent'
import type { FuzzyOptions } from './FuzzyIndex'

/**
 * FuzzyIndex divides each weight by their sum, 2.4, so title counts 0.7 / 2.4, about 0.29; another
 * key would shrink every share.
 */
export const CONTENT_STORE_DEFAULT_FUSE_OPTIONS: FuzzyOptions<ExploreContentItem> = {
  threshold: 0.4,
  distance: 1000,
  minMatchCharLength: 3,
  keys: [
    { name: 'title', weight: 0.7, getFn: ({ title }) => [title] },
    { name: 'searchKeywords', weight: 0.6, getFn: ({ searchKeywords }) => searchKeywords ?? [] },
    {
      name: 'categories.name',
      weight: 0.4,
      getFn: ({ categories }) => (categories ?? []).map(({ name }) => name),
    },
    { name: 'tags', weight: 0.4, getFn: ({ tags }) => tags ?? [] },
    { name: 'description', weight: 0.3, getFn: ({ description }) => [description] },
  ],
}
