import { forEachInSlices } from 'common/base/forEachInSlices'
import Fuse from 'fuse.js'
import { BEST_SCORE, type MatchOptions, scoreEstimator } from './scoreEstimator'

interface FuzzyKey<Item> {
  name: string
  weight: number
  getFn: (item: Item) => string[]
}

export interface FuzzyOptions<Item> extends MatchOptions {
  keys: FuzzyKey<Item>[]
}

/** Many items share a text, so it keeps what the running search has found out about it. */
interface Text {
  letters: string
  lengthNorm: number
  /** The search that the two scores belong to. */
  search: object | undefined
  estimate: number | undefined
  score: number | undefined
}

interface Field {
  text: Text
  power: number
}

interface Entry<Item> {
  item: Item
  position: number
  fields: Field[]
  shortFields: Field[]
  /** What the other fields can score together. */
  longAtBest: number
}

/** A text with more characters is read only where that can change the result. */
const SHORT_TEXT = 64

/** A product of estimates is rounded otherwise than one of scores. */
const ROUNDING = 1 - 1e-9

/**
 * Finds the items that a fuse.js search over all of them finds, in the same order, but in slices and with a
 * fraction of the work. An item's score is the product of what its matching texts score, lower being better. Quick
 * estimates tell what each item can reach at best, and the library scores only those that can still win a place.
 */
export class FuzzyIndex<Item> {
  private entries?: Promise<Entry<Item>[]>

  constructor(
    private items: Item[],
    private options: FuzzyOptions<Item>,
  ) {}

  /** Best first. Finds nothing once the signal has stopped it. */
  async search(pattern: string, limit: number, signal?: AbortSignal): Promise<Item[]> {
    if (!pattern.trim()) return this.items.slice(0, limit)
    this.entries ??= readEntries(this.items, this.options.keys)
    const { estimateOf, scoreOf } = textScorer(pattern, this.options)
    // A text that is the pattern itself scores better than any that only holds it.
    const mayBeLongText = pattern.toLowerCase().length > SHORT_TEXT
    const unreadOf = (entry: Entry<Item>) => (mayBeLongText ? 0 : entry.longAtBest)

    const likely: { entry: Entry<Item>; atBest: number }[] = []
    const unlikely: Entry<Item>[] = []
    const guess = (entry: Entry<Item>) => {
      const estimate = product(entry.shortFields, estimateOf)
      if (estimate === undefined) unlikely.push(entry)
      else likely.push({ entry, atBest: estimate * unreadOf(entry) })
    }
    await forEachInSlices(await this.entries, guess, signal)
    likely.sort((a, b) => a.atBest - b.atBest)

    const best: { entry: Entry<Item>; score: number }[] = []
    const canWin = (atBest?: number) =>
      atBest !== undefined && atBest * ROUNDING <= (best[limit - 1]?.score ?? 1)
    const rank = (entry: Entry<Item>, atBest: number) => {
      if (!canWin(atBest) || !canWin(product(entry.fields, estimateOf))) return
      const score = product(entry.fields, scoreOf)
      if (score === undefined) return
      const place = best.findIndex(
        other => (score - other.score || entry.position - other.entry.position) < 0,
      )
      best.splice(place < 0 ? best.length : place, 0, { entry, score })
      best.splice(limit)
    }
    await forEachInSlices(likely, ({ entry, atBest }) => rank(entry, atBest), signal)
    await forEachInSlices(unlikely, entry => rank(entry, unreadOf(entry)), signal)
    return signal?.aborted ? [] : best.map(({ entry }) => entry.item)
  }
}

async function readEntries<Item>(items: Item[], keys: FuzzyKey<Item>[]) {
  const totalWeight = keys.reduce((sum, { weight }) => sum + weight, 0)
  const texts = new Map<string, Text>()
  const entries: Entry<Item>[] = []
  await forEachInSlices(items, item => {
    const entry: Entry<Item> = { item, position: entries.length, fields: [], shortFields: [], longAtBest: 1 }
    for (const { getFn, weight } of keys) {
      for (const words of getFn(item)) {
        if (!words.trim()) continue
        const text = texts.get(words) ?? textOf(words)
        texts.set(words, text)
        const field = { text, power: (weight / totalWeight) * text.lengthNorm }
        entry.fields.push(field)
        if (text.letters.length <= SHORT_TEXT) entry.shortFields.push(field)
        else entry.longAtBest *= BEST_SCORE ** field.power
      }
    }
    entries.push(entry)
  })
  return entries
}

/** Undefined when no text matches. */
function product(fields: Field[], scoreOf: (text: Text) => number | undefined) {
  let total: number | undefined
  for (let index = 0, field = fields[0]; field; field = fields[++index]) {
    const score = scoreOf(field.text)
    if (score !== undefined) total = (total ?? 1) * score ** field.power
  }
  return total
}

/** Both give undefined for a text that does not match. */
function textScorer(pattern: string, options: MatchOptions) {
  const search = {}
  const estimate = scoreEstimator(pattern.toLowerCase(), options)

  function estimateOf(text: Text) {
    if (text.search !== search) {
      text.search = search
      text.estimate = estimate(text.letters)
      text.score = undefined
    }
    return text.estimate
  }

  function scoreOf(text: Text) {
    if (estimateOf(text) === undefined) return undefined
    if (text.score === undefined) {
      const { isMatch, score } = Fuse.match(pattern, text.letters, options)
      if (isMatch) text.score = score || Number.EPSILON
      else text.estimate = undefined
    }
    return text.score
  }

  return { estimateOf, scoreOf }
}

const textOf = (words: string): Text => ({
  letters: words.toLowerCase(),
  lengthNorm: lengthNorm(words),
  search: undefined,
  estimate: undefined,
  score: undefined,
})

/** A match says less about a text of many words. */
function lengthNorm(text: string) {
  const words = text.match(/[^\t-\r \u00a0]+/g)?.length ?? 1
  return Math.round(1000 / Math.sqrt(words)) / 1000
}
