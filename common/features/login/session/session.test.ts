import { ApolloError } from '@apollo/client'
import { getOperationName } from '@apollo/client/utilities'
import { renderHook } from '@testing-library/react-native'
import { apolloCache } from 'common/backend/apolloCache'
import { kavuBackendApollo } from 'common/backend/kavuBackendApollo'
import { UserProvider } from 'common/backend/UserProvider'
import { delay } from 'common/base/delay'
import { logInfo } from 'common/base/logger'
import { popToTop } from 'common/core/navigation/NavigationService'
import { Analytics } from 'common/features/analytics/Analytics'
import { trackLoginCompleted, trackLoginStarted } from 'common/features/analytics/profileTracking'
import { profileStores } from 'common/features/profile/profileStores'
import { deepLinks } from 'common/platform/links/deepLinks'
import { showToast } from 'common/platform/messages/toast'
import { protectedStorage } from 'common/platform/storage/protectedStorage'
import type { DocumentNode } from 'graphql'
import { AuthStore } from './AuthStore'
import { UserStore } from './UserStore'
import { useLoginStateChangeHook, userLogged } from './userLogged'

jest.mock('common/platform/links/deepLinks', () => ({ deepLinks: { signOut: () => {} } }))
jest.mock('common/platform/messages/toast')
jest.mock('common/core/navigation/NavigationService', () => ({ popToTop: jest.fn() }))
jest.mock('common/features/analytics/profileTracking', () => ({
  trackLoginStarted: jest.fn(),
  trackLoginCompleted: jest.fn(),
}))
jest.mock('common/platform/storage/protectedStorage', () => ({
  protectedStorage: { getItem: async () => null, setItem: async () => {}, removeItem: async () => {} },
}))
jest.mock('common/features/analytics/Analytics', () => ({
  Analytics: { identify: jest.fn(), unidentify: jest.fn() },
}))
jest.mock('common/platform/services/engagement', () => ({ engagement: { getDeviceId: async () => 'phone' } }))
jest.spyOn(console, 'error').mockReturnValue()
jest.useFakeTimers()

const { profileStore, privacyPolicyStore, languageStore } = profileStores
const cart = { clearUserData: jest.fn() }
const authStore = new AuthStore(profileStores)
const userStore = new UserStore(authStore, profileStores, [cart])
UserProvider.setStore(userStore)

let answers: Record<string, () => unknown>
let sent: string[]

async function answer({ query, mutation }: { query?: DocumentNode; mutation?: DocumentNode }) {
  const name = getOperationName((query ?? mutation) as DocumentNode) ?? ''
  sent.push(name)
  return { data: (await answers[name]?.()) ?? {} } as never
}
jest.spyOn(kavuBackendApollo, 'query').mockImplementation(answer)
jest.spyOn(kavuBackendApollo, 'mutate').mockImplementation(answer)

const offline = () => Promise.reject(new ApolloError({ networkError: new Error('Offline') }))
const refused = () => Promise.reject(new ApolloError({ graphQLErrors: [{ message: 'No' }] as never }))
const profileWith =
  (privacyPolicyConsentStatus: string, languageCode = 'en', email = 'mira@example.org') =>
  () => ({ profile: { id: '1', email, languageCode, privacyPolicyConsentStatus } })
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ duration, text }]) => `${duration}: ${text}`)

async function finished<Result>(action: Promise<Result>) {
  await jest.runAllTimersAsync()
  return action
}
const signIn = () => finished(authStore.onSubmitPasswordSignIn('mira@example.org', 'mountains'))

beforeEach(async () => {
  answers = {
    AuthKavuPasswordSignIn: () => ({ credentials: { accessToken: 'token' } }),
    UserGetProfile: profileWith('ACCEPTED'),
  }
  sent = []
  userStore.clearUserData()
  userLogged({ logged: null })
  await jest.runAllTimersAsync()
  jest.clearAllMocks()
})

