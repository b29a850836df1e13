import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

export const WIND_UNIT = 'km/h'

/** Clockwise from north. A wind is named after where it comes from; its arrow points where it goes. */
const arrows: Record<string, IconGlyphName> = {
  N: 'arrow-down',
  NNE: 'arrow-down-left',
  NE: 'arrow-down-left',
  ENE: 'arrow-down-left',
  E: 'arrow-left',
  ESE: 'arrow-up-left',
  SE: 'arrow-up-left',
  SSE: 'arrow-up-left',
  S: 'arrow-up',
  SSW: 'arrow-up-right',
  SW: 'arrow-up-right',
  WSW: 'arrow-up-right',
  W: 'arrow-right',
  WNW: 'arrow-down-right',
  NW: 'arrow-down-right',
  NNW: 'arrow-down-right',
}

const compassPoints = Object.keys(arrows)
const SECTOR = 360 / compassPoints.length

/** A direction on a bound belongs to the sector that begins there. */
export const degreeToCardinal = (degrees: number) => compassPoints[Math.round(degrees / SECTOR)] ?? 'N'

export const cardinalToIconName = (compassPoint: string) => arrows[compassPoint] ?? 'arrow-up'
