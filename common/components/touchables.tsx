import { applyTheme } from 'common/theme/applyTheme'
import { isAndroid } from 'common/theme/screenMetrics'
import { styled, withoutStyleProps } from 'common/theme/styled'
import type { ComponentProps } from 'react'
import { TouchableHighlight, TouchableOpacity } from 'react-native'
import {
  GestureDetector,
  Pressable as GesturePressable,
  type PressableProps as GesturePressableProps,
} from 'react-native-gesture-handler'
import { applyFlex, applySpacing, type BoxProps } from './layout'

const QUIET_PERIOD = 1000

/** Runs the first press and drops the others, until no press has come for a while. */
function guardPress<Arguments extends unknown[]>(onPress?: ((...args: Arguments) => void) | null) {
  if (typeof onPress !== 'function') return undefined
  let quietUntil = 0
  return (...args: Arguments) => {
    // The phone's clock may be set back, and the button would wait until then.
    const now = performance.now()
    const isQuiet = now < quietUntil
    quietUntil = now + QUIET_PERIOD
    if (!isQuiet) onPress(...args)
  }
}

export interface TouchableProps extends ComponentProps<typeof TouchableOpacity> {
  /** Inside containers that gestures move, Android only delivers presses to the gesture system. */
  inDrawer?: boolean
}

// The guard is made anew at each drawing: a stepper that shows its new count takes the next tap at once.
export function Touchable({ inDrawer, onPress, style, activeOpacity = 0.6, ...others }: TouchableProps) {
  const props = {
    accessibilityRole: 'button',
    ...withoutStyleProps(others),
    onPress: guardPress(onPress),
  } as const
  const look = [style, { opacity: props.disabled ? 0.4 : 1 }]
  if (!(isAndroid && inDrawer))
    return <TouchableOpacity {...props} activeOpacity={activeOpacity} style={look} />

  // The gesture system's button knows only the older names of what screen readers are told.
  return (
    <GesturePressable
      {...(props as GesturePressableProps)}
      accessibilityLabel={props['aria-label'] ?? props.accessibilityLabel}
      accessibilityState={{
        checked: props['aria-checked'],
        selected: props['aria-selected'],
        expanded: props['aria-expanded'],
        disabled: !!props.disabled,
      }}
      style={({ pressed }) => [look, pressed && { opacity: activeOpacity }]}
    />
  )
}

/** For a tap that other gestures must know of. A finger that moves on still scrolls the list around it. */
export const TapDetector = (props: ComponentProps<typeof GestureDetector>) => (
  <GestureDetector touchAction="manipulation" {...props} />
)

export const TouchableRow = styled(Touchable)<BoxProps>({ flexDirection: 'row' }, applySpacing, applyFlex)

/** The row of a radio button or checkbox: it takes every press, however soon after the last. */
export const OptionRow = styled(TouchableOpacity)(
  { flexDirection: 'row', alignItems: 'center' },
  applyTheme({ paddingVertical: 'tiny' }),
)

export function TouchableWithHighlight({ onPress, ...props }: ComponentProps<typeof TouchableHighlight>) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      {...withoutStyleProps(props)}
      onPress={guardPress(onPress)}
    />
  )
}
