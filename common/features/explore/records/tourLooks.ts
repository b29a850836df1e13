/*
 * Gives tours their words and colours: names of difficulties, texts of states and the tag on a
 * card. The texts are functions, so that t runs when a text is needed and not when the module
 * loads. A tour's stored state passes through the check of its season first; the result can then
 * be looked up for its text or tag.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { OpenStatus } from '../openingHours/openStatus'
import type { ExploreContentTour } from './ExploreContent'

// Links may name difficulties and states that do not exist.
const difficultyNames = new Map<string, () => string>([
  ['very-easy', () => t('Search - tour difficulty - Very easy', 'Very easy')],
  ['easy', () => t('Search - tour difficulty - Easy', 'Easy')],
  ['intermediate', () => t('Search - tour difficulty - Intermediate', 'Intermediate')],
  ['difficult', () => t('Search - tour difficulty - Difficult', 'Difficult')],
  ['access-trail', () => t('Search - tour difficulty - Access trail', 'Access trail')],
])

const statusLooks = new Map<string, { text: () => string; color: ThemeColor }>([
  ['OPEN', { text: () => t('POI status - open', 'Open'), color: 'green2' }],
  ['CLOSED', { text: () => t('POI status - closed', 'Closed'), color: 'red2' }],
  ['UNKNOWN', { text: () => t('POI status - unknown', 'No status available'), color: 'gray2' }],
])

/**
 * In calendar order, because the number of the month picks the entry; the names are also the keys
 * of a season.
 */
const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'] as const

export const getNameForTourDifficulty = (difficulty: string) => difficultyNames.get(difficulty)?.()

/**
 * A name that is not found becomes an empty array, which flatMap drops, so no stray comma remains.
 */
export const getCommaSeparatedStringFromDifficulties = (difficulties: string[]) =>
  difficulties.flatMap(difficulty => getNameForTourDifficulty(difficulty) ?? []).join(', ')

export const getStatusTextForTourStatus = (status: string) => statusLooks.get(status)?.text() ?? ''

/** Out of its season nobody looks after a tour, and what was last said of it holds no longer. */
export function getTourStatus(
  { status, season }: Pick<ExploreContentTour, 'status' | 'season'>,
  today: string,
) {
  // Takes a day written as year-month-day: "2027-07-15" gives "07", so index 6 and "jul".
  const month = months[Number(today.slice(5, 7)) - 1] as (typeof months)[number]
  // A season that is null or has no month set counts as the whole year.
  const isInSeason = season?.[month] || !months.some(other => season?.[other])
  // Only "OPEN" depends on the season: in a month outside it the state becomes "UNKNOWN", while
  // "CLOSED" stays as it is. A missing state ends as "UNKNOWN", too.
  return (status !== 'OPEN' || isInSeason ? status : null) ?? 'UNKNOWN'
}

/** The tag of a tour; none when nobody knows its state. */
export function getExploreTourOpenStatus(status?: string | null): OpenStatus | undefined {
  // A state that is given but not in the map gets past this and has a black tag with an empty
  // text.
  if (!status || status === 'UNKNOWN') return undefined
  return {
    statusText: getStatusTextForTourStatus(status),
    statusColor: statusLooks.get(status)?.color ?? 'black',
    text: '',
  }
}
