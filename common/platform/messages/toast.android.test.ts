/*
 * Runs the toasts and the dialog queue for Android together, with the system's calls mocked, and
 * follows what reaches them. The tests share the queue of one module and a clock, so their order
 * matters: the dialog that the second leaves open is dismissed at the start of the third.
 */
import * as ReactNative from 'react-native'
import { showAlertDialog } from './alertDialog.android'
import { showToast } from './toast.android'

// Long toasts must join the very queue that the tests fill through `showAlertDialog`.
jest.mock('./alertDialog', () => require('./alertDialog.android'))
const alert = jest.spyOn(ReactNative.Alert, 'alert').mockReturnValue()
const toast = jest.spyOn(ReactNative.ToastAndroid, 'showWithGravity').mockReturnValue()
const shown = () => alert.mock.lastCall?.[1]

// Guests take their time to read.
let time = 0
/**
 * Each reading is 600 ms after the last, so a press right after a dialog opens still counts as an
 * answer.
 */
const now = jest.spyOn(Date, 'now').mockImplementation(() => (time += 600))

test('what the system would cut waits in a dialog, behind the question that the guest is reading', () => {
  const onConfirm = jest.fn()
  showAlertDialog({ title: 'Pay', message: 'Buy now?', buttons: [{ text: 'Yes', onPress: onConfirm }] })
  showToast({ text: 'Saved', duration: 'short' })
  showToast({ text: 'Your session expired.\n\nPlease log in again', duration: 'long' })
  // The toast before is unfit for its line breaks, this one for its length: the repeated sentence
  // alone makes 70 characters, and 60 is the limit at normal font size.
  const advice = `${'Your payment is not confirmed yet. '.repeat(2)}Please look before you try again.`
  showToast({ text: advice, duration: 'long' })
  expect(toast.mock.calls.map(([text]) => text)).toEqual(['Saved'])
  expect(shown()).toBe('Buy now?')

  alert.mock.lastCall?.[2]?.[0]?.onPress?.()
  expect(onConfirm).toHaveBeenCalledTimes(1)
  expect(shown()).toContain('Please log in again')

  alert.mock.lastCall?.[3]?.onDismiss?.()
  expect(shown()).toBe(advice)
  expect(alert).toHaveBeenCalledTimes(3)
  alert.mock.lastCall?.[3]?.onDismiss?.()
})

test('a question that came as the guest left is asked on their return, and answered once', () => {
  // The listener that the dialog module registered while it was loaded.
  const [, changeState] = jest.mocked(ReactNative.AppState.addEventListener).mock.calls[0] ?? []
  const pass = (state: ReactNative.AppStateStatus) => {
    ReactNative.AppState.currentState = state
    ;(changeState as (state: ReactNative.AppStateStatus) => void)(state)
  }
  const onConfirm = jest.fn()
  alert.mockClear()
  showAlertDialog({ title: 'Log out', buttons: [{ text: 'Yes', onPress: onConfirm }] })
  // One reading after the question opened makes 600 ms, less than 1000, so it goes back to the
  // head of the queue, before "Update".
  pass('background')
  showAlertDialog({ title: 'Update', message: 'There is more to see' })
  expect(alert).toHaveBeenCalledTimes(1)

  pass('active')
  const [first, second] = alert.mock.calls
  expect(second?.[0]).toBe('Log out')
  // The new one closes the old one, if that is there after all.
  first?.[3]?.onDismiss?.()
  expect(alert).toHaveBeenCalledTimes(2)
  second?.[2]?.[0]?.onPress?.()
  expect(onConfirm).toHaveBeenCalledTimes(1)
  expect(shown()).toBe('There is more to see')
})

test('the second tap of the one that asked neither closes the question nor answers it', () => {
  const onConfirm = jest.fn()
  alert.mock.lastCall?.[3]?.onDismiss?.()
  alert.mockClear()
  // Opened at `time` and pressed at `time + 200`: too soon, so the question is shown a second
  // time. The press after that is 600 ms late again and counts.
  now.mockReturnValueOnce(time).mockReturnValueOnce(time + 200)
  showAlertDialog({ title: 'Delete account', buttons: [{ text: 'Yes', onPress: onConfirm }] })
  alert.mock.lastCall?.[2]?.[0]?.onPress?.()
  expect([alert.mock.calls.length, onConfirm.mock.calls.length]).toEqual([2, 0])

  alert.mock.lastCall?.[2]?.[0]?.onPress?.()
  expect([alert.mock.calls.length, onConfirm.mock.calls.length]).toEqual([2, 1])
})
