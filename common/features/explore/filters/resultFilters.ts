/*
 * Builds the tests that decide which results stay in a list. Each factory takes the guest's choice
 * and returns a function from an item to true or false, and `composeFilterPredicates` joins those
 * that are on into one. Filters about tours reject other items, except the one for the tour type,
 * whose caller decides.
 */
import { isPOIOpen, type POIStatusDetails } from 'common/core/openingHours/openingHours'
import {
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentRestaurant,
  isExploreContentTour,
} from '../records/ExploreContent'

type Predicate = (item: ExploreContentItem) => boolean

/** Passes what passes every filter that is on. */
export function composeFilterPredicates(predicates: (Predicate | false | null)[]): Predicate {
  // Switched-off filters come in as false or null and are dropped here. With none left, `every`
  // holds for an empty list and each item passes.
  const active = predicates.filter(predicate => typeof predicate === 'function')
  return item => active.every(predicate => predicate(item))
}

/**
 * Only the key counts, so the value stored for a booking plays no part.
 */
export const createTableBookingFilter =
  (bookings: Record<string, unknown>): Predicate =>
  ({ id }) =>
    id in bookings

/** A place without a known status counts as open. */
export const createOpenNowFilter =
  (statuses: { get(id: string): POIStatusDetails | undefined }): Predicate =>
  ({ id }) => {
    const status = statuses.get(id)
    return !status || isPOIOpen(status)
  }

export const createOrderNowFilter = (): Predicate => item =>
  isExploreContentRestaurant(item) && !!item.orderingId

/**
 * One shared category is enough. An empty `ids` lets nothing through, so "no choice" has to be
 * passed on as a filter that is off.
 */
export const createCategoriesFilter =
  (ids: string[]): Predicate =>
  ({ categories }) =>
    !!categories?.some(({ id }) => ids.includes(id))

export const createTagsFilter =
  (selected: string[]): Predicate =>
  ({ tags }) =>
    !!tags?.some(tag => selected.includes(tag))

export const createTourDifficultyFilter =
  (difficulties: string[]): Predicate =>
  item =>
    isExploreContentTour(item) && difficulties.includes(item.difficulty)

/**
 * Both ends belong to the range: with 5000 to 8000, a tour of 8000 passes and one of 8001 does
 * not.
 */
export const createTourLengthFilter =
  ({ min, max }: { min: number; max: number }): Predicate =>
  item =>
    isExploreContentTour(item) && min <= item.distance && item.distance <= max

/**
 * `passesOthers` is the answer for items that are not tours.
 */
export const createTourTypeFilter =
  (type: string, passesOthers: boolean): Predicate =>
  item =>
    isExploreContentTour(item) ? item.primaryCategory.id === type : passesOthers

export const createTourOpenStatusFilter =
  (statuses: string[], statusOf: (tour: ExploreContentTour) => string): Predicate =>
  item =>
    isExploreContentTour(item) && statuses.includes(statusOf(item))

export const createTourCommunesFilter =
  (ids: string[]): Predicate =>
  item =>
    isExploreContentTour(item) && !!item.communes?.some(({ id }) => ids.includes(id))
