const { withMainActivity } = require('expo/config-plugins')

const CREATE = '    super.onCreate(null)\n'
const FORGET = `    // Android brings the app back with the link or the message that it was first started by.
    val isBroughtBack = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isBroughtBack) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }
`

/** Who comes back to the app from the list of recent ones does not follow the same link again. */
module.exports = config =>
  withMainActivity(config, file => {
    const { contents } = file.modResults
    if (contents.includes(FORGET)) return file
    if (!contents.includes(CREATE)) throw new Error('The native shell is created elsewhere')
    file.modResults.contents = contents.replace(CREATE, FORGET + CREATE)
    return file
  })
