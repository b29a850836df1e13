/*
 * Creates global stores, or takes over those that their own modules create, and gathers them in
 * one object whose type is merged into the context's GlobalStores.
 */
import { appUpdateStore } from './AppUpdateStore'
import { LocationStore } from './LocationStore'
import { QuickAccessHeaderStore } from './QuickAccessHeaderStore'
import { settingsStore } from './SettingsStore'
import { SOSSettingsStore } from './SOSSettingsStore'
import { staticContentStore } from './StaticContentStore'
import { TimeStore } from './TimeStore'

export const locationStore = new LocationStore()
export const timeStore = new TimeStore()
export const quickAccessHeaderStore = new QuickAccessHeaderStore()
/**
 * Needs timeStore to exist already, and judges opening hours by that same clock.
 */
export const sosSettingsStore = new SOSSettingsStore(timeStore)

/** For the global provider, together with what features and the edition add. */
export const globalStores = {
  locationStore,
  settingsStore,
  timeStore,
  quickAccessHeaderStore,
  sosSettingsStore,
  staticContentStore,
  appUpdateStore,
}

type CoreStores = typeof globalStores

/**
 * Declaration merging: a store added to the object above is typed in the context without further
 * work.
 */
declare module 'common/core/contexts/featureContexts' {
  interface GlobalStores extends CoreStores {}
}
