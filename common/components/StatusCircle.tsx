/*
 * Draws a ring in which each count takes an arc as long as its share of the total. statusArcs
 * turns the counts into shares and starting angles, and StatusCircle draws each share above zero
 * as a dashed circle turned to its angle. Counts and colours are matched by position, so their two
 * lists must keep the same order. Without a total there is one grey ring and no icon.
 */
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeColor, ThemeIconSize } from 'common/theme/Theme'
import { useThemeColors } from 'common/theme/useTheme'
import Svg, { Circle } from 'react-native-svg'
import { Block, CenteredCoverContainer } from './layout'

interface StatusCircleProps {
  open: number
  preparing: number
  closed?: number
  nonOperational?: number
  radius?: number
  /**
   * Thickness of the ring, measured inwards from the radius.
   */
  donutWidth?: number
  /**
   * Shown in the middle, unless the total is 0.
   */
  iconName?: IconGlyphName
  iconSize?: ThemeIconSize
  iconColor?: ThemeColor
  openColor?: ThemeColor
  preparingColor?: ThemeColor
  closedColor?: ThemeColor
  nonOperationalColor?: ThemeColor
}

const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0)

/** Each count's share of the ring and the degrees from the top at which it begins; none without a total. */
export function statusArcs(counts: number[]) {
  const total = sum(counts)
  // Guards the divisions below; the empty list also tells the component to draw the grey ring.
  if (total === 0) return []
  // An arc begins where the counts before it end: 3, 1, 0 give the shares 0.75, 0.25, 0 and the
  // angles 0, 270, 360. Clamping keeps a negative count from making a dash that is negative or
  // longer than the ring.
  return counts.map((count, index) => ({
    share: Math.min(1, Math.max(0, count / total)),
    rotation: (sum(counts.slice(0, index)) / total) * 360,
  }))
}

/** A ring that is shared out among up to four counts. */
export function StatusCircle({ radius = 20, donutWidth = radius / 1.75, ...props }: StatusCircleProps) {
  const { open, preparing, closed = 0, nonOperational = 0, iconName, iconSize, iconColor } = props
  const colors = useThemeColors()
  // Colours also arrive in data, which may name one that the palette lacks.
  const arcColors = [
    colors[props.openColor ?? 'green2'] ?? colors.green2,
    colors[props.preparingColor ?? 'orange2'] ?? colors.orange2,
    colors[props.closedColor ?? 'red2'] ?? colors.red2,
    colors[props.nonOperationalColor ?? 'gray2'] ?? colors.gray2,
  ]
  const arcs = statusArcs([open, preparing, closed, nonOperational])
  // A stroke lies half on either side of its path, so the path is moved in by half the width. With
  // radius 20 the ring is about 11.4 wide, its path has radius 14.3, and the outer edge meets 20
  // again.
  const ring = { cx: radius, cy: radius, r: radius - donutWidth / 2, strokeWidth: donutWidth, fill: 'none' }
  // Circumference of the path. Each arc is one dash of share * length, and the gap of a full
  // length keeps a second dash from showing.
  const length = 2 * Math.PI * ring.r

  // SVG circles start at three o'clock, hence the turn by -90 degrees to the top. Leaving out
  // empty arcs also keeps the rotation unique as a key, as long as no count is negative.
  return (
    <Block width={2 * radius} height={2 * radius}>
      <Svg width={2 * radius} height={2 * radius}>
        {arcs.length === 0 && <Circle {...ring} stroke={colors.gray2} />}
        {arcs.map(
          ({ share, rotation }, index) =>
            share > 0 && (
              <Circle
                key={rotation}
                {...ring}
                stroke={arcColors[index]}
                strokeDasharray={[share * length, length]}
                transform={`rotate(${rotation - 90} ${radius} ${radius})`}
              />
            ),
        )}
      </Svg>
      {arcs.length > 0 && iconName && (
        <CenteredCoverContainer>
          <KavuIcon name={iconName} iconSize={iconSize} color={iconColor} />
        </CenteredCoverContainer>
      )}
    </Block>
  )
}
