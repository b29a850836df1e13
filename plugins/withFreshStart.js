/**
 * While the native project is generated, two pieces of Kotlin are written into the main activity
 * of Android. Each goes in front of a text that must already stand there: the first before the
 * call of super.onCreate, the second before the onCreate method. A missing text stops the build
 * with an error.
 */
const { withMainActivity } = require('expo/config-plugins')

const CREATE = '    super.onCreate(null)\n'
const FORGET = `    // Android brings the app back with the link or the message that it was first started by.
    val isBroughtBack = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isBroughtBack) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }
`

const FIRST_MEMBER = '  override fun onCreate(savedInstanceState: Bundle?) {\n'
const START_BY_LATEST = `  // A new link for an app that the system has ended, or a tapped message, comes after onCreate and before anybody
  // listens. So the app starts by it.
  override fun onNewIntent(intent: android.content.Intent) {
    if (reactHost?.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE) setIntent(intent)
    else super.onNewIntent(intent)
  }

`

/** What brings the guest to the app is followed, and is not followed again from the list of recent apps. */
module.exports = config =>
  withMainActivity(config, file => {
    for (const [place, lines] of [
      [CREATE, FORGET],
      [FIRST_MEMBER, START_BY_LATEST],
    ]) {
      const { contents } = file.modResults
      // An activity that was changed by an earlier run keeps its lines and does not get them
      // twice.
      if (contents.includes(lines)) continue
      if (!contents.includes(place)) throw new Error('The native shell is created elsewhere')
      // Only the first match is replaced. A dollar sign in the lines could be read as a pattern of
      // replace.
      file.modResults.contents = contents.replace(place, lines + place)
    }
    return file
  })
