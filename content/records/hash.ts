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

/** A version 4 UUID that always comes out the same for the same key. */
export function uuidOf(key: string) {
  const digits = hexDigits(key, 32)
  const variant = '89ab'[Number.parseInt(digits.slice(16, 17), 16) % 4]
  return [
    digits.slice(0, 8),
    digits.slice(8, 12),
    `4${digits.slice(13, 16)}`,
    `${variant}${digits.slice(17, 20)}`,
    digits.slice(20),
  ].join('-')
}
