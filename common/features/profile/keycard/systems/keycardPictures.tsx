/*
 * Draws the keycards as vector pictures, a small front for lists and a larger back that shows
 * where the number is printed. Two general components do the drawing from a CardLook, and each
 * system has one look that feeds both, so front and back match in colour. The exported wrappers
 * take no required props and fit the configuration as they are. Having no card is shown as a QR
 * code icon in a box instead.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeColors } from 'common/theme/useTheme'
import { View } from 'react-native'
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg'

interface CardLook {
  color: ThemeColor
  /** Shows the form of the number that the guest is looking for. */
  sampleNumber: string
  hasQrCode?: boolean
}

/**
 * Both drawings use these coordinates and are scaled by their width and height; the front at 68.4
 * wide is about 0.56 of full size. They are decoration, so screen readers skip them.
 */
const CARD = { viewBox: '0 0 122 84', 'aria-hidden': true }

export function KeycardImage({ color }: CardLook) {
  const colors = useThemeColors()
  return (
    <Svg {...CARD} width={68.4} height={47.1}>
      <Rect width={122} height={84} rx={9} fill={colors[color]} />
      <Circle cx={96} cy={22} r={8} fill={colors.white} opacity={0.85} />
      <Path d="M10 70 40 30l16 22 13-13 31 31z" fill={colors.white} opacity={0.85} />
    </Svg>
  )
}

/** The back, where the number is printed. */
export function KeycardInputImage({ color, sampleNumber, hasQrCode }: CardLook) {
  const colors = useThemeColors()
  // The outline is inset by 0.5 because its stroke is centred on the edge: 0.5 + 121 + 0.5 fills
  // the 122 units without being cut off. The frame round the number runs from 7 to 115, so its
  // middle is 61, where the sample text is anchored. Move the two together.
  return (
    <Svg {...CARD} width={122} height={83.5} style={{ marginRight: -10 }}>
      <Rect x={0.5} y={0.5} width={121} height={83} rx={9} fill={colors.white} stroke={colors.gray2} />
      <Rect x={10} y={12} width={44} height={7} rx={3.5} fill={colors[color]} />
      <Path d="M12 29h54M12 38h40" stroke={colors.gray2} strokeWidth={3} strokeLinecap="round" />
      {hasQrCode && (
        <G fill="none" stroke={colors.gray5} strokeWidth={3}>
          <Path d="M83 13h9v9h-9zM100 13h9v9h-9zM83 30h9v9h-9zM99 30h5v5h5v6M99 40h4" />
        </G>
      )}
      <Rect
        x={7}
        y={55}
        width={108}
        height={19}
        rx={5}
        fill="none"
        stroke={colors.accentColorDark}
        strokeWidth={1.5}
      />
      <Text x={61} y={68} fontSize={9} fontFamily="sans-serif" textAnchor="middle" fill={colors.gray6}>
        {sampleNumber}
      </Text>
    </Svg>
  )
}

/**
 * Has the 8-3-3 grouping that the check for these numbers expects.
 */
const WTP_SAMPLE = 'XXXXXXXX-XXX-XXX'
const SKIDATA_SAMPLE = '01-0000 0000 0000'

/**
 * The QR code mark is drawn on the back alone, so hasQrCode makes no difference to the front.
 */
const axess: CardLook = { color: 'gray5', sampleNumber: WTP_SAMPLE }
const ruvo: CardLook = { color: 'actionTextColor', sampleNumber: WTP_SAMPLE, hasQrCode: true }
const skidata: CardLook = { color: 'orange2', sampleNumber: SKIDATA_SAMPLE }
const kestrum: CardLook = { color: 'green1', sampleNumber: SKIDATA_SAMPLE }
const swissPass: CardLook = { color: 'red1', sampleNumber: '000000000000', hasQrCode: true }

/**
 * Defined once at module level, because the configuration is rebuilt at every call: components
 * created there would be new types each time, and React would remount the pictures.
 */
export const AxessKeycardImage = () => <KeycardImage {...axess} />
export const RuvoKeycardImage = () => <KeycardImage {...ruvo} />
export const SkidataKeycardImage = () => <KeycardImage {...skidata} />
export const KestrumKeycardImage = () => <KeycardImage {...kestrum} />
export const SwissPassKeycardImage = () => <KeycardImage {...swissPass} />

export const AxessKeycardInputImage = () => <KeycardInputImage {...axess} />
export const RuvoKeycardInputImage = () => <KeycardInputImage {...ruvo} />
export const SkidataKeycardInputImage = () => <KeycardInputImage {...skidata} />
export const KestrumKeycardInputImage = () => <KeycardInputImage {...kestrum} />
export const SwissPassKeycardInputImage = () => <KeycardInputImage {...swissPass} />

/**
 * The colour is a prop because the box appears on different grounds.
 */
const CodeBox = styled(View)<{ backgroundColor: ThemeColor }>(
  { width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  ({ backgroundColor }) => applyTheme({ backgroundColor, borderRadius: 'std', marginRight: 'micro' }),
)

/**
 * White stands out on the gray1 of a picker row; the summary of a saved card passes gray1 instead.
 */
export const NoKeycardImage = ({ backgroundColor = 'white' }: { backgroundColor?: ThemeColor }) => (
  <CodeBox backgroundColor={backgroundColor}>
    <KavuIcon name="qr-code" />
  </CodeBox>
)
