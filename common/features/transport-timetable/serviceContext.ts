/*
 * Puts one timetable service, made when this module loads, into a context: ServiceProvider
 * supplies it and components read it through useServiceContext.
 */
import { createStoreContext } from 'common/core/contexts/featureContexts'
import { PublicTransportService } from './service/PublicTransportService'

/** Outside services that screens ask themselves. */
export const { createProvider: createServiceProvider, useStores: useServiceContext } = createStoreContext<{
  publicTransportService: PublicTransportService
}>()

export const ServiceProvider = createServiceProvider({ publicTransportService: new PublicTransportService() })
