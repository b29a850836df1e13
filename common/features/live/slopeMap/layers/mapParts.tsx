import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isLongScreen } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import type { SlopeMapConfig } from '../useSlopeMap'

// All places and sizes are pixels of the panorama: the overlay that holds the layers is scaled as a whole.

/** The origin of the drawing coordinates in the panorama. */
export type Offsets = Pick<SlopeMapConfig, 'svgLeftOffset' | 'svgTopOffset'>

interface Place {
  top: number
  left: number
}

export const placeOf = (x: number, y: number, { svgLeftOffset, svgTopOffset }: Offsets): Place => ({
  left: x - svgLeftOffset,
  top: y - svgTopOffset,
})

export function SlopeMapAbsoluteSvg({
  children,
  ...box
}: Place & { width: number; height: number; children: ReactNode }) {
  return (
    <View style={[styles.canvas, box]}>
      <Svg width={box.width} height={box.height} pointerEvents="box-none">
        {children}
      </Svg>
    </View>
  )
}

// The boxes of lines overlap; only what is drawn in them takes a press, except on iOS, where the
// topmost box takes it. The lifts' icons lie above all boxes.
const styles = StyleSheet.create({ canvas: { position: 'absolute', pointerEvents: 'box-none' } })

const statusWords: Record<string, () => string> = {
  OPEN: () => t('Slope map - Status - open', 'open'),
  CLOSED: () => t('Slope map - Status - closed', 'closed'),
  PENDING: () => t('Slope map - Status - pending', 'in preparation'),
}

export const statusWord = (status?: string | null) => statusWords[status ?? '']?.()

/** Tells a screen reader what the map says in colours. */
export function titleWithStatus(title: string, status?: string | null) {
  const word = statusWord(status)
  return word ? `${title}, ${word}` : title
}

const ALERT = '!'

interface SlopeMapCircleIconProps extends Place {
  borderColor: ThemeColor
  icon: IconGlyphName
  label: string
  hasAlert?: boolean
  onPress: () => void
}

export function SlopeMapCircleIcon({
  borderColor,
  icon,
  label,
  hasAlert,
  onPress,
  ...place
}: SlopeMapCircleIconProps) {
  const { colors, components, darkTheme } = useTheme()
  const isLight = components.slopeMap.liftIcons.style === 'light'
  const look = {
    borderColor: colors[borderColor],
    backgroundColor: isLight ? colors.white : hexToRgba(colors[borderColor], 0.9),
  }
  return (
    <Circle aria-label={label} hitSlop={6} style={[place, look]} onPress={onPress}>
      <KavuIcon name={icon} iconSize="tiny" color={isLight ? 'black' : 'white'} />
      {hasAlert && (
        <SlopeMapDot color={borderColor} style={{ top: -6, right: -6 }}>
          <Body.std color={darkTheme ? 'black' : 'white'} fontWeight="xLrg">
            {ALERT}
          </Body.std>
        </SlopeMapDot>
      )}
    </Circle>
  )
}

const round = (size: number) =>
  ({
    position: 'absolute',
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const

const Circle = styled(Touchable)(round(isLongScreen ? 32 : 28), applyTheme({ borderWidth: 'semi' }))

export const SlopeMapDot = styled(View)<{ color: ThemeColor }>(
  round(16),
  { pointerEvents: 'none' },
  ({ color }) => applyTheme({ backgroundColor: color }),
)
