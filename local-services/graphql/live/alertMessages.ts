/*
 * Builds the warnings for a given moment, switching each on or off by month, hour or forecast.
 * Four messages are returned every time; one that does not apply stays in the list with active set
 * to false. The caller's moment is cloned before each change, because moment objects are altered
 * in place.
 */
import type { Moment } from 'moment-timezone'
import { stationAt } from './areas'
import { weatherAt } from './weather'

/** In between there are races on the lake. */
const FREEZING_OR_MELTING = [12, 4]
const THUNDERSTORM_MONTHS = [6, 7, 8]

export function alertMessages(now: Moment) {
  // Defaults that each message spreads first and then overrides. Rounding to the hour keeps the
  // timestamp equal for all calls within that hour.
  const alert = {
    active: true,
    global: false,
    locations: [] as string[],
    _updatedAt: now.clone().startOf('hour').format(),
  }
  return [
    {
      ...alert,
      id: 'ice',
      active: FREEZING_OR_MELTING.includes(now.month() + 1),
      global: true,
      title: { en: 'Lej da Talvero', de: 'Lej da Talvero' },
      description: {
        en: 'The ice is too thin. Please stay off the lake. On every lake, go only where green flags are up.',
        de: 'Das Eis ist zu dünn. Bitte betritt den See nicht. Geh auf jedem See nur dorthin, wo grüne Fahnen stehen.',
      },
    },
    {
      ...alert,
      id: 'thunderstorms',
      active: isThunderstormAhead(now),
      global: true,
      title: { en: 'Thunderstorms', de: 'Gewitter' },
      description: {
        en: 'Expected from four in the afternoon. Please be back from the ridges by then.',
        de: 'Ab vier Uhr nachmittags erwartet. Sei bis dahin von den Graten zurück.',
      },
    },
    {
      ...alert,
      id: 'corn-fura-terrace',
      locations: ['corn-fura'],
      title: { en: 'Corn Furà', de: 'Corn Furà' },
      description: {
        en: 'The summit terrace is being repaired. In the restaurant you sit indoors.',
        de: 'Die Gipfelterrasse wird repariert. Im Restaurant sitzt du drinnen.',
      },
    },
    {
      ...alert,
      id: 'pass-bus',
      active: false,
      global: true,
      title: null,
      description: { en: 'The bus to the pass runs again.', de: 'Der Bus zum Pass fährt wieder.' },
    },
  ]
}

/** From the morning on, until it has passed. */
function isThunderstormAhead(now: Moment) {
  // Hours already past are skipped: at 17:30 the weather is asked for 17:30, 18:30 and 19:30, and
  // from 20:00 on nothing is left to ask, so the warning ends.
  const hours = [16, 17, 18, 19]
  return (
    THUNDERSTORM_MONTHS.includes(now.month() + 1) &&
    now.hour() >= 6 &&
    hours.some(hour => hour >= now.hour() && weatherAt(stationAt('talvero'), now.clone().hour(hour)).rain > 0)
  )
}
