import { computed } from 'mobx'
import type { ExploreContentItem } from '../records/ExploreContent'
import type { FinishedSearch, ResultList } from '../results/ResultList'
import type { ResultsToFilter } from './exploreFilters'
import { composeFilterPredicates, createTourLengthFilter } from './resultFilters'
import {
  allowBookATableForPOIs,
  allowOnlineGastroOrdersForPOIs,
  allowOpenHoursForPOIs,
  getCategoriesWithCountsFromPOIs,
  getFilterOptionsWithCounts,
} from './resultOptions'

/** What the filters offer for the results, and how many of them each option leaves. */
export class ResultCounts {
  constructor(
    private search: FinishedSearch,
    private list: ResultList,
  ) {}

  /** For the chips and their sheets: tours of the current type, events of the chosen days. */
  @computed get options() {
    return this.optionsFor(this.list.hasTours ? this.toursToNarrow : this.list.rows)
  }

  /** A category that the guest has chosen keeps its chip on days without it, or nothing could take it back. */
  private get categoriesInBar() {
    const { categories } = this.options
    const { filterSelectedCategories } = this.search.filterStore
    const chosen = filterSelectedCategories.filter(id => categories.every(category => category.id !== id))
    return chosen.length === 0
      ? categories
      : [
          ...categories,
          ...getCategoriesWithCountsFromPOIs(this.results).filter(({ id }) => chosen.includes(id)),
        ]
  }

  /** Counted over what the general sheet leaves as it is: the chosen days, and the kind of trail and its length. */
  @computed get generalOptions() {
    const { filterTourType, filterTourLength } = this.search.filterStore
    const staysInList = composeFilterPredicates([
      this.list.tourTypeFilter(filterTourType),
      this.list.hasTours && filterTourLength && createTourLengthFilter(filterTourLength),
    ])
    return this.optionsFor(this.list.rows.filter(staysInList))
  }

  /** What the trail sheets count. */
  @computed get toursToNarrow() {
    const { currentTourType, tours } = this.list
    return currentTourType ? tours.filter(tour => tour.primaryCategory.id === currentTourType) : tours
  }

  @computed get filterBar(): ResultsToFilter {
    return {
      categories: this.categoriesInBar,
      communes: this.options.tourCommunes,
      hasOpenHours: allowOpenHoursForPOIs(this.results),
      hasBookATable: allowBookATableForPOIs(this.results),
      hasGastroOrdering: allowOnlineGastroOrdersForPOIs(this.results),
      hasOnlyEvents: this.list.hasOnlyEvents,
      hasTours: this.list.hasTours,
      usualTourType: this.list.usualTourType,
      tableBookingConfig: this.search.tableBookingStore.config,
    }
  }

  private optionsFor(rows: ExploreContentItem[]) {
    return getFilterOptionsWithCounts(rows, this.search.contentStore.tourStatus)
  }

  private get results() {
    return this.search.searchResults ?? []
  }
}
