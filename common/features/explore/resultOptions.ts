/*
 * Works out from a set of records which filters are worth offering and how many records stand
 * behind each option. Categories and tags are brought into the same shape and counted by one
 * function; the other checks ask whether at least one record would answer to a filter. Table
 * booking rests on a single rule for which id counts, shared by the check and the map of ids.
 */
import { type ExploreContentItem, isExploreContentRestaurant, isExploreContentTour } from './ExploreContent'
import type { FilterOptionWithCount } from './exploreFilters'

type Option = Pick<FilterOptionWithCount, 'id' | 'name'>

export const getCategoriesWithCountsFromPOIs = (items: ExploreContentItem[]) =>
  countOptions(items.map(({ categories }) => categories ?? []))

/**
 * A tag has no name apart from itself, so it serves as both.
 */
export const getTagsWithCountsFromPOIs = (items: ExploreContentItem[]) =>
  countOptions(items.map(({ tags }) => (tags ?? []).map(tag => ({ id: tag, name: tag }))))

/** How many records have each option, in the order in which the options first occur. */
export function countOptions(optionsOfRecords: Option[][]): FilterOptionWithCount[] {
  const counted = new Map<string, FilterOptionWithCount>()
  for (const options of optionsOfRecords) {
    // The inner Map leaves each id once per record, so that a record naming an option twice counts
    // once: [a, a] and [b, a] give a: 2, b: 1.
    for (const [id, { name }] of new Map(options.map(option => [option.id, option]))) {
      // Setting a key again keeps its place in the Map, and the name is that of the latest record.
      counted.set(id, { id, name, count: (counted.get(id)?.count ?? 0) + 1 })
    }
  }
  return [...counted.values()]
}

/**
 * Either kind of opening time is enough; empty lists count as none.
 */
export const allowOpenHoursForPOIs = (items: ExploreContentItem[]) =>
  items.some(({ openTimes }) => openTimes?.main?.length || openTimes?.ranges?.length)

export const allowBookATableForPOIs = (items: ExploreContentItem[]) => items.some(bookableId)

export const allowOnlineGastroOrdersForPOIs = (items: ExploreContentItem[]) =>
  items.some(item => isExploreContentRestaurant(item) && item.orderingId)

export const allowTourFiltersForPOIs = (items: ExploreContentItem[]) => items.some(isExploreContentTour)

/** The records' ids by those of the table-booking provider. */
export const getReservationIdsMappedToRestaurantId = (items: ExploreContentItem[]): Record<string, string> =>
  Object.fromEntries(items.flatMap(item => (bookableId(item) ? [[bookableId(item), item.id]] : [])))

/**
 * Undefined for anything but a restaurant that can be booked in the app. Callers also treat an
 * empty id as none.
 */
function bookableId(item: ExploreContentItem) {
  if (!isExploreContentRestaurant(item)) return undefined
  const { inApp, inAppId } = item.tableReservation
  return inApp ? inAppId : undefined
}
