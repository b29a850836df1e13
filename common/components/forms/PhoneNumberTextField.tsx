import { t } from 'i18next'
import type * as PhoneNumbers from 'libphonenumber-js'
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
  const { AsYouType, parsePhoneNumberFromString } = require('libphonenumber-js') as typeof PhoneNumbers
  const [formatter] = useState(() => new AsYouType())

  // The whole text is formatted anew each time, so that a pasted number comes out like a typed one.
  const format = (text: string) => {
    // What is pasted or begins with "0041" brings a plus of its own to the one that the field starts with.
    const typed = text.replace(/^\++/, '+').replace(/^\+?00/, '+')
    // A number of the guest's own country has none.
    if (/^\+?0/.test(typed)) return typed.replace('+', '')
    // The zero in "+41 (0)79" is not part of the number, and only the rules of its country know.
    const number = parsePhoneNumberFromString(typed)
    if (number?.isValid()) return number.formatInternational()
    formatter.reset()
    return formatter.input(typed)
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
