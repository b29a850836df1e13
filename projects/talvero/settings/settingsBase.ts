/*
 * Describes the beta build in full and serves as the ground on which the bundles are laid, so what
 * a release does not override, such as the API address or the languages, is the same in both.
 * Values are settled once, when the module is loaded: an environment variable wins, and otherwise
 * a fallback is used, for many addresses a path below servicesUrl. The fallback steps in only for
 * a variable that is not set; an empty string is kept. Write each variable out as
 * process.env.EXPO_PUBLIC_…, because Expo replaces that text while bundling and misses a computed
 * name.
 */
import type { Settings } from 'common/base/settings/SettingsTree'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { ruvoShuttleAreaFeatureCollection } from './shuttleArea'
import { timezoneRules } from './timezoneRules.generated'

const mapAccount = {
  username: process.env.EXPO_PUBLIC_MAPBOX_ACCOUNT ?? 'talvero',
  styleId: process.env.EXPO_PUBLIC_MAPBOX_STYLE ?? 'talvero-outdoor',
}

// Keys come from the build's environment. The values beside them have the right form and open nothing.
export const settingsBase: Settings = {
  api: {
    url: process.env.EXPO_PUBLIC_API_URL ?? `${servicesUrl}/graphql`,
    tenantId: 'vbkr',
  },
  addresses: {
    cms: process.env.EXPO_PUBLIC_SANITY_URL ?? `${servicesUrl}/cms`,
    cmsImages: process.env.EXPO_PUBLIC_SANITY_IMAGES_URL ?? `${servicesUrl}/images`,
    pictures: process.env.EXPO_PUBLIC_PICTURES_URL ?? servicesUrl,
    pages: process.env.EXPO_PUBLIC_PAGES_URL ?? `${servicesUrl}/pages`,
    maps: process.env.EXPO_PUBLIC_MAP_URL ?? `${servicesUrl}/map`,
    mapMarkers: process.env.EXPO_PUBLIC_MAP_MARKERS_URL ?? `${servicesUrl}/images/markers`,
    timetable: process.env.EXPO_PUBLIC_TIMETABLE_URL ?? `${servicesUrl}/timetable`,
    versionCheck: process.env.EXPO_PUBLIC_VERSION_CHECK_URL ?? `${servicesUrl}/versions`,
    trackingPlan: process.env.EXPO_PUBLIC_TRACKING_PLAN_URL ?? `${servicesUrl}/events/tracking-plan`,
  },
  app: {
    buildType: 'beta',
    projectId: 'talvero',
    displayName: 'Talvero β',
    iosPackageId: 'example.talvero.app.beta',
    androidPackageId: 'example.talvero.app.beta',
    trackingIDFAEnabled: false,
    iosAppStoreId: '1000000000',
    urlScheme: 'talverobeta',
    timezone: 'Europe/Zurich',
    timezoneRules,
    ios: { targetedDeviceFamily: '1' },
    isKavuApp: true,
  },
  features: {
    // The modal promises that the position is sent: switch this on only once the SOS store has a callback that does.
    sos: { enabled: false },
    accessibility: { fontScaling: true },
    timetable: {
      lines: [
        { operator: 'Valley Railway', number: '1', color: '#C62828', textColor: '#FFFFFF' },
        { operator: 'Valley Railway', number: '4', color: '#C62828', textColor: '#FFFFFF' },
        { operator: 'Talvero Bus', number: '2', color: '#0F4C5C', textColor: '#FFFFFF' },
        { operator: 'Talvero Bus', number: '9', color: '#B25600', textColor: '#FFFFFF', free: true },
      ],
    },
    keycard: {
      ticketShopHost: 'tickets.ruvo.example',
      swissPassTermsUrls: {
        en: 'https://files.talvero.example/SwisspassPlus_Disclaimer_en.pdf',
        de: 'https://files.talvero.example/SwisspassPlus_Disclaimer_de.pdf',
      },
    },
    shuttle: { area: ruvoShuttleAreaFeatureCollection, defaultCenter: [9.8362, 46.4915] },
  },
  services: {
    auth: { service: 'kavu' },
    sanity: { projectId: process.env.EXPO_PUBLIC_SANITY_PROJECT_ID ?? 'talvero0', dataset: 'development' },
    mapbox: {
      publicAccessToken: process.env.EXPO_PUBLIC_MAPBOX_TOKEN ?? `pk.${'0'.repeat(64)}.${'0'.repeat(22)}`,
      defaultConfig: {
        centerCoordinate: [9.8355, 46.4908],
        zoomLevel: 11.20314501941091,
        inRegionDistance: 40,
        ...mapAccount,
        styleUrl: `mapbox://styles/${mapAccount.username}/${mapAccount.styleId}`,
      },
    },
    avo: { enabled: true },
    branch: {
      appLink: process.env.EXPO_PUBLIC_LINK_HOST ?? 'talvero.test-app.example',
      alternateAppLink: process.env.EXPO_PUBLIC_ALTERNATE_LINK_HOST ?? 'talvero-alternate.test-app.example',
      key: process.env.EXPO_PUBLIC_BRANCH_KEY ?? `key_test_${'0'.repeat(32)}`,
    },
    locize: {
      projectId: '00000000-0000-4000-8000-000000000000',
      namespace: 'app',
      supportedLanguages: ['en', 'de'],
      defaultLanguage: 'en',
    },
    firebase: { fcmSenderId: process.env.EXPO_PUBLIC_PUSH_SENDER_ID ?? '000000000000' },
    segment: { writeKey: process.env.EXPO_PUBLIC_SEGMENT_KEY ?? '0'.repeat(32) },
    braze: {
      iosKey: process.env.EXPO_PUBLIC_BRAZE_IOS_KEY ?? '00000000-0000-4000-8000-000000000001',
      androidKey: process.env.EXPO_PUBLIC_BRAZE_ANDROID_KEY ?? '00000000-0000-4000-8000-000000000002',
      endpoint: process.env.EXPO_PUBLIC_BRAZE_ENDPOINT ?? 'engagement.example',
    },
    contentSync: { type: 'kavu' },
    appUpgradeDev: {
      environment: 'development',
      apiKey: process.env.EXPO_PUBLIC_VERSION_CHECK_KEY ?? '0'.repeat(48),
    },
  },
  LEGACY_PART: {},
}
