const { withAppDelegate, withMainActivity } = require('expo/config-plugins')

const componentName = /(?<=withModuleName: |getMainComponentName\(\): String = )"\w+"/

/** The native shells of all editions start the component "kavu". */
module.exports = config => {
  const startKavu = file => {
    const { contents } = file.modResults
    // An app that starts another component than ours stays on its splash screen.
    if (!componentName.test(contents)) throw new Error('The native shell names its component elsewhere')
    file.modResults.contents = contents.replace(componentName, '"kavu"')
    return file
  }
  return withMainActivity(withAppDelegate(config, startKavu), startKavu)
}
