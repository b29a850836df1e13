/*
 * Adds to the common members of a place what events have, with '' or an empty list for what is
 * missing; isOver, for one, reads `occurrences` without a check for null.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { ExploreContentEvent, StoredExploreContentOf } from '../ExploreContent'
import { mapAndLocalizeGenerics } from './mapAndLocalizeGenerics'

export function mapExploreContentEvent(
  record: StoredExploreContentOf<'ExploreContentEvent'>,
  language: LanguageCode,
): ExploreContentEvent {
  // An empty list makes flatMap drop the entry, here for null and 0.
  const prices = (record.priceDetails ?? []).flatMap(({ price }) => (price ? `${price} CHF` : []))
  return {
    ...mapAndLocalizeGenerics(record, language),
    bookingDetails: record.bookingDetails ?? '',
    meetingPoint: record.meetingPoint ?? '',
    occurrences: record.occurrences ?? [],
    priceDetails: prices.join(' / '),
  }
}
