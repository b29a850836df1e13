/*
 * Computes weather from hashes instead of measurements, so past, present and coming hours can be
 * asked for in any order and agree with each other. All of it goes through weatherAt, which blends
 * slowly drifting random values with the season, the time of day and the altitude. The functions
 * after it shape its result into a forecast, a current reading and a sentence. Snow reports and
 * lift statuses draw on the same source, so a change to its numbers shows there as well.
 */
import { hash } from 'content/records/hash'
import type { Moment } from 'moment-timezone'

/** A place where the weather is measured and foretold. */
export interface Station {
  id: string
  title: string
  altitude: number
}

/** The codes with their words. The lower one is the fairer weather. */
const skies = {
  sunny: { code: 1, words: { en: 'Clear', de: 'Klar' } },
  fair: { code: 2, words: { en: 'Mostly clear', de: 'Meist klar' } },
  changeable: { code: 3, words: { en: 'Partly cloudy', de: 'Teils bewölkt' } },
  cloudy: { code: 4, words: { en: 'Cloudy', de: 'Bewölkt' } },
  overcast: { code: 6, words: { en: 'Overcast', de: 'Bedeckt' } },
  'light rain': { code: 10, words: { en: 'Light rain', de: 'Etwas Regen' } },
  'light snow': { code: 11, words: { en: 'Light snow', de: 'Etwas Schnee' } },
  rain: { code: 15, words: { en: 'Rain', de: 'Regen' } },
  snow: { code: 16, words: { en: 'Snowfall', de: 'Schneefall' } },
}

/**
 * Today counts as the first of them.
 */
const FORECAST_DAYS = 6

/** The weather of one hour, always the same for the same hour and place. */
export function weatherAt({ id, altitude }: Station, time: Moment) {
  // Whole hours since the epoch. The season and the hour of the day below are read in the zone of
  // the given moment, so callers must pass local time.
  const hours = Math.floor(time.valueOf() / 3_600_000)
  // Three quarters are common to all places and change over about a day; one quarter belongs to
  // the station and changes within hours. Neighbouring stations thus have similar skies.
  const sky = 0.75 * drift('sky', hours / 26) + 0.25 * drift(`sky over ${id}`, hours / 5)
  // Stretched beyond the range and cut off, so that fully clear and fully covered skies occur:
  // below about 0.26 the result is 0, above about 0.79 it is 1.
  const clouds = Math.min(1, Math.max(0, 1.9 * sky - 0.5))

  // 1 on day 205, in late July, and -1 half a year away.
  const season = Math.cos(((time.dayOfYear() - 205) / 365) * 2 * Math.PI)
  // Warmest at 14:00. Clouds flatten the swing from 6 degrees either way to 2.
  const sun = Math.cos(((time.hour() - 14) / 24) * 2 * Math.PI) * (6 - 4 * clouds)
  const air = 9 * (drift('air', hours / 70) - 0.5)
  // It gets 6 degrees colder with each 1000 m. A clear late July day at 14:00 with neutral air
  // gives 18.5 at 1800 m and 12.5 at 2800 m.
  const temperature = round(2.5 + 10 * season + sun + air - (altitude - 1800) * 0.006)

  // Falls only from nearly full cloud, and reaches at most 1.1 an hour.
  const water = round(Math.max(0, 5 * (clouds - 0.78)))
  // All of the water is either rain or snow. The same figure is read as millimetres of rain or as
  // centimetres of snow.
  const snows = temperature < 1
  return {
    ...skies[nameOf(clouds, water, snows)],
    temperature,
    rain: snows ? 0 : water,
    snow: snows ? water : 0,
    /** From the plains in the south-west by day, down the valley by night. */
    windDirection: Math.round((sun > 0 ? 190 : 10) + 80 * drift(`wind at ${id}`, hours / 8)),
    windSpeed: Math.round((altitude / 1800) ** 1.5 * (2 + 18 * drift('wind', hours / 9))),
  }
}

