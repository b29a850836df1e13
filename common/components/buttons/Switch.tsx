/*
 * Draws a switch that keeps no state of its own. A press reports the opposite of the current
 * `value`, and the knob changes sides only when the parent passes the new value back in.
 */
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { View } from 'react-native'

interface SwitchProps {
  value?: boolean
  /**
   * Gets the wanted value, not the current one; without it a press changes nothing.
   */
  onChange?: (value: boolean) => void
  /** Of the track when on. */
  backgroundColor?: ThemeColor
  /** Of the track when off. */
  disabledColor?: ThemeColor
  toggleColor?: ThemeColor
  width?: number
  height?: number
  'aria-label': string
}

/**
 * The padding of 2 on both sides and the knob of 28 add up to the default height of 32. At the
 * default width of 52 the knob travels 52 - 4 - 28 = 20.
 */
const Track = styled(Touchable)<{ color: ThemeColor }>(
  { padding: 2, justifyContent: 'center' },
  applyTheme({ borderRadius: 'lrg' }),
  ({ color }) => applyTheme({ backgroundColor: color }),
)

/**
 * The size is fixed: another `width` or `height` changes the track alone.
 */
const Knob = styled(View)<{ color: ThemeColor }>(
  { width: 28, height: 28 },
  applyTheme({ borderRadius: 'lrg' }),
  ({ color }) => applyTheme({ backgroundColor: color }),
)

export function Switch({
  value = false,
  onChange,
  backgroundColor = 'accentColorDark',
  disabledColor = 'gray2',
  toggleColor = 'white',
  width = 52,
  height = 32,
  'aria-label': label,
}: SwitchProps) {
  return (
    <Track
      accessibilityRole="switch"
      aria-checked={value}
      aria-label={label}
      color={value ? backgroundColor : disabledColor}
      onPress={() => onChange?.(!value)}
      style={{ width, height, alignItems: value ? 'flex-end' : 'flex-start' }}
    >
      <Knob color={toggleColor} />
    </Track>
  )
}
