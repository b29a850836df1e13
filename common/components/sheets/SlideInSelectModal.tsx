import { TextButton } from 'common/components/buttons/TextButton'
import { InputListGroup } from 'common/components/forms/InputListGroup'
import { Column, Row } from 'common/components/layout'
import type { AnimatedModalProps } from 'common/components/modals/AnimatedModal'
import { t } from 'i18next'
import { ScrollView } from 'react-native'
import { BottomSheet } from './BottomSheet'

interface SlideInSelectModalProps extends Omit<AnimatedModalProps, 'onRequestClose'> {
  headline: string
  /** Cancel and a press on the backdrop. */
  onClose: () => void
  onSave: () => void
  /** Without it there is no Clear button. */
  onClear?: () => void
}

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
    <BottomSheet {...modal} onBackdropPress={onClose}>
      <ScrollView style={{ flexGrow: 0 }} keyboardShouldPersistTaps="handled">
        <InputListGroup headline={headline} hideBorder noBottomPadding>
          {children}
        </InputListGroup>
      </ScrollView>
      <Row justifyContent="flex-end" paddingTop="tiny" style={{ flexWrap: 'wrap', rowGap: 24 }}>
        {onClear && (
          <Column alignItems="flex-start" marginRight="tiny" style={{ flexGrow: 1 }}>
            <TextButton onPress={onClear}>{t('Button text - Clear button', 'Clear')}</TextButton>
          </Column>
        )}
        <Row>
          <TextButton marginRight="std" onPress={onClose}>
            {t('Button text - Cancel button', 'Cancel')}
          </TextButton>
          <TextButton marginRight="tiny" onPress={onSave}>
            {t('Button text - Save button', 'Save')}
          </TextButton>
        </Row>
      </Row>
    </BottomSheet>
  )
}
