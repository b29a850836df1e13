import { withTimeout } from 'common/base/delay'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { geolocation, type Position, type PositionOptions } from 'common/platform/geolocation'
import type { MapCamera } from 'common/platform/map/mapCamera'
import { observable, observableRef } from 'mobx'
import { checkLocationPermission } from './permissionFunctions'

/** A phone that has not looked for its position lately needs seconds. */
export const LONGEST_SEARCH = 15_000
/** Whoever cannot be found may still be where they were, but not for long. */
export const LONGEST_STAY = 10 * 60_000

export class LocationStore implements PersistableStore {
  /** Null while nobody knows where the guest is. */
  @observable accessor location: Position['coords'] | null = null
  /** Milliseconds since the epoch. */
  @observable accessor lastUpdate = 0
  @observable accessor updatingLocation = false
  @observable accessor locationUpdateFailed = false
  @observableRef accessor mapboxCameraRef: MapCamera | null = null
  @observable accessor rehydrated = false
  persistenceKey = 'LocationStore'

  /** Keeps nobody waiting longer than the timeout. A position that is found later is kept all the same. */
  async updateLocation(timeout = 1000, maximumAge = 60_000, enableHighAccuracy = false) {
    this.locationUpdateFailed = false
    this.updatingLocation = true
    const search = geolocation
      .getCurrentPosition({ timeout: LONGEST_SEARCH, maximumAge, enableHighAccuracy })
      .then(
        position => this.setLocationFromMapbox(position),
        error => {
          this.forgetOldPlace()
          throw error
        },
      )
    try {
      await withTimeout(search, timeout)
      return this.location
    } catch {
      this.locationUpdateFailed = true
      return null
    } finally {
      this.updatingLocation = false
    }
  }

  /** Never asks the guest for anything. */
  async updateLocationSilently({ timeout, maximumAge, enableHighAccuracy }: Partial<PositionOptions> = {}) {
    if ((await checkLocationPermission()) !== 'granted') {
      this.location = null
      return null
    }
    return this.updateLocation(timeout, maximumAge, enableHighAccuracy)
  }

  async getLastLocation(timeout?: number) {
    return this.location ?? this.updateLocation(timeout)
  }

  setLocationFromMapbox({ coords, timestamp = Date.now() }: Pick<Position, 'coords'> & Partial<Position>) {
    this.location = coords
    this.lastUpdate = timestamp
  }

  setMapboxCameraRef(camera: MapCamera | null) {
    this.mapboxCameraRef = camera
  }

  private forgetOldPlace() {
    if (Date.now() - this.lastUpdate > LONGEST_STAY) this.location = null
  }

  /** Distances from where the guest was last time would be wrong. */
  afterRehydrate() {
    this.forgetOldPlace()
  }

  getPersistedValues() {
    return { location: this.location, lastUpdate: this.lastUpdate }
  }
}
