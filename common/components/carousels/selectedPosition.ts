const TAKES_OVER_AT = 0.75

/** A card is selected once three quarters of the one before it have left; none lies beyond the ends. */
export function selectedPosition(scrollX: number, interval: number, lastPosition: number) {
  'worklet'
  const position = Math.floor(scrollX / interval + 1 - TAKES_OVER_AT)
  return Math.max(0, Math.min(position, lastPosition))
}
