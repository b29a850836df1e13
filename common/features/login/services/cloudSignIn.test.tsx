import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { apolloCache } from 'common/backend/apolloCache'
import { useGuest } from 'common/backend/guestClient'
import { kavuQuery } from 'common/backend/kavuQuery'
import { UserProvider } from 'common/backend/UserProvider'
import { settings } from 'common/base/settings/settings'
import * as contexts from 'common/core/contexts/featureContexts'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackLoginCompleted, trackLoginFailed } from 'common/features/analytics/profileTracking'
import { profileStores } from 'common/features/profile/profileStores'
import { inAppBrowser, openWithSystemBrowser } from 'common/platform/links/inAppBrowser'
import { links } from 'common/platform/links/links'
import { showToast } from 'common/platform/messages/toast'
import { type Identity, loadIdentity } from 'common/platform/services/identity'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ProfileLogin } from '../entry/ProfileLogin'
import { onboardingStore } from '../onboardingStore'
import { AuthStore } from '../session/AuthStore'
import { UserStore } from '../session/UserStore'
import type { CognitoAuthenticationService } from './CognitoAuthenticationService'
import { cognitoOAuthUrlOpener } from './cognitoOAuthUrlOpener'

jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/core/contexts/featureContexts', () => ({
  createProfileProvider: jest.fn(),
  useGlobalContext: jest.fn(),
  useLoginContext: jest.fn(),
  useProfileContext: jest.fn(),
}))
jest.mock('common/core/navigation/NavigationService', () => ({
  navigateBack: jest.fn(),
  handleAuthRedirectScreenNavigation: jest.fn(),
}))
jest.mock('common/features/analytics/profileTracking', () => ({
  trackLoginStarted: jest.fn(),
  trackLoginCompleted: jest.fn(),
  trackLoginFailed: jest.fn(),
}))
jest.mock('common/platform/services/identity')
jest.mock('common/platform/links/inAppBrowser')
jest.mock('common/platform/links/links')
jest.mock('common/platform/links/deepLinks', () => ({ deepLinks: { signOut: () => {} } }))
jest.mock('common/platform/messages/toast')
jest.mock('common/platform/device', () => ({ platformName: 'android', getPreferredLanguages: () => ['en'] }))
jest.mock('common/platform/InAppWebView', () => ({}))
jest.spyOn(console, 'error').mockReturnValue()
jest.mock('common/platform/services/engagement', () => ({ engagement: { getDeviceId: async () => 'phone' } }))

settings.services.auth = {
  service: 'cognito',
  region: 'region',
  userPoolId: 'region_pool',
  userPoolWebClientId: 'client',
  domain: 'accounts.example',
  supports: { apple: true, google: true },
  passwordlessCodeLength: 4,
}

const EMAIL = 'mira@example.org'

/** A pool whose code is always 1234. */
function createPool() {
  let token: string | undefined
  return {
    getIdToken: async () => token,
    signUp: jest.fn(),
    startCustomSignIn: jest.fn(async () => ({
      answerChallenge: async (code: string) => {
        if (code === '1234') token = 'id-token'
      },
    })),
    startHostedSignIn: jest.fn(),
    onHostedSignIn: jest.fn(),
    setLocale: jest.fn(),
    signOut: jest.fn(),
    deleteUser: jest.fn(),
  } satisfies Identity
}

let pool: ReturnType<typeof createPool>
let authStore: AuthStore
let service: CognitoAuthenticationService

beforeEach(() => {
  jest.clearAllMocks()
  pool = createPool()
  jest.mocked(loadIdentity).mockResolvedValue(pool)
  jest.spyOn(UserProvider, 'onLogIn').mockResolvedValue()
  authStore = new AuthStore(profileStores)
  service = authStore.service as CognitoAuthenticationService
})

function showEntry() {
  jest.spyOn(profileStores.privacyPolicyStore, 'loadContent').mockResolvedValue()
  jest.mocked(contexts.useLoginContext).mockReturnValue({ authStore } as never)
  jest.mocked(contexts.useProfileContext).mockReturnValue(profileStores)
  jest.mocked(contexts.useGlobalContext).mockReturnValue({ staticContentStore: {} } as never)
  const onHide = jest.fn()
  renderWithTheme(<ProfileLogin inScreen onEmailLoginModalHide={onHide} />)
  return onHide
}
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))

test('a guest signs in with the code from an e-mail, at the second try', async () => {
  const onHide = showEntry()
  expect(screen.queryByText('CREATE ACCOUNT')).toBeNull()
  await press('Continue with Email')
  await press('Login now')
  fireEvent.changeText(screen.getByLabelText('Email address'), `${EMAIL}@`)
  expect(screen.getByRole('button', { name: 'I already have a code' })).toBeDisabled()
  fireEvent.changeText(screen.getByLabelText('Email address'), EMAIL)
  await press('Send login code')

  fireEvent.changeText(screen.getByLabelText('4-digit code'), '123')
  expect(screen.getByRole('button', { name: 'Login' })).toBeDisabled()
  fireEvent.changeText(screen.getByLabelText('4-digit code'), '9999')
  await press('Login')
  expect(showToast).toHaveBeenCalledWith({
    text: expect.stringContaining('check the code'),
    duration: 'long',
  })
  expect(onHide).not.toHaveBeenCalled()

  fireEvent.changeText(screen.getByLabelText('4-digit code'), '1234')
  await press('Login')
  expect(onHide).toHaveBeenCalledWith(true)
  expect(jest.mocked(trackLoginCompleted).mock.calls).toEqual([['passcode']])
  expect(await authStore.getAccessToken()).toBe('id-token')
})

