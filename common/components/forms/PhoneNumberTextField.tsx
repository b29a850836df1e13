import { t } from 'i18next'
import type { AsYouType } from 'libphonenumber-js'
import { useState } from 'react'
import { StandardTextField, type StandardTextFieldProps } from './StandardTextField'

interface PhoneNumberTextFieldProps extends StandardTextFieldProps {
  phoneNumber: string
  setPhoneNumber: (phoneNumber: string) => void
}

export function PhoneNumberTextField({
  title = t('Contact input - Phone number label', 'Phone number (with country code)'),
  placeholder = t('Contact input - phone number placeholder', 'Enter your phone number'),
  phoneNumber,
  setPhoneNumber,
  ...field
}: PhoneNumberTextFieldProps) {
  // The rules of all countries are read only for a form that asks for a number.
  const [formatter] = useState<AsYouType>(() => new (require('libphonenumber-js').AsYouType)())

  // The whole text is formatted anew each time, so that a pasted number comes out like a typed one.
  const format = (text: string) => {
    formatter.reset()
    // A pasted number brings a plus of its own to the one that the field starts with.
    return formatter.input(text.replace(/^\++/, '+'))
  }

  return (
    <StandardTextField
      title={title}
      placeholder={placeholder}
      {...field}
      keyboardType="phone-pad"
      value={phoneNumber}
      onChangeText={text => setPhoneNumber(text && format(text))}
      onFocus={() => phoneNumber === '' && setPhoneNumber('+')}
      onBlur={() => phoneNumber === '+' && setPhoneNumber('')}
    />
  )
}
