import type { Geolocation, Position } from './geolocation'
import { playableByConsole } from './windowDevice'

// `window.device.setPosition(46.49, 9.84)` puts the guest there until the tab is closed.
const PLAYED = 'device-position'

playableByConsole({
  setPosition: (latitude: number, longitude: number) =>
    sessionStorage.setItem(PLAYED, JSON.stringify({ latitude, longitude, altitude: null, accuracy: 10 })),
})

export const geolocation: Geolocation = {
  getCurrentPosition: options =>
    new Promise<Position>((resolve, reject) => {
      const played = sessionStorage.getItem(PLAYED)
      if (played) resolve({ coords: JSON.parse(played), timestamp: Date.now() })
      else navigator.geolocation.getCurrentPosition(position => resolve(position), reject, options)
    }),
}
