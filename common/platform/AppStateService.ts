import { AppState } from 'react-native'
import { platformName } from './device'

type Listener = () => void

/** Tells when the app comes back from the background. */
class AppStateServiceClass {
  private listeners = new Set<Listener>()
  private hasLeft = false
  private questions = 0

  constructor() {
    AppState.addEventListener('change', state => {
      // An iPhone is only "inactive" under a dialog of the system or the Control Centre.
      if (state === 'background') this.hasLeft = this.questions === 0 || platformName === 'ios'
      if (state !== 'active' || !this.hasLeft) return
      this.hasLeft = false
      for (const listener of [...this.listeners]) listener()
    })
  }

  /** For what the system asks the guest on behalf of the app. Android puts the app into the background for it. */
  async whileAsking<Answer>(ask: () => Promise<Answer>) {
    this.questions++
    try {
      return await ask()
    } finally {
      this.questions--
    }
  }

  addOnResumeListener(listener: Listener) {
    this.listeners.add(listener)
  }

  removeOnResumeListener(listener: Listener) {
    this.listeners.delete(listener)
  }
}

export const AppStateService = new AppStateServiceClass()
