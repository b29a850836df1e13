/*
 * Draws a round, clipped landscape from SVG shapes filled with theme colours, and shows it only
 * where the layout leaves enough height. The wrapping view grows with the free room up to 260 and
 * reports its height through onLayout. That height sets one flag, which switches the opacity, so
 * the picture can come and go as the room changes.
 */
import { CenteredContainer } from 'common/components/layout'
import { useThemeColors } from 'common/theme/useTheme'
import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg'

/**
 * Least height at which the picture shows: a layout of 99 gives opacity 0, one of 100 gives
 * opacity 1.
 */
const SMALLEST = 100

/** A look at the mountains in the edition's colours. Takes the room that a screen has left, and needs none. */
export function Panorama() {
  const colors = useThemeColors()
  // The group finds its clip path by this id, so two panoramas mounted at once need different
  // ones.
  const clip = useId()
  // False until the first layout, so nothing flashes up in a space that proves too low. The view
  // is made transparent and not unmounted, because it has to stay in the layout to report its next
  // height.
  const [hasRoom, setHasRoom] = useState(false)
  return (
    <CenteredContainer flex={3} marginVertical="std" aria-hidden>
      <View
        style={{ flex: 1, width: '100%', maxHeight: 260, opacity: hasRoom ? 1 : 0 }}
        onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= SMALLEST)}
      >
        <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" viewBox="0 0 200 200">
          <Defs>
            <ClipPath id={clip}>
              <Circle cx={100} cy={100} r={100} />
            </ClipPath>
          </Defs>
          <G clipPath={`url(#${clip})`}>
            <Rect width={200} height={200} fill={colors.accentColorLight} />
            <Circle cx={138} cy={58} r={17} fill={colors.accentColorDark} />
            <Path
              d="M0 122C22 116 48 78 68 58q8-8 16 0c16 18 26 38 40 46 12-2 20-16 28-17 12 0 28 26 48 33v80H0z"
              fill={colors.secondary}
            />
            <Path
              d="M47 82c7-9 14-17 21-24q8-8 16 0c7 8 12 16 18 24l-13-4-10 11-11-12z"
              fill={colors.white}
            />
            <Path d="M0 132c24-14 44-14 70 0s44 10 66-2 44-10 64 2v68H0z" fill={colors.actionTextColor} />
            <Path d="M0 168c36-18 66-14 100-4s66 4 100-12v48H0z" fill={colors.primary} opacity={0.5} />
          </G>
        </Svg>
      </View>
    </CenteredContainer>
  )
}
