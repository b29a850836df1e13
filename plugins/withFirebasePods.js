const { withPodfile } = require('expo/config-plugins')

const FLAG = '$RNFirebaseDisableSPM = true\n'

/** Firebase would come as Swift packages, which cannot be linked into an app of static frameworks. */
module.exports = config =>
  withPodfile(config, file => {
    const { contents } = file.modResults
    if (!contents.startsWith(FLAG)) file.modResults.contents = FLAG + contents
    return file
  })
