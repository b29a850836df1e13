/*
 * Describes the screens of the shop once and derives three things from that table: the stack
 * navigator, the paths for links and the types of the route parameters. A screen that is added to
 * the table therefore turns up in all of them.
 */
import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'

/**
 * Key in the table and first route in both the navigator and the path config, which have to agree.
 */
const LANDING = 'UniversalShop'

const universalShopScreens = {
  [LANDING]: {
    // Required inside a function, so the module of a screen is loaded when the function is called
    // and not together with this table.
    screen: () => require('./catalog/landing/UniversalShopLanding').UniversalShopLanding,
    path: '',
  },
  UniversalShopCatalog: {
    screen: () => require('./catalog/landing/UniversalShopCatalog').UniversalShopCatalog,
    path: 'catalog',
  },
  UniversalShopProducts: {
    screen: () => require('./catalog/section/UniversalShopProducts').UniversalShopProducts,
    path: 'catalog/:sectionId/:categoryId',
  },
  UniversalShopCart: { screen: () => require('./cart/UniversalShopCart').UniversalShopCart, path: 'cart' },
  UniversalShopCheckout: {
    screen: () => require('./checkout/UniversalShopCheckout').UniversalShopCheckout,
    path: 'checkout',
  },
  UniversalShopProductDetails: {
    screen: () => require('./product/details/UniversalShopProductDetails').UniversalShopProductDetails,
    path: 'product',
  },
  UniversalShopLogin: {
    screen: () => require('common/features/login/entry/LoginScreen').LoginScreen,
    path: 'login/:redirectAfterLogin',
  },
  UniversalShopWebView: {
    screen: () => require('./webShop/UniversalShopWebView').UniversalShopWebView,
    path: 'webshop',
  },
  UniversalShopEditProduct: {
    screen: () => require('./cart/UniversalShopEditProduct').UniversalShopEditProduct,
    path: 'edit-product/:cartItemId',
  },
} satisfies RouteTable

/**
 * Makes a new navigator at each call.
 */
export const universalShopStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: universalShopScreens, initialRoute: LANDING })

/**
 * The paths of the screens lie below `shop`: the cart is at `shop/cart`, and the landing page with
 * its empty path at `shop` itself.
 */
export const universalShopPathConfig: { Shop: TabPathConfig } = {
  Shop: { path: 'shop', initialRouteName: LANDING, screens: universalShopScreens },
}

declare global {
  namespace ReactNavigation {
    // Merges the screens into React Navigation's global list, which gives `navigate` its checked
    // names and parameters. `satisfies` above keeps the exact keys and paths that this needs.
    interface RootParamList extends ScreensOf<typeof universalShopScreens> {}
  }
}
