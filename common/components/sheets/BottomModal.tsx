/*
 * Shows content in a bottom sheet with a close button above it and one or two action buttons below
 * it. It holds no choice of its own: presses are reported to the owner, whose modalVisible decides
 * whether the sheet shows. The backdrop and the close button both ask for hiding through
 * setModalVisible.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import { Block, Row } from 'common/components/layout'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { ActionButton } from './ActionButton'
import { BottomSheet } from './BottomSheet'

interface BottomModalProps {
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
  children?: ReactNode
  /** Without it there is no left button. */
  onLeftButtonPress?: () => void
  leftButtonLabel?: string
  leftButtonDisabled?: boolean
  /**
   * Does not close the sheet by itself; the owner hides it, as it does after a press on the left
   * button.
   */
  onRightButtonPress: () => void
  rightButtonLabel?: string
  rightButtonDisabled?: boolean
}

/** The owner keeps the pending choice and commits it when the right button is pressed. */
export function BottomModal({
  modalVisible,
  setModalVisible,
  children,
  onLeftButtonPress,
  leftButtonLabel = t('Product details - Select item - Cancel button label', 'CANCEL'),
  leftButtonDisabled,
  onRightButtonPress,
  rightButtonLabel = t('Product details - Select item - Save button label', 'SAVE'),
  rightButtonDisabled,
}: BottomModalProps) {
  // The radius goes to both buttons, the text color only to the enabled right one. The left button
  // gets no textColor and so falls back to black on its light background.
  const { borderRadius, activeTextColor } = useThemeComponents().universalShop.actionButton
  const close = () => setModalVisible(false)
  // The scroll view is only as high as its content, as flexGrow is 0. With the keyboard open,
  // 'handled' lets the first tap reach a button instead of just closing the keyboard.
  return (
    <BottomSheet isVisible={modalVisible} onBackdropPress={close} hasRoundCorners>
      <Row justifyContent="flex-end" paddingBottom="tiny">
        <LeaveButton way="close" onPress={close} />
      </Row>
      <ScrollView style={{ flexGrow: 0 }} keyboardShouldPersistTaps="handled">
        {children}
        <Row justifyContent="flex-end" paddingTop="small">
          {onLeftButtonPress && (
            <ActionButton
              label={leftButtonLabel}
              disabled={leftButtonDisabled}
              backgroundColor="accentColorLight"
              borderRadius={borderRadius}
              onPress={onLeftButtonPress}
            />
          )}
          <Block marginLeft="xSmall" />
          <ActionButton
            label={rightButtonLabel}
            disabled={rightButtonDisabled}
            backgroundColor={rightButtonDisabled ? 'gray1' : 'accentColorDark'}
            textColor={rightButtonDisabled ? 'black' : activeTextColor}
            borderRadius={borderRadius}
            onPress={onRightButtonPress}
          />
        </Row>
      </ScrollView>
    </BottomSheet>
  )
}
