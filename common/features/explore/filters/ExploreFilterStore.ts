/*
 * Fills in the base filter store with the tour types on offer, the usual one and a shorter span of
 * event days. The base class does the work and reads these members when it needs them.
 */
import { t } from 'i18next'
import { ExploreFilterStoreBase, type TourType } from './ExploreFilterStoreBase'

export class ExploreFilterStore extends ExploreFilterStoreBase {
  /**
   * Added to today, so the 14th gives the 14th to the 17th, four days in all.
   */
  override eventsSelectableDaysFilter = 3
  override defaultTourType = 'hike-trail'

  /**
   * A getter, so the names are translated at each read instead of once at start. The order of the
   * keys is the order on offer.
   */
  get tourTypes(): Record<string, TourType> {
    const names = {
      'hike-trail': t('Explore - filters - tour types - Hike trails', 'Hiking trails'),
      'bike-tour': t('Explore - filters - tour types - Bike tours', 'Bike tours'),
      'winter-hiking-trail': t('Explore - filters - tour types - Winter trail', 'Winter trail'),
      'cross-country-skiing': t(
        'Explore - filters - tour types - Cross-Country skiing',
        'Cross-Country skiing',
      ),
      'back-country-skiing': t('Explore - filters - tour types - Back-country skiing', 'Back-country skiing'),
      'freeride-skiing': t('Explore - filters - tour types - Freeride skiing', 'Freeride skiing'),
      'snowshoe-trail': t('Explore - filters - tour types - Snowshoe trail', 'Snowshoe trail'),
      unknown: t('Explore - filters - tour types - Others', 'Other tours...'),
    }
    return Object.fromEntries(Object.entries(names).map(([id, name]) => [id, { id, name }]))
  }
}
