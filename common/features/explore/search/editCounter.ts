/**
 * Tells how many letters to insert, drop or replace until the pattern occurs in a text. Reads the text once, with
 * one bit for each character of the pattern, so that 32 is the longest (Myers' bit-vector algorithm).
 */
export function editCounter(pattern: string) {
  const places: Record<number, number> = {}
  for (let index = 0; index < pattern.length; index++) {
    const code = pattern.charCodeAt(index)
    places[code] = (places[code] ?? 0) | (1 << index)
  }
  const last = 1 << (pattern.length - 1)

  return function fewestEdits(text: string) {
    let rises = -1
    let falls = 0
    let edits = pattern.length
    let fewest = edits
    for (let index = 0; index < text.length; index++) {
      const same = places[text.charCodeAt(index)] ?? 0
      const diagonal = (((same & rises) + rises) ^ rises) | same
      const risesAcross = falls | ~(diagonal | rises)
      const fallsAcross = rises & diagonal
      if (risesAcross & last) edits++
      else if (fallsAcross & last) edits--
      if (edits < fewest) fewest = edits
      const sameOrFalls = same | falls
      rises = (fallsAcross << 1) | ~(sameOrFalls | (risesAcross << 1))
      falls = (risesAcross << 1) & sameOrFalls
    }
    return fewest
  }
}
