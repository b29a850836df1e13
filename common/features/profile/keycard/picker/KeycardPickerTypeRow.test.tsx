/*
 * Renders a single open picker row with the real keycard configuration and drives it as a guest
 * would, by typing, scanning, ticking and confirming. Permissions, toast and camera are mocked, so
 * a scan is just an event carrying text. What counts is the keycard that onSave receives, or that
 * it receives none.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { showToast } from 'common/platform/messages/toast'
import { permissions } from 'common/platform/permissions'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { KeycardSystem } from '../Keycard'
import { keycardConfig } from '../systems/keycardConfig'
import { KeycardPickerTypeRow } from './KeycardPickerTypeRow'

jest.mock('common/platform/messages/toast')
jest.mock('common/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }))
// The factory requires React itself because jest hoists the mock above the imports.
jest.mock('common/platform/pictures/CodeCamera', () => ({
  CodeCamera: (props: object) => require('react').createElement('View', { ...props, testID: 'camera' }),
}))

function show(type: KeycardSystem) {
  const config = keycardConfig()[type]
  const onSave = jest.fn()
  renderWithTheme(<KeycardPickerTypeRow config={config} expanded onFocus={() => {}} onSave={onSave} />)
  // A function, so that each use finds the input as it is after the latest render.
  return { onSave, number: () => screen.getByLabelText(config.text) }
}

const confirm = () => fireEvent.press(screen.getByLabelText('Confirm'))
/**
 * The async act lets the answer to the permission check arrive before the test looks for the
 * camera.
 */
const openScanner = () => act(async () => fireEvent.press(screen.getByLabelText('Scan QR code')))
const scan = (text: string) => fireEvent(screen.getByTestId('camera'), 'code', text)

// A row with undefined expects no save at all, since the confirm button is disabled: the second
// number is one character short, and the last does not start with “01-”.
test.each([
  ['AXESS', '7k4t2m9q3xa-5bc', '7K4T2M9Q-3XA-5BC'],
  ['AXESS', '7K4T2M9Q-3XA-5B', undefined],
  ['SKIDATA', '01-1614 7133 4051', '01-161471334051'],
  ['SKIDATA_DESTINATION', '02-1614', undefined],
] as const)('%s takes "%s" as %s', (type, typed, displayNumber) => {
  const { onSave, number } = show(type)
  fireEvent.changeText(number(), typed)
  confirm()
  expect(onSave.mock.calls).toEqual(displayNumber ? [[{ type, displayNumber }]] : [])
})

test('a SwissPass is scanned, and needs the postal code and the terms', async () => {
  jest.mocked(permissions.check).mockResolvedValue('granted')
  const { onSave } = show('SWISS_PASS')
  await openScanner()
  // The first id has too few digits and the second text has no “=”, so neither gives a number. The
  // two failures together must bring a single toast.
  scan('https://pass.example/?id=123')
  scan('no link')
  expect(showToast).toHaveBeenCalledTimes(1)
  // Split at “=”, the second piece is the 12-digit number and “more” is ignored. A readable code
  // also closes the camera.
  scan('https://pass.example/?id=123456789012=more')
  expect(screen.queryByTestId('camera')).toBeNull()

  fireEvent.changeText(screen.getByLabelText('Postal code'), '7574')
  // Number and postal code are there, but the terms are not yet accepted.
  expect(screen.getByLabelText('Confirm')).toBeDisabled()
  fireEvent.press(screen.getByRole('checkbox'))
  confirm()
  expect(onSave).toHaveBeenCalledWith({ type: 'SWISS_PASS', displayNumber: '123456789012', zip: '7574' })
})

test('the resort’s card is read from the link to its ticket shop only', async () => {
  jest.mocked(permissions.check).mockResolvedValue('granted')
  const { number } = show('AXESS_DESTINATION')
  await openScanner()
  // Its number has the right form, but the host is not the ticket shop's, so the field must take
  // the next one.
  scan('https://elsewhere.example/#AAAAAAAA-AAA-AAA#')
  scan('https://tickets.ruvo.example/#7K4T2M9Q-3XA-5BC#')
  expect(number().props.value).toBe('7K4T2M9Q-3XA-5BC')
})

test.each(['denied', 'blocked', 'unavailable'] as const)(
  'a camera that stays %s opens no scanner',
  async status => {
    jest.mocked(permissions.check).mockResolvedValue(status)
    show('SWISS_PASS')
    await openScanner()
    expect(screen.queryByTestId('camera')).toBeNull()
  },
)
