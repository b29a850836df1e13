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
 * Tells what fuse.js can give a text at best, and undefined where it finds no match. The library's score is the
 * share of the pattern that has to be edited, plus the way from the text's start to the match.
 */
export function scoreEstimator(pattern: string, options: MatchOptions): (text: string) => number | undefined {
  if (pattern.length <= LONGEST_PART) {
    const estimate = partEstimator(pattern, 0, options)
    return text => (text === pattern ? Number.EPSILON : estimate(text))
  }
  // The library looks for a long pattern in parts, the last of which may overlap.
  const parts = [...(pattern.match(/.{32}/gs) ?? []), pattern.slice(-LONGEST_PART)]
  const estimates = parts.map(part => partEstimator(part, pattern.length, options))
  return text => {
    if (text === pattern) return Number.EPSILON
    return estimates.some(estimate => estimate(text) !== undefined) ? BEST_SCORE : undefined
  }
}

/** A match that starts within `offset` has no way to go. */
function partEstimator(part: string, offset: number, { threshold, distance }: MatchOptions) {
  const { length } = part
  const mostEdits = Math.floor(threshold * length + 1e-9)
  const free = offset + length + mostEdits
  const farthest = Math.ceil(free + threshold * distance)
  const places = placesOfLetters(part)
  const startsIn = startFinder(part, mostEdits, farthest)

  /** Counts the edits with Myers' bit-vector algorithm. */
  function bestBetween(text: string, from: number, to: number) {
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
        best = Math.min(best, edits / length + Math.max(0, index - free) / distance)
      rises = (fallsAcross << 1) | ~(diagonal | (risesAcross << 1))
      falls = (risesAcross << 1) & diagonal
    }
    return best
  }

  function bestAround(text: string, starts: number[]) {
    let best = Number.POSITIVE_INFINITY
    for (let index = 0; index < starts.length; ) {
      const from = (starts[index] as number) - mostEdits
      let to: number
      // Stretches that overlap are read in one go.
      do to = (starts[index++] as number) + length + mostEdits
      while (index < starts.length && (starts[index] as number) - mostEdits < to)
      best = Math.min(best, bestBetween(text, Math.max(0, from), Math.min(text.length, to)))
    }
    return best
  }

  return (text: string) => {
    if (text.length < length - mostEdits) return undefined
    const best =
      mostEdits < MOST_PIECES
        ? bestAround(text, startsIn(text))
        : bestBetween(text, 0, Math.min(text.length, farthest))
    return best <= threshold + 1e-9 ? Math.max(best, BEST_SCORE) : undefined
  }
}

/** For each character code, a bit for each place that it has in the part. */
function placesOfLetters(part: string) {
  const places = new Int32Array(0x10000)
  for (let index = 0; index < part.length; index++) {
    const code = part.charCodeAt(index)
    places[code] = (places[code] ?? 0) | (1 << index)
  }
  return places
}

/**
 * Tells where in a text a match can start, give or take the edits, in ascending order. Of one piece more than there
 * are edits, a match keeps one whole, and the engine finds that far faster than a loop of ours reads the text.
 */
function startFinder(part: string, mostEdits: number, farthest: number) {
  const cut = (index: number) => Math.floor((index * part.length) / (mostEdits + 1))
  const pieces = Array.from({ length: mostEdits + 1 }, (_, index) => ({
    letters: part.slice(cut(index), cut(index + 1)),
    place: cut(index),
  }))
  return (text: string) => {
    const starts: number[] = []
    for (let index = 0, piece = pieces[0]; piece; piece = pieces[++index]) {
      const { letters, place } = piece
      for (let at = text.indexOf(letters); at >= 0 && at < farthest; at = text.indexOf(letters, at + 1))
        starts.push(at - place)
    }
    return starts.length > 1 ? starts.sort(ascending) : starts
  }
}

const ascending = (a: number, b: number) => a - b
