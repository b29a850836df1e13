import { formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { momentTz } from 'common/base/dateTime/momentTz'
import { formatAmount } from 'common/base/numberFormat'
import { t } from 'i18next'
import { nameWithTitle } from '../guests/guestOptions'
import type { ShopCart, ShopCartItem } from './UniversalShopProductCartStore'

export const hasCartItemExpired = (expirationDate?: string | null, now = Date.now()) =>
  !!expirationDate && momentTz(expirationDate).valueOf() <= now

/**
 * What the total is made of. Expired items stay in the cart, but are not bought; which ones, the backend's clock decides
 * and not the phone's, which may be wrong.
 */
export function getItemsToPay({ items, defaultTotal, shipping }: ShopCart) {
  const atTime = (now?: number) => items.filter(item => !hasCartItemExpired(item.expirationDate, now))
  const isCharged = (some: ShopCartItem[]) =>
    Math.abs(some.reduce((sum, { price }) => sum + price, shipping ?? 0) - defaultTotal) < 0.01
  const likely = atTime()
  const expiries = items.map(({ expirationDate }) => momentTz(expirationDate ?? 0).valueOf())
  return [likely, items, ...expiries.map(atTime)].find(isCharged) ?? likely
}

export const isReadyForCheckout = (cart: ShopCart | null) => !!cart && getItemsToPay(cart).length > 0

export const parseShopCartItemAttributesToStringArray = (attributes?: ShopCartItem['attributes'] | null) =>
  (attributes ?? []).flatMap(attribute => lineOf(attribute) || [])

function lineOf(attribute: NonNullable<ShopCartItem['attributes']>[number]) {
  switch (attribute.__typename) {
    case 'ShopCartItem0DateAttribute':
      // A pass for one day begins and ends on it.
      return [...new Set(attribute.dates?.filter(Boolean).map(formatDateWithTimezone))].join(' - ')
    case 'ShopCartItem0PersonAttribute':
      return nameWithTitle(attribute)
    case 'ShopCartItem0KeycardAttribute':
      return (
        attribute.keycard &&
        t('Transactions - keycard order details - ticket', 'Keycard(s): {{keycardNumbers}}', {
          keycardNumbers: attribute.keycard,
        })
      )
    default:
      return undefined
  }
}

export const parseShopCartItemAddonsToValueLabelArray = (addons?: ShopCartItem['addons'] | null) =>
  (addons ?? [])
    .filter(addon => addon.__typename === 'ShopCartItem0NamePriceAddon')
    .map(({ name, price }) => ({ label: name, value: formatAmount(price.unit.currency, price.amount) }))

export function getOverlayMessageForPromoCodeAction(action?: 'APPLY' | 'REMOVE') {
  if (action === 'APPLY') return t('Universal Shop - apply promo code overlay', 'Verifying...')
  return action === 'REMOVE' ? t('Universal Shop - remove promo code overlay', 'Removing...') : undefined
}
