import { createStoreContext } from 'common/core/contexts/featureContexts'
import { type TransportTimetableStore, timetableStore } from './timetableStore'

export const {
  Context: TransportTimetableContext,
  createProvider: createTransportTimetableProvider,
  useStores: useTransportTimetableContext,
} = createStoreContext<{ timetableStore: TransportTimetableStore }>()

export const TransportProvider = createTransportTimetableProvider({ timetableStore })
