/*
 * A text field for a date of birth that keeps the untyped rest of the date template visible behind
 * the input. Typed text goes through maskDateOfBirth before it reaches the caller, who holds the
 * value.
 */
import { StandardTextField, type StandardTextFieldProps } from 'common/components/forms/StandardTextField'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { View } from 'react-native'
import { DATE_OF_BIRTH_LENGTH, isValidDateOfBirth, maskDateOfBirth } from './dateOfBirth'

interface DateOfBirthTextFieldProps extends StandardTextFieldProps {
  value: string
  onChangeText: (text: string) => void
}

/**
 * The other props are spread before value, invalid and onChangeText, so a caller can replace the
 * title or keyboard but not the masking or the check. A date counts as invalid only at full
 * length, which spares the guest an error while typing.
 */
export function DateOfBirthTextField({ value, onChangeText, style, ...field }: DateOfBirthTextFieldProps) {
  // After "12.0" the rest is "M.YYYY". The typed part is drawn transparent in front of it, which
  // moves the rest to where the input ends.
  const rest = t('Input field - Date of birth template', 'DD.MM.YYYY').slice(value.length)
  return (
    <StandardTextField
      title={t('Input field - Date of birth title', 'Date of birth')}
      keyboardType="numeric"
      {...field}
      value={value}
      invalid={value.length === DATE_OF_BIRTH_LENGTH && !isValidDateOfBirth(value)}
      onChangeText={text => onChangeText(maskDateOfBirth(text, value))}
      // The template starts where the text does, and Android would indent the text.
      style={[{ paddingHorizontal: 0 }, style]}
      subtitle={
        <View aria-hidden pointerEvents="none">
          <Template color="placeholderTextColor">
            <Body.semi color="transparent">{value}</Body.semi>
            {rest}
          </Template>
        </View>
      }
    />
  )
}

const Template = styled(Body.semi)({ position: 'absolute', left: 0, right: 0 }, applyTheme({ top: 'tiny' }))
