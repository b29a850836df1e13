/*
 * Gives the tabs their labels and icons; Webshop and Shop share one object, so they cannot drift
 * apart.
 */
import type { TabMap } from 'common/core/navigation/tabMap'

const shop: TabMap[string] = { text: { en: 'Shop', de: 'Shop' }, icon: 'shopping-cart-closed' }

export const TalveroTabMap: TabMap = {
  Explore: { text: { en: 'For you', de: 'Für Dich' }, icon: 'talvero-t-logo-small' },
  Live: { text: { en: 'Live', de: 'Live' }, icon: 'mountains-star' },
  Webshop: shop,
  Shop: shop,
}
