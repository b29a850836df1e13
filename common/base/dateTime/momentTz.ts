import type { LongDateFormatSpec, Moment, MomentInput } from 'moment'
import moment from 'moment-timezone/moment-timezone'
import { APP_DATE_FORMAT, CALENDAR_DATE_FORMAT } from './dateFormats'
import 'moment/locale/de'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { settings } from 'common/base/settings/settings'
import { createAtom } from 'mobx'

// The library's English puts the month first; the app writes its dates one way in every language.
moment.updateLocale('en', { longDateFormat: { L: APP_DATE_FORMAT } as LongDateFormatSpec })
moment.locale('en')

let hasRules = false

function timezone() {
  if (!hasRules) moment.tz.add(settings.app.timezoneRules)
  hasRules = true
  return settings.app.timezone
}

/** An instant in the destination's time zone; a text without an offset is a local time there. */
export const momentTz = (value?: MomentInput): Moment =>
  value === undefined ? moment.tz(timezone()) : moment.tz(value, timezone())

export const getNowMoment = () => momentTz()

/** Not valid for a text that holds no date, the empty text included. */
export const parseMomentTz = (text: string, pattern: string): Moment => moment.tz(text, pattern, timezone())

/** Written as "YYYY-MM-DD", and in the calendar. */
export function isDay(text: string) {
  const day = parseMomentTz(text, CALENDAR_DATE_FORMAT)
  return day.isValid() && day.format(CALENDAR_DATE_FORMAT) === text
}

const dayOfTheClock = createAtom('today')

/** Today in the destination, as "YYYY-MM-DD". Observers that read it are drawn anew when the next day has begun. */
export function getTodaysDate() {
  dayOfTheClock.reportObserved()
  return getNowMoment().format(CALENDAR_DATE_FORMAT)
}

/** Phones sleep over midnight, so whoever keeps the time has to tell. */
export const announceNewDay = () => dayOfTheClock.reportChanged()

/** Month and weekday names, localised patterns and relative wording follow the language from now on. */
export function initMomentLocalization(language: LanguageCode) {
  moment.locale(language)
}
