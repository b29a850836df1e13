/*
 * Draws a yes/no question as a form row that acts as one switch. A press on the row and a move of
 * the inner switch both report through onToggle; nothing is stored here, so the position shown
 * changes when the parent passes a new value.
 */
import { PlatformSwitch } from 'common/components/forms/PlatformSwitch'
import { Block } from 'common/components/layout'
import type { BooleanParameter } from '../FormParameter'
import { InputField } from '../rows/InputField'

interface BooleanFieldProps {
  parameter: BooleanParameter
  value?: boolean
  onToggle: (isOn: boolean) => void
  last?: boolean
}

/**
 * An undefined value counts as off, so the first press on an unanswered row reports true.
 */
export function BooleanField({ parameter, value = false, onToggle, last }: BooleanFieldProps) {
  return (
    <InputField
      name={parameter.name}
      subText={parameter.subText}
      required={parameter.required}
      value={
        // To a screen reader the whole row is the switch.
        <Block aria-hidden>
          <PlatformSwitch aria-label={parameter.name ?? ''} value={value} onValueChange={onToggle} />
        </Block>
      }
      accessibilityRole="switch"
      aria-checked={value}
      onPress={() => onToggle(!value)}
      last={last}
    />
  )
}
