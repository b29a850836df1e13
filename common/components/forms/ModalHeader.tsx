/*
 * A header whose close button calls `hideModal`; props given by the caller win over these
 * defaults.
 */
import { Header, type HeaderProps } from 'common/components/header/Header'

export function ModalHeader({
  hideModal,
  backgroundColor = 'appBackgroundColor',
  ...props
}: HeaderProps & { hideModal: () => void }) {
  return <Header showCloseButton onBackPress={hideModal} backgroundColor={backgroundColor} {...props} />
}
