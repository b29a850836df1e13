import { AppState } from 'react-native'

type Listener = () => void

/** Tells when the app comes back from the background. */
class AppStateServiceClass {
  private listeners = new Set<Listener>()
  private wasActive = true

  constructor() {
    AppState.addEventListener('change', state => {
      const isActive = state === 'active'
      const hasReturned = isActive && !this.wasActive
      this.wasActive = isActive
      if (hasReturned) for (const listener of [...this.listeners]) listener()
    })
  }

  addOnResumeListener(listener: Listener) {
    this.listeners.add(listener)
  }

  removeOnResumeListener(listener: Listener) {
    this.listeners.delete(listener)
  }
}

export const AppStateService = new AppStateServiceClass()
