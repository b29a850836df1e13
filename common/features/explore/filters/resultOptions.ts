/*
 * Derives from a list of records which filters are worth offering and how many records each option
 * matches. Categories, tags and communes are open sets, collected from the records by
 * `countOptions`; difficulties and statuses are closed sets, counted against a fixed list.
 * `getFilterOptionsWithCounts` gathers them all for one list of rows. The `allow` functions only
 * tell whether at least one record makes a filter useful.
 */
import {
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentRestaurant,
  isExploreContentTour,
} from '../records/ExploreContent'
import { getNameForTourDifficulty, getStatusTextForTourStatus } from '../records/tourLooks'
import type { FilterOptionWithCount } from './exploreFilters'

/**
 * What a record contributes to the count. Tags are bare strings, so they serve as both id and
 * name.
 */
type Option = Pick<FilterOptionWithCount, 'id' | 'name'>

export const getCategoriesWithCountsFromPOIs = (items: ExploreContentItem[]) =>
  countOptions(items.map(({ categories }) => categories ?? []))

export const getTagsWithCountsFromPOIs = (items: ExploreContentItem[]) =>
  countOptions(items.map(({ tags }) => (tags ?? []).map(tag => ({ id: tag, name: tag }))))

export const getExploreTourCommunesOptionsWithCounts = (tours: ExploreContentTour[]) =>
  countOptions(tours.map(({ communes }) => communes ?? []))

/** How many records have each option, in the order in which the options first occur. */
function countOptions(optionsOfRecords: Option[][]): FilterOptionWithCount[] {
  // A Map keeps its keys in the order of their first insertion, and setting a key again does not
  // move it. The order of the result rests on that.
  const counted = new Map<string, FilterOptionWithCount>()
  for (const options of optionsOfRecords) {
    // The inner Map removes repeats within one record, so tags "View", "View" add 1 and not 2. If
    // records disagree on the name for an id, the last one read wins.
    for (const [id, { name }] of new Map(options.map(option => [option.id, option]))) {
      counted.set(id, { id, name, count: (counted.get(id)?.count ?? 0) + 1 })
    }
  }
  return [...counted.values()]
}

/**
 * The list sets both the order and what can be offered: a difficulty outside it, such as
 * "access-trail", is not counted.
 */
export const getExploreTourDifficultyOptionsWithCounts = (tours: ExploreContentTour[]) =>
  fixedOptionsWithCounts(
    ['very-easy', 'easy', 'intermediate', 'difficult'],
    tours.map(({ difficulty }) => difficulty),
    getNameForTourDifficulty,
  )

/**
 * The status comes from `statusOf` and not from the record, so the caller decides what a tour
 * without one counts as. It must return one of these three ids for the tour to be counted.
 */
export const getExploreTourOpenStatusOptionsWithCounts = (
  tours: ExploreContentTour[],
  statusOf: (tour: ExploreContentTour) => string,
) => fixedOptionsWithCounts(['OPEN', 'CLOSED', 'UNKNOWN'], tours.map(statusOf), getStatusTextForTourStatus)

/** Leaves out what no tour has. */
function fixedOptionsWithCounts(ids: string[], found: string[], nameOf: (id: string) => string | undefined) {
  // The count ends up inside the text, as in "Easy (2)". The options from `countOptions` keep name
  // and count apart instead, so they can still be sorted by count.
  return ids
    .map(id => ({ id, count: found.filter(other => other === id).length }))
    .filter(({ count }) => count > 0)
    .map(({ id, count }) => ({ id, text: `${nameOf(id)} (${count})` }))
}

/** Everything that the rows of a list can be narrowed by. */
export function getFilterOptionsWithCounts(
  rows: ExploreContentItem[],
  statusOf: (tour: ExploreContentTour) => string,
) {
  // Categories and tags are counted over all rows, the other options over the tours alone.
  const tours = rows.filter(isExploreContentTour)
  return {
    categories: getCategoriesWithCountsFromPOIs(rows),
    additionalFilters: getTagsWithCountsFromPOIs(rows),
    tourDifficulties: getExploreTourDifficultyOptionsWithCounts(tours),
    tourOpenStatuses: getExploreTourOpenStatusOptionsWithCounts(tours, statusOf),
    tourCommunes: getExploreTourCommunesOptionsWithCounts(tours),
  }
}

/**
 * Either list of times is enough, but an empty one has length 0 and does not count.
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
 * The provider's id, given only for restaurants with `inApp` set. An empty or absent id is falsy,
 * so such a restaurant neither offers the filter nor enters the map of reservation ids.
 */
function bookableId(item: ExploreContentItem) {
  if (!isExploreContentRestaurant(item)) return undefined
  const { inApp, inAppId } = item.tableReservation
  return inApp ? inAppId : undefined
}
