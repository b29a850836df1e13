import { observable } from 'mobx'
import { FeedbackStore } from './FeedbackStore'

test.each([
  ['mira', 'The lift was late'],
  ['jon', ''],
])('after mira has left, %s finds the draft "%s"', (next, message) => {
  const profileStore = observable({ userId: 'mira' as string | null })
  const store = new FeedbackStore(profileStore)
  store.rehydrated = true
  store.setMessage('The lift was late')
  profileStore.userId = null
  profileStore.userId = next

  expect(store.getPersistedValues().message).toBe(message)
})

test('nothing of a deleted account stays on the phone', () => {
  const profileStore = observable({ userId: 'mira' as string | null })
  const store = new FeedbackStore(profileStore)
  const untouched = store.getPersistedValues()
  store.rehydrated = true
  store.setMessage('The lift was late')
  store.clearUserData()
  expect(store.message).toBe('The lift was late')

  store.forgetAuthor()
  expect(store.getPersistedValues()).toEqual(untouched)
})
