const { dirname, join } = require('node:path')
const { withPlugins, withPodfile } = require('expo/config-plugins')

const FLAG = '$RNFirebaseDisableSPM = true\n'

/** Firebase would come as Swift packages, which cannot be linked into an app of static frameworks. */
const withPods = config =>
  withPodfile(config, file => {
    const { contents } = file.modResults
    if (!contents.startsWith(FLAG)) file.modResults.contents = FLAG + contents
    return file
  })

/** Sets Firebase up for each platform that has its file. The package's own plugin wants both. */
module.exports = config => {
  const steps = join(dirname(require.resolve('@react-native-firebase/app/package.json')), 'plugin/build')
  const [ios, android] = [require(join(steps, 'ios')), require(join(steps, 'android'))]
  return withPlugins(config, [
    withPods,
    ...(config.ios.googleServicesFile ? [ios.withFirebaseAppDelegate, ios.withIosGoogleServicesFile] : []),
    ...(config.android.googleServicesFile
      ? [
          android.withBuildscriptDependency,
          android.withApplyGoogleServicesPlugin,
          android.withCopyAndroidGoogleServices,
        ]
      : []),
  ])
}
