import { forEachInSlices } from 'common/base/forEachInSlices'
import { remembered } from 'common/base/remembered'
import Fuse from 'fuse.js'
import { editCounter } from './editCounter'

interface FuzzyKey<Item> {
  name: string
  weight: number
  getFn: (item: Item) => string[]
  /** Its text is read only where that can change the result; it has to be the last key. */
  isLong?: boolean
}

export interface FuzzyOptions<Item> {
  threshold: number
  distance: number
  minMatchCharLength: number
  keys: FuzzyKey<Item>[]
}

/** What fuse.js gives at best to a text that holds more than the pattern. */
const BEST_SCORE = 0.001

/**
 * Finds the items that a fuse.js search over all of them finds, in the same order, but in slices and with a
 * fraction of the work. An item's score is the product of what its matching texts score, lower being better: an
 * item whose short texts leave it too far behind needs no look at the long one.
 */
export class FuzzyIndex<Item> {
  private keys: FuzzyKey<Item>[]
  private lengthNorm = remembered(lengthNorm)

  constructor(
    private items: Item[],
    private options: FuzzyOptions<Item>,
  ) {
    const totalWeight = options.keys.reduce((sum, { weight }) => sum + weight, 0)
    this.keys = options.keys.map(key => ({ ...key, weight: key.weight / totalWeight }))
  }

  /** Best first. Finds nothing once the signal has stopped it. */
  async search(pattern: string, limit: number, signal?: AbortSignal): Promise<Item[]> {
    if (!pattern.trim()) return this.items.slice(0, limit)
    const scoreText = remembered(textScorer(pattern, this.options))
    const best: { item: Item; score: number }[] = []
    const visit = (item: Item) => {
      const scoreToBeat = best[limit - 1]?.score ?? Number.POSITIVE_INFINITY
      const score = this.scoreItem(item, pattern, scoreText, scoreToBeat)
      if (score === undefined) return
      const place = best.findIndex(other => score < other.score)
      best.splice(place < 0 ? best.length : place, 0, { item, score })
      best.splice(limit)
    }
    await forEachInSlices(this.items, visit, signal)
    return signal?.aborted ? [] : best.map(({ item }) => item)
  }

  /** Undefined when nothing matches or the score to beat is not beaten. */
  private scoreItem(
    item: Item,
    pattern: string,
    scoreText: (text: string) => number | undefined,
    scoreToBeat: number,
  ) {
    let score = 1
    let isMatch = false
    for (const { getFn, weight, isLong } of this.keys) {
      for (const text of getFn(item)) {
        const power = weight * this.lengthNorm(text)
        const canSkip = isLong && text.length > pattern.length
        if (canSkip && score * BEST_SCORE ** power >= scoreToBeat) return undefined
        const textScore = scoreText(text)
        if (textScore === undefined) continue
        score *= textScore ** power
        isMatch = true
      }
    }
    return isMatch && score < scoreToBeat ? score : undefined
  }
}

/** Undefined for a text that does not match. To see that alone the library takes several times as long. */
function textScorer(pattern: string, options: Omit<FuzzyOptions<never>, 'keys'>) {
  const letters = pattern.toLowerCase()
  // The library looks for a long pattern in parts, the last of which may overlap.
  const parts = [...(letters.match(/.{32}/gs) ?? []), letters.slice(-32)]
  const nearnessTests = parts.map(part => {
    const fewestEdits = editCounter(part)
    return (text: string) => fewestEdits(text) / part.length <= options.threshold
  })
  return (text: string) => {
    const lettersOfText = text.toLowerCase()
    if (!nearnessTests.some(isNear => isNear(lettersOfText)) || !text.trim()) return undefined
    const { isMatch, score } = Fuse.match(pattern, text, options)
    return isMatch ? score || Number.EPSILON : undefined
  }
}

/** A match says less about a text of many words. */
function lengthNorm(text: string) {
  const words = text.match(/[^\t-\r \u00a0]+/g)?.length ?? 1
  return Math.round(1000 / Math.sqrt(words)) / 1000
}