function nameOf(clouds: number, water: number, snows: boolean): keyof typeof skies {
  // Rain and snow are tested before the clouds, since a wet hour would otherwise pass as overcast.
  if (water > 0.8) return snows ? 'snow' : 'rain'
  if (water > 0) return snows ? 'light snow' : 'light rain'
  if (clouds > 0.68) return 'overcast'
  if (clouds > 0.52) return 'cloudy'
  if (clouds > 0.35) return 'changeable'
  return clouds > 0.12 ? 'fair' : 'sunny'
}

/** Between 0 and 1, without leaps from one hour to the next. */
function drift(key: string, position: number) {
  const before = Math.floor(position)
  // Expects an unsigned 32-bit number from hash, which the division brings below 1.
  const valueAt = (point: number) => hash(`${key} ${point}`) / 2 ** 32
  const part = position - before
  // Blends the values at the two whole points around the position. The weight starts and ends
  // flat: 0.25 of the way counts as about 0.16, and halfway as 0.5.
  return valueAt(before) + (valueAt(before + 1) - valueAt(before)) * part * part * (3 - 2 * part)
}

const round = (value: number) => Math.round(value * 10) / 10

export function forecastFor(station: Station, now: Moment) {
  return {
    location: weatherLocation(station),
    days: Array.from({ length: FORECAST_DAYS }, (_, day) => {
      const midnight = now.clone().startOf('day').add(day, 'days')
      const hours = Array.from({ length: 24 }, (_, hour) =>
        weatherAt(station, midnight.clone().add(hour, 'hours')),
      )
      // The hours 1, 4, 7 and so on to 22, each standing for the middle of its three-hour slot.
      const slots = hours.filter((_, hour) => hour % 3 === 1)
      const temperatures = hours.map(({ temperature }) => temperature)
      // The day's code is the worst of the slots from 6 to 18 o'clock, so rain at night does not
      // mark the day. Temperatures and amounts take in all 24 hours.
      return {
        date: midnight.format('YYYY-MM-DD'),
        code: Math.max(...slots.slice(2, 6).map(({ code }) => code)),
        minTemp: Math.min(...temperatures),
        maxTemp: Math.max(...temperatures),
        precipInMm: round(hours.reduce((sum, { rain }) => sum + rain, 0)),
        snowFallInCm: round(hours.reduce((sum, { snow }) => sum + snow, 0)),
        hourForecasts: hours.map(({ temperature, rain, snow }) => ({
          temp: temperature,
          precipInMm: rain,
          snowFallInCm: snow,
        })),
        threeHourForecasts: slots.map(({ code, windDirection, windSpeed }, slot) => ({
          hourFrom: slot * 3,
          hourTo: slot * 3 + 3,
          code,
          windDirDegree: windDirection,
          windSpeed,
        })),
      }
    }),
  }
}

export const weatherLocation = ({ id, title, altitude }: Station) => ({
  id,
  title,
  location: { alt: altitude },
})

const compass = 'N NNE NE ENE E ESE SE SSE S SSW SW WSW W WNW NW NNW'.split(' ')

export function currentWeather(station: Station, now: Moment) {
  const { code, temperature, windDirection, windSpeed } = weatherAt(station, now)
  // Each compass point covers 22.5 degrees: 225 gives index 10, SW. The remainder brings
  // directions just short of 360 back to N.
  return {
    locationId: station.id,
    code,
    tempCelsius: temperature,
    windDirection: compass[Math.round(windDirection / 22.5) % compass.length],
    windSpeedMax: windSpeed,
    windSpeedMin: Math.round(windSpeed * 0.4),
  }
}

/** How the valley and the pass compare at this moment. */
export function weatherInWords(valley: Station, pass: Station, now: Moment) {
  const time = now.format('HH:mm')
  const below = `${Math.round(weatherAt(valley, now).temperature)} °C`
  const { temperature, windSpeed } = weatherAt(pass, now)
  const above = `${Math.round(temperature)} °C`
  return {
    en: `At ${time} it was ${below} in ${valley.title} and ${above} at ${pass.title}, with winds of up to ${windSpeed} km/h.`,
    de: `Um ${time} Uhr waren es ${below} in ${valley.title} und ${above} beim ${pass.title}, mit Wind bis ${windSpeed} km/h.`,
  }
}
