const { withPodfile, withSettingsGradle } = require('expo/config-plugins')

const ADAPTER = '@config-plugins/react-native-branch'

const replacing = (line, replacement) => file => {
  const { contents } = file.modResults
  if (contents.includes(ADAPTER)) return file
  if (!contents.includes(line)) throw new Error(`The native project has no line "${line}"`)
  file.modResults.contents = contents.replace(line, replacement)
  return file
}

/** The link service's adapter starts it with the app, whether there is a key or not. So it stays out. */
module.exports = config => {
  const forIOS = replacing('use_expo_modules!', `use_expo_modules!(exclude: ['${ADAPTER}'])`)
  const useModules = 'expoAutolinking.useExpoModules()'
  const forAndroid = replacing(useModules, `expoAutolinking.exclude = ['${ADAPTER}']\n${useModules}`)
  return withSettingsGradle(withPodfile(config, forIOS), forAndroid)
}
