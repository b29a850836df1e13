import { BackgroundContainer } from 'common/components/layout'
import { useThemeColors } from 'common/theme/useTheme'
import { AnimatedModal, type AnimatedModalProps } from './AnimatedModal'

interface FullScreenModalProps extends AnimatedModalProps {
  /** Makes room for the keyboard; on Android the app's root does so for its screens alone. */
  avoidsKeyboard?: boolean
}

/** Slides up over the whole screen. */
export function FullScreenModal({ children, ...props }: FullScreenModalProps) {
  const { appBackgroundColor } = useThemeColors()
  return (
    <AnimatedModal
      {...props}
      animation="slide"
      justifyContent="flex-end"
      backdropColor={appBackgroundColor}
      backdropOpacity={1}
    >
      <BackgroundContainer>{children}</BackgroundContainer>
    </AnimatedModal>
  )
}
