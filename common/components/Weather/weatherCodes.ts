/*
 * Translates the backend's weather codes into picture numbers and spoken names. One table holds
 * both; weatherPictureNumber picks the day or night entry and replaces values that have no
 * picture, and weatherName reads the translated name. The numbers it returns have to exist among
 * the pictures, 1 to 19 and 21 to 39.
 */
import { t } from 'i18next'

interface WeatherIconEntry {
  /**
   * May be a number or a string of digits; both are parsed the same way.
   */
  icon?: number | string
  /**
   * Left out, the day icon also serves at night.
   */
  iconNight?: number | string
  /**
   * A function, so that the text is translated when it is needed and not when the module loads.
   */
  name?: () => string
}

/** Which picture each of the backend's codes gets. The lower the code, the fairer the weather. */
const weatherIconTable: Record<string, WeatherIconEntry> = {
  1: { icon: 1, iconNight: 21, name: () => t('Weather - Clear', 'Clear') },
  2: { icon: 2, iconNight: 22, name: () => t('Weather - Mostly clear', 'Mostly clear') },
  3: { icon: 3, iconNight: 23, name: () => t('Weather - Partly cloudy', 'Partly cloudy') },
  4: { icon: 4, iconNight: 24, name: () => t('Weather - Mostly cloudy', 'Mostly cloudy') },
  5: { icon: 5, iconNight: 25, name: () => t('Weather - Haze', 'Haze') },
  6: { icon: 16, iconNight: 36, name: () => t('Weather - Overcast', 'Overcast') },
  7: { icon: 17, iconNight: 37, name: () => t('Weather - Fog', 'Fog') },
  8: { icon: 6, iconNight: 26, name: () => t('Weather - Light showers', 'Light showers') },
  9: { icon: 7, iconNight: 27, name: () => t('Weather - Light snow showers', 'Light snow showers') },
  10: { icon: 12, iconNight: 32, name: () => t('Weather - Light rain', 'Light rain') },
  11: { icon: 13, iconNight: 33, name: () => t('Weather - Light snow', 'Light snow') },
  12: { icon: 8, iconNight: 28, name: () => t('Weather - Showers', 'Showers') },
  13: { icon: 9, iconNight: 29, name: () => t('Weather - Snow showers', 'Snow showers') },
  14: { icon: 10, iconNight: 30, name: () => t('Weather - Sleet showers', 'Sleet showers') },
  15: { icon: 14, iconNight: 34, name: () => t('Weather - Rain', 'Rain') },
  16: { icon: 15, iconNight: 35, name: () => t('Weather - Snow', 'Snow') },
  17: { icon: 18, iconNight: 38, name: () => t('Weather - Sleet', 'Sleet') },
  18: { icon: 11, iconNight: 31, name: () => t('Weather - Thundery showers', 'Thundery showers') },
  19: { icon: 19, iconNight: 39, name: () => t('Weather - Thunderstorm', 'Thunderstorm') },
}

export const isThunderstorm = (code: number) => code === 18 || code === 19

const DEFAULT_PICTURE = 1
/** Clouds: what the app does not know is no reason to promise the sun. */
const FALLBACK_PICTURE = 16

/**
 * Night runs from 18 through 6, day from 7 through 17.
 */
const isNight = (hour?: number) => hour !== undefined && (hour >= 18 || hour <= 6)

/** Without an hour it is day. */
export function weatherPictureNumber(code: number, hour?: number, table = weatherIconTable) {
  // An entry without an icon gives 0, which leads to the default picture, whereas an unknown code
  // goes to the clouds by day and by night.
  const { icon = 0, iconNight = icon } = table[code] ?? { icon: FALLBACK_PICTURE }
  // Text that does not start with a number, such as "sun", becomes NaN.
  const picture = Number.parseInt(String(isNight(hour) ? iconNight : icon), 10)
  if (picture === 0) return DEFAULT_PICTURE
  // NaN fails the comparisons and so falls back too. 20 is excluded because it lies between the
  // day and the night pictures.
  return picture >= 1 && picture <= 39 && picture !== 20 ? picture : FALLBACK_PICTURE
}

/**
 * Undefined for an unknown code.
 */
export const weatherName = (code: number) => weatherIconTable[code]?.name?.()
