import { createStoreContext } from 'common/core/contexts/featureContexts'
import { userStore } from 'common/features/login/loginStores'
import { createShopStores, type UniversalShopStores } from './createShopStores'

export const { createProvider: createUniversalShopProvider, useStores: useUniversalShopContext } =
  createStoreContext<UniversalShopStores>()

export const UniversalShopProvider = createUniversalShopProvider(createShopStores(userStore))
