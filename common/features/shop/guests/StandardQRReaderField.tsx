import { parseAppDate } from 'common/base/dateTime/appDate'
import { APP_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment } from 'common/base/dateTime/momentTz'
import { StandardTextField, type StandardTextFieldProps } from 'common/components/forms/StandardTextField'
import { Block } from 'common/components/layout'
import { KeycardQrCodeScanner, SCANNER_BUTTON_WIDTH } from 'common/components/scanner/KeycardQrCodeScanner'
import { QrCodeScanOverlay } from 'common/components/scanner/scanOverlays'
import { useThemeComponents } from 'common/theme/useTheme'
import { mapMaskType } from './inputSettings'
import { clampDateOfBirth, maskText } from './maskText'

interface StandardQRReaderFieldProps extends StandardTextFieldProps {
  attributeId: string
  value: string
  setValue: (text: string) => void
  /** Gets a scanned number; without it there is no scanner. */
  onOpenQrCodeScannerPress?: (number: string) => void
  mask?: { type: string | null; format: string | null } | null
}

const extractKeycardNumber = (scanned: string) => /[a-z\d]{8}-[a-z\d]{3}-[a-z\d]{3}/i.exec(scanned)?.[0]

/** A text field that may have a mask and a camera. */
export function StandardQRReaderField({
  attributeId,
  setValue,
  onOpenQrCodeScannerPress,
  mask,
  ...field
}: StandardQRReaderFieldProps) {
  const { keycard } = useThemeComponents().universalShop
  const isDateOfBirth = attributeId === 'dateOfBirth'

  const change = (text: string) => {
    if (!mask?.type || !mask.format) return setValue(text)
    const type = mapMaskType(mask.type)
    const growth = text.length - field.value.length
    // One more sign between the others would push out the last one.
    if (growth === 1 && type !== 'only-numbers' && field.value.length === mask.format.length) return
    const typed = isDateOfBirth && growth > 0 ? clampDateOfBirth(text, getNowMoment().year()) : text
    setValue(maskText(typed, type, mask.format))
  }

  return (
    <StandardTextField
      {...field}
      autoCorrect={false}
      invalid={isDateOfBirth && field.value.length === APP_DATE_FORMAT.length && !parseAppDate(field.value)}
      onChangeText={change}
    >
      {onOpenQrCodeScannerPress && keycard?.enabled && (
        <Block width={SCANNER_BUTTON_WIDTH} height={38}>
          <KeycardQrCodeScanner
            parseValue={extractKeycardNumber}
            onScan={onOpenQrCodeScannerPress}
            overlayImage={QrCodeScanOverlay}
          />
        </Block>
      )}
    </StandardTextField>
  )
}
