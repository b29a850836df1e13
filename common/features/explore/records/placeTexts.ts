import { getValidatedExploreLocationObject } from 'common/base/guards'
import { t } from 'i18next'
import type { ExploreContentItem, PaymentOption } from './ExploreContent'

const paymentMethods: Record<PaymentOption, () => string> = {
  cash: () => t('Payment method - cash', 'Cash'),
  'credit-card': () => t('Payment method - credit card', 'Credit card'),
  'loyalty-points': () => t('Payment method - loyalty points', 'Loyalty points'),
}

export const poiPaymentMethodsToString = (options: PaymentOption[]) =>
  options.map(option => paymentMethods[option]()).join(', ')

/** All plain places come with one technical name for their category; an edition can give it a guest's word. */
export const categoryName = ({ primaryCategory }: Pick<ExploreContentItem, 'primaryCategory'>) =>
  primaryCategory.name === 'POI' ? t('Explore - Category of places', 'POI') : primaryCategory.name

/** Street and town; empty when neither is known. */
export function poiAddressToString(address: ExploreContentItem['address']) {
  const [street, zip, city] = [address?.street, address?.zip, address?.city].map(part => part?.trim() ?? '')
  // Some postcodes come with the name of the town.
  const town = city && zip?.endsWith(city) ? zip : `${zip} ${city}`.trim()
  // A line must not end between postcode and town.
  return [street, town.replace(/^(\d+) /, '$1\u00a0')].filter(Boolean).join(', ')
}

/** Latitude first. */
export function getCoordinatesFromLocationAsString(location: ExploreContentItem['location']) {
  const { lat, lon } = getValidatedExploreLocationObject(location)
  return `${lat.toFixed(6)}, ${lon.toFixed(6)}`
}
