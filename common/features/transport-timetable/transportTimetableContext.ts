import { createStoreContext } from 'common/core/contexts/featureContexts'
import { type TimetableStore, timetableStore } from './timetableStore'

export const { createProvider: createTransportTimetableProvider, useStores: useTransportTimetableContext } =
  createStoreContext<{ timetableStore: TimetableStore }>()

export const TransportProvider = createTransportTimetableProvider({ timetableStore })
