/*
 * Turns an address into lines of text, both to show it and to compare it. The comparison with what
 * was typed uses the same summary, so a part left out of the summary would no longer be compared;
 * the company is not in it and is therefore added there.
 */
import type { ShopAddressInput } from 'common/backend/operations.generated'
import { t } from 'i18next'
import type { ShopAddress } from '../UniversalShopCheckoutStore'

/**
 * Without a translation the code itself is shown.
 */
export const translateAddressCountry = (code: string) =>
  t(`ISO 3166 Country Code - ${code} - Country Name`, code)

export const translateAddressTitle = (title: string) =>
  t(`Universal Shop - Checkout - address form title - ${title}`, title)

/**
 * Empty parts leave no stray comma: 9490, Vaduz and no country give '9490, Vaduz'.
 */
export const getAddressSummary = (address: ShopAddress | ShopAddressInput) => [
  ...(address.title ? [translateAddressTitle(address.title)] : []),
  `${address.firstName} ${address.lastName}`,
  address.addressLines.join('\n'),
  [address.postalCode, address.city, address.countryCode && translateAddressCountry(address.countryCode)]
    .filter(Boolean)
    .join(', '),
  address.phone,
]

/** Whether the address is saved as it was typed. */
export const isSavedAs = (input: ShopAddressInput) => (address: ShopAddress) =>
  [address.company, ...getAddressSummary(address)].join() ===
    [input.company, ...getAddressSummary(input)].join() &&
  // The first one becomes the default by itself.
  (address.isDefault || !input.isDefault)
