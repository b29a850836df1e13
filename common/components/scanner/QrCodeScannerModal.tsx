import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FilledContainer } from 'common/components/layout'
import { PresenterContext, useModalTurn } from 'common/components/modals/modalTurns'
import { onBrowserBack } from 'common/platform/browserBack'
import { CodeCamera } from 'common/platform/pictures/CodeCamera'
import { applyTheme } from 'common/theme/applyTheme'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { type ReactNode, useEffect, useRef } from 'react'
import { Modal, View } from 'react-native'

interface CodeReaderProps {
  /** Called again and again while a QR code is in view, until it answers that this was the last one needed. */
  onCode: (text: string) => boolean
}

interface QrCodeScannerModalProps extends CodeReaderProps {
  isVisible: boolean
  hideModal: () => void
  title: string
  /** False while the permission is pending or refused: the area below the header stays empty. */
  hasCamera?: boolean
  /** Drawn over the camera's picture. */
  children?: ReactNode
}

const Backdrop = styled(View)(
  { flex: 1, paddingBottom: iPhoneXBottomOffset },
  applyTheme({ backgroundColor: 'black' }),
)

/** The camera on the whole screen. Whoever opens it sees to the permission. */
export function QrCodeScannerModal({
  isVisible,
  hideModal,
  title,
  hasCamera = true,
  onCode,
  children,
}: QrCodeScannerModalProps) {
  const { isPresented, presenter } = useModalTurn(isVisible)
  useEffect(() => {
    if (!isVisible) return
    return onBrowserBack(() => {
      hideModal()
      return true
    })
  }, [isVisible, hideModal])

  return (
    <Modal
      visible={isPresented}
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={hideModal}
    >
      <Backdrop>
        <ModalHeader title={title} hideModal={hideModal} backgroundColor="black" textColor="white" noShadow />
        <FilledContainer justifyContent="center">
          {isVisible && hasCamera && <CodeReader onCode={onCode} />}
          <PresenterContext value={presenter}>{children}</PresenterContext>
        </FilledContainer>
      </Backdrop>
    </Modal>
  )
}

function CodeReader({ onCode }: CodeReaderProps) {
  // The next code on the same paper may come before the camera has gone.
  const isDone = useRef(false)
  const read = (text: string) => {
    if (!isDone.current) isDone.current = onCode(text)
  }
  return <CodeCamera onCode={read} />
}
