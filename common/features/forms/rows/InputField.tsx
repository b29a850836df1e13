/*
 * Draws a form row: the name with its marker on the left, then the answer, a placeholder or a
 * spinner, then extra content at the end. The same row is returned bare or inside a touchable,
 * depending on onPress. It holds no state: what is shown follows from the props, which also go
 * whole to the part that picks the value. A separate icon button is sized to stand at the end of
 * such a row.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, BorderBottomContainer } from 'common/components/layout'
import { Touchable, type TouchableProps } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface InputFieldProps extends Pick<TouchableProps, 'accessibilityRole' | 'aria-checked'> {
  name: string
  subText?: string | null
  /** A text, or anything else to show in its place. */
  value?: ReactNode
  placeholder?: string | null
  required?: boolean
  /** Makes the whole row pressable. */
  onPress?: () => void
  loading?: boolean
  disabled?: boolean
  last?: boolean
  invalid?: boolean
  /** Leaves the free width to the value. */
  dontFlex?: boolean
  verticalSpacing?: ThemeSpace
  left?: ReactNode
  /** Stand at the right end. */
  children?: ReactNode
}

/** Never alone on a line. */
const REQUIRED_MARKER = '\u00a0*'

const Line = styled(BorderBottomContainer)(
  ({ theme }) => ({ minHeight: theme.touchableSizes.semi }),
  applyTheme({ paddingHorizontal: 'small' }),
)

// Neither a long name nor a long answer may push the other out of the row.
const ValueArea = styled(View)<{ fills?: boolean }>(
  { alignItems: 'flex-end' },
  applyTheme({ marginLeft: 'xSmall' }),
  ({ fills }) => (fills ? { flex: 1 } : { maxWidth: '62%' }),
)

/** The row that every field of a form is drawn as. */
export function InputField(props: InputFieldProps) {
  const { name, subText, value, required, onPress, loading, invalid, dontFlex } = props
  // The marker is red while the answer is missing or invalid, and gray once there is a valid one.
  // With dontFlex the name gets at most half of the line and the value fills the rest; otherwise
  // the name fills it and the value stops at 62%.
  const row = (
    <Line hideBorder={props.last}>
      {props.left}
      <Block
        paddingVertical={props.verticalSpacing ?? 'small'}
        style={dontFlex ? { maxWidth: '50%' } : { flex: 1 }}
      >
        <Body.std color="titleTextColor">
          {name}
          {required && <Body.std color={value && !invalid ? 'gray4' : 'red1'}>{REQUIRED_MARKER}</Body.std>}
        </Body.std>
        {!!subText && <Body.small color="gray4">{subText}</Body.small>}
      </Block>
      <ValueArea fills={dontFlex}>
        <Value {...props} />
      </ValueArea>
      {props.children}
    </Line>
  )
  // Without onPress the role, the checked state and disabled have no effect. With it, a loading
  // row cannot be pressed.
  if (!onPress) return row
  return (
    <Touchable
      accessibilityRole={props.accessibilityRole ?? 'button'}
      aria-checked={props['aria-checked']}
      disabled={loading || props.disabled}
      onPress={onPress}
    >
      {row}
    </Touchable>
  )
}

/**
 * The order of the checks matters: a spinner hides even an existing answer, and a missing answer
 * gives way to the placeholder before invalid is looked at, so a placeholder is not drawn in red.
 */
function Value({ value, placeholder, loading, invalid }: InputFieldProps) {
  if (loading) return <Spinner />
  if (!value) return placeholder ? <InputText value={placeholder} color="gray4" /> : null
  // This is not wrapped in a text component, so an element given as value has to bring its own
  // styling.
  if (typeof value !== 'string') return value
  return <InputText value={value} color={invalid ? 'red2' : 'actionTextColor'} />
}

/**
 * A long answer is cut off after one line, so it cannot make the row taller.
 */
function InputText({ value, color }: { value: string; color: ThemeColor }) {
  return (
    <Body.std color={color} fontWeight="semi" textAlign="right" numberOfLines={1}>
      {value}
    </Body.std>
  )
}

const RowButton = styled(IconButton)(
  { alignItems: 'center', justifyContent: 'center' },
  ({ theme }) => ({ width: theme.touchableSizes.semi, height: theme.touchableSizes.std }),
  applyTheme({ borderLeftWidth: 'semi', borderLeftColor: 'gray1' }),
)

interface InputFieldButtonProps {
  icon: IconGlyphName
  label: string
  onPress: () => void
  disabled?: boolean
}

export function InputFieldButton(props: InputFieldButtonProps) {
  // The last two props come after the spread and win over it. With no hit slop, a press just
  // beside the button is left to the row.
  return <RowButton {...props} hitSlop={0} color={props.disabled ? 'gray4' : 'actionTextColor'} />
}
