import { delay } from 'common/base/delay'
import type { Geolocation, Position } from './geolocation'
import { permissions } from './permissions'
import { createSharedSource } from './sharedSource'
import { playableByConsole } from './windowDevice'

// `window.device.setPosition(46.49, 9.84)` puts the guest there until the tab is closed, `window.device.setHeading(90)`
// turns them to the east while a map shows them.
const PLAYED = 'device-position'
const INTERVAL = 1000

playableByConsole({
  setPosition: (latitude: number, longitude: number) =>
    sessionStorage.setItem(PLAYED, JSON.stringify({ latitude, longitude, altitude: null, accuracy: 10 })),
  setHeading: (degrees: number) => tellHeading(degrees),
})

let tellHeading = (_degrees: number) => {}

const getCurrentPosition: Geolocation['getCurrentPosition'] = options =>
  new Promise<Position>((resolve, reject) => {
    const played = sessionStorage.getItem(PLAYED)
    if (played) resolve({ coords: JSON.parse(played), timestamp: Date.now() })
    else navigator.geolocation.getCurrentPosition(position => resolve(position), reject, options)
  })

/** Asks again and again, so that a position played from the console is followed like a real one. */
function watchPosition(tell: (position?: Position) => void) {
  const options = { timeout: 10_000, maximumAge: INTERVAL, enableHighAccuracy: true }
  let isOver = false
  async function keepWatching() {
    while (!isOver) {
      const mayTell = (await permissions.check('location')) === 'granted'
      const position = mayTell ? await getCurrentPosition(options).catch(() => undefined) : undefined
      if (isOver) return
      tell(position)
      await delay(INTERVAL)
    }
  }
  keepWatching()
  return () => {
    isOver = true
  }
}

export const geolocation: Geolocation = {
  getCurrentPosition,
  followPosition: createSharedSource(watchPosition),
  followHeading: createSharedSource(tell => {
    tellHeading = tell
    return () => {}
  }),
}
