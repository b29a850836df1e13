import { createStoreContext } from 'common/core/contexts/featureContexts'

/** Outside services that screens ask themselves. */
export interface Services {}

export const { createProvider: createServiceProvider, useStores: useServiceContext } =
  createStoreContext<Services>()

export const ServiceProvider = createServiceProvider({})
