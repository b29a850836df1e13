/*
 * Turns the places of two draggable thumbs into a pair of whole values. Places are shared values
 * in points, while the owner deals in values of its range. A thumb asks for a new place, moveLower
 * or moveUpper clamps it, and report converts both places and tells the owner. The reported pair
 * is remembered, both to keep repeats from the owner and to recognise values that come back from
 * it.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { useEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { clamp, type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

interface TwoThumbSliderProps {
  minVal: number
  maxVal: number
  lower: number
  upper: number
  /** In points. */
  length: number
  /** What the thumbs keep between them, in points. */
  minDistance: number
  onValuesChange: (lower: number, upper: number) => void
}

const THUMB_SIZE = 28
const TRACK_HEIGHT = 4
const trackPlace = {
  position: 'absolute',
  top: (THUMB_SIZE - TRACK_HEIGHT) / 2,
  height: TRACK_HEIGHT,
} as const

const Track = styled(View)(trackPlace, applyTheme({ backgroundColor: 'gray2', borderRadius: 'xLrg' }))
const Stretch = styled(Animated.View)(trackPlace, applyTheme({ backgroundColor: 'accentColorDark' }))
/**
 * Shifted left by half its size, so that a thumb's position is its centre and at 0 it straddles
 * the start of the track.
 */
const Knob = styled(Animated.View)(
  { position: 'absolute', left: -THUMB_SIZE / 2, width: THUMB_SIZE, height: THUMB_SIZE },
  applyTheme({ backgroundColor: 'white', borderRadius: 'xLrg', shadow: 'xSmall' }),
)

/** The thumbs follow the finger on the UI thread; the owner hears of each new pair of whole values. */
export function TwoThumbSlider({
  minVal,
  maxVal,
  lower,
  upper,
  length,
  minDistance,
  onValuesChange,
}: TwoThumbSliderProps) {
  // A range of zero counts as 1, which keeps positionOf from dividing by zero.
  const range = maxVal - minVal || 1
  const positionOf = (value: number) => ((value - minVal) / range) * length
  // With a range of 5 to 25 and a length of 200, position 57 is 5.7 values from the start, rounds
  // to 6 and gives 11.
  const valueAt = (position: number) => minVal + Math.round((position / length) * range)

  const lowerPosition = useSharedValue(positionOf(lower))
  const upperPosition = useSharedValue(positionOf(upper))
  const reported = useRef({ lower, upper })

  // Values that the owner only hands back leave the thumbs where the finger put them.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the owner moves a thumb by giving another value
  useEffect(() => {
    // In that example the owner gets 11 and hands it back. Placing the thumb by it would pull it
    // from 57 to 60 under the finger.
    if (lower === reported.current.lower && upper === reported.current.upper) return
    reported.current = { lower, upper }
    lowerPosition.value = positionOf(lower)
    upperPosition.value = positionOf(upper)
  }, [lower, upper])

  function report(lowerAt: number, upperAt: number) {
    // This runs on the React Native thread, as it uses a ref and calls the owner's plain function.
    // Many frames of a drag round to the same pair, and those end at the comparison.
    const values = { lower: valueAt(lowerAt), upper: valueAt(upperAt) }
    if (values.lower === reported.current.lower && values.upper === reported.current.upper) return
    // Stored before the owner is called, so the effect already knows the pair when the owner
    // renders with it.
    reported.current = values
    onValuesChange(values.lower, values.upper)
  }

  // The directive lets the pan gesture call this on the UI thread; the accessibility action calls
  // the same function from the other side.
  function moveLower(position: number) {
    'worklet'
    // The starting places are not clamped, so the upper thumb may stand closer to the start than
    // minDistance. With it at 30 and a distance of 50, the bound is 0 rather than -20.
    lowerPosition.value = clamp(position, 0, Math.max(0, upperPosition.value - minDistance))
    scheduleOnRN(report, lowerPosition.value, upperPosition.value)
  }
  function moveUpper(position: number) {
    'worklet'
    // The mirror image: with the lower thumb at 170, a distance of 50 and a length of 200, the
    // bound is 200 rather than 220.
    upperPosition.value = clamp(position, Math.min(length, lowerPosition.value + minDistance), length)
    scheduleOnRN(report, lowerPosition.value, upperPosition.value)
  }

  const stretch = useAnimatedStyle(() => ({
    left: lowerPosition.value,
    width: Math.max(0, upperPosition.value - lowerPosition.value),
  }))
  const limits = { 'aria-valuemin': minVal, 'aria-valuemax': maxVal }
  // The values read out are the lower and upper props, so a screen reader hears a change once the
  // owner hands it back. A step is a twentieth of the track: one value in a range of 20, but a
  // quarter of a value in a range of 5, where it takes several to be reported.
  return (
    <View style={{ width: length, height: THUMB_SIZE }}>
      <Track style={{ width: length }} />
      <Stretch style={stretch} />
      <Thumb
        {...limits}
        aria-label={t('Range slider - Lower thumb - label', 'Minimum')}
        aria-valuenow={lower}
        position={lowerPosition}
        move={moveLower}
        step={length / 20}
      />
      <Thumb
        {...limits}
        aria-label={t('Range slider - Upper thumb - label', 'Maximum')}
        aria-valuenow={upper}
        position={upperPosition}
        move={moveUpper}
        step={length / 20}
      />
    </View>
  )
}

interface ThumbProps extends ViewProps {
  position: SharedValue<number>
  move: (position: number) => void
  /** How far a screen reader moves it at a time. */
  step: number
}

function Thumb({ position, move, step, ...range }: ThumbProps) {
  const start = useSharedValue(0)
  // The pan starts only after two points of sideways movement, so a touch that moves straight up
  // or down does not start it.
  const pan = Gesture.Pan()
    .activeOffsetX([-2, 2])
    .hitSlop(8)
    .onStart(() => {
      // translationX counts from the beginning of the gesture, so each update adds it to this
      // fixed place. Adding it to the current position would count the same distance again with
      // every frame.
      start.value = position.value
    })
    .onUpdate(({ translationX }) => move(start.value + translationX))
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }))
  return (
    <GestureDetector gesture={pan}>
      <Knob
        {...range}
        accessible
        role="slider"
        accessibilityActions={[{ name: 'decrement' }, { name: 'increment' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          move(position.value + (nativeEvent.actionName === 'increment' ? step : -step))
        }
        style={place}
      />
    </GestureDetector>
  )
}
