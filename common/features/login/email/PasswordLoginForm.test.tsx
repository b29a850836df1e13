/*
 * Renders the password form with a mocked submit handler and types into its fields by their
 * labels. The table covers which combinations reach the handler and with what arguments; the
 * second test follows the address hint as it comes and goes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { PasswordLoginForm } from './PasswordLoginForm'

// 'glacier' has seven letters and fails the rule of eight, while eight spaces satisfy that rule
// and are still refused as a blank password.
test.each([
  ['a@b.c', 'mountain', 'mountain', true],
  ['a@b.c', ' mountain ', ' mountain ', true],
  ['a@b.c', 'mountain ', 'mountain', false],
  ['a@b.c', 'glacier', 'glacier', false],
  ['a@b.c', '        ', '        ', false],
  ['a@b.c ', 'mountain', 'mountain', true],
  ['a @b.c', 'mountain', 'mountain', false],
  ['a@b.', 'mountain', 'mountain', false],
  ['a@b@c.d', 'mountain', 'mountain', false],
])('"%s" with "%s" and "%s" is sent: %s', async (email, password, verification, isSent) => {
  // This promise never resolves, so the form stays busy after the first return and the second must
  // not add another call.
  const onSubmit = jest.fn(() => new Promise<boolean>(() => {}))
  renderWithTheme(
    <PasswordLoginForm
      title="Create an account"
      submitButtonText="CONTINUE"
      shouldVerifyPassword
      passwordValidationRules={[{ rule: /^.{8,}$/, text: 'Eight' }]}
      onSubmit={onSubmit}
      onSuccess={jest.fn()}
    />,
  )
  fireEvent.changeText(screen.getByLabelText('E-mail'), email)
  fireEvent.changeText(screen.getByLabelText('Password'), password)
  fireEvent.changeText(screen.getByLabelText('Verify password'), verification)

  const pressReturn = () =>
    act(async () => fireEvent(screen.getByLabelText('Verify password'), 'submitEditing'))
  await pressReturn()
  await pressReturn()

  expect(onSubmit.mock.calls).toEqual(isSent ? [[email.trim(), password]] : [])
})

test('an incomplete address is named once the guest has gone on to the password', () => {
  renderWithTheme(
    <PasswordLoginForm title="" submitButtonText="" onSubmit={jest.fn()} onSuccess={jest.fn()} />,
  )
  const hint = () => screen.queryByText(/^An address like/)
  const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text)
  type('E-mail', 'anna@example')
  // The password is still empty here, so the guest does not yet count as done with the address.
  expect(hint()).toBeNull()
  type('Password', 'mountain')
  expect(hint()).not.toBeNull()
  type('E-mail', 'anna@example.com')
  expect(hint()).toBeNull()
})
