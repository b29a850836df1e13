import type { ComponentType } from 'react'
import { AppRegistry, InteractionManager } from 'react-native'
import { enableScreens } from 'react-native-screens'
// What phones do by themselves for a finger and a keyboard.
import './dragSideways'
import './keepScreensInPlace'
import './keepCaret'
import './pressBySpace'

// Screens that are covered take neither keys nor the attention of screen readers.
enableScreens()

// Long lists would otherwise draw their next rows only once the browser is idle, which a busy one may never be.
InteractionManager.setDeadline(50)

export function registerApp(name: string, App: ComponentType) {
  AppRegistry.registerComponent(name, () => App)
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}

/** A browser has its sizes from the start. */
export const startMeasured = (_name: string, start: () => void) => start()
