import type { Texts } from '../../records/texts'
import { inPairs, list, table } from '../../table'
import { culture } from './culture'
import { leisure } from './leisure'
import { type Manner, manners, seasons } from './manners'
import { services } from './services'
import { shops } from './shops'

/**
 * A kind of place is a block of lines, with English and German side by side:
 *
 * 1. its key, manner and the season in which it is open, sites, categories and tags, and the category or tag that its
 *    pictures show
 * 2. one title or several to take turns
 * 3. the summary
 * 4. openings, after "> ": one begins each description; they take turns as the titles do
 * 5. sentences that can each stand alone, in the order to tell them; "¶" begins a paragraph
 */
export interface Kind {
  key: string
  manner: Manner
  /** Dates as `readHours` takes them, where it is closed for a part of the year. */
  season: string | undefined
  sites: string[]
  categories: string[]
  tags: string[]
  motif: string | undefined
  titles: Texts[]
  summary: Texts
  openings: Texts[]
  sentences: Texts[]
}

const kinds = new Map(
  [culture, leisure, services, shops]
    .flatMap(blocks => blocks.trim().split('\n\n'))
    .map(readKind)
    .map(kind => [kind.key, kind]),
)

export function kindOf(key: string) {
  const kind = kinds.get(key)
  if (!kind) throw new Error(`There is no kind of place "${key}"`)
  return kind
}

function readKind(block: string): Kind {
  const [[key = '', mannerAndSeason = '', sites, categories, tags, motif] = [], ...lines] = table(block)
  const [mannerKey = '', seasonKey] = list(mannerAndSeason)
  const season = seasonKey && seasons[seasonKey]
  const isOpening = ([cell]: string[]) => cell?.startsWith('> ')
  const [titles, [summary] = [], ...sentences] = lines.filter(line => !isOpening(line)).map(inPairs)
  const manner = manners[mannerKey]
  if (!manner || !titles || !summary || (seasonKey && !season))
    throw new Error(`The kind "${key}" is incomplete`)
  return {
    key,
    manner,
    season,
    sites: list(sites),
    categories: list(categories),
    tags: list(tags),
    motif,
    titles,
    summary,
    openings: lines.filter(isOpening).map(([en = '', de = '']) => [en.slice(2), de]),
    sentences: sentences.flat(),
  }
}
