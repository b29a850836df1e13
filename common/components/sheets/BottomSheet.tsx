/*
 * Places a white box at the bottom of an animated modal and limits its height, so that part of the
 * dimmed screen stays in view above it. Visibility and the other modal props pass through from the
 * caller.
 */
import { AnimatedModal, type AnimatedModalProps } from 'common/components/modals/AnimatedModal'
import { applyTheme } from 'common/theme/applyTheme'
import { screenHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { View } from 'react-native'

interface BoxLook {
  hasRoundCorners?: boolean
}

interface BottomSheetProps extends Omit<AnimatedModalProps, 'onRequestClose'>, BoxLook {
  /** A press beside the sheet. */
  onBackdropPress: () => void
}

/**
 * On a screen 800 high the box ends at 680; longer content has to scroll inside it.
 */
const Box = styled(View)<BoxLook>(
  { maxHeight: 0.85 * screenHeight, flexShrink: 1 },
  applyTheme({
    backgroundColor: 'white',
    paddingTop: 'small',
    paddingHorizontal: 'small',
    paddingBottom: 'lrg',
  }),
  ({ hasRoundCorners }) =>
    hasRoundCorners ? applyTheme({ borderTopLeftRadius: 'lrg', borderTopRightRadius: 'lrg' }) : {},
)

/** Slides up from the bottom edge over the dimmed screen. */
export function BottomSheet({ hasRoundCorners, children, ...modal }: BottomSheetProps) {
  // The caller's props come first, so the fixed ones after them win.
  return (
    <AnimatedModal
      {...modal}
      animation="slide"
      justifyContent="flex-end"
      backdropOpacity={0.5}
      avoidsKeyboard
    >
      <Box hasRoundCorners={hasRoundCorners}>{children}</Box>
    </AnimatedModal>
  )
}
