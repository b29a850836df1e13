interface WeatherIconEntry {
  icon?: number | string
  iconNight?: number | string
}

/** Which picture each of the backend's codes gets. The lower the code, the fairer the weather. */
const weatherIconTable: Record<string, WeatherIconEntry> = {
  1: { icon: 1, iconNight: 21 }, // clear
  2: { icon: 2, iconNight: 22 }, // mostly clear
  3: { icon: 3, iconNight: 23 }, // partly cloudy
  4: { icon: 4, iconNight: 24 }, // mostly cloudy
  5: { icon: 5, iconNight: 25 }, // haze
  6: { icon: 16, iconNight: 36 }, // overcast
  7: { icon: 17, iconNight: 37 }, // fog
  8: { icon: 6, iconNight: 26 }, // light showers
  9: { icon: 7, iconNight: 27 }, // light snow showers
  10: { icon: 12, iconNight: 32 }, // light rain
  11: { icon: 13, iconNight: 33 }, // light snow
  12: { icon: 8, iconNight: 28 }, // showers
  13: { icon: 9, iconNight: 29 }, // snow showers
  14: { icon: 10, iconNight: 30 }, // sleet showers
  15: { icon: 14, iconNight: 34 }, // rain
  16: { icon: 15, iconNight: 35 }, // snow
  17: { icon: 18, iconNight: 38 }, // sleet
  18: { icon: 11, iconNight: 31 }, // thundery showers
  19: { icon: 19, iconNight: 39 }, // thunderstorm
}

const DEFAULT_PICTURE = 1
const FALLBACK_PICTURE = 16

const isNight = (hour?: number) => hour !== undefined && (hour >= 18 || hour <= 6)

/** Without an hour it is day. */
export function weatherPictureNumber(code: number, hour?: number, table = weatherIconTable) {
  const { icon = 0, iconNight = icon } = table[code] ?? {}
  const picture = Number.parseInt(String(isNight(hour) ? iconNight : icon), 10)
  if (picture === 0) return DEFAULT_PICTURE
  return picture >= 1 && picture <= 39 && picture !== 20 ? picture : FALLBACK_PICTURE
}
