import { isIOS } from 'common/theme/screenMetrics'
import { KeyboardAvoidingView, type ViewProps } from 'react-native'
import { useKeyboardVisibility } from './InputFieldScrollScreen/useKeyboardVisibility'

interface Props extends Pick<ViewProps, 'pointerEvents' | 'children'> {
  enabled?: boolean
}

/** Fills its place, as far as the keyboard leaves it free. */
export function AboveKeyboard({ enabled = true, ...view }: Props) {
  // Android's last event is of a keyboard that has gone, but measures the window without its bars. The package's view
  // would keep that much free.
  const isInTheWay = useKeyboardVisibility() || isIOS
  return (
    <KeyboardAvoidingView {...view} behavior="padding" style={{ flex: 1 }} enabled={enabled && isInTheWay} />
  )
}
