import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { TableBookingConfig } from '../booking/tableBooking'

// The ids of the filter bar's chips; those of categories follow them in the same lists.
export const SortFilterId = 'sort-by'
export const OpenNowFilterId = 'open-now'
export const BookATableFilterId = 'book-a-table'
export const EventsFilterId = 'events'
export const GastroOrderNowId = 'order-now'
export const TourTypeFilterId = 'tour-type'
export const TourDifficultyFilterId = 'tour-difficulty'
export const TourLengthFilterId = 'tour-length'
export const TourOpenStatusFilterId = 'tour-status'
export const TourCommunesFilterId = 'tour-communes'

export interface FilterBarItem {
  id: string
  text: string
  /** Shows in place of the text. */
  element?: ReactNode
  icon?: IconGlyphName
  iconOnLeft?: boolean
  /** Categories have none: the bar toggles them. */
  onPress?: () => void
  /** The request that the chip sums up in place of a text. */
  tableBookingConfig?: TableBookingConfig
}

/** What the bar's chips depend on besides the filters that are set. */
export interface ResultsToFilter {
  categories: FilterOptionWithCount[]
  communes: FilterOptionWithCount[]
  hasOpenHours: boolean
  hasBookATable: boolean
  hasGastroOrdering: boolean
  hasOnlyEvents: boolean
  hasTours: boolean
  /** The type of tour that shows without a choice. */
  usualTourType: string
  tableBookingConfig: TableBookingConfig | null
}

/** Something to filter by, and how many results have it. */
export interface FilterOptionWithCount {
  id: string
  name: string
  count: number
}

export const withCountInText = ({ id, name, count }: FilterOptionWithCount) => ({
  id,
  text: `${name} (${count})`,
})

export const getExploreSortOptions = () => [
  { id: 'relevance', name: t('Search - sort order - Relevance', 'Relevance') },
  { id: 'distance', name: t('Search - sort order - Distance', 'Distance') },
]
