import { BackgroundContainer } from 'common/components/layout'
import { useThemeColors } from 'common/theme/useTheme'
import { AnimatedModal, type AnimatedModalProps } from './AnimatedModal'

/** Slides up over the whole screen. */
export function FullScreenModal({ children, ...props }: AnimatedModalProps) {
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
