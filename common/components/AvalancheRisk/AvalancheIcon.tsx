import { Block } from 'common/components/layout'
import { useThemeColors } from 'common/theme/useTheme'
import Svg, { Path } from 'react-native-svg'

// Drawn for this app and under its licence: a mountain in the colour that skiers know the level by, with ever more snow coming down.

const HEIGHT = 120
const MOUNTAIN = 'M6 112 56 12l58 100Z'
const SNOW_CAP = 'M56 12 38 48l11-5 8 9 9-9 11 5Z'

const ball = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`

const pictures: Record<number, { width: number; color: string; balls: string[] }> = {
  0: { width: 120, color: '#4CB07A', balls: [] },
  1: { width: 120, color: '#A8D95B', balls: [ball(98, 58, 8)] },
  2: { width: 120, color: '#F7D838', balls: [ball(84, 34, 7), ball(103, 60, 11)] },
  3: { width: 145, color: '#F28A1F', balls: [ball(84, 32, 7), ball(102, 56, 11), ball(125, 88, 16)] },
  4: {
    width: 167,
    color: '#D92B2B',
    balls: [ball(83, 28, 7), ball(106, 52, 14), ball(138, 88, 24), ball(136, 42, 7)],
  },
  5: {
    width: 167,
    color: '#D92B2B',
    balls: [ball(84, 22, 10), ball(106, 52, 16), ball(138, 87, 25), ball(145, 40, 14), ball(118, 17, 10)],
  },
}

/** The size is its height; the higher levels are wider than high. */
export function AvalancheIcon({ level, size = HEIGHT }: { level: number; size?: number }) {
  const colors = useThemeColors()
  const picture = pictures[level]
  if (!picture) return <Block width={size} height={size} />
  const outline = { stroke: colors.gray6, strokeWidth: 5, strokeLinejoin: 'round' } as const
  return (
    <Svg width={(size / HEIGHT) * picture.width} height={size} viewBox={`0 0 ${picture.width} ${HEIGHT}`}>
      <Path d={MOUNTAIN} fill={picture.color} {...outline} />
      <Path d={[SNOW_CAP, ...picture.balls].join('')} fill={colors.white} {...outline} />
    </Svg>
  )
}
