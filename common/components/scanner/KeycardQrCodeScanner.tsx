/*
 * Puts a camera button over its parent and hands the number from a scanned QR code to `onScan`. A
 * press settles the camera permission before the modal opens, since the modal doesn't ask for it.
 * Scanned texts then go to `read`, whose answer tells the modal whether to go on reading.
 */
import { logError } from 'common/base/logger'
import { IconButton } from 'common/components/buttons/IconButton'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import { type ComponentType, useRef } from 'react'
import { mayUseCamera } from './mayUseCamera'
import { QrCodeScannerModal } from './QrCodeScannerModal'

interface KeycardQrCodeScannerProps {
  /** The number in a scanned text, if it holds one. */
  parseValue: (scanned: string) => string | null | undefined
  onScan: (number: string) => void
  overlayImage?: ComponentType
}

/**
 * The button covers this much of its parent's right end, so content below it needs that room.
 */
export const SCANNER_BUTTON_WIDTH = 44

/** A camera button over the right end of its parent. */
export function KeycardQrCodeScanner({
  parseValue,
  onScan,
  overlayImage: Overlay,
}: KeycardQrCodeScannerProps) {
  const [show, modal] = useModalProps()
  // The camera reports a code for as long as it is in view.
  const hasComplained = useRef(false)

  const open = async () => {
    if (!(await mayUseCamera().catch(logError))) return
    // Lets each opening complain once; without this a second visit would stay silent about a wrong
    // code.
    hasComplained.current = false
    show()
  }

  const read = (scanned: string) => {
    // An empty string counts as no number, just like null.
    const number = parseValue(scanned)
    if (number) {
      onScan(number)
      modal.hideModal()
    } else if (!hasComplained.current) {
      hasComplained.current = true
      showToastShortCenter(
        t(
          'Keycard QR Code Scanner - Error parsing QR code',
          'Sorry, that QR code doesn’t seem to contain a keycard number',
        ),
      )
    }
    // True stops the reading, so `onScan` isn't called again while the modal closes.
    return !!number
  }

  const title = t('Keycard QR Code Scanner - Scanner modal title', 'Scan QR code')
  return (
    <>
      <IconButton icon="camera" label={title} color="gray6" hitSlop={0} style={overRightEnd} onPress={open} />
      <QrCodeScannerModal {...modal} title={title} onCode={read}>
        {Overlay && <Overlay />}
      </QrCodeScannerModal>
    </>
  )
}

const overRightEnd = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  width: SCANNER_BUTTON_WIDTH,
  alignItems: 'center',
  justifyContent: 'center',
} as const
