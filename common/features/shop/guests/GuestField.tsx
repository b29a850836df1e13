import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { Image } from 'react-native'
import type { PerItemField } from '../product/ShopProduct'
import { AdditionalField } from './AdditionalField'
import { mapAutoCapitalize, mapKeyboardType } from './inputSettings'
import { StandardQRReaderField } from './StandardQRReaderField'
import { failureText, type ValueWithValidationFailures } from './validationFailures'

interface GuestFieldProps {
  field: PerItemField
  /** Nothing while the form does not hold the field. */
  entry?: ValueWithValidationFailures
  editable: boolean
  setValue: (value: string) => void
}

const KeycardPicture = styled(Image)(
  { width: '100%', height: undefined, aspectRatio: 1.586 },
  applyTheme({ borderRadius: 'std', marginBottom: 'std' }),
)

export function GuestField({ field, entry, editable, setValue }: GuestFieldProps) {
  const keycardImage = useThemeComponents().universalShop.keycard?.image
  const value = entry?.value ?? ''
  const subtitle = entry && <ValidationFailureSubtitle valueWithValidationFailures={entry} />
  const isKeycard = field.__typename === 'ShopProductPerItemAttributeKeycard2'

  if (isKeycard || (field.__typename === 'ShopProductAttributeTextInput2' && field.mask)) {
    return (
      <>
        <StandardQRReaderField
          attributeId={field.attributeId}
          title={field.title ?? ''}
          subtitle={subtitle}
          required
          placeholder={field.placeholder ?? ''}
          keyboardType={mapKeyboardType(field.keyboardType)}
          autoCapitalize={mapAutoCapitalize(field.autoCapitalize)}
          mask={field.mask}
          value={value}
          editable={editable}
          setValue={setValue}
          onOpenQrCodeScannerPress={field.readQR && editable ? setValue : undefined}
        />
        {isKeycard && keycardImage && <KeycardPicture source={keycardImage} resizeMode="contain" />}
      </>
    )
  }

  const defaultValue = entry && field.__typename === 'ShopProductAttributeRadioButton2' && field.defaultValue
  return (
    <AdditionalField
      additionalField={field}
      data={value || defaultValue || ''}
      setData={setValue}
      editable={editable}
      subtitle={subtitle}
    />
  )
}

function ValidationFailureSubtitle({
  valueWithValidationFailures,
}: {
  valueWithValidationFailures: ValueWithValidationFailures
}) {
  const [failure] = valueWithValidationFailures.validationFailures
  if (!failure) return null
  return (
    <Row accessibilityRole="alert" alignItems="center" marginTop="micro" style={{ gap: 4 }}>
      <KavuIcon name="cancel" iconSize="tiny" color="red1" />
      <Body.tiny color="red1" numberOfLines={1} style={{ flex: 1 }}>
        {failureText(failure)}
      </Body.tiny>
    </Row>
  )
}
