/*
 * Turns a season and a time of day into one set of colours for a landscape. lightOf takes a sky
 * and a land and passes the land's colours through lit, which blends them with haze and then with
 * night. seasonAndDaytime finds both arguments for a moment, by the clock in Zurich.
 */
import { mixColors } from './mixColors'

export type Season = 'spring' | 'summer' | 'autumn' | 'winter'
export type Daytime = 'night' | 'morning' | 'day' | 'evening'

/**
 * dark is the share of NIGHT that lit mixes in; any value above 0 also lights the windows.
 */
const skies = {
  night: { top: '#0D1B2E', horizon: '#3A5672', haze: '#4A6C8C', sun: '#F1EEDF', dark: 0.66 },
  morning: { top: '#7DAEC8', horizon: '#F3D9BC', haze: '#D3DAD9', sun: '#FFF6E3', dark: 0 },
  day: { top: '#569DC4', horizon: '#C4E0EA', haze: '#C4E0EA', sun: '#FFFFFF', dark: 0 },
  evening: { top: '#4D5F92', horizon: '#EDB091', haze: '#B79AB4', sun: '#FFE9CF', dark: 0.12 },
}

const lands = {
  spring: { rock: '#6A8794', hill: '#6C9A83', forest: '#2A5B4C', ground: '#86AC72' },
  summer: { rock: '#6A8794', hill: '#56897F', forest: '#1E4F4A', ground: '#7BA072' },
  autumn: { rock: '#71858F', hill: '#B98F57', forest: '#4A5A3F', ground: '#B3A064' },
  winter: { rock: '#8FABBA', hill: '#C3D5DE', forest: '#2C545E', ground: '#EDF3F6' },
}

const NIGHT = '#0C2138'

export type Light = ReturnType<typeof lightOf>

export function lightOf(season: Season, daytime: Daytime) {
  const { top, horizon, haze, sun, dark } = skies[daytime]
  const { rock, hill, forest, ground } = lands[season]
  // Haze comes before darkness, so that far things darken at night as well. By day, white at
  // distance 0.12 becomes #F8FBFC.
  const lit = (color: string, distance = 0) => mixColors(mixColors(color, haze, distance), NIGHT, dark)
  return {
    daytime,
    season,
    top: season === 'winter' ? mixColors(top, '#FFFFFF', daytime === 'night' ? 0.04 : 0.25) : top,
    horizon,
    sun,
    lit,
    far: lit(rock, 0.45),
    rock: lit(rock, 0.15),
    hill: lit(hill, 0.08),
    forest: lit(forest),
    ground: lit(ground),
    snow: lit('#FFFFFF', 0.12),
    water: lit(season === 'winter' ? '#CBDFE8' : mixColors(top, '#2F7F93', 0.45)),
    window: dark ? '#FFD98A' : lit('#5C7480'),
  }
}

const format = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Zurich',
  month: 'numeric',
  hour: 'numeric',
  hourCycle: 'h23',
})

/**
 * Winter is first because month % 12 turns December into 0: months 12, 1 and 2 give index 0,
 * months 3 to 5 index 1.
 */
const seasons: Season[] = ['winter', 'spring', 'summer', 'autumn']

// The hours at which morning, day, evening and night begin.
const hours: Record<Season, [number, number, number, number]> = {
  spring: [6, 9, 18, 20],
  summer: [5, 8, 19, 22],
  autumn: [7, 9, 17, 19],
  winter: [7, 9, 16, 18],
}

export function seasonAndDaytime(time: Date): [Season, Daytime] {
  const part = (type: string) => Number(format.formatToParts(time).find(entry => entry.type === type)?.value)
  const season = seasons[Math.floor((part('month') % 12) / 3)] as Season
  const hour = part('hour')
  const [morning, day, evening, night] = hours[season]
  // Night runs across midnight, so it is tested from both ends; the tests after it need only an
  // upper limit.
  if (hour < morning || hour >= night) return [season, 'night']
  if (hour < day) return [season, 'morning']
  return [season, hour < evening ? 'day' : 'evening']
}
