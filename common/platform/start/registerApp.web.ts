import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { enableScreens } from 'react-native-screens'

// Screens that are covered take neither keys nor the attention of screen readers.
enableScreens()

export function registerApp(name: string, App: ComponentType) {
  AppRegistry.registerComponent(name, () => App)
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}
