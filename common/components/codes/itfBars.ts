/** In narrow units, from the left edge of the code. */
interface Bar {
  x: number
  width: number
}

/** By digit: which two of its five elements are wide. */
const DIGITS = ['11331', '31113', '13113', '33111', '11313', '31311', '13311', '11133', '31131', '13131']
const START = '1111'
const STOP = '311'
/** Readers find the code by the empty space at its sides. */
const QUIET_ZONE = 10

/**
 * Interleaved 2 of 5: of each pair of digits, the first is in the bars and the second in the gaps between them.
 * Nothing for any other text: with a zero in front, a gate would read another number.
 */
export function itfBars(payload: string) {
  if (!/^(\d\d)+$/.test(payload)) return undefined
  const pairs = payload.replace(/(\d)(\d)/g, (_pair, bars, gaps) =>
    [...(DIGITS[bars] ?? '')].map((bar, position) => bar + DIGITS[gaps]?.[position]).join(''),
  )
  const bars: Bar[] = []
  let x = QUIET_ZONE
  for (const [position, width] of [...`${START}${pairs}${STOP}`].map(Number).entries()) {
    if (position % 2 === 0) bars.push({ x, width })
    x += width
  }
  return { bars, width: x + QUIET_ZONE }
}
