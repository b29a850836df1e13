import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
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

const CornerButton = styled(Touchable)(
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
        <CornerButton onPress={onClose}>
          <KavuIcon name="cancel" />
        </CornerButton>
      </Card>
    </AnimatedModal>
  )
}
