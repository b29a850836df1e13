/*
 * Holds what the beta and release builds lay over settingsBase, with both bundles handed to
 * initSettings beside that base; siblings that a bundle does not name, such as sanity.projectId,
 * stay as the base has them.
 */
import type { SettingsOverride } from 'common/base/settings/SettingsTree'

export const betaBundle: SettingsOverride = {
  features: { accessibility: { fontScaling: true } },
}

/**
 * settingsBase reads the same environment variables, so one that is set gives both builds the same
 * value, and only the fallbacks differ.
 */
export const releaseBundle: SettingsOverride = {
  app: {
    buildType: 'release',
    displayName: 'Talvero',
    iosPackageId: 'example.talvero.app',
    androidPackageId: 'example.talvero.app',
    urlScheme: 'talvero',
  },
  features: { accessibility: { fontScaling: true } },
  services: {
    sanity: { dataset: 'production' },
    avo: { isProd: true },
    branch: {
      appLink: process.env.EXPO_PUBLIC_LINK_HOST ?? 'talvero.app.example',
      alternateAppLink: process.env.EXPO_PUBLIC_ALTERNATE_LINK_HOST ?? 'talvero-alternate.app.example',
      key: process.env.EXPO_PUBLIC_BRANCH_KEY ?? `key_live_${'0'.repeat(32)}`,
    },
    segment: { writeKey: process.env.EXPO_PUBLIC_SEGMENT_KEY ?? '1'.repeat(32) },
    braze: {
      iosKey: process.env.EXPO_PUBLIC_BRAZE_IOS_KEY ?? '00000000-0000-4000-8000-000000000011',
      androidKey: process.env.EXPO_PUBLIC_BRAZE_ANDROID_KEY ?? '00000000-0000-4000-8000-000000000012',
    },
    appUpgradeDev: { environment: 'production' },
  },
}
