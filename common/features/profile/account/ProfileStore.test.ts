/*
 * Pins down how the profile store behaves when answers come late, fail or arrive after the
 * sign-out, and how it judges rights. The backend calls and the toast are mocked, and fake timers
 * let the tests place each answer at an exact moment. Most of the tests start from a store that
 * already holds a guest named Mia.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import { showToast } from 'common/platform/messages/toast'
import { DigitalIdentityStoreBase } from '../identity/DigitalIdentityStoreBase'
import { ProfileStore } from './ProfileStore'
import type { BackendUser } from './UserProfile'

jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))

const user = (fields: Partial<BackendUser> = {}) =>
  ({ id: 'mia', firstName: 'Mia', ...fields }) as BackendUser

/**
 * Puts the guest straight into the store, mapped as a backend answer would be, so no query is used
 * up.
 */
function signedIn(fields?: Partial<BackendUser>) {
  const store = new ProfileStore()
  store.profile = store.mapUserProfile(user(fields))
  return store
}

beforeEach(() => {
  // Clears the recorded calls but not the implementations, so each test has to set the answers it
  // relies on.
  jest.clearAllMocks()
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

test('the profile known so far stays when none comes', async () => {
  const store = signedIn()
  // The first load gets an answer without a profile, the second gets none. Both report false, and
  // the name stays.
  jest
    .mocked(kavuQuery)
    .mockResolvedValueOnce({ profile: null })
    .mockRejectedValueOnce(new Error('no network'))

  expect([await store.loadProfile(), await store.loadProfile()]).toEqual([false, false])
  expect(store.fullName).toBe('Mia')
})

test.each([
  ['come', () => Promise.resolve({ profile: user() })],
  ['fail', () => Promise.reject(new Error('no network'))],
])('answers that %s after the sign-out mean nothing to the next guest', async (_, answer) => {
  const store = signedIn()
  jest.mocked(kavuQuery).mockImplementation(answer)
  jest.mocked(kavuMutate).mockImplementation(answer)
  // None of the three is awaited, because the sign-out has to happen while they are still under
  // way. The second that passes afterwards covers the minimum time of a save.
  store.loadProfile()
  store.saveProfileDetails({ firstName: 'Mia' })
  store.saveProfileAvatar('picture', 'image/jpeg')
  store.clearUserData()
  await jest.advanceTimersByTimeAsync(1000)

  expect(store.profile).toBeNull()
  expect(showToast).not.toHaveBeenCalled()
})

test('a slow load brings back nothing that a later answer has replaced', async () => {
  const store = signedIn()
  const answerLate = (time: number, firstName: string) =>
    jest
      .mocked(kavuQuery)
      .mockImplementationOnce(
        () => new Promise(resolve => setTimeout(resolve, time, { profile: user({ firstName }) })),
      )
  // The answers are used in the order of the loads. Both loads start before the save and end after
  // it, at 2 and 5 seconds, so neither may replace 'Saved', yet both report true.
  answerLate(5000, 'Before both')
  answerLate(2000, 'Before the save')
  jest.mocked(kavuMutate).mockResolvedValue({ profile: user({ firstName: 'Saved' }) })
  const loads = [store.loadProfile(), store.loadProfile()]
  store.saveProfileDetails({ firstName: 'Saved' })
  await jest.advanceTimersByTimeAsync(5000)

  expect(await Promise.all(loads)).toEqual([true, true])
  expect(store.fullName).toBe('Saved')

  // Between two loads the later start wins: 'Newer' arrives after one second, and 'Older',
  // arriving after two, is dropped.
  answerLate(2000, 'Older')
  answerLate(1000, 'Newer')
  store.loadProfile()
  store.loadProfile()
  await jest.advanceTimersByTimeAsync(2000)
  expect(store.fullName).toBe('Newer')
})

test('a save takes a second at least, and a silent one tells only of its failure', async () => {
  const store = signedIn()
  jest.mocked(kavuMutate).mockResolvedValueOnce({ profile: user({ firstName: null, lastName: 'Caduff' }) })
  store.saveProfileDetails({ firstName: null, lastName: 'Caduff' }, true)
  // The mocked answer is there at once, yet the store still counts as saving after 999 ms and is
  // done at 1000. The second argument makes the save silent, which spares the toast for success
  // but not the one for failure.
  await jest.advanceTimersByTimeAsync(999)
  expect(store.isSavingProfile).toBe(true)
  await jest.advanceTimersByTimeAsync(1)
  expect(showToast).not.toHaveBeenCalled()

  jest.mocked(kavuMutate).mockRejectedValueOnce(new Error('no network'))
  store.saveProfileDetails({ lastName: 'Derungs' }, true)
  await jest.advanceTimersByTimeAsync(1000)
  expect(showToast).toHaveBeenCalledTimes(1)
  expect([store.isSavingProfile, store.fullName]).toEqual([false, 'Caduff'])
})

// 'ALL' allows every action, but only within its own module. Without an action the question is
// whether the module grants anything, so an empty list means no.
test.each([
  ['memberships', ['ALL'], 'redeem', true],
  ['memberships', ['redeem'], 'redeem', true],
  ['memberships', ['redeem'], 'activateOffline', false],
  ['memberships', ['redeem'], undefined, true],
  ['memberships', [], undefined, false],
  ['shop', ['ALL'], 'redeem', false],
])('rights in %s to %j allow %s in memberships: %s', (moduleName, actions, action, isAllowed) => {
  expect(
    signedIn({ aclRights: [{ __typename: 'AclRight', moduleName, actions }] }).checkRights(
      'memberships',
      action,
    ),
  ).toBe(isAllowed)
})

test('the digital identity keeps a line for each missing value, and goes with the profile', () => {
  const store = signedIn({ lastName: null, email: 'mia@example.com' })
  const identity = new DigitalIdentityStoreBase({ language: 'en' }, store)
  // The text has four lines, of which the second and the fourth are empty. Without a profile it is
  // empty altogether, without line breaks, and the same identity object notices the sign-out.
  expect(identity.digitalIdentityString).toBe('Mia\n\nmia@example.com\n')

  store.clearUserData()
  expect(identity.digitalIdentityString).toBe('')
})
