/*
 * Checks how the bundles combine with settingsBase by forcing a build type through the fourth
 * argument of initSettings and reading the shared settings object afterwards.
 */
import { initSettings, settings } from 'common/base/settings/settings'
import { betaBundle, releaseBundle } from './buildOverrides'
import { settingsBase } from './settingsBase'

// Repeats the three-argument call made when the app starts, so that the build type forced by a
// test does not outlast these tests.
afterAll(() => initSettings(settingsBase, betaBundle, releaseBundle))

test('a release build changes single keys and keeps the rest of each branch', () => {
  initSettings(settingsBase, betaBundle, releaseBundle, 'release')

  expect(settings._buildType).toBe('release')
  // The whole object is compared, so a bundle that replaced the branch instead of merging into it
  // would fail for want of projectId.
  expect(settings.services.sanity).toEqual({
    projectId: settingsBase.services.sanity.projectId,
    dataset: 'production',
  })
  expect(settings.services.appUpgradeDev).toEqual({
    apiKey: settingsBase.services.appUpgradeDev.apiKey,
    environment: 'production',
  })
  expect(settings.services.avo).toEqual({ enabled: true, isProd: true })
  expect(settings.services.locize.supportedLanguages).toEqual(['en', 'de'])
})

test('a beta build leaves the inspector in its development environment', () => {
  initSettings(settingsBase, betaBundle, releaseBundle, 'beta')

  expect(settings.app.urlScheme).toBe('talverobeta')
  // The release test has run before on the same object and set this to true, so the check also
  // shows that nothing of it is left.
  expect(settings.services.avo.isProd).toBeUndefined()
})
