/*
 * Wraps a choice in a bottom sheet with a title, a left button that leaves and a right button that
 * saves. The pending choice belongs to the caller, which renders it as children and tells through
 * canSave whether it may be saved.
 */
import { Block } from 'common/components/layout'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { Title } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface ChoiceSheetProps {
  isVisible: boolean
  hideModal: () => void
  title: string
  canSave: boolean
  onSave: () => void
  children: ReactNode
}

export const SheetTitle = ({ children }: { children: string }) => (
  <Block marginBottom="small">
    <Title.small accessibilityRole="header">{children}</Title.small>
  </Block>
)

/** What is picked in it counts only once it is saved. */
export function ChoiceSheet({ isVisible, hideModal, title, canSave, onSave, children }: ChoiceSheetProps) {
  // hideModal takes no argument, so whatever visibility the sheet reports, the answer is to hide
  // it.
  return (
    <BottomModal
      modalVisible={isVisible}
      setModalVisible={hideModal}
      onLeftButtonPress={hideModal}
      rightButtonDisabled={!canSave}
      onRightButtonPress={() => {
        // Saving comes first, so a caller that drops its pending choice in hideModal still has it
        // here.
        onSave()
        hideModal()
      }}
    >
      <SheetTitle>{title}</SheetTitle>
      {children}
    </BottomModal>
  )
}
