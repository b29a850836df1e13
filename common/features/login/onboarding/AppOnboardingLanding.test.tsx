/*
 * Tests the two ways through the landing step: options in order of priority, or a skip when an
 * install link is found. The backend query, the link lookup and the navigation are mocked, and a
 * fake clock drives the delays.
 */
import { act, screen } from '@testing-library/react-native'
import { getFirstReferringParamsBranchDeeplink } from 'common/core/navigation/deepLinkService'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { onboardingStore } from '../onboardingStore'
import { AppOnboardingLanding } from './AppOnboardingLanding'

jest.mock('common/core/navigation/deepLinkService', () => ({
  getFirstReferringParamsBranchDeeplink: jest.fn(),
}))
jest.mock('common/core/navigation/NavigationService', () => ({ navigateToUrl: jest.fn() }))
jest.mock('common/backend/operationHooks.generated', () => ({
  // The priorities 2, 1, 1 belong to Option 0, 1 and 2, so a stable ascending sort gives 1, 2, 0.
  useGetOnboardingLandingDefinitionsQuery: () => ({
    data: {
      onboardingLandingDefinitions: [2, 1, 1].map((priority, index) => ({
        priority,
        title: `Option ${index}`,
      })),
    },
  }),
}))
jest.useFakeTimers()

/**
 * The async variant also lets pending promises settle, and act applies the state updates they
 * cause.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

async function open(installLink: string | null) {
  // The store is shared by the tests in this module, and a skip leaves it onboarded, so each
  // opening resets it.
  onboardingStore.appOnboarded = false
  jest.mocked(getFirstReferringParamsBranchDeeplink).mockResolvedValue(installLink)
  renderWithTheme(<AppOnboardingLanding />)
  // Moves no time, but lets the promise of the install link resolve.
  await wait(0)
}

test('the options stand by their priority, equal ones as they came', async () => {
  await open(null)
  await wait(250)
  expect(screen.getAllByText(/^Option/).map(title => title.props.children)).toEqual([
    'Option 1',
    'Option 2',
    'Option 0',
  ])
  expect(onboardingStore.appOnboarded).toBe(false)
})

test('the link that installed the app skips the onboarding, and opens once the tabs are there', async () => {
  await open('live')
  expect(onboardingStore.appOnboarded).toBe(true)
  // The onboarding ends first; the link must wait for the timer, which has run by 100 ms.
  expect(navigateToUrl).not.toHaveBeenCalled()
  await wait(100)
  expect(navigateToUrl).toHaveBeenCalledWith('live')
  expect(screen.queryByText(/^Option/)).toBeNull()
})
