import { Switch } from 'common/components/buttons/Switch'
import type { PlatformSwitchProps } from './PlatformSwitch'

// A browser has no switch of its own; this one looks like the phone's.
export function PlatformSwitch({ onValueChange, ...props }: PlatformSwitchProps) {
  return <Switch disabledColor="secondary" onChange={onValueChange} {...props} />
}
