import type { ThemeColor } from 'common/theme/Theme'

const darkShades: Partial<Record<ThemeColor, ThemeColor>> = {
  green2: 'green1',
  orange2: 'orange1',
  red2: 'red1',
}

/** The middle shades of the states are too light for words on white, and for white words on them. */
export const legibleShade = (color?: ThemeColor) => color && (darkShades[color] ?? color)
