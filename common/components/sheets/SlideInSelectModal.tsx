import { TextButton } from 'common/components/buttons/TextButton'
import { InputListGroup } from 'common/components/forms/InputListGroup'
import { Column, Row } from 'common/components/layout'
import { AnimatedModal, type AnimatedModalProps } from 'common/components/modals/AnimatedModal'
import { applyTheme } from 'common/theme/applyTheme'
import { screenHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { ScrollView, View } from 'react-native'

interface SlideInSelectModalProps extends Omit<AnimatedModalProps, 'onRequestClose'> {
  headline: string
  /** Cancel and a press on the backdrop. */
  onClose: () => void
  onSave: () => void
  /** Without it there is no Clear button. */
  onClear?: () => void
}

const Sheet = styled(View)(
  { maxHeight: 0.85 * screenHeight },
  applyTheme({
    backgroundColor: 'white',
    paddingTop: 'small',
    paddingHorizontal: 'small',
    paddingBottom: 'lrg',
  }),
)

/** The frame of the sheets in which a choice is made; the owner hides it and commits what was saved. */
export function SlideInSelectModal({
  headline,
  children,
  onClose,
  onSave,
  onClear,
  ...modal
}: SlideInSelectModalProps) {
  return (
    <AnimatedModal
      {...modal}
      animation="slide"
      justifyContent="flex-end"
      backdropOpacity={0.5}
      onBackdropPress={onClose}
    >
      <Sheet>
        <ScrollView style={{ flexGrow: 0 }}>
          <InputListGroup headline={headline} hideBorder noBottomPadding>
            {children}
          </InputListGroup>
        </ScrollView>
        <Row justifyContent="flex-end" paddingTop="tiny">
          {onClear && (
            <Column flex={1} alignItems="flex-start">
              <TextButton onPress={onClear}>{t('Button text - Clear button', 'Clear')}</TextButton>
            </Column>
          )}
          <TextButton marginRight="std" onPress={onClose}>
            {t('Button text - Cancel button', 'Cancel')}
          </TextButton>
          <TextButton marginRight="tiny" onPress={onSave}>
            {t('Button text - Save button', 'Save')}
          </TextButton>
        </Row>
      </Sheet>
    </AnimatedModal>
  )
}
