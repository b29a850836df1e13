/*
 * Draws a checkbox, alone or at the end of a pressable row. Neither keeps any state: `selected`
 * comes from the owner and sets the fill, the tick and what a screen reader hears, and a press
 * only reaches the owner's `onPress`.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { View } from 'react-native'
import { InputListItem, type InputListItemProps } from './InputListItem'

interface CheckboxProps {
  selected?: boolean
}

export const CheckboxContainer = styled(View)<CheckboxProps>(
  { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ borderRadius: 'std', borderWidth: 'semi' }),
  ({ selected }) =>
    applyTheme({
      borderColor: selected ? 'accentColorDark' : 'gray3',
      backgroundColor: selected ? 'accentColorDark' : 'white',
    }),
)

export function Checkbox({ selected }: CheckboxProps) {
  return (
    <CheckboxContainer selected={selected}>
      {selected && <KavuIcon name="check" iconSize="small" color="white" />}
    </CheckboxContainer>
  )
}

/** The row does the toggling; the box shows what it is given. */
export function CheckboxListItem({ selected, ...props }: CheckboxProps & InputListItemProps) {
  // `!!` turns a missing `selected` into a spoken "not checked" rather than no state. Without
  // `onPress` the row passes on neither role nor state.
  return (
    <InputListItem accessibilityRole="checkbox" aria-checked={!!selected} {...props}>
      <Checkbox selected={selected} />
    </InputListItem>
  )
}
