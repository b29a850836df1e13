import { settings } from 'common/base/settings/settings'
import { Linking, Platform } from 'react-native'

/** Opens the app's page where the guest gets updates. */
export const openStoreToUpdate = () =>
  (Platform.OS === 'ios' ? openiOSAppStore() : openGooglePlay()).catch(() => {})

async function openiOSAppStore() {
  const { projectId, iosAppStoreId } = settings.app
  // Without a country, the guest gets the store and the language of their own account.
  const url = `itms-apps://apps.apple.com/app/${projectId}/id${iosAppStoreId}`
  if (await Linking.canOpenURL(url)) await Linking.openURL(url)
}

async function openGooglePlay() {
  await Linking.openURL(`https://play.google.com/store/apps/details?id=${settings.app.androidPackageId}`)
}
