/*
 * Runs the real `expo prebuild` on a copy of the project and reads the native files it writes, to
 * check what the app config and its plugins do together. Each test gets a new temporary project,
 * calls `prebuild` with its environment variables and then looks into the android and ios folders
 * through `read`. The first test covers a build without keys, the second adds keys to native
 * projects that already exist, and the third expects a release to be refused. Paths are relative
 * to the working folder, so the tests have to run from the root of the project.
 */
import { spawnSync } from 'node:child_process'
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { dependencies } from '../package.json'

// Five minutes, because each test runs one or two full prebuilds.
jest.setTimeout(300_000)

let project: string

// A copy, so that the native projects of whoever runs the tests stay as they are.
beforeEach(() => {
  project = mkdtempSync(join(tmpdir(), 'prebuild-'))
  for (const file of ['package.json', 'app.config.js', 'tsconfig.json']) cpSync(file, join(project, file))
  // These folders are linked, not copied, so whatever is written through them lands in the
  // original.
  for (const folder of ['node_modules', 'common', 'projects', 'plugins'])
    symlinkSync(resolve(folder), join(project, folder))
})
// Removes the links themselves and leaves the folders they point to.
afterEach(() => rmSync(project, { recursive: true }))

function prebuild(settings: Record<string, string>) {
  // `settings` come last and win over the shell's variables, which otherwise reach the prebuild as
  // well.
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings }
  // A failing command does not throw here, so the tests have to look at `status`. The encoding
  // makes `stderr` a string that can be searched.
  return spawnSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: project, env, encoding: 'utf8' })
}

function read(platform: 'android' | 'ios', ending: string) {
  // The added slash lets an ending such as /Info.plist match a whole file name, at the top level
  // too, and not GoogleService-Info.plist. If nothing matches, the ending itself is used as the
  // path, so the read fails with an error that names it.
  const files = readdirSync(join(project, platform), { recursive: true, encoding: 'utf8' })
  return readFileSync(
    join(project, platform, files.find(file => `/${file}`.endsWith(ending)) ?? ending),
    'utf8',
  )
}

/** Those that the packages bring along as well, without those that the app's own manifest takes away. */
function androidPermissions(manifest: string) {
  // Looks at the direct dependencies, and skips those without an Android manifest at this place.
  const ofPackages = Object.keys(dependencies)
    .map(name => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter(file => existsSync(file))
    .map(file => readFileSync(file, 'utf8'))
  const asked = [manifest, ...ofPackages].flatMap(text => text.match(/<uses-permission[^>]+>/g) ?? [])
  // Keeps the last part of the name, so android.permission.CAMERA becomes CAMERA.
  const nameOf = (element: string) => element.match(/permission\.(\w+)"/)?.[1]
  const removed = asked.filter(element => element.includes('"remove"')).map(nameOf)
  // A permission that is marked for removal once is dropped wherever else it is asked for. Sorting
  // makes the result independent of the order of the packages.
  return [...new Set(asked.map(nameOf))].filter(name => !removed.includes(name)).sort()
}

test('without keys the native projects start the app and no service, and need no signing for links', () => {
  expect(prebuild({})).toMatchObject({ status: 0 })

  const [manifest, infoPlist] = [read('android', 'main/AndroidManifest.xml'), read('ios', '/Info.plist')]
  // `withComponentName` writes this name into both shells. With any other, the app would stay on
  // its splash screen.
  expect(read('android', 'MainActivity.kt')).toContain('= "kavu"')
  expect(read('ios', 'AppDelegate.swift')).toContain('withModuleName: "kavu"')
  expect(manifest).toContain('android:scheme="talverobeta"')
  // The dot in the pattern stands for the slash of the closing tag.
  expect(infoPlist).toMatch(/NSCameraUsageDescription<.key>\s*<string>Scans/)
  expect(infoPlist).not.toContain('branch_key')
  expect(manifest).not.toMatch(/BranchKey|autoVerify/)
  expect(read('ios', '.entitlements')).not.toContain('associated-domains')
  // Without a key the Branch package is left out of autolinking on both platforms, so its native
  // code is not built in.
  expect(read('ios', '/Podfile')).toContain("exclude: ['@config-plugins/react-native-branch']")
  expect(read('android', '/settings.gradle')).toContain("exclude = ['@config-plugins/react-native-branch']")
  expect(read('ios', 'AppDelegate.swift')).not.toContain('Firebase')
  // With delayed initialization, Braze does not start by itself along with the app.
  expect(read('android', 'braze.xml')).toContain('delayed_initialization">true')

  // The stores ask what each of these is for.
  expect(androidPermissions(manifest)).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'RECEIVE_BOOT_COMPLETED',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
  ])
  // The matches come in file order and with repeats, so a new usage text, a second copy or any
  // background mode makes this fail.
  expect(infoPlist.match(/NS\w+UsageDescription|UIBackgroundModes/g)).toEqual([
    'NSCameraUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSMotionUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ])
  expect(manifest).toContain('android:allowBackup="false"')

  // What is being typed outlives a larger text size.
  expect(manifest).toMatch(/name=".MainActivity" android:configChanges="keyboard\|[^"]*\|fontScale\|/)

  // What brings the guest in is followed, and only once.
  expect(read('android', 'braze.xml')).toContain('handle_push_deep_links_automatically">true')
  const activity = read('android', 'MainActivity.kt')
  // The pattern spans several lines to hold the order: the intent has to be replaced before
  // `super.onCreate` runs, which would otherwise see the old one.
  expect(activity).toMatch(/intent = \S+Intent\(.*\n\s*}\n\s*super.onCreate/)
  // An intent that arrives before the activity is created is just stored, and a later one is
  // handed on. Doing both would follow the same link twice.
  expect(activity).toMatch(/BEFORE_CREATE\) setIntent\(intent\)\n\s*else super.onNewIntent/)
})

