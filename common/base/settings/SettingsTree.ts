export type LanguageCode = 'en' | 'de'

export interface Settings {
  api: {
    url: string
    tenantId: string
  }
  /** Where the other services are reached. */
  addresses: Record<
    'cms' | 'cmsImages' | 'pictures' | 'maps' | 'mapMarkers' | 'timetable' | 'versionCheck' | 'trackingPlan',
    string
  >
  app: {
    buildType: 'beta' | 'release'
    projectId: 'talvero' | 'lorvent' | 'velunda'
    displayName: string
    iosPackageId: string
    androidPackageId: string
    trackingIDFAEnabled: boolean
    iosAppStoreId: string
    urlScheme: string
    timezone: string
    /** When its clocks change, in the packed form of the date library. */
    timezoneRules: string
    ios: { targetedDeviceFamily: string }
    isKavuApp: boolean
  }
  features: {
    sos: {
      enabled: boolean
      regionFallbackPhoneNumber?: string
      countryFallbackPhoneNumber?: string
      disableCallModal?: boolean
    }
    accessibility: { fontScaling: boolean }
    shop?: { visibleItems?: number }
  }
  services: {
    auth: { service: 'kavu' | 'cognito' }
    sanity: { projectId: string; dataset: string }
    mapbox: {
      publicAccessToken: string
      defaultConfig: {
        centerCoordinate: [longitude: number, latitude: number]
        zoomLevel: number
        /** Kilometres from the centre within which a guest counts as being in the region. */
        inRegionDistance: number
        username: string
        styleId: string
        styleUrl: string
      }
    }
    avo: { enabled: boolean; isProd?: boolean }
    branch: { appLink: string; alternateAppLink: string; key: string }
    locize: {
      projectId: string
      namespace: string
      supportedLanguages: LanguageCode[]
      defaultLanguage: LanguageCode
    }
    firebase: { fcmSenderId: string }
    segment: { writeKey: string }
    braze: { iosKey: string; androidKey: string; endpoint: string }
    contentSync: { type: 'kavu' }
    appUpgradeDev: { environment: string; apiKey: string }
  }
  LEGACY_PART: Record<string, never>
}

type Override<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [Key in keyof T]?: Override<T[Key]> }
    : T

export type SettingsOverride = Override<Settings>