test('a sign-in is complete with its profile, and screens that open later hear of it once', async () => {
  const onChange = jest.fn()
  renderHook(() => useLoginStateChangeHook(onChange)).unmount()
  expect(onChange).not.toHaveBeenCalled()

  expect(await signIn()).toBe(true)

  expect(userStore.isLoggedIn).toBe(true)
  expect(trackLoginCompleted).toHaveBeenCalledWith('password')
  renderHook(() => useLoginStateChangeHook(onChange)).rerender({})
  expect(onChange).toHaveBeenCalledTimes(1)
})

test.each([
  ['AuthKavuPasswordSignIn', 'refused', refused, /^long: Oops.*password/],
  ['AuthKavuPasswordSignIn', 'offline', offline, /^short: Sorry, something went wrong logging you in/],
  ['UserGetProfile', 'offline', offline, /^short: Sorry, something went wrong logging you in/],
  [
    'UserGetProfile',
    'without a consent',
    profileWith(''),
    /^short: Sorry, something went wrong logging you in/,
  ],
])('a sign-in whose %s is %s says so and leaves no session', async (operation, _, failure, message) => {
  answers[operation] = failure

  expect(await signIn()).toBe(false)

  expect(toasts()).toEqual([expect.stringMatching(message)])
  expect(await authStore.getAccessToken()).toBe('')
  expect(trackLoginStarted).toHaveBeenCalled()
  expect(trackLoginCompleted).not.toHaveBeenCalled()
})

test('a sign-up whose profile did not come goes on with the account that it has made', async () => {
  const signUp = () => finished(authStore.onSubmitPasswordSignUp('mira@example.org', 'mountains'))
  answers.AuthKavuPasswordSignUp = () => ({ credentials: { accessToken: 'first' } })
  answers.UserGetProfile = offline
  expect(await signUp()).toBe(false)

  answers.AuthKavuPasswordSignUp = refused
  answers.UserGetProfile = profileWith('PENDING')
  expect(await signUp()).toBe(true)
  expect(privacyPolicyStore.requiresConsent).toBe(true)
  expect(toasts()).toHaveLength(1)
})

test('whoever signs out while the sign-in still loads is not taken for signed in again', async () => {
  const signingIn = authStore.onSubmitPasswordSignIn('mira@example.org', 'mountains')
  await jest.advanceTimersByTimeAsync(500)
  expect(userStore.isLoggedIn).toBe(true)
  const signingOut = userStore.logOut()
  await finished(Promise.all([signingIn, signingOut]))

  expect(Analytics.identify).not.toHaveBeenCalled()
  expect(userLogged()).toEqual({ logged: false })
})

test.each([
  ['fails', offline],
  ['comes', profileWith('ACCEPTED', 'en', 'second@example.org')],
])('a sign-in that was tried again does no harm when its profile late %s', async (_, lateAnswer) => {
  answers.UserGetProfile = () => delay(19_000).then(lateAnswer)
  const firstTry = authStore.onSubmitPasswordSignIn('second@example.org', 'mountains')
  await jest.advanceTimersByTimeAsync(5000)
  answers.UserGetProfile = profileWith('ACCEPTED')
  await finished(Promise.all([firstTry, authStore.onSubmitPasswordSignIn('mira@example.org', 'mountains')]))

  expect(profileStore.email).toBe('mira@example.org')
  expect(await authStore.getAccessToken()).toBe('token')
  expect(toasts()).toEqual([])
})

test.each(['AuthKavuPasswordSignIn', 'UserGetProfile'])(
  'a sign-in that is closed while %s is on its way signs nobody in',
  async operation => {
    const answer = answers[operation]
    answers[operation] = () => delay(5000).then(answer)
    const signingIn = authStore.onSubmitPasswordSignIn('mira@example.org', 'mountains')
    await jest.advanceTimersByTimeAsync(1000)
    userStore.leaveLogIn()

    expect(await finished(signingIn)).toBe(false)
    expect([await authStore.getAccessToken(), userStore.isLoggedIn, toasts()]).toEqual(['', false, []])
  },
)

test('what the service cannot do is refused, and nothing is sent', async () => {
  sent = []
  expect(() => authStore.codeLength).toThrow('Auth service capability "passwordlessSignIn" is unavailable.')
  expect(await authStore.onSubmitPasswordlessEmail('mira@example.org')).toBe(false)
  expect(toasts()).toEqual(['long: Sorry, something went wrong sending your login code'])
  expect(sent).toEqual([])
})

