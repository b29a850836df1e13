import { AboveKeyboard } from 'common/components/AboveKeyboard'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { ContentContainer, ContentScroller } from 'common/components/layout'
import type { ReactNode } from 'react'

/** The frame of the sign-in's modals: their fields and buttons stay within reach above the keyboard. */
export const ModalForm = ({ hideModal, children }: { hideModal: () => void; children: ReactNode }) => (
  <AboveKeyboard>
    <ModalHeader hideModal={hideModal} noShadow />
    <ContentScroller hasHorizontalPadding={false} keyboardShouldPersistTaps="handled">
      <ContentContainer paddingTop="tiny" paddingBottom="std">
        {children}
      </ContentContainer>
    </ContentScroller>
  </AboveKeyboard>
)
