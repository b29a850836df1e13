/*
 * Sends the events of the shop through `AvoKavu`. Products come in two shapes, a universal shop id
 * and a product with a slug, and both are brought into the same product event. The functions keep
 * no state.
 */
import { AvoKavu } from './AvoKavu'
import { StoreId } from './planValues'

/**
 * The constant has the literal type `'shop'`, so comparing with it also narrows a plain string to
 * that text.
 */
export const UniversalShopStoreId = 'shop'

export const trackShopLandingView = () => AvoKavu.shopLandingPageViewed({ storeId: StoreId.SHOP })
export const trackShopCartViewed = () => AvoKavu.shopCartViewed()
export const trackShopCheckoutPageView = () => AvoKavu.shopCheckoutPageViewed()
export const trackShopFavoritesPageViewed = () => AvoKavu.shopFavoritesPageViewed()

/**
 * The subset becomes the only shop category, and the catalog serves as the analytics category.
 */
export const trackUniversalShopProductView = (upid: Record<'catalogId' | 'productId' | 'subsetId', string>) =>
  AvoKavu.shopProductViewed({
    productId: upid.productId,
    shopCategories: [upid.subsetId],
    analyticsCategory: upid.catalogId,
  })

export function trackShopCategoryPageViewed(analyticsCategory: string, storeId: string) {
  // Category pages of other stores are not reported.
  if (storeId === UniversalShopStoreId) AvoKavu.shopCategoryPageViewed({ analyticsCategory, storeId })
}

interface SluggedProduct {
  slug: string
  categories: { id: string }[]
  analyticsCategory?: string | null
}

/**
 * The slug takes the place of the product id. Without a product nothing is sent.
 */
export function trackSwellShopProductView(product?: SluggedProduct | null) {
  if (!product) return
  AvoKavu.shopProductViewed({
    productId: product.slug,
    shopCategories: product.categories.map(({ id }) => id),
    analyticsCategory: product.analyticsCategory ?? '',
  })
}

/**
 * `userId` comes last here but first in `trackFavoritesAdded`. As the ids are all plain strings,
 * the compiler does not notice a swap.
 */
export const trackProductToCartAdded = (
  productId: string,
  shopCategories: string[],
  itemsInShopCart: number,
  userId: string,
) =>
  AvoKavu.shopProductToCartAdded({
    userId_: userId,
    productId,
    shopCategories,
    itemsInShopCart,
    providerId: null,
    analyticsCategory: 'all',
  })

export const trackFavoritesAdded = (userId: string, myShopFavorites: string[], productId: string) =>
  AvoKavu.shopFavoritesAdded({ userId_: userId, myShopFavorites, productId })