test('a sign-out drops the token and the stores at once, and the profile three seconds later', async () => {
  await signIn()
  // Nothing that goes wrong on the way keeps the others from forgetting the guest.
  const fail = () => {
    throw new Error('Broken')
  }
  jest.spyOn(deepLinks, 'signOut').mockImplementationOnce(fail)
  jest.spyOn(profileStores.interestsStore, 'clearUserData').mockImplementationOnce(fail)

  userStore.logOut(true)
  await userStore.logOut()
  await jest.advanceTimersByTimeAsync(2999)
  expect(await authStore.getAccessToken()).toBe('')
  expect(cart.clearUserData).toHaveBeenCalledTimes(1)
  expect(userStore).toMatchObject({ isLoggedIn: true, isLoggingOut: true })
  expect(toasts()).toEqual([expect.stringMatching(/^long: Sorry, your session expired.*mira@example.org/s)])

  await jest.advanceTimersByTimeAsync(1)
  expect(userStore).toMatchObject({ isLoggedIn: false, isLoggingOut: false })
  expect(popToTop).toHaveBeenCalledTimes(1)
  expect(userLogged()).toEqual({ logged: false })
})

test('a session that ends is told, and not what fails because of it', async () => {
  await signIn()
  answers.UserUpdateProfile = async () => {
    userStore.logOut(true)
    return refused()
  }
  await finished(profileStore.saveProfileDetails({ firstName: 'Mira' }))
  expect(toasts()).toEqual([expect.stringMatching(/your session expired/)])
})

test('the late answer to a sign-out leaves the next guest signed in', async () => {
  let answerSignOut = () => {}
  answers.AuthKavuSignOut = () =>
    new Promise<void>(resolve => {
      answerSignOut = resolve
    })
  await signIn()
  await finished(userStore.logOut())
  await signIn()

  answerSignOut()
  await jest.runAllTimersAsync()

  expect(await authStore.getAccessToken()).toBe('token')
})

test('the next guest meets no late answer of the one before, nor does the log take one for the other', async () => {
  const log = jest.spyOn(console, 'info').mockReturnValue()
  await signIn()
  logInfo('signed in')
  await finished(userStore.logOut())
  logInfo('signed out')
  expect(log.mock.calls).toEqual([['[1]', 'signed in'], ['signed out']])

  apolloCache.restore({ 'MembershipApplication:7': { __typename: 'MembershipApplication', id: '7' } })
  await signIn()
  expect(apolloCache.extract()).toEqual({})
})

test('a profile counts at the start only with its token', async () => {
  await signIn()
  await userStore.forgetProfileWithoutToken()
  expect(userStore.isLoggedIn).toBe(true)

  authStore.clearUserData()
  await userStore.forgetProfileWithoutToken()
  expect(profileStore.profile).toBeNull()
  expect(cart.clearUserData).toHaveBeenCalled()
})

test('a device that does not hand over the token signs nobody out', async () => {
  await signIn()
  let unlock = (_record: string) => {}
  const locked = new Promise<string>(resolve => {
    unlock = resolve
  })
  jest.spyOn(protectedStorage, 'getItem').mockReturnValueOnce(locked)
  const restarted = new AuthStore(profileStores)
  jest.spyOn(authStore, 'getAccessToken').mockImplementationOnce(() => restarted.getAccessToken())
  await finished(expect(userStore.forgetProfileWithoutToken()).rejects.toThrow())
  expect(userStore.isLoggedIn).toBe(true)
  expect(cart.clearUserData).not.toHaveBeenCalled()

  unlock('{"values":{"accessToken":"kept"}}')
  expect(await finished(restarted.getAccessToken())).toBe('kept')
})

