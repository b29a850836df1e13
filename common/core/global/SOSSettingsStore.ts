/*
 * Holds the emergency numbers, the rescue area and the opening hours, and decides which number is
 * dialed. The numbers start from the app's settings, and a load from the CMS replaces those it has
 * an answer for. An alert with a position combines the caller's word on being inside the area with
 * the hours at the clock's reference time, dials, and then hands the details to a callback. A
 * failed load leaves the values as they were, so alerts go on using them.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import type { OpenTimes } from 'common/core/openingHours/OpenTimes'
import { getPOIStatusDetailsFromOpenTimes, isPOIOpen } from 'common/core/openingHours/openingHours'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { callPhone } from 'common/platform/links/phone'
import { observable, observableRef, runInAction } from 'mobx'
import type { TimeStore } from './TimeStore'

interface SOSSettings {
  rescueArea?: string | null
  countrySOSPhoneNumber?: string | number | null
  regionSOSPhoneNumber?: string | number | null
  openTimes?: OpenTimes | null
}

interface LocationAlert {
  isInside: boolean
  isOpen: boolean
  position: { latitude: number; longitude: number; altitude: number; accuracy: number | null }
}

const getSOSSettings = () =>
  sanityApiClient.fetch<SOSSettings>(
    '*[_type == "settingsSOS"][0]{rescueArea, countrySOSPhoneNumber, regionSOSPhoneNumber, openTimes}',
    {},
  )

/** Whom a guest in need reaches. */
export class SOSSettingsStore implements PersistableStore {
  /**
   * Must stay above the fields that read it, since initialisers run from top to bottom. With the
   * feature off it is undefined, and the numbers start empty.
   */
  private settings = settings.features.sos.enabled ? settings.features.sos : undefined
  @observable accessor regionSOSPhoneNumber = this.settings?.regionFallbackPhoneNumber ?? ''
  @observable accessor countrySOSPhoneNumber = this.settings?.countryFallbackPhoneNumber ?? ''
  /** Where the regional rescue service goes, as GeoJSON. */
  @observableRef accessor rescueArea: GeoJSON.FeatureCollection | null = null
  @observableRef accessor openTimes: OpenTimes | null = null
  @observable accessor loadingContent = false
  @observable accessor rehydrated = false
  persistenceKey = 'SOSSettingsStore'
  persistenceVersion = 2
  enabled = settings.features.sos.enabled
  /** Dial at once instead of showing the guest's position first. */
  disableCallModal = this.settings?.disableCallModal ?? false

  constructor(
    private timeStore: TimeStore,
    private onSubmitLocationAlert: (alert: LocationAlert) => void = () => {},
  ) {}

  async loadContent() {
    this.loadingContent = true
    try {
      const content = await getSOSSettings()
      // Parsed before anything is assigned: text that is no valid JSON throws here, and the
      // numbers and hours stay as they were.
      const rescueArea = content.rescueArea ? JSON.parse(content.rescueArea) : null
      runInAction(() => {
        this.rescueArea = rescueArea
        // Editors may do without a regional number, but never leave the guest without any.
        this.countrySOSPhoneNumber = String(content.countrySOSPhoneNumber || this.countrySOSPhoneNumber)
        // Unlike the national number, an empty string is taken over here and clears the regional
        // one; only null or undefined keeps the old value. The number 1414 becomes '1414'.
        this.regionSOSPhoneNumber = String(content.regionSOSPhoneNumber ?? this.regionSOSPhoneNumber)
        this.openTimes = content.openTimes ?? null
      })
    } catch (error) {
      logError(error)
    } finally {
      this.loadingContent = false
    }
  }

  /** The regional service helps in its own area while it is open; the national number always does. */
  submitLocationAlert(
    latitude: number,
    longitude: number,
    altitude: number,
    accuracy: number | null,
    isInside = false,
  ) {
    const isOpen = this.isRegionOpen()
    // Inside, open, with '1414' and '144': 1414 is dialed. If one of the three conditions fails,
    // an empty regional number included, it is 144.
    this.call((isInside && isOpen && this.regionSOSPhoneNumber) || this.countrySOSPhoneNumber)
    this.onSubmitLocationAlert({ isInside, isOpen, position: { latitude, longitude, altitude, accuracy } })
  }

  /** Whatever is wrong with the hours, somebody is called. */
  private isRegionOpen() {
    try {
      // With the clock at 10:04 the hours are judged as of 10:00, because the reference time is
      // rounded down to five minutes.
      return isPOIOpen(
        getPOIStatusDetailsFromOpenTimes(this.openTimes, this.timeStore.referenceDateTimeAsMoment),
      )
    } catch (error) {
      logError(error)
      return false
    }
  }

  submitAlert() {
    this.call(this.countrySOSPhoneNumber)
  }

  call(phoneNumber: string) {
    callPhone(phoneNumber)
  }

  getPersistedValues() {
    return {
      rescueArea: this.rescueArea,
      countrySOSPhoneNumber: this.countrySOSPhoneNumber,
      regionSOSPhoneNumber: this.regionSOSPhoneNumber,
      openTimes: this.openTimes,
    }
  }
}
