import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { UniversalShop } from './screens/UniversalShop'

const LANDING = 'UniversalShop'

const shopScreens: RouteTable = { [LANDING]: { screen: UniversalShop, path: '' } }

export const universalShopStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: shopScreens, initialRoute: LANDING })

export const universalShopPathConfig: { Shop: TabPathConfig } = {
  Shop: { path: 'shop', initialRouteName: LANDING, screens: shopScreens },
}