test('who signs in anew while the device fails to read the old token is still signed in at the next start', async () => {
  let fail = (_error: Error) => {}
  const broken = new Promise<null>((_, reject) => {
    fail = reject
  })
  jest.spyOn(protectedStorage, 'getItem').mockReturnValueOnce(broken)
  const write = jest.spyOn(protectedStorage, 'setItem')
  const restarted = new AuthStore(profileStores)
  expect(await finished(restarted.onSubmitPasswordSignIn('mira@example.org', 'mountains'))).toBe(true)
  fail(new Error('broken'))
  await finished(Promise.resolve())
  expect(write).toHaveBeenCalledWith('AuthStore', '{"values":{"accessToken":"token"}}')
})

test('the policy is accepted only when the profile says so', async () => {
  answers.UserGetProfile = profileWith('PENDING')
  await signIn()

  expect(await userStore.acceptPrivacyPolicy()).toBe(false)
  expect(privacyPolicyStore).toMatchObject({ requiresConsent: true, accepting: false })
  expect(toasts()).toEqual([expect.stringMatching(/^long: .* saving your preferences/)])

  answers.UserGetProfile = profileWith('ACCEPTED')
  expect(await userStore.acceptPrivacyPolicy()).toBe(true)
  expect(userStore.isLoggedIn).toBe(true)
  expect(userLogged()).toEqual({ logged: true })
})

test.each([
  ['ACCEPTED', true],
  ['PENDING', false],
])('after a refusal that failed, a guest whose consent is %s stays signed in: %s', async (consent, stays) => {
  answers.UserGetProfile = profileWith(consent)
  answers.RejectPrivacyPolicy = offline
  await signIn()

  await finished(userStore.rejectPrivacyPolicy())

  expect([profileStore.profile !== null, privacyPolicyStore.rejecting]).toEqual([stays, false])
  expect(toasts()).toEqual([expect.stringMatching(/may not have been deleted/)])
})

test.each(['at once', 'once the network is back'])(
  'a deletion whose answer got lost is not taken for a session that has expired, heard of %s',
  async moment => {
    await signIn()
    answers.ForgetAccount = offline
    const endSession = async () => {
      userStore.logOut(true)
      return refused()
    }
    answers.UserGetProfile = moment === 'at once' ? endSession : offline
    await finished(userStore.forgetAccount())
    answers.UserGetProfile = endSession
    await finished(userStore.loadSilently())

    expect(userStore.isLoggedIn).toBe(false)
    expect(toasts().at(-1)).toMatch(/as happens when an account is deleted/)
    expect(toasts()).toHaveLength(moment === 'at once' ? 1 : 2)
  },
)

test.each([
  [true, /successfully deleted/],
  [false, /may not have been deleted/],
])('a deletion that is answered with %s says so', async (isDeleted, message) => {
  answers.ForgetAccount = () => ({ privacyForgetAccount2: isDeleted })
  await signIn()

  await finished(userStore.forgetAccount())

  expect(userStore.isLoggedIn).toBe(!isDeleted)
  expect(toasts()).toEqual([expect.stringMatching(message)])
  expect(privacyPolicyStore.deleting).toBe(false)
})

test.each([
  ['still ends', 1000, false],
  ['has ended, and the next guest has signed in', 15_000, true],
])('a deletion is told when the session %s, and signs nobody else out', async (_, time, isNextSignedIn) => {
  answers.ForgetAccount = () => delay(time).then(() => ({ privacyForgetAccount2: true }))
  await signIn()
  const deletion = userStore.forgetAccount()
  // The backend knows the account no more.
  userStore.logOut(true)
  await jest.advanceTimersByTimeAsync(5000)
  if (isNextSignedIn) authStore.onSubmitPasswordSignIn('second@example.org', 'mountains')
  await finished(deletion)

  expect(userStore.isLoggedIn).toBe(isNextSignedIn)
  expect(toasts()).toEqual([
    expect.stringMatching(/as happens when an account is deleted/),
    expect.stringMatching(/successfully deleted/),
  ])
})

test('the account takes the language of the app, once both are known', async () => {
  answers.UserGetProfile = profileWith('ACCEPTED', 'de')
  await signIn()
  profileStore.rehydrated = true
  expect(sent).not.toContain('UserUpdateLanguage')

  sent = []
  languageStore.rehydrated = true
  await jest.runAllTimersAsync()

  expect(sent).toEqual(['UserUpdateLanguage', 'UserGetProfile'])
})
