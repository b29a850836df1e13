/*
 * Finds the place to draw for a category or tag, the sign to put on it and at times a fixed
 * season. motifOf turns its argument into lower-case words, by way of the vocabulary if the id is
 * known there, and takes the motif of the first pattern that matches. New patterns therefore have
 * to be in lower case, and their position in the list matters as much as their words.
 */
import { categories, tags } from 'content/vocabulary'
import type { Season } from './light'

export type Place = 'lake' | 'village' | 'hut' | 'slope' | 'trail' | 'forest' | 'meadow'

/**
 * Every part is optional, because words that fit no pattern give an empty motif; callers must cope
 * with any of them being absent.
 */
interface Motif {
  place?: Place
  /** A drawing of the Lucide set. */
  sign?: string
  /**
   * Set only where the subject belongs to one season, which in this table is winter.
   */
  season?: Season
}

// The first that fits counts, so the special ones come before the general ones.
const motifs: [words: RegExp, motif: Motif][] = [
  [/^music/, { place: 'village', sign: 'music' }],
  [/^excursions/, { place: 'trail', sign: 'footprints' }],
  [/^(courses|congress)/, { place: 'village', sign: 'presentation' }],
  [/cross.country/, { place: 'forest', season: 'winter', sign: 'snowflake' }],
  [/snowshoe/, { place: 'forest', season: 'winter', sign: 'footprints' }],
  [/skat|ice rink/, { place: 'lake', season: 'winter', sign: 'snowflake' }],
  [/\bski\b|skiing|snow|sled|slope|winter|lifts?\b/, { place: 'slope', season: 'winter', sign: 'snowflake' }],
  [/cable car|gondola|mountain railway/, { place: 'slope', sign: 'cable-car' }],
  [/\bbus\b|railway|\btrain\b|station|transport|timetable/, { place: 'village', sign: 'train-front' }],
  [/mountain hut|mountain restaurant|fondue|raclette/, { place: 'hut', sign: 'utensils' }],
  [/coffee|café|bistro/, { place: 'village', sign: 'coffee' }],
  [/\bbar\b|nightclub/, { place: 'village', sign: 'wine' }],
  [
    /restaurant|special|pizza|pasta|snack|brasserie|cuisine|gastronomy|food|dish/,
    { place: 'village', sign: 'utensils' },
  ],
  [/hotel|hostel|guest house|stars|accommodation|classification/, { place: 'village', sign: 'bed-double' }],
  [/spa\b|wellness|bath|massage|beauty/, { place: 'lake', sign: 'waves-ladder' }],
  [/lake|swim|surf|sail|boat/, { place: 'lake', sign: 'waves-horizontal' }],
  [/bik|cycl/, { place: 'trail', sign: 'bike' }],
  [/hik|walk|trail|tour\b|pass\b|gorge/, { place: 'trail', sign: 'footprints' }],
  [/forest|natur|wild/, { place: 'forest', sign: 'tree-pine' }],
  [/bench|view/, { place: 'meadow', sign: 'binoculars' }],
  [/fireplace/, { place: 'forest', sign: 'flame' }],
  [/playground|minigolf|skittles|famil|kid/, { place: 'meadow', sign: 'smile' }],
  [/sport|climb|golf|tennis/, { place: 'meadow', sign: 'trophy' }],
  [/church/, { place: 'village', sign: 'church' }],
  [
    /museum|gallery|exhibition|cultur|histor|monument|memorial|library|cinema|concert/,
    { place: 'village', sign: 'landmark' },
  ],
  [/event|market|festival/, { place: 'village', sign: 'calendar-days' }],
  [/fountain/, { place: 'village', sign: 'droplets' }],
  [/doctor|pharmacy|therapy/, { place: 'village', sign: 'heart-pulse' }],
  [/garage|taxi|car\b|parking/, { place: 'village', sign: 'car' }],
  [/info|public|bank|insurance|estate|maintenance|waste/, { place: 'village', sign: 'info' }],
  [
    /shop|delicatessen|fashion|interior|jewel|electronic|souvenir|supplies|gift/,
    { place: 'village', sign: 'shopping-bag' },
  ],
]

/** What a picture shows of a category or tag, given by its id in the content or in words. */
export function motifOf(category: string): Motif {
  // An id that the vocabulary lacks is read as words itself: "cross-country-skiing" becomes "cross
  // country skiing" and gets the forest, as that pattern stands before the one for skiing with its
  // slope.
  const words = ((categories[category] ?? tags[category])?.[0] ?? category.replaceAll('-', ' ')).toLowerCase()
  // The patterns have no g flag, so test keeps no position in them from one call to the next.
  return motifs.find(([pattern]) => pattern.test(words))?.[1] ?? {}
}
