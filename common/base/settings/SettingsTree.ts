export type LanguageCode = 'en' | 'de'

export interface CognitoSettings {
  service: 'cognito'
  region: string
  userPoolId: string
  userPoolWebClientId: string
  /** Of the hosted sign-in pages. */
  domain: string
  supports: { apple: boolean; google: boolean }
  passwordlessCodeLength: number
}

export interface Settings {
  api: {
    url: string
    tenantId: string
  }
  /** Where the other services are reached. */
  addresses: Record<
    | 'cms'
    | 'cmsImages'
    | 'pictures'
    | 'pages'
    | 'maps'
    | 'mapMarkers'
    | 'timetable'
    | 'versionCheck'
    | 'trackingPlan',
    string
  >
  app: {
    buildType: 'beta' | 'release'
    /** "talvero", "lorvent" and "velunda" each have a few ways of their own in the shared product. */
    projectId: string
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
    /** Where guests can be picked up, and where the map for it starts when their position is unknown. */
    shuttle?: { area: GeoJSON.FeatureCollection; defaultCenter: [longitude: number, latitude: number] }
    keycard?: {
      /** Stands in the QR code of the resort's own keycards. */
      ticketShopHost: string
      /** By language. */
      swissPassTermsUrls: Record<string, string>
    }
    /** What the public timetable does not tell of a line: its colours, and that it costs no fare. */
    timetable?: {
      lines: { operator: string; number: string; color: string; textColor: string; free?: boolean }[]
    }
    shop?: { visibleItems?: number }
  }
  services: {
    auth: { service: 'kavu' } | CognitoSettings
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
