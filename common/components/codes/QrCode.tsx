import { logError } from 'common/base/logger'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeColors } from 'common/theme/useTheme'
import QRCode from 'react-native-qrcode-svg'

interface QrCodeProps {
  value?: string | null
  size: number
  color?: ThemeColor
}

/** Draws nothing for an empty text, or for one that no code can hold. Readers need some space around it. */
export function QrCode({ value, size, color = 'black' }: QrCodeProps) {
  const colors = useThemeColors()
  if (!value) return null
  return (
    <QRCode
      value={value}
      size={size}
      color={colors[color]}
      backgroundColor="transparent"
      onError={logError}
    />
  )
}
