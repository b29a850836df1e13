import { kavuMutate } from 'common/backend/kavuMutate'
import { showToast } from 'common/platform/messages/toast'
import { observable } from 'mobx'
import { FeedbackStore } from './FeedbackStore'

jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')

const signedIn = (userId: string | null) => observable({ userId, email: userId && `${userId}@example.com` })

test.each([
  ['mira', 'The lift was late'],
  ['jon', ''],
])('after mira has left, %s finds the draft "%s"', (next, message) => {
  const profileStore = signedIn('mira')
  const store = new FeedbackStore(profileStore)
  store.rehydrated = true
  store.setMessage('The lift was late')
  profileStore.userId = null
  profileStore.userId = next

  expect(store.getPersistedValues().message).toBe(message)
})

test('nothing of a deleted account stays on the phone', () => {
  const profileStore = signedIn('mira')
  const store = new FeedbackStore(profileStore)
  const untouched = store.getPersistedValues()
  store.rehydrated = true
  store.setMessage('The lift was late')
  store.clearUserData()
  expect(store.message).toBe('The lift was late')

  store.forgetAuthor()
  expect(store.getPersistedValues()).toEqual(untouched)
})

test.each([
  ['Mira@example.com ', 'Late'],
  ['mira@work.example', 'Late\n\nReply to: mira@work.example'],
])('feedback with the address "%s" reads %j', async (email, body) => {
  const store = new FeedbackStore(signedIn('mira'))
  store.setMessage('Late')
  await store.submitFeedback(email)
  expect(jest.mocked(kavuMutate).mock.lastCall?.[0].variables).toEqual({ input: { body, subject: '' } })
})

test.each([
  ['goes through', false, () => Promise.resolve({})],
  ['fails', false, () => Promise.reject(new Error('no network'))],
  ['goes through after a deletion', true, () => Promise.resolve({})],
])('the next guest does not hear that the feedback of the one before %s', async (_, isDeleted, settle) => {
  const profileStore = signedIn('mira')
  const store = new FeedbackStore(profileStore)
  store.rehydrated = true
  jest.mocked(showToast).mockClear()
  jest.mocked(kavuMutate).mockImplementationOnce(async () => {
    if (isDeleted) store.forgetAuthor()
    Object.assign(profileStore, signedIn('jon'))
    store.setMessage('Hello')
    return settle()
  })
  expect(await store.submitFeedback('mira@example.com')).toBe(false)
  expect(store).toMatchObject({ message: 'Hello', submitting: false })
  expect(showToast).not.toHaveBeenCalled()
})
