/*
 * Merges the German texts of the app's areas into one flat table, over which `i18nInitKavu` lays
 * those of the edition. Where two files share a key, the one spread later wins, so their order
 * matters. The empty English table still has to be there: `i18nInitKavu` throws for a supported
 * language without one.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import checkout from './de/checkout.json'
import components from './de/components.json'
import core from './de/core.json'
import explore from './de/explore.json'
import exploreDetail from './de/explore-detail.json'
import exploreFeed from './de/explore-feed.json'
import exploreScreens from './de/explore-screens.json'
import forms from './de/forms.json'
import keycard from './de/keycard.json'
import live from './de/live.json'
import login from './de/login.json'
import maps from './de/maps.json'
import membership from './de/membership.json'
import profile from './de/profile.json'
import screens from './de/screens.json'
import shop from './de/shop.json'
import slopeMapAndWebcams from './de/slope-map-and-webcams.json'
import transportTimetable from './de/transport-timetable.json'

/**
 * From language to key to text; a key with a `_plural` ending holds the plural.
 */
export type Translations = Partial<Record<LanguageCode, Record<string, string>>>

/** English texts stand where they are used; a few keys even have two, one at each place. */
export const baseTranslations: Translations = {
  en: {},
  de: {
    ...checkout,
    ...components,
    ...core,
    ...explore,
    ...exploreDetail,
    ...exploreFeed,
    ...exploreScreens,
    ...forms,
    ...live,
    ...keycard,
    ...login,
    ...maps,
    ...membership,
    ...profile,
    ...screens,
    ...shop,
    ...slopeMapAndWebcams,
    ...transportTimetable,
  },
}
