import { createStoreContext } from 'common/core/contexts/featureContexts'

export interface UniversalShopStores {}

export const { createProvider: createUniversalShopProvider, useStores: useUniversalShopContext } =
  createStoreContext<UniversalShopStores>()

export const UniversalShopProvider = createUniversalShopProvider({})
