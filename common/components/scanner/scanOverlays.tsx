/*
 * Draws white outlines for the camera's picture that show where a card and its code belong. Both
 * overlays share one drawing, scaled to 80 percent of the screen's width, and differ only in the
 * height of the corners.
 */
import { screenWidth } from 'common/theme/screenMetrics'
import { useThemeColors } from 'common/theme/useTheme'
import Svg, { G, Path } from 'react-native-svg'

const OVERLAY_WIDTH = 0.8 * screenWidth

/** A card that reaches in from the right edge, with corners around the place of its code. */
function ScanOverlay({ codeTop }: { codeTop: number }) {
  const { white } = useThemeColors()
  return (
    <Svg
      aria-hidden
      viewBox="0 0 621 854"
      width={OVERLAY_WIDTH}
      height={(OVERLAY_WIDTH * 854) / 621}
      style={{ alignSelf: 'flex-end' }}
    >
      <G fill="none" stroke={white} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M621 4H64Q4 4 4 64v726q0 60 60 60h557" strokeWidth={6} opacity={0.6} />
        <Path d={`M70 ${codeTop + 70}v-70h70m190 0h70v70m0 190v70h-70m-190 0h-70v-70`} strokeWidth={12} />
      </G>
    </Svg>
  )
}

/**
 * The corners span 330 units down from `codeTop`, here 262 to 592.
 */
export const QrCodeScanOverlay = () => <ScanOverlay codeTop={262} />
export const SwissPassScanOverlay = () => <ScanOverlay codeTop={90} />
