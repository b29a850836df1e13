import type { ComponentType } from 'react'
import { Appearance, AppRegistry } from 'react-native'

export function registerApp(name: string, App: ComponentType) {
  // There is one theme: in a phone's dark mode the platform would write white on our white.
  Appearance.setColorScheme('light')
  AppRegistry.registerComponent(name, () => App)
}
