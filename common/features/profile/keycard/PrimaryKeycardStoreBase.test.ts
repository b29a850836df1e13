/*
 * Runs the mock store on fake timers to pin down how long a change lasts, what a failed removal
 * leaves as it was, and that clearing the user's data discards a load still under way.
 */
import { PrimaryKeycardStoreMock } from './PrimaryKeycardStoreMock'

jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))

const keycard = { type: 'SKIDATA', displayNumber: '01-1614' } as const
const wait = (time: number) => jest.advanceTimersByTimeAsync(time)
beforeEach(() => jest.useFakeTimers())

test('a change ends after two seconds, and one that fails keeps the keycard and the modal', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const store = new PrimaryKeycardStoreMock()
  const closeModal = jest.fn()
  store.saveKeycard(keycard, closeModal)
  // The mock answers after 1000 ms, but the save is held back to 2000, so at 1999 nothing has
  // changed yet.
  await wait(1999)
  expect([store.isSaving, store.hasKeycard]).toEqual([true, false])
  await wait(1)

  jest.spyOn(store, 'remove').mockRejectedValue(new Error('no network'))
  store.removeKeycard(closeModal)
  await wait(2000)
  expect(store).toMatchObject({ keycard, isSaving: false, isRemoving: false })
  // The one call comes from the save; the failed removal must not add a second.
  expect(closeModal).toHaveBeenCalledTimes(1)
})

test('a keycard that is loaded after a failed sign-in is not kept', async () => {
  const store = new PrimaryKeycardStoreMock()
  store.loadKeycard()
  store.clearUserData()
  await wait(1000)

  expect(store.hasKeycard).toBe(false)
})
