/*
 * Checks what follows once the login modal has closed: the push question, the consent screen or
 * neither. LoginModal is replaced by a mock, and the test calls the onModalHidden prop it received
 * in place of a real sign-in.
 */
import { act } from '@testing-library/react-native'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { LoginModal } from '../email/LoginModal'
import { ExploreLoginModal } from './ExploreLoginModal'

const mockStores = {
  exploreStore: { loginModalVisible: true, hideLoginModal: jest.fn() },
  userStore: { isLoggedIn: false },
  primaryKeycardStore: { hasKeycard: false },
  privacyPolicyStore: { requiresConsent: false },
  settingsStore: { showPushPermissionModalAfterDelay: jest.fn() },
}
// Jest lifts these factories above the imports and allows them outside variables whose names begin
// with `mock`. The hooks read mockStores only when called.
jest.mock('common/core/contexts/featureContexts', () => ({
  useExploreContext: () => mockStores,
  useGlobalContext: () => mockStores,
  useLoginContext: () => mockStores,
  useProfileContext: () => mockStores,
}))
jest.mock('common/core/navigation/NavigationService', () => ({ navigateToExploreScreen: jest.fn() }))
jest.mock('../email/LoginModal', () => ({ LoginModal: jest.fn(() => null) }))

test.each([
  { isLoggedIn: true, hasKeycard: true, asksForPush: 1, asksForConsent: 0 },
  { isLoggedIn: true, hasKeycard: false, asksForPush: 0, asksForConsent: 0 },
  { isLoggedIn: false, hasKeycard: true, asksForPush: 0, asksForConsent: 1 },
])(
  'a guest (signed in: $isLoggedIn, keycard: $hasKeycard) is asked for what is still missing',
  ({ isLoggedIn, hasKeycard, asksForPush, asksForConsent }) => {
    // Clears the calls of the previous case but keeps the implementations, so LoginModal still
    // renders null.
    jest.clearAllMocks()
    renderWithTheme(<ExploreLoginModal />)
    const modal = jest.mocked(LoginModal).mock.lastCall?.[0]
    expect(modal?.isVisible).toBe(true)

    // The stores change after the render, as during a sign-in; onModalHidden reads their fields
    // when it runs and so sees the new values.
    mockStores.userStore.isLoggedIn = isLoggedIn
    mockStores.privacyPolicyStore.requiresConsent = !isLoggedIn
    mockStores.primaryKeycardStore.hasKeycard = hasKeycard
    act(() => modal?.onModalHidden(true))

    expect(mockStores.exploreStore.hideLoginModal).toHaveBeenCalled()
    expect(mockStores.settingsStore.showPushPermissionModalAfterDelay).toHaveBeenCalledTimes(asksForPush)
    expect(navigateToExploreScreen).toHaveBeenCalledTimes(asksForConsent)
  },
)
