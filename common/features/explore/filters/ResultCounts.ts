import { computed } from 'mobx'
import type { ExploreContentItem } from '../records/ExploreContent'
import type { FinishedSearch, ResultList } from '../results/ResultList'
import type { ResultsToFilter } from './exploreFilters'
import {
  allowBookATableForPOIs,
  allowOnlineGastroOrdersForPOIs,
  allowOpenHoursForPOIs,
  getFilterOptionsWithCounts,
} from './resultOptions'

/** What the filters offer for the results, and how many of them each option leaves. */
export class ResultCounts {
  constructor(
    private search: FinishedSearch,
    private list: ResultList,
  ) {}

  /** For the chips and their sheets: among tours only those of the current type are counted. */
  @computed get options() {
    return this.optionsFor(this.list.hasTours ? this.toursToNarrow : this.results)
  }

  /** Counted over what the list holds once the general sheet is saved: the chosen days, the search's own tours. */
  @computed get generalOptions() {
    const isOfType = this.list.tourTypeFilter(this.list.tourTypeOfSearch)
    return this.optionsFor(isOfType ? this.list.rows.filter(isOfType) : this.list.rows)
  }

  /** What the trail sheets count. */
  @computed get toursToNarrow() {
    const { currentTourType, tours } = this.list
    return currentTourType ? tours.filter(tour => tour.primaryCategory.id === currentTourType) : tours
  }

  @computed get filterBar(): ResultsToFilter {
    return {
      categories: this.options.categories,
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
    return getFilterOptionsWithCounts(rows, this.search.contentStore.today)
  }

  private get results() {
    return this.search.searchResults ?? []
  }
}
