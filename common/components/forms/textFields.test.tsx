/*
 * Checks how a phone number is formatted while it is typed or pasted, and when a standard field
 * hides its text. Both tests read the props of the rendered input, which are what the guest would
 * see.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { useState } from 'react'
import { PhoneNumberTextField } from './PhoneNumberTextField'
import { StandardTextField } from './StandardTextField'

/**
 * Plays the owner that keeps the number, since formatted text only shows once it comes back as a
 * prop.
 */
function PhoneNumberForm() {
  const [phoneNumber, setPhoneNumber] = useState('')
  return <PhoneNumberTextField phoneNumber={phoneNumber} setPhoneNumber={setPhoneNumber} testID="field" />
}

test('a phone number starts with its country and is grouped while it is typed', () => {
  renderWithTheme(<PhoneNumberForm />)
  const value = () => screen.getByTestId('field').props.value
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text)

  // Focus offers the plus, and leaving the field without typing takes it away again.
  fireEvent(screen.getByTestId('field'), 'focus')
  expect(value()).toBe('+')
  fireEvent(screen.getByTestId('field'), 'blur')
  expect(value()).toBe('')

  type('+4179')
  expect(value()).toBe('+41 79')
  type('+41795550123')
  expect(value()).toBe('+41 79 555 01 23')

  // Pasted. In Italy the zero belongs to the number.
  type('+39 (0)471 123456')
  expect(value()).toBe('+39 0471 123456')
  // A number pasted behind the plus that focus sets has two of them. Here, unlike in the Italian
  // number, the bracketed zero has to go.
  type('++41 (0)79 555 01 23')
  expect(value()).toBe('+41 79 555 01 23')
  fireEvent(screen.getByTestId('field'), 'blur')
  expect(value()).toBe('+41 79 555 01 23')
  // Two zeros behind the plus are an international prefix and fall away, while a single one marks
  // a national number, which then loses the plus instead.
  type('+0041 79 555')
  expect(value()).toBe('+41 79 555')
  type('+079 555')
  expect(value()).toBe('079 555')
  type('')
  expect(value()).toBe('')
})

// Each row gives the mode, whether the text starts hidden, and whether there is an eye.
test.each([
  ['unmasked', false, false],
  ['masked', true, false],
  ['maskedWithToggle', true, true],
] as const)('the text of a field that is %s', (maskedEntryMode, isMasked, hasEye) => {
  renderWithTheme(<StandardTextField maskedEntryMode={maskedEntryMode} testID="field" />)
  const masked = () => screen.getByTestId('field').props.secureTextEntry
  expect(masked()).toBe(isMasked)

  const eye = screen.queryByRole('switch')
  expect(Boolean(eye)).toBe(hasEye)
  // The first two modes end here, as they have nothing to press.
  if (!eye) return
  fireEvent.press(eye)
  expect(masked()).toBe(false)
})
