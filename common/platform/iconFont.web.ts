import { logError } from 'common/core/logger'
import { FontDisplay, loadAsync } from 'expo-font'

/** Icons stay invisible until their font is there, instead of showing as boxes. */
export const loadIconFont = () => {
  const font = { uri: require('common/theme/icons/icons.ttf'), display: FontDisplay.BLOCK }
  loadAsync({ icons: font }).catch(logError)
}
