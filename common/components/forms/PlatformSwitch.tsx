/*
 * The platform's own switch in the theme's colours; the owner holds the value, and iOS needs its
 * off colour in a prop of its own.
 */
import { useThemeColors } from 'common/theme/useTheme'
import { Switch } from 'react-native'

export interface PlatformSwitchProps {
  value: boolean
  onValueChange: (value: boolean) => void
  'aria-label': string
}

export function PlatformSwitch(props: PlatformSwitchProps) {
  const { accentColorDark, secondary } = useThemeColors()
  return (
    <Switch
      trackColor={{ true: accentColorDark, false: secondary }}
      ios_backgroundColor={secondary}
      {...props}
    />
  )
}
