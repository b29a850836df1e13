import { useKeyboardVisibility } from 'common/components/InputFieldScrollScreen/useKeyboardVisibility'
import { iPhoneXBottomOffset, screenHeight } from 'common/theme/screenMetrics'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeColors } from 'common/theme/useTheme'
import { StyleSheet, View } from 'react-native'
import { AnimatedModal, type AnimatedModalProps } from './AnimatedModal'

interface SheetProps extends Pick<AnimatedModalProps, 'children'> {
  backgroundColor?: ThemeColor
}

interface KeyboardTrackingModalProps extends SheetProps, Omit<AnimatedModalProps, 'onRequestClose'> {
  /** The back button and a tap beside the sheet. */
  hideModal: () => void
}

/**
 * A small sheet that rides on the keyboard. A scroll view around it needs `keyboardShouldPersistTaps`, or it
 * takes the first tap on the sheet for itself.
 */
export function KeyboardTrackingModal({
  hideModal,
  backgroundColor,
  children,
  ...props
}: KeyboardTrackingModalProps) {
  return (
    <AnimatedModal
      {...props}
      animation="fade"
      justifyContent="flex-end"
      backdropOpacity={0.3}
      onBackdropPress={hideModal}
      onRequestClose={hideModal}
      avoidsKeyboard
    >
      <Sheet backgroundColor={backgroundColor}>{children}</Sheet>
    </AnimatedModal>
  )
}

function Sheet({ backgroundColor = 'white', children }: SheetProps) {
  const ground = { backgroundColor: useThemeColors()[backgroundColor] }
  const paddingBottom = useKeyboardVisibility() ? 0 : iPhoneXBottomOffset
  return (
    <View style={[ground, { paddingBottom }]}>
      <View style={[ground, styles.filler]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // No gap opens between the sheet and a keyboard that is still moving.
  filler: { position: 'absolute', top: 0, left: 0, right: 0, height: screenHeight },
})