test.each([
  [['Google'], [['google']]],
  [['SignInWithApple'], [['apple']]],
  [['SAML'], []],
])('a hosted sign-in through %s leads on and ends the onboarding', async (providerTypes, tracked) => {
  const consent = jest.spyOn(profileStores.privacyPolicyStore, 'hasConsented', 'get').mockReturnValue(true)
  onboardingStore.appOnboarded = false
  showEntry()
  await press('Continue with Google')
  expect(pool.startHostedSignIn).toHaveBeenCalledWith('Google')

  await act(() => pool.onHostedSignIn.mock.lastCall[0](providerTypes))

  expect(navigateBack).toHaveBeenCalledTimes(1)
  expect(jest.mocked(trackLoginCompleted).mock.calls).toEqual(tracked)
  expect(onboardingStore.appOnboarded).toBe(true)
  consent.mockRestore()
})

test('the next guest finds nothing in the cache of the one who signed out', () => {
  apolloCache.restore({ 'MembershipUserMembership:1': { membershipNumber: '100482' } })
  authStore.clearUserData()
  expect(apolloCache.extract()).toEqual({})
})

test('a hosted sign-in that cannot start is tracked, and frees the screen', async () => {
  pool.startHostedSignIn.mockRejectedValue(new Error('No browser'))
  await authStore.startSocialLogin('apple')
  expect(trackLoginFailed).toHaveBeenCalledWith('apple')
  expect(authStore.socialLoginLoading).toBe(false)
})

test.each([
  [['social'], 1],
  [['social', 'password'], 0],
])(
  'an address with the account types %s gets %d new users before its code',
  async (accountTypes, signUps) => {
    jest.mocked(kavuQuery).mockResolvedValue({ authUserStatus: { accountTypes } })
    await service.startPasswordlessLogin(EMAIL)
    expect(pool.signUp).toHaveBeenCalledTimes(signUps)
    expect(pool.startCustomSignIn).toHaveBeenCalledWith(EMAIL)
  },
)

test.each([
  ['UsernameExistsException', false, true],
  ['UsernameExistsException', true, false],
  ['TooManyRequestsException', false, false],
])('a sign-up that meets %s (verified: %s) sends a code: %s', async (name, authUserVerified, sendsCode) => {
  pool.signUp.mockRejectedValue(Object.assign(new Error(), { name }))
  jest.mocked(kavuQuery).mockResolvedValue({ authUserVerified })
  expect(await authStore.onSubmitPasswordlessSignUpEmail(EMAIL)).toBe(sendsCode)
  expect(pool.startCustomSignIn).toHaveBeenCalledTimes(sendsCode ? 1 : 0)
})

test('a sign-up that is closed while its profile is on its way leaves no session', async () => {
  const load = jest
    .spyOn(profileStores.profileStore, 'loadProfile')
    .mockReturnValueOnce(new Promise(() => {}))
  await service.startPasswordlessLogin(EMAIL)
  authStore.onSubmitPasswordlessSignUpCode(EMAIL, '1234')
  await waitFor(() => expect(load).toHaveBeenCalled())

  new UserStore(authStore, profileStores, []).leaveLogIn()
  await waitFor(() => expect(pool.signOut).toHaveBeenCalled())
})

test('screens ask anew for whoever signs up with a code', async () => {
  jest.spyOn(profileStores.profileStore, 'loadProfile').mockResolvedValueOnce(true as never)
  const { result } = renderHook(useGuest)
  const nobody = result.current
  await service.startPasswordlessLogin(EMAIL)
  await act(() => authStore.onSubmitPasswordlessSignUpCode(EMAIL, '1234'))
  expect(result.current).not.toBe(nobody)
})

test('a code that nobody asked for is refused', () =>
  expect(service.assertPasswordlessLoginCode(EMAIL, '1234')).rejects.toThrow('No active login session'))

test('the user leaves the pool only with the account', async () => {
  await service.clearUserData(false)
  expect(pool.deleteUser).not.toHaveBeenCalled()
  await service.clearUserData(true)
  expect(pool.signOut).toHaveBeenCalledTimes(1)
  expect(pool.deleteUser).toHaveBeenCalledTimes(1)
})

test('on Android, Apple’s page opens in the system’s browser and comes back by its link', async () => {
  const unsubscribe = jest.fn()
  jest.mocked(links.subscribe).mockReturnValue(unsubscribe)
  jest.mocked(openWithSystemBrowser).mockResolvedValue()
  jest.mocked(inAppBrowser.isAvailable).mockResolvedValue(true)

  const result = cognitoOAuthUrlOpener(
    'https://a.example/?identity_provider=SignInWithApple',
    'app://profile?',
  )
  for (const link of ['app://live', 'app://profile?code=1'])
    jest.mocked(links.subscribe).mock.lastCall?.[0](link)

  expect(await result).toBe('app://profile?code=1')
  expect(inAppBrowser.openAuthSession).not.toHaveBeenCalled()
  expect(unsubscribe).toHaveBeenCalled()
})
