import { createStoreContext } from 'common/core/contexts/featureContexts'
import { userStore } from 'common/features/login/loginStores'
import { type TransportTimetableStore, timetableStore } from './timetableStore'

export const {
  Context: TransportTimetableContext,
  createProvider: createTransportTimetableProvider,
  useStores: useTransportTimetableContext,
} = createStoreContext<{ timetableStore: TransportTimetableStore }>()

userStore.addClearUserDataStore({
  clearUserData() {
    // A sign-in that fails empties the stores, too. Whoever tries it keeps what they have looked up.
    if (userStore.userId) timetableStore.clearUserData()
  },
})

export const TransportProvider = createTransportTimetableProvider({ timetableStore })
