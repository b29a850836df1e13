import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment, isDay } from 'common/base/dateTime/momentTz'
import { when } from 'mobx'

/** The query of an explore link as it came, and the link's path as the action. */
export type ExploreDeepLinkParams = { action: string } & Partial<
  Record<
    | 'term'
    | 'categories'
    | 'filters'
    | 'sortBy'
    | 'openNow'
    | 'orderNow'
    | 'openInMap'
    | 'tourType'
    | 'tourDifficulties'
    | 'tourStatuses'
    | 'tourCommunes'
    | 'tourLengthMin'
    | 'tourLengthMax'
    | 'bookTableNumGuests'
    | 'bookTableDate'
    | 'bookTableTime'
    | 'eventsFromDate'
    | 'eventsToDate',
    string
  >
>

export interface FilterOptions {
  selectedSort: string
  onlyOpen: boolean
  onlyOrderNow: boolean
  selectedCategories: string[]
  selectedFilters: string[]
  tourType?: string
  tourDifficulties: string[]
  tourLengthMin?: number
  tourLengthMax?: number
  tourOpenStatuses: string[]
  tourCommunes: string[]
}

type OpenResults = (term: string, followUp?: () => void, keepFilters?: boolean) => void | Promise<void>

/** What a link can do on the explore store. */
export interface ExploreDeepLinkStore {
  filterStore: {
    defaultSortOption: string
    setFilterOptions(options: FilterOptions): void
    setEventDateFilter(startDay: string, endDay: string): void
  }
  /** Meanwhile it takes no other search. */
  submitSearchPending: boolean
  clearSearchResults(): void
  openSearchField(): void
  openSearchResultsList: OpenResults
  openResultsDirectlyInMap: OpenResults
  setTableBookingFilter(guests: number, day: string, time: string): void | Promise<void>
  setSearchResultsAsFavorites(): void | Promise<void>
}

const KEPT_WHEN_EMPTY = ['action', 'term', 'tourStatuses', 'tourCommunes']

/** A copy without the options that were left empty. */
export const exploreDeepLinkActionSetOptionalParamsToUndefined = (params: ExploreDeepLinkParams) =>
  Object.fromEntries(
    Object.entries(params).filter(([name, value]) => value || KEPT_WHEN_EMPTY.includes(name)),
  ) as ExploreDeepLinkParams

export async function routeExploreDeepLink(store: ExploreDeepLinkStore, params: ExploreDeepLinkParams) {
  // Else the link would only empty the title and the filters of the search that is under way.
  if (store.submitSearchPending) await when(() => !store.submitSearchPending)
  if (params.action === '/favorites') return store.setSearchResultsAsFavorites()
  if (params.action === '/search') return search(store, params)
  return undefined
}

/** What the results can be narrowed by; the other options only arrange them. */
const FILTERS = [
  'categories',
  'filters',
  'openNow',
  'orderNow',
  'tourType',
  'tourDifficulties',
  'tourStatuses',
  'tourCommunes',
  'tourLengthMin',
  'bookTableDate',
  'eventsFromDate',
] as const

function search(store: ExploreDeepLinkStore, params: ExploreDeepLinkParams) {
  const { filterStore } = store
  store.clearSearchResults()
  // Without a term and filters there is nothing to search for until the guest has typed something.
  if (!params.term?.trim() && !FILTERS.some(name => params[name])) return store.openSearchField()
  filterStore.setFilterOptions({
    selectedSort: params.sortBy || filterStore.defaultSortOption,
    onlyOpen: params.openNow === 'true',
    onlyOrderNow: params.orderNow === 'true',
    selectedCategories: toList(params.categories),
    selectedFilters: toList(params.filters),
    tourType: params.tourType,
    tourDifficulties: toList(params.tourDifficulties),
    tourLengthMin: toNumber(params.tourLengthMin),
    tourLengthMax: toNumber(params.tourLengthMax),
    tourOpenStatuses: toList(params.tourStatuses),
    tourCommunes: toList(params.tourCommunes),
  })

  const { eventsFromDate = '', eventsToDate = '' } = params
  if (isDay(eventsFromDate) && isDay(eventsToDate) && eventsFromDate <= eventsToDate) {
    filterStore.setEventDateFilter(eventsFromDate, eventsToDate)
  }

  const results = [params.term ?? '', tableBookingStep(store, params), true] as const
  return params.openInMap === 'true'
    ? store.openResultsDirectlyInMap(...results)
    : store.openSearchResultsList(...results)
}

/** Keeps only restaurants with a free table, once there are results. */
function tableBookingStep(
  store: ExploreDeepLinkStore,
  { bookTableNumGuests, bookTableDate, bookTableTime }: ExploreDeepLinkParams,
) {
  const guests = Math.trunc(toNumber(bookTableNumGuests) ?? 0)
  if (guests < 1 || !bookTableDate || !bookTableTime) return undefined
  const day = parseDateFromPossibleRelativeString(bookTableDate)
  return () => {
    store.setTableBookingFilter(guests, day, bookTableTime)
  }
}

const toList = (text?: string) => (text ? text.split(',') : [])

function toNumber(text = '') {
  const number = Number.parseFloat(text)
  return Number.isNaN(number) ? undefined : number
}

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

/** The day that a table is wanted for: a date, "today", "tomorrow" or the next such weekday; else today. */
export function parseDateFromPossibleRelativeString(text: string) {
  if (isDay(text)) return text
  const day = getNowMoment()
  if (text === 'tomorrow') day.add(1, 'day')
  if (weekdays.includes(text)) day.add((weekdays.indexOf(text) - day.day() + 7) % 7, 'days')
  return day.format(CALENDAR_DATE_FORMAT)
}
