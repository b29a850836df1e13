const { withPodfile, withSettingsGradle } = require('expo/config-plugins')

const EXCLUDED = "['@config-plugins/react-native-branch']"

const choosing = (line, lineWithout, isWanted) => file => {
  // The project may have been written before, with another choice.
  const complete = file.modResults.contents.replace(lineWithout, line)
  if (!complete.includes(line)) throw new Error(`The native project has no line "${line}"`)
  file.modResults.contents = isWanted ? complete : complete.replace(line, lineWithout)
  return file
}

/** The link service's adapter starts it with the app, whether there is a key or not. So it stays out without one. */
module.exports = (config, hasKey) => {
  const useModules = 'expoAutolinking.useExpoModules()'
  const forIOS = choosing('use_expo_modules!', `use_expo_modules!(exclude: ${EXCLUDED})`, hasKey)
  const forAndroid = choosing(useModules, `expoAutolinking.exclude = ${EXCLUDED}\n${useModules}`, hasKey)
  return withSettingsGradle(withPodfile(config, forIOS), forAndroid)
}
