import { awaitNextLaunch } from 'common/platform/links/links'
import { type ComponentType, useEffect, useState } from 'react'
import { Appearance, AppRegistry } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context'
// Keeps the splash screen up, from here on.
import './splashScreen'
import { windowInsets } from './windowInsets'

let RegisteredApp: ComponentType = () => null

export function registerApp(name: string, App: ComponentType) {
  // There is one theme: in a phone's dark mode the platform would write white on our white.
  Appearance.setColorScheme('light')
  RegisteredApp = function Window() {
    useEffect(() => awaitNextLaunch, [])
    return <App />
  }
  AppRegistry.registerComponent(name, () => RegisteredApp)
}

/**
 * `start` loads the app, which reads its sizes as it is loaded, and registers it. Android may run this before it has
 * laid out its window; then the app is loaded after that.
 */
export function startMeasured(name: string, start: () => void) {
  if (initialWindowMetrics) return start()
  AppRegistry.registerComponent(name, () => () => (
    <SafeAreaProvider>
      <MeasuredApp start={start} />
    </SafeAreaProvider>
  ))
}

function MeasuredApp({ start }: { start: () => void }) {
  const insets = useSafeAreaInsets()
  useState(() => {
    Object.assign(windowInsets, insets)
    start()
  })
  return <RegisteredApp />
}
