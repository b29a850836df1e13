import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { ModalFooterContainer, Row } from 'common/components/layout'
import { useThemeComponents } from 'common/theme/useTheme'

interface CancelSaveFooterProps {
  cancelLabel: string
  saveLabel: string
  onCancel: () => void
  onSave: () => void
  isSaveDisabled?: boolean
}

/** The two ways out of a modal of the checkout. */
export function CancelSaveFooter(props: CancelSaveFooterProps) {
  const { borderRadius, textColor } = useThemeComponents().universalShop.actionButton
  const half = { flex: 1, height: 48, borderRadius, maxFontSizeMultiplier: 1.1 }
  return (
    <ModalFooterContainer>
      <Row style={{ gap: 8 }}>
        <FullWidthButton {...half} backgroundColor="accentColorLight" color="black" onPress={props.onCancel}>
          {props.cancelLabel}
        </FullWidthButton>
        <FullWidthButton {...half} color={textColor} disabled={props.isSaveDisabled} onPress={props.onSave}>
          {props.saveLabel}
        </FullWidthButton>
      </Row>
    </ModalFooterContainer>
  )
}
