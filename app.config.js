// Plain JavaScript, since it is read before anything could compile it. The settings behind it are not.
require('tsx/cjs')
require('./projects/talvero/settings/initTalveroSettings')
const { settings } = require('./common/base/settings/settings')
const { isRealKey } = require('./common/base/settings/isRealKey')

const { app, services } = settings
const assets = './projects/talvero/assets'
const hasLinkService = isRealKey(services.branch.key)
const [iosMessageKey, androidMessageKey] = [services.braze.iosKey, services.braze.androidKey].map(key =>
  isRealKey(key) ? key : undefined,
)
const linkHosts = [services.branch.appLink, services.branch.alternateAppLink]
const { GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS } = process.env

const version = process.env.APP_VERSION || require('./package.json').version
/** The stores take a build only when its number is higher than the last one's: 1.2.3 counts as 10203. */
const buildNumber =
  process.env.BUILD_NUMBER || version.split('.').reduce((sum, part) => sum * 100 + Number(part), 0)

const unsafeServices = Object.entries({ api: settings.api.url, ...settings.addresses })
  .filter(([, address]) => !/^https:\/\//i.test(address))
  .map(([name]) => name)
if (app.buildType === 'release' && unsafeServices.length > 0) {
  throw new Error(
    `A release needs an address with https:// for each service. These have none: ${unsafeServices.join(', ')}. See .env.example.`,
  )
}

/** What the system says when it asks the guest for a permission. */
const permissionTexts = {
  en: {
    NSLocationWhenInUseUsageDescription: 'Shows how far places are and where you are on the map.',
    NSCameraUsageDescription: 'Scans keycards and guest cards, and takes your profile photo.',
    NSPhotoLibraryAddUsageDescription: 'Keeps the photos that you take in the app.',
    NSUserTrackingUsageDescription: 'Helps us to see which campaigns bring guests to the app.',
    // Never asked, but the store refuses an app whose packages could ask and which does not say why.
    NSPhotoLibraryUsageDescription: 'Lets you choose your profile photo.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'The app reads your position only while you use it.',
    NSMicrophoneUsageDescription: 'The app records no sound.',
    NSMotionUsageDescription: 'The app does not record how you move.',
  },
  de: {
    NSLocationWhenInUseUsageDescription: 'Zeigt, wie weit Orte entfernt sind und wo du auf der Karte bist.',
    NSCameraUsageDescription: 'Liest Keycards und Gästekarten und macht dein Profilbild.',
    NSPhotoLibraryAddUsageDescription: 'Behält die Fotos, die du in der App machst.',
    NSUserTrackingUsageDescription: 'Zeigt uns, welche Kampagnen Gäste in die App bringen.',
    NSPhotoLibraryUsageDescription: 'Lässt dich dein Profilbild auswählen.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'Die App liest deine Position nur, während du sie benutzt.',
    NSMicrophoneUsageDescription: 'Die App nimmt keinen Ton auf.',
    NSMotionUsageDescription: 'Die App zeichnet deine Bewegungen nicht auf.',
  },
}

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: app.displayName,
  slug: app.projectId,
  version,
  scheme: app.urlScheme,
  orientation: 'portrait',
  icon: `${assets}/icon.png`,
  locales: { de: { ios: permissionTexts.de } },
  ios: {
    bundleIdentifier: app.iosPackageId,
    buildNumber: String(buildNumber),
    supportsTablet: app.ios.targetedDeviceFamily !== '1',
    // They demand code signing, even for the simulator.
    associatedDomains: hasLinkService ? linkHosts.map(host => `applinks:${host}`) : undefined,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    // It encrypts nothing but its connections. The store would ask at each upload.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      ...permissionTexts.en,
      // Whether one of these apps is there can only be asked when they are named here.
      LSApplicationQueriesSchemes: ['comgooglemapsurl', 'itms-apps', 'youtube'],
    },
  },
  android: {
    package: app.androidPackageId,
    versionCode: Number(buildNumber),
    // It would carry the guest's profile and tickets.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: `${assets}/adaptive-icon.png`, backgroundColor: '#0F4C5C' },
    permissions: ['POST_NOTIFICATIONS'],
    // What packages ask for and the app does not use. The system's photo picker works without.
    blockedPermissions: [
      'DOWNLOAD_WITHOUT_NOTIFICATION',
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
      // Firebase's. The store asks what the advertising id serves.
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: hasLinkService
      ? [
          {
            action: 'VIEW',
            category: ['BROWSABLE', 'DEFAULT'],
            autoVerify: true,
            data: linkHosts.map(host => ({ scheme: 'https', host })),
          },
        ]
      : [],
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
  },
  web: { bundler: 'metro', output: 'single', name: 'Talvero' },
  plugins: [
    './plugins/withComponentName',
    './plugins/withFreshStart',
    './plugins/withLastingWindow',
    './plugins/withFirebase',
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-splash-screen', { image: `${assets}/splash.png`, backgroundColor: '#0F4C5C', imageWidth: 160 }],
    ['expo-notifications', { icon: `${assets}/notification-icon.png`, color: '#0F4C5C' }],
    ['expo-font', { fonts: ['./common/theme/icons/icons.ttf'] }],
    'expo-camera',
    'expo-image-picker',
    // Only iPhones that are too old for the app read this text.
    ['expo-location', { locationAlwaysPermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-localization',
    '@rnmapbox/maps',
    ...(hasLinkService ? [['@config-plugins/react-native-branch', { apiKey: services.branch.key }]] : []),
    ['./plugins/withLinkAdapter', hasLinkService],
    [
      '@braze/expo-plugin',
      {
        // With its keys the service starts before the app. A later start would lose the message that opened the app,
        // and on iPhones keep all others to itself.
        iosApiKey: iosMessageKey,
        androidApiKey: androidMessageKey,
        baseUrl: iosMessageKey || androidMessageKey ? services.braze.endpoint : undefined,
        enableBrazeIosPush: false,
        enableFirebaseCloudMessaging: true,
        // The service shows its messages itself, and a tap on one does nothing unless it opens their links, too.
        androidHandlePushDeepLinksAutomatically: true,
        firebaseCloudMessagingSenderId: services.firebase.fcmSenderId,
      },
    ],
  ],
}
