import * as Application from 'expo-application'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'

/** As the services know it. */
export const platformName = Platform.OS as 'android' | 'ios' | 'web'
export const appVersion = Application.nativeApplicationVersion ?? '1.0.0'
export const buildNumber = Application.nativeBuildVersion ?? '1'

/** The language codes that the device prefers, best first. */
export const getPreferredLanguages = () => getLocales().map(locale => locale.languageCode ?? '')
