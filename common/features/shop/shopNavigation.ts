import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { LoginScreen } from 'common/features/login/entry/LoginScreen'
import { UniversalShopCart } from './cart/UniversalShopCart'
import { UniversalShopEditProduct } from './cart/UniversalShopEditProduct'
import { UniversalShopCatalog } from './catalog/landing/UniversalShopCatalog'
import { UniversalShopLanding } from './catalog/landing/UniversalShopLanding'
import { UniversalShopProducts } from './catalog/section/UniversalShopProducts'
import { UniversalShopCheckout } from './checkout/UniversalShopCheckout'
import { UniversalShopProductDetails } from './product/details/UniversalShopProductDetails'
import { UniversalShopWebView } from './webShop/UniversalShopWebView'

const LANDING = 'UniversalShop'

const universalShopScreens: RouteTable = {
  [LANDING]: { screen: UniversalShopLanding, path: '' },
  UniversalShopCatalog: { screen: UniversalShopCatalog, path: 'catalog' },
  UniversalShopProducts: { screen: UniversalShopProducts, path: 'catalog/:sectionId/:categoryId' },
  UniversalShopCart: { screen: UniversalShopCart, path: 'cart' },
  UniversalShopCheckout: { screen: UniversalShopCheckout, path: 'checkout' },
  UniversalShopProductDetails: { screen: UniversalShopProductDetails, path: 'product' },
  UniversalShopLogin: { screen: LoginScreen, path: 'login/:redirectAfterLogin' },
  UniversalShopWebView: { screen: UniversalShopWebView, path: 'webshop' },
  UniversalShopEditProduct: { screen: UniversalShopEditProduct, path: 'edit-product/:cartItemId' },
}

export const universalShopStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: universalShopScreens, initialRoute: LANDING })

export const universalShopPathConfig: { Shop: TabPathConfig } = {
  Shop: { path: 'shop', initialRouteName: LANDING, screens: universalShopScreens },
}
