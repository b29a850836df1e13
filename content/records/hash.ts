/** A whole number below 2^32 that depends on the text alone, evenly spread. */
export function hash(text: string) {
  return mixed(sum(text))
}

export function hexDigits(text: string, count: number) {
  const start = sum(text)
  let digits = ''
  for (let round = 0; digits.length < count; round++) {
    digits += mixed(start + round * 0x9e3779b9)
      .toString(16)
      .padStart(8, '0')
  }
  return digits.slice(0, count)
}

function sum(text: string) {
  let value = 0x811c9dc5
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193)
  }
  return value
}

function mixed(value: number) {
  let bits = Math.imul(value ^ (value >>> 16), 0x85ebca6b)
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35)
  return (bits ^ (bits >>> 16)) >>> 0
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
