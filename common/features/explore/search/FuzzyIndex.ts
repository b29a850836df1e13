import { forEachInSlices } from 'common/base/forEachInSlices'
import Fuse from 'fuse.js'
import { BEST_SCORE, type MatchOptions, ScoreEstimator } from './ScoreEstimator'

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
  search: number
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
    const search = new Search<Item>(pattern, limit, this.options)
    const { likely, unlikely, best } = search
    await forEachInSlices(await this.entries, entry => search.guess(entry), signal)
    likely.sort((a, b) => a.atBest - b.atBest)
    await forEachInSlices(likely, ({ entry, atBest }) => search.rank(entry, atBest), signal)
    await forEachInSlices(unlikely, entry => search.rank(entry, search.longAtBest(entry)), signal)
    return signal?.aborted ? [] : best.map(({ entry }) => entry.item)
  }
}

let searches = 0

class Search<Item> {
  /** One of their short texts matches. */
  likely: { entry: Entry<Item>; atBest: number }[] = []
  unlikely: Entry<Item>[] = []
  best: { entry: Entry<Item>; score: number }[] = []
  /** The worst score that still wins a place. */
  private bar = Number.POSITIVE_INFINITY
  private id = ++searches
  private estimator: ScoreEstimator
  private mayBeLongText: boolean

  constructor(
    private pattern: string,
    private limit: number,
    private options: MatchOptions,
  ) {
    this.estimator = new ScoreEstimator(pattern.toLowerCase(), options)
    this.mayBeLongText = pattern.toLowerCase().length > SHORT_TEXT
  }

  guess(entry: Entry<Item>) {
    const estimate = this.product(entry.shortFields, 'estimate')
    if (estimate === undefined) this.unlikely.push(entry)
    else this.likely.push({ entry, atBest: estimate * this.longAtBest(entry) })
  }

  /** A text that is the pattern itself scores better than any that only holds it. */
  longAtBest(entry: Entry<Item>) {
    return this.mayBeLongText ? 0 : entry.longAtBest
  }

  rank(entry: Entry<Item>, atBest: number) {
    if (!this.canWin(atBest) || !this.canWin(this.product(entry.fields, 'estimate'))) return
    const score = this.product(entry.fields, 'score')
    if (score === undefined) return
    const { best, limit } = this
    const place = best.findIndex(other => (score - other.score || entry.position - other.entry.position) < 0)
    best.splice(place < 0 ? best.length : place, 0, { entry, score })
    best.splice(limit)
    if (best.length === limit) this.bar = best.at(-1)?.score ?? 0
  }

  private canWin(atBest?: number) {
    return atBest !== undefined && atBest * ROUNDING <= this.bar
  }

  /** Undefined when no text matches. */
  private product(fields: Field[], kind: 'estimate' | 'score') {
    let total: number | undefined
    for (let index = 0; index < fields.length; index++) {
      const { text, power } = fields[index] as Field
      if (text.search !== this.id) this.estimate(text)
      if (text.estimate === undefined) continue
      const score = kind === 'estimate' ? text.estimate : (text.score ?? this.score(text))
      if (score !== undefined) total = (total ?? 1) * score ** power
    }
    return total
  }

  private estimate(text: Text) {
    text.search = this.id
    text.estimate = this.estimator.estimate(text.letters)
    text.score = undefined
  }

  private score(text: Text) {
    const { isMatch, score } = Fuse.match(this.pattern, text.letters, this.options)
    if (isMatch) text.score = score || Number.EPSILON
    else text.estimate = undefined
    return text.score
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

const textOf = (words: string): Text => ({
  letters: words.toLowerCase(),
  lengthNorm: lengthNorm(words),
  search: 0,
  estimate: undefined,
  score: undefined,
})

/** A match says less about a text of many words. */
function lengthNorm(text: string) {
  const words = text.match(/[^\t-\r \u00a0]+/g)?.length ?? 1
  return Math.round(1000 / Math.sqrt(words)) / 1000
}
