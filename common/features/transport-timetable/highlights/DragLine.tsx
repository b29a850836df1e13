import { useThemeColors } from 'common/theme/useTheme'
import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { BoardDrag } from './BoardDrag'

const MARKER = 20
const LINE = 2

/** The line from where a drag began to the finger, with a marker at each end. */
export const DragLine = memo(function DragLine({ drag }: { drag: BoardDrag }) {
  const { accentColorDark, green2, red2 } = useThemeColors()
  const { origin, pan, angle, length, markerOpacity } = drag
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
  // Twice as long as the line in its upper half, so that it turns about the start.
  const strip = { top: Animated.multiply(length, -1), height: Animated.multiply(length, 2) }

  return (
    <Animated.View
      style={[styles.origin, { opacity: markerOpacity, transform: origin.getTranslateTransform() }]}
    >
      <Animated.View style={[styles.strip, strip, { transform: [{ rotate }] }]}>
        <Animated.View style={{ height: length, backgroundColor: accentColorDark }} />
      </Animated.View>
      <Animated.View
        style={[styles.marker, { backgroundColor: red2, transform: pan.getTranslateTransform() }]}
      />
      <Animated.View style={[styles.marker, { backgroundColor: green2 }]} />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  origin: { position: 'absolute', top: 0, left: 0, width: MARKER, height: MARKER, pointerEvents: 'none' },
  strip: { position: 'absolute', left: -LINE / 2, width: LINE },
  marker: {
    position: 'absolute',
    top: -MARKER / 2,
    left: -MARKER / 2,
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
  },
})
