// Imported before everything else: modules read the settings while they are loaded.
import { initSettings } from 'common/base/settings/settings'
import { betaBundle, releaseBundle } from './buildOverrides'
import { settingsBase } from './settingsBase'

initSettings(settingsBase, betaBundle, releaseBundle)
