import { deal } from '../deal'
import { hash } from '../records/hash'
import { daysBetween, daysLater } from '../records/occurrences'
import { words } from '../table'
import { feedRegulars } from './feedRegulars'
import { feedSingles } from './feedSingles'

const PREFIX = 'imported-redaktion-event-'

/** The feed's newest events leave these numbers free between them. */
const lateNumbers = [
  4711612, 4711639, 4711651, 4711673, 4711688, 4711691, 4711695, 4711698, 4711730, 4711768, 4711783, 4711794,
  4711802, 4711811, 4711835, 4711846, 4711871, 4711904,
]

/** Together they are a year and a week from the day of the snapshot, so that repeating them leaves no gap. */
const seasons: Record<string, [from: string, to: string]> = {
  summer: ['2024-07-09', '2024-10-19'],
  autumn: ['2024-10-20', '2024-12-14'],
  winter: ['2024-12-15', '2025-04-06'],
  spring: ['2025-04-07', '2025-05-31'],
  june: ['2025-06-01', '2025-07-15'],
  advent: ['2024-11-29', '2024-12-22'],
  year: ['2024-07-09', '2025-07-15'],
}

/** The rows of the regional feed: its single entries, and its regulars once for each place where they are held. */
export function feedEvents() {
  const regulars = feedRegulars.flatMap(
    ([venues = '', themes = '', when = '', times = '', prices = '', title = '', ...texts]) =>
      venues
        .split(', ')
        .flatMap(withEachVillage)
        .map((venue, turn) => {
          const key = `${title} ${venue}`
          const dates = `${daysOf(when, title, turn)} ${times}`
          const [english = '', german = ''] = texts.slice((2 * turn) % texts.length)
          return { key, cells: [venue, themes, dates, prices, marksOf(key, prices), title, english, german] }
        }),
  )
  const keys = regulars.map(({ key }) => key)
  const numbers = deal(
    'events/numbers',
    keys,
    freeNumbers(keys.length).map(number => [1, number]),
  )
  return [
    ...feedSingles.map(([number, ...cells]) => [PREFIX + number, ...cells]),
    ...regulars.map(({ key, cells }) => [PREFIX + numbers.get(key), ...cells]),
  ]
}

function withEachVillage(venues: string) {
  const [venue = '', ...villages] = words(venues)
  return villages.length ? villages.map(village => `${venue} ${village}`) : [venue]
}

/** The feed counts up through the whole canton, so the valley's numbers lie far apart. */
function freeNumbers(count: number) {
  const early = Array.from(
    { length: count - lateNumbers.length },
    (_, index) => 4708000 + index * 8 + (hash(`${index}`) % 3),
  )
  return [...early, ...lateNumbers]
}

/**
 * "winter+spring weekly", "year monthly 7" (on Sundays), "summer once"; days in full stand as they are. Villages that
 * hold the same event take turns, so that they do not compete.
 */
function daysOf(when: string, key: string, turn: number) {
  const [seasonNames = '', rhythm, fixedWeekday] = words(when)
  if (/^\d/.test(when)) return when
  const weekday =
    Number(fixedWeekday) ||
    (rhythm === 'once' ? 4 + ((hash(key) + turn) % 4) : 1 + ((hash(key) + turn * 3) % 7))
  return seasonNames
    .split('+')
    .map(name => {
      const [from, to] = seasons[name] ?? []
      if (!from || !to) throw new Error(`The year has no ${name}`)
      const first = daysLater(from, (weekday - new Date(from).getUTCDay() + 7) % 7)
      const weeks = Math.floor(daysBetween(first, to) / 7) + 1
      if (rhythm === 'weekly') return `${first}*${weeks}`
      const step = rhythm === 'monthly' ? 4 : weeks
      const start = (hash(`${key}/week`) + turn * (rhythm === 'monthly' ? 1 : 3)) % step
      const count = Math.ceil((weeks - start) / step)
      return Array.from({ length: count }, (_, index) => daysLater(first, (start + index * step) * 7)).join(
        ' ',
      )
    })
    .join(' ')
}

function marksOf(key: string, prices: string) {
  const oneIn = (count: number, mark: string) => (hash(`${key} ${mark}`) % count ? [] : [mark])
  return [
    ...(hash(key) % 4 ? ['+website'] : []),
    ...(/\d/.test(prices) && hash(`${key} booking`) % 4 ? ['+booking'] : []),
    ...oneIn(12, '-position'),
    ...oneIn(9, 'alt=0'),
    ...oneIn(8, '_street'),
    ...oneIn(15, '_email'),
  ].join(' ')
}
