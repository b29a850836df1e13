import { delay, withTimeout } from 'common/base/delay'
import { logError } from 'common/base/logger'
import * as Location from 'expo-location'
import { isOnGlobe } from './map/onGlobe'
import { createSharedSource, type Follow } from './sharedSource'

export interface Position {
  coords: {
    latitude: number
    longitude: number
    altitude: number | null
    accuracy: number | null
  }
  timestamp: number
}

export interface PositionOptions {
  timeout: number
  maximumAge: number
  enableHighAccuracy: boolean
}

export interface Geolocation {
  /** Rejects when no position is found in time. */
  getCurrentPosition(options: PositionOptions): Promise<Position>
  /** Where the guest is, again and again; nothing once the phone may not tell it any more. Never asks for anything. */
  followPosition: Follow<Position>
  /** Where the phone points, in degrees from north. */
  followHeading: Follow<number>
}

/** Older places are remembered from the last time that somebody asked. */
const LONGEST_MEMORY = 60_000
/** The approximate place, which is all that some guests allow, is found anew only a few times an hour. */
const LONGEST_ROUGH_MEMORY = 20 * 60_000
const CHECK_INTERVAL = 3000
/** The compass trembles. */
const LEAST_TURN = 5

// Each place counts, however near: the first one may be a remembered one.
const WATCH_OPTIONS: Location.LocationOptions = {
  accuracy: Location.Accuracy.Highest,
  timeInterval: 1000,
  distanceInterval: 0,
  mayShowUserSettingsDialog: false,
}

/** An iPhone marks by a negative accuracy that the place means nothing. */
const isPlace = ({ coords }: Position) =>
  Number.isFinite(coords?.latitude) &&
  isOnGlobe([coords.longitude, coords.latitude]) &&
  (coords.accuracy ?? 0) >= 0

async function findPosition({ maximumAge, enableHighAccuracy }: PositionOptions): Promise<Position> {
  const known = await Location.getLastKnownPositionAsync({ maxAge: maximumAge })
  if (known && isPlace(known)) return known
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced
  // Declining the system's dialog resumes the app, which would ask for its position again, for ever.
  const found = await Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
  if (!isPlace(found)) throw new Error('The phone has told half a position')
  return found
}

/**
 * Positions that are switched off end an iPhone's reports for good, and Android's without a word. So it looks itself
 * whether they may come, and begins anew when they can.
 */
function watchPosition(tell: (position?: Position) => void) {
  let isOver = false
  let hasEnded = false
  let subscription: Location.LocationSubscription | undefined
  let lastTime = Number.POSITIVE_INFINITY
  let longestMemory = LONGEST_MEMORY

  function hear(position: Position) {
    // By a clock that goes ahead all positions are old. The one that follows another is new all the same.
    const isNew = Date.now() - position.timestamp < longestMemory || position.timestamp > lastTime
    lastTime = position.timestamp
    if (isNew && isPlace(position)) tell(position)
  }
  function stop() {
    subscription?.remove()
    subscription = undefined
  }
  async function check() {
    const { granted, android, ios } = await Location.getForegroundPermissionsAsync()
    const isRough = android?.accuracy === 'coarse' || ios?.accuracy === 'reduced'
    longestMemory = isRough ? LONGEST_ROUGH_MEMORY : LONGEST_MEMORY
    const mayTell = granted && (await Location.hasServicesEnabledAsync())
    if (!mayTell) tell()
    if (!mayTell || hasEnded) stop()
    hasEnded = false
    if (!mayTell) return
    subscription ??= await Location.watchPositionAsync(WATCH_OPTIONS, hear, () => {
      hasEnded = true
    })
  }
  async function keepWatching() {
    while (!isOver) {
      await check().catch(logError)
      if (!isOver) await delay(CHECK_INTERVAL)
    }
    stop()
  }
  keepWatching()
  return () => {
    isOver = true
    stop()
  }
}

function watchHeading(tell: (heading: number) => void) {
  let last = Number.NaN
  const watching = Location.watchHeadingAsync(({ trueHeading, magHeading }) => {
    // The true one needs a position; until then it is negative.
    const heading = trueHeading < 0 ? magHeading : trueHeading
    const turn = Math.abs(heading - last)
    // From 359 to 1 degree it is a small one.
    if (Math.min(turn, 360 - turn) < LEAST_TURN) return
    last = heading
    tell(heading)
  }).catch(logError)
  return () => {
    watching.then(subscription => subscription?.remove())
  }
}

export const geolocation: Geolocation = {
  getCurrentPosition: options => withTimeout(findPosition(options), options.timeout),
  followPosition: createSharedSource(watchPosition),
  followHeading: createSharedSource(watchHeading),
}
