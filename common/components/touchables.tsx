import { isAndroid } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ComponentProps } from 'react'
import { TouchableHighlight, TouchableOpacity } from 'react-native'
import { TouchableOpacity as GestureTouchableOpacity } from 'react-native-gesture-handler'
import { applyFlex, applySpacing, type BoxProps } from './layout'

const QUIET_PERIOD = 1000

/** Runs the first press and drops the others, until no press has come for a while. */
function guardPress<Arguments extends unknown[]>(onPress?: ((...args: Arguments) => void) | null) {
  if (typeof onPress !== 'function') return undefined
  let quietUntil = 0
  return (...args: Arguments) => {
    const now = Date.now()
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
export function Touchable({ inDrawer, onPress, disabled, style, ...props }: TouchableProps) {
  const Opacity = (
    isAndroid && inDrawer ? GestureTouchableOpacity : TouchableOpacity
  ) as typeof TouchableOpacity
  return (
    <Opacity
      activeOpacity={0.6}
      {...props}
      disabled={disabled}
      onPress={guardPress(onPress)}
      style={[style, { opacity: disabled ? 0.4 : 1 }]}
    />
  )
}

export const TouchableRow = styled(Touchable)<BoxProps>({ flexDirection: 'row' }, applySpacing, applyFlex)

export function TouchableWithHighlight({ onPress, ...props }: ComponentProps<typeof TouchableHighlight>) {
  return <TouchableHighlight {...props} onPress={guardPress(onPress)} />
}
