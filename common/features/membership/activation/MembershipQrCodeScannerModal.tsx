/*
 * Passes what the camera reads on to the caller, dropping a text that comes twice in a row. Each
 * opening forgets the last text and asks again whether the camera may be used; the answer is kept
 * in state for the scanner below.
 */
import { logError } from 'common/base/logger'
import { mayUseCamera } from 'common/components/scanner/mayUseCamera'
import { QrCodeScannerModal } from 'common/components/scanner/QrCodeScannerModal'
import { t } from 'i18next'
import { useEffect, useRef, useState } from 'react'

interface MembershipQrCodeScannerModalProps {
  isVisible: boolean
  /** Answers whether the scanner is done. */
  onQrCodeRead: (scanned: string) => boolean
  onClose: () => void
}

export const scannerTitle = () => t('Guest card - QR Code Scanner - Scanner modal title', 'Scan QR code')

export function MembershipQrCodeScannerModal({
  isVisible,
  onQrCodeRead,
  onClose,
}: MembershipQrCodeScannerModalProps) {
  const [hasCamera, setHasCamera] = useState(false)
  // The camera reports a code for as long as it is in view.
  const lastRead = useRef<string>(undefined)

  useEffect(() => {
    if (!isVisible) return
    // Without this, a code read before the modal was closed would be ignored when it is scanned
    // again after reopening.
    lastRead.current = undefined
    mayUseCamera().then(setHasCamera, logError)
  }, [isVisible])

  const read = (scanned: string) => {
    // Codes seen as A, A, B, A reach the caller as A, B, A.
    if (scanned === lastRead.current) return false
    lastRead.current = scanned
    return onQrCodeRead(scanned)
  }

  return (
    <QrCodeScannerModal
      isVisible={isVisible}
      hideModal={onClose}
      title={scannerTitle()}
      hasCamera={hasCamera}
      onCode={read}
    />
  )
}
