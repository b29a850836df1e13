const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** Of the system's settings: the size, the weight and the language of texts, and the size of everything. */
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection']

/** Android would build the window anew after these, without the guest's place in the app and what they had typed. */
module.exports = config =>
  withAndroidManifest(config, file => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults)
    const handled = activity['android:configChanges'].split('|')
    activity['android:configChanges'] = [...new Set([...handled, ...CHANGES])].join('|')
    return file
  })
