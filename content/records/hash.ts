/** A whole number below 2^32 that depends on the text alone, evenly spread. */
export function hash(text: string) {
  let value = 0x811c9dc5
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193)
  }
  value = Math.imul(value ^ (value >>> 16), 0x85ebca6b)
  value = Math.imul(value ^ (value >>> 13), 0xc2b2ae35)
  return (value ^ (value >>> 16)) >>> 0
}

export function hexDigits(text: string, count: number) {
  let digits = ''
  for (let round = 0; digits.length < count; round++) {
    digits += hash(`${round}${text}`).toString(16).padStart(8, '0')
  }
  return digits.slice(0, count)
}
