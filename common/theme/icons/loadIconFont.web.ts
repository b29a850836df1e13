import { logError } from 'common/base/logger'
import { FontDisplay, loadAsync } from 'expo-font'

/** Icons stay invisible until their font is there, instead of showing as boxes. */
export const loadIconFont = () => {
  const font = { uri: require('./icons.ttf'), display: FontDisplay.BLOCK }
  loadAsync({ icons: font }).catch(logError)
}
