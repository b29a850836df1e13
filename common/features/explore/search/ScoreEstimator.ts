export interface MatchOptions {
  threshold: number
  distance: number
  minMatchCharLength: number
}

/** What fuse.js gives at best to a text that holds more than the pattern. */
export const BEST_SCORE = 0.001

/** One bit for each character of a pattern. */
const LONGEST_PART = 32

/** More pieces of a pattern are found all over a text, and reading it whole is quicker. */
const MOST_PIECES = 5

/**
 * Tells what fuse.js can give a text at best. The library's score is the share of the pattern that has to be
 * edited, plus the way from the text's start to the match.
 */
export class ScoreEstimator {
  private parts: PatternPart[]

  constructor(
    private pattern: string,
    options: MatchOptions,
  ) {
    // The library looks for a long pattern in parts, the last of which may overlap.
    this.parts =
      pattern.length <= LONGEST_PART
        ? [new PatternPart(pattern, 0, options)]
        : [...(pattern.match(/.{32}/gs) ?? []), pattern.slice(-LONGEST_PART)].map(
            part => new PatternPart(part, pattern.length, options),
          )
  }

  /** Undefined where the library finds no match. */
  estimate(text: string) {
    if (text === this.pattern) return Number.EPSILON
    const { parts } = this
    for (let index = 0; index < parts.length; index++) {
      const score = (parts[index] as PatternPart).estimate(text)
      if (score !== undefined) return parts.length > 1 ? BEST_SCORE : score
    }
    return undefined
  }
}

class PatternPart {
  private length: number
  private mostEdits: number
  /** A match that ends before this place has no way to go. */
  private free: number
  /** No match ends beyond this place. */
  private farthest: number
  /** For each character code, a bit for each place that it has in the part. */
  private places = new Int32Array(0x10000)
  /** One more than there can be edits, so that every match holds one of them whole. */
  private pieces: { letters: string; place: number }[]

  /** A match that starts within `offset` has no way to go. */
  constructor(
    part: string,
    offset: number,
    private options: MatchOptions,
  ) {
    this.length = part.length
    this.mostEdits = Math.floor(options.threshold * part.length + 1e-9)
    this.free = offset + part.length + this.mostEdits
    this.farthest = Math.ceil(this.free + options.threshold * options.distance)
    for (let index = 0; index < part.length; index++) {
      const code = part.charCodeAt(index)
      this.places[code] = (this.places[code] ?? 0) | (1 << index)
    }
    const cut = (index: number) => Math.floor((index * part.length) / (this.mostEdits + 1))
    this.pieces = Array.from({ length: this.mostEdits + 1 }, (_, index) => ({
      letters: part.slice(cut(index), cut(index + 1)),
      place: cut(index),
    }))
  }

  estimate(text: string) {
    if (text.length < this.length - this.mostEdits) return undefined
    const best =
      this.pieces.length > MOST_PIECES
        ? this.bestBetween(text, 0, Math.min(text.length, this.farthest))
        : this.bestAroundPieces(text)
    return best <= this.options.threshold + 1e-9 ? Math.max(best, BEST_SCORE) : undefined
  }

  /** The engine finds a piece far faster than a loop of ours reads the text. */
  private bestAroundPieces(text: string) {
    const { pieces, length, mostEdits, farthest } = this
    let best = Number.POSITIVE_INFINITY
    for (let index = 0; index < pieces.length; index++) {
      const { letters, place } = pieces[index] as (typeof pieces)[number]
      for (let at = text.indexOf(letters); at >= 0 && at < farthest; at = text.indexOf(letters, at + 1)) {
        const from = Math.max(0, at - place - mostEdits)
        const to = Math.min(text.length, at - place + length + mostEdits)
        best = Math.min(best, this.bestBetween(text, from, to))
      }
    }
    return best
  }

  /** Counts the edits with Myers' bit-vector algorithm. */
  private bestBetween(text: string, from: number, to: number) {
    const { places, length, mostEdits } = this
    const last = 1 << (length - 1)
    let best = Number.POSITIVE_INFINITY
    let rises = -1
    let falls = 0
    let edits = length
    for (let index = from; index < to; index++) {
      const same = (places[text.charCodeAt(index)] as number) | falls
      const diagonal = (((same & rises) + rises) ^ rises) | same
      const risesAcross = falls | ~(diagonal | rises)
      const fallsAcross = rises & diagonal
      if (risesAcross & last) edits++
      else if (fallsAcross & last && --edits <= mostEdits)
        best = Math.min(best, edits / length + Math.max(0, index - this.free) / this.options.distance)
      rises = (fallsAcross << 1) | ~(diagonal | (risesAcross << 1))
      falls = (risesAcross << 1) & diagonal
    }
    return best
  }
}
