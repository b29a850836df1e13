/*
 * Adds to the common members of a place what restaurants have, with the stored payment codes
 * translated and null turned into undefined or an empty list.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { ExploreContentRestaurant, PaymentOption, StoredExploreContentOf } from '../ExploreContent'
import { mapAndLocalizeGenerics } from './mapAndLocalizeGenerics'

const paymentOptions: Record<string, PaymentOption | undefined> = {
  DEBITCARD: 'credit-card',
  CREDITCARD: 'credit-card',
  CASH: 'cash',
  LOYALTYPOINTS: 'loyalty-points',
}

export function mapExploreContentRestaurant(
  record: StoredExploreContentOf<'ExploreContentRestaurant'>,
  language: LanguageCode,
): ExploreContentRestaurant {
  const { menuUrl, orderingId, orderInfoMarkdown, tableReservation } = record
  // A code without an entry gives undefined, which `?? []` lets flatMap drop.
  const known = (record.paymentOptions ?? []).flatMap(option => paymentOptions[option] ?? [])
  // `paymentOptions` must follow the spread, which brings the stored codes along. The Set keeps
  // one 'credit-card' where both kinds of card are taken.
  return {
    ...mapAndLocalizeGenerics(record, language),
    menuUrl,
    orderingId,
    orderInfoMarkdown,
    paymentOptions: [...new Set(known)],
    priceSegment: record.priceSegment ?? [],
    tableReservation: {
      byPhone: tableReservation?.byPhone ?? undefined,
      online: tableReservation?.online ?? undefined,
      inApp: tableReservation?.inApp ?? undefined,
      inAppId: tableReservation?.inAppId ?? undefined,
    },
  }
}
