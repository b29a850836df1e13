import { UniversalShopProductCartStore } from './cart/UniversalShopProductCartStore'
import { UniversalShopStore } from './catalog/UniversalShopStore'
import { UniversalShopCheckoutStore } from './checkout/UniversalShopCheckoutStore'
import { UniversalShopProductGuestStore } from './guests/UniversalShopProductGuestStore'
import { UniversalShopProductOfferStore } from './prices/UniversalShopProductOfferStore'
import { UniversalShopProductConfigStore } from './product/UniversalShopProductConfigStore'
import { UniversalShopProductContentStore } from './product/UniversalShopProductContentStore'
import type { ShopUserStore } from './ShopUserStore'
import { UniversalShopWebViewStore } from './webShop/UniversalShopWebViewStore'

export function createShopStores(userStore: ShopUserStore) {
  const contentStore = new UniversalShopProductContentStore()
  const guestStore = new UniversalShopProductGuestStore()
  const productConfigStore = new UniversalShopProductConfigStore(contentStore, guestStore)
  const cartStore = new UniversalShopProductCartStore(userStore)
  const checkoutStore = new UniversalShopCheckoutStore(userStore, cartStore)
  const webViewStore = new UniversalShopWebViewStore(userStore)
  const universalShopStore = new UniversalShopStore(contentStore, productConfigStore, cartStore)
  const productOfferStore = new UniversalShopProductOfferStore(productConfigStore, guestStore)

  // The configuration first: while it has items, new guests mean new prices.
  userStore.addClearUserDataStore(productConfigStore)
  userStore.addClearUserDataStore(guestStore)

  return {
    universalShopStore,
    contentStore,
    productConfigStore,
    productOfferStore,
    cartStore,
    guestStore,
    checkoutStore,
    webViewStore,
  }
}

export type UniversalShopStores = ReturnType<typeof createShopStores>
