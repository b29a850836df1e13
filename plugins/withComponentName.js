const { withAppDelegate, withMainActivity } = require('expo/config-plugins')

/** The native shells of all editions start the component "kavu". */
module.exports = config => {
  const startKavu = file => {
    file.modResults.contents = file.modResults.contents.replace(/"main"/g, '"kavu"')
    return file
  }
  return withMainActivity(withAppDelegate(config, startKavu), startKavu)
}
