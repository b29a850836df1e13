export interface MatchOptions {
  threshold: number
  distance: number
  minMatchCharLength: number
}

/** What fuse.js gives at best to a text that holds more than the pattern. */
export const BEST_SCORE = 0.001

/** One bit for each character of a pattern. */
const LONGEST_PART = 32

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

/** Counts the edits with Myers' bit-vector algorithm. A match that starts within `offset` has no way to go. */
function partEstimator(part: string, offset: number, { threshold, distance }: MatchOptions) {
  const { length } = part
  const places = new Int32Array(0x10000)
  for (let index = 0; index < length; index++) {
    const code = part.charCodeAt(index)
    places[code] = (places[code] ?? 0) | (1 << index)
  }
  const last = 1 << (length - 1)
  const mostEdits = Math.floor(threshold * length + 1e-9)
  const free = offset + length + mostEdits

  return (text: string) => {
    if (text.length < length - mostEdits) return undefined
    let best = threshold + 1e-9
    let isMatch = false
    let end = Math.min(text.length, free + best * distance)
    let rises = -1
    let falls = 0
    let edits = length
    for (let index = 0; index < end; index++) {
      const same = places[text.charCodeAt(index)] as number
      const diagonal = (((same & rises) + rises) ^ rises) | same
      const risesAcross = falls | ~(diagonal | rises)
      const fallsAcross = rises & diagonal
      if (risesAcross & last) edits++
      else if (fallsAcross & last && --edits <= mostEdits) {
        const score = edits / length + Math.max(0, index - free) / distance
        if (score <= best) {
          best = score
          isMatch = true
          end = Math.min(end, free + best * distance)
        }
      }
      const sameOrFalls = same | falls
      rises = (fallsAcross << 1) | ~(sameOrFalls | (risesAcross << 1))
      falls = (risesAcross << 1) & sameOrFalls
    }
    return isMatch ? Math.max(best, BEST_SCORE) : undefined
  }
}
