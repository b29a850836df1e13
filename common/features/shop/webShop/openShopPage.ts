import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import type { ShopUrl } from './UniversalShopWebViewStore'

/** The address travels as a record, which no link from outside can bring: only those get the guest's signature. */
export const openShopPage = (url: string | ShopUrl) =>
  navigateToUniversalShopScreen('UniversalShopWebView', {
    url: typeof url === 'string' ? { __typename: 'ShopUnsignedUrl0', url } : url,
  })
