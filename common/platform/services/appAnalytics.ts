import { getAnalytics, logEvent, setUserProperty } from '@react-native-firebase/analytics'
import { getApps } from '@react-native-firebase/app'
import { logError } from 'common/base/logger'
import { hasServiceKey } from './hasServiceKey'

/** The service that shows how the app does in the stores and on the devices. */
export interface AppAnalytics {
  logEvent(name: string, parameters: Record<string, unknown>): void
  logScreenView(name: string, screenClass: string): void
  /** Stays with the device until it is taken back by null. */
  setUserProperty(name: string, value: string | null): void
}

// The key is part of the native project, not of the settings.
const [app] = getApps()
const analytics = hasServiceKey('App analytics', app?.options.apiKey ?? '') ? getAnalytics() : undefined

export const appAnalytics: AppAnalytics = {
  logEvent: (name, parameters) => analytics && logEvent(analytics, name, parameters),
  logScreenView: (name, screenClass) =>
    analytics && logEvent(analytics, 'screen_view', { screen_name: name, screen_class: screenClass }),
  setUserProperty: (name, value) => analytics && setUserProperty(analytics, name, value).catch(logError),
}
