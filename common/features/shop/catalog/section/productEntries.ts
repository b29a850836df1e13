import type { ShopLayoutItemProductFragment } from 'common/backend/operations.generated'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import type { ShopImage } from '../../cards/UniversalShopImage'
import { pickFirstCurrencyUnitPrice, type ShopProductPrice } from '../../prices/ShopProductPrice'
import { plainUpid } from '../../product/ShopProduct'
import { openShopPage } from '../../webShop/openShopPage'

export type ShopLayoutProduct = ShopLayoutItemProductFragment

/** What a row or a card shows of a product, whether the app sells it or a page of the web shop. */
export interface ProductEntry {
  id: string
  title: string
  text: string
  image: ShopImage
  basePrice?: ShopProductPrice
  onPress: () => void
}

/** Leaves out kinds that the app does not know. */
export const toProductEntries = (products: ShopLayoutProduct[], categoryTitle?: string | null) =>
  products.flatMap((product): ProductEntry[] => {
    const { upid, title, shortDescription, image } = product
    // Variants share the product's id.
    const id = upid ? Object.values(plainUpid(upid)).join('/') : title
    const shared = { id, title, image }
    switch (product.__typename) {
      case 'ShopLayoutItemProductDetail0':
        return [
          {
            ...shared,
            text: shortDescription || title,
            basePrice: pickFirstCurrencyUnitPrice(product.basePrices),
            onPress: () =>
              navigateToUniversalShopScreen('UniversalShopProductDetails', {
                ...plainUpid(product.upid),
                categoryTitle,
              }),
          },
        ]
      case 'ShopLayoutItemProductLink0':
        return [{ ...shared, text: shortDescription ?? '', onPress: () => openShopPage(product.url) }]
      default:
        return []
    }
  })

/** In the order of the products, not of the ids. */
export const getCategoryProducts = (products: ShopLayoutProduct[], productIds: string[]) =>
  products.filter(({ upid }) => upid && productIds.includes(upid.productId))