test('keys that come later bring their services, Firebase for the one platform that has its file', () => {
  // The second prebuild works on the folders that this one leaves behind, so the plugins also have
  // to take back what they wrote for an app without keys.
  prebuild({})
  // A file for iOS alone, with no counterpart for Android. An empty dictionary is enough, as
  // nothing here starts the app.
  writeFileSync(join(project, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>')
  const release = prebuild({
    EXPO_PUBLIC_BUILD_TYPE: 'release',
    EXPO_PUBLIC_SERVICES_URL: 'https://services.talvero.example',
    EXPO_PUBLIC_BRANCH_KEY: 'key_live_a1b2c3',
    EXPO_PUBLIC_LINK_HOST: 'go.talvero.example',
    EXPO_PUBLIC_PUSH_SENDER_ID: '123456789012',
    EXPO_PUBLIC_BRAZE_IOS_KEY: 'ios-a1b2c3',
    EXPO_PUBLIC_BRAZE_ANDROID_KEY: 'android-a1b2c3',
    EXPO_PUBLIC_BRAZE_ENDPOINT: 'messages.talvero.example',
    GOOGLE_SERVICES_IOS: './GoogleService-Info.plist',
    APP_VERSION: '2.1.0',
    BUILD_NUMBER: '57',
  })
  expect(release).toMatchObject({ status: 0 })

  expect(read('ios', '.entitlements')).toContain('applinks:go.talvero.example')
  expect(read('ios', '/Info.plist')).toContain('key_live_a1b2c3')
  // The first run wrote the exclusions into both files, so their absence shows that they were
  // taken out again.
  expect(read('ios', '/Podfile')).not.toContain('exclude:')
  expect(read('android', '/settings.gradle')).not.toContain('expoAutolinking.exclude')
  expect(read('ios', 'AppDelegate.swift')).toContain('FirebaseApp.configure()')
  expect(read('android', 'main/AndroidManifest.xml')).toContain('android:host="go.talvero.example"')
  expect(read('android', 'braze.xml')).toContain('123456789012')
  // The messages' service starts with the app, and only there.
  expect(read('ios', '/Info.plist')).toMatch(/ios-a1b2c3[\s\S]*messages.talvero.example/)
  // The pattern ties each value to its own entry, so a key and an endpoint that were swapped would
  // not pass.
  expect(read('android', 'braze.xml')).toMatch(
    /api_key">android-a1b2c3[\s\S]*endpoint">messages.talvero.example/,
  )
  // The first run had set this entry, and with a key it has to go.
  expect(read('android', 'braze.xml')).not.toContain('delayed_initialization')
  // Android has no Firebase file here, and its build would stop if the Google services plugin were
  // applied without one.
  expect(read('android', 'app/build.gradle')).not.toContain('google-services')
  // BUILD_NUMBER becomes the version code, a bare number, and APP_VERSION the version name in
  // quotes.
  expect(read('android', 'app/build.gradle')).toMatch(/versionCode 57\s+versionName "2.1.0"/)
  for (const value of ['2.1.0', '57'])
    expect(read('ios', '/Info.plist')).toContain(`<string>${value}</string>`)
})

test('a release that would talk to the phone itself, or in clear, is refused', () => {
  // The timetable's address is plain http, the map's has its scheme in capitals, and most services
  // have no address at all.
  const { status, stderr } = prebuild({
    EXPO_PUBLIC_BUILD_TYPE: 'release',
    EXPO_PUBLIC_API_URL: 'https://api.talvero.example',
    EXPO_PUBLIC_TIMETABLE_URL: 'http://timetable.example',
    EXPO_PUBLIC_MAP_URL: 'HTTPS://maps.example',
  })

  // The prebuild itself has to fail, so that no native project comes out of such settings.
  expect(status).not.toBe(0)
  // The timetable is listed although it has an address, because http does not count. The text ends
  // in a comma since the list goes on, and the rest of it is left open here.
  expect(stderr).toContain('These have none: cms, cmsImages, pictures, pages, mapMarkers, timetable, ')
})
