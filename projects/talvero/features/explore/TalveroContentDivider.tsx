/*
 * A dashed line across the screen is drawn from small views, placed absolutely in a row of fixed
 * height. The theme gives the length of a dash and the distance between two starts.
 */
import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { View } from 'react-native'

const HEIGHT = 1.5

/** Dashes from edge to edge, like a trail on a map. */
export function TalveroContentDivider({ color }: { color: ThemeColor }) {
  const dash = useThemeSpaceSize('xSmall')
  const step = useThemeSpaceSize('semi')
  // Rounded up, so that the line reaches the right edge. With a step of 16, a screen of 390 gets
  // 25 dashes, the last at 384.
  const positions = Array.from({ length: Math.ceil(screenWidth / step) }, (_, index) => index * step)
  return (
    <Row height={HEIGHT}>
      {positions.map(left => (
        <Dash key={left} color={color} style={{ left, width: dash }} />
      ))}
    </Row>
  )
}

const Dash = styled(View)<{ color: ThemeColor }>({ position: 'absolute', height: HEIGHT }, ({ color }) =>
  applyTheme({ backgroundColor: color }),
)
