// Plain JavaScript, since it is read before anything could compile it. The settings behind it are not.
require('tsx/cjs')
require('./projects/talvero/settings/initTalveroSettings')
const { settings } = require('./common/core/settings/settings')

const { app, services } = settings
const assets = './projects/talvero/assets'

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: app.displayName,
  slug: app.projectId,
  version: '1.0.0',
  scheme: app.urlScheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${assets}/icon.png`,
  ios: {
    bundleIdentifier: app.iosPackageId,
    supportsTablet: app.ios.targetedDeviceFamily !== '1',
    associatedDomains: [services.branch.appLink, services.branch.alternateAppLink].map(
      host => `applinks:${host}`,
    ),
    infoPlist: {
      NSLocationWhenInUseUsageDescription: 'Shows how far places are and where you are on the map.',
      NSCameraUsageDescription: 'Scans keycards and guest cards, and takes your profile photo.',
      NSPhotoLibraryUsageDescription: 'Lets you choose your profile photo.',
      NSPhotoLibraryAddUsageDescription: 'Keeps the photos that you take in the app.',
      NSUserTrackingUsageDescription: 'Helps us to see which campaigns bring guests to the app.',
    },
  },
  android: {
    package: app.androidPackageId,
    adaptiveIcon: { foregroundImage: `${assets}/adaptive-icon.png`, backgroundColor: '#0F4C5C' },
    permissions: ['ACCESS_FINE_LOCATION', 'CAMERA', 'READ_MEDIA_IMAGES', 'POST_NOTIFICATIONS'],
  },
  web: { bundler: 'metro', output: 'single', name: 'Talvero' },
  plugins: [
    './plugins/withComponentName',
    ['expo-splash-screen', { image: `${assets}/splash.png`, backgroundColor: '#0F4C5C', imageWidth: 160 }],
    ['expo-notifications', { icon: `${assets}/notification-icon.png`, color: '#0F4C5C' }],
    ['expo-font', { fonts: ['./common/theme/icons/icons.ttf'] }],
    'expo-secure-store',
    'expo-localization',
    '@rnmapbox/maps',
  ],
}
