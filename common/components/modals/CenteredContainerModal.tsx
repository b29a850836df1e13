/*
 * Puts its children on a themed card in AnimatedModal and dims the screen by half. The cross and a
 * press on the backdrop call `onClose`, while the back button goes through the inherited
 * `onRequestClose`, so a caller that wants both has to pass both.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeRadius } from 'common/theme/Theme'
import { View } from 'react-native'
import { AnimatedModal, type AnimatedModalProps } from './AnimatedModal'

interface CardProps {
  borderRadius?: ThemeRadius
  noTopSpacing?: boolean
}

interface CenteredContainerModalProps extends AnimatedModalProps, CardProps {
  /** The close cross and a tap beside the card. */
  onClose: () => void
  marginTop?: number
}

/**
 * The limits keep a large card within the frame. The top padding makes room where the cross lies;
 * `noTopSpacing` lets the content reach the upper edge.
 */
const Card = styled(View)<CardProps>(
  { alignSelf: 'center', maxWidth: '100%', maxHeight: '100%' },
  ({ borderRadius = 'std', noTopSpacing }) =>
    applyTheme({
      backgroundColor: 'white',
      shadow: 'std',
      borderRadius,
      paddingTop: noTopSpacing ? 'none' : 'std',
    }),
)

const CornerButton = styled(LeaveButton)(
  { position: 'absolute', top: 0, left: 0 },
  applyTheme({ padding: 'tiny' }),
)

/** A card in the middle of the dimmed screen. */
export function CenteredContainerModal({
  children,
  onClose,
  marginTop,
  noTopSpacing,
  borderRadius,
  ...props
}: CenteredContainerModalProps) {
  // The spread comes first, so a caller cannot change the animation or backdrop. The cross follows
  // the children and therefore lies over them.
  return (
    <AnimatedModal
      {...props}
      animation="rise"
      justifyContent="center"
      backdropOpacity={0.5}
      onBackdropPress={onClose}
      avoidsKeyboard
    >
      <Card noTopSpacing={noTopSpacing} borderRadius={borderRadius} style={{ marginTop }}>
        {children}
        <CornerButton way="close" color="black" onPress={onClose} />
      </Card>
    </AnimatedModal>
  )
}
