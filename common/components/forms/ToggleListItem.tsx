/*
 * Puts a switch into a list row and labels it with the row's own text, so a screen reader can name
 * it; the owner holds the state.
 */
import { InputListItem, type InputListItemProps } from './InputListItem'
import { PlatformSwitch } from './PlatformSwitch'

interface ToggleListItemProps extends InputListItemProps {
  selected: boolean
  onValueChange: (selected: boolean) => void
}

export function ToggleListItem({ selected, onValueChange, ...props }: ToggleListItemProps) {
  return (
    <InputListItem {...props}>
      <PlatformSwitch aria-label={props.text} value={selected} onValueChange={onValueChange} />
    </InputListItem>
  )
}
