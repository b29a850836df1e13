import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import type { ComponentProps, ReactNode } from 'react'

export interface ModalProps {
  isVisible: boolean
  hideModal: () => void
}

interface FieldModalProps extends ModalProps, ComponentProps<typeof ModalFooter> {
  title: string
  children: ReactNode
}

/** The editor of a field that needs the whole screen. Only its own buttons close it. */
export function FieldModal({ isVisible, hideModal, title, children, ...footer }: FieldModalProps) {
  return (
    <FullScreenModal isVisible={isVisible}>
      <ModalHeader title={title} hideModal={hideModal} />
      {children}
      <ModalFooter {...footer} />
    </FullScreenModal>
  )
}
