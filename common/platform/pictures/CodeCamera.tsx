import { CameraView } from 'expo-camera'
import { StyleSheet } from 'react-native'

export interface CodeCameraProps {
  /** Called again and again while a QR code is in view. */
  onCode: (text: string) => void
}

/** Fills its parent with what the back camera sees. Stays empty without the permission, which it never asks for. */
export function CodeCamera({ onCode }: CodeCameraProps) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
    />
  )
}
