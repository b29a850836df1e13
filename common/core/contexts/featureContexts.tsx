import { setNavigatorExploreStoreRef } from 'common/core/navigation/NavigationService'
import { initStores } from 'common/core/stores/hydration'
import { type ComponentType, createContext, type ReactNode, useContext } from 'react'
import { setFormProfileStoreRef } from './formProfileStoreRef'

/**
 * The stores of a feature as screens find them. Each feature says what it offers:
 *
 *     declare module 'common/core/contexts/featureContexts' {
 *       interface ExploreStores { favoritesStore: FavoritesStore }
 *     }
 */
export interface GlobalStores {}
export interface ProfileStores {}
export interface LoginStores {}
export interface ExploreStores {}
export interface LiveStores {}

export type Provider = ComponentType<{ children: ReactNode }>

/** Outside its provider the accessor gives an empty record. */
export function createStoreContext<Stores extends object>(beforeChildren?: (stores: Stores) => void) {
  const Context = createContext({} as Stores)

  const createProvider = (storeMap: Stores): Provider =>
    // biome-ignore lint/correctness/noComponentHookFactories: called once, when the app's stores are made
    function StoreProvider({ children }) {
      const [stores, isReady] = initStores(storeMap)
      beforeChildren?.(stores)
      return isReady ? <Context.Provider value={stores}>{children}</Context.Provider> : null
    }

  return { Context, createProvider, useStores: () => useContext(Context) }
}

export const {
  Context: GlobalContext,
  createProvider: createGlobalProvider,
  useStores: useGlobalContext,
} = createStoreContext<GlobalStores>()

export const { createProvider: createProfileProvider, useStores: useProfileContext } =
  createStoreContext<ProfileStores>(({ profileStore }) => setFormProfileStoreRef(profileStore))

export const { createProvider: createLoginProvider, useStores: useLoginContext } =
  createStoreContext<LoginStores>()

export const {
  Context: ExploreContext,
  createProvider: createExploreProvider,
  useStores: useExploreContext,
} = createStoreContext<ExploreStores>(({ exploreStore }) => setNavigatorExploreStoreRef(exploreStore))

export const {
  Context: LiveContext,
  createProvider: createLiveProvider,
  useStores: useLiveContext,
} = createStoreContext<LiveStores>()
