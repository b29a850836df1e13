import { AppState, type AppStateStatus } from 'react-native'
import { AppStateService } from './AppStateService'

let mockPlatform = 'android'
jest.mock('./device', () => ({
  get platformName() {
    return mockPlatform
  },
}))

const [, listener] =
  jest.mocked(AppState.addEventListener).mock.calls.find(([name]) => name === 'change') ?? []
const pass = (...states: AppStateStatus[]) => {
  for (const state of states) (listener as (state: AppStateStatus) => void)(state)
}

test('only who was in another app comes back, not who has answered the system', async () => {
  const onReturn = jest.fn()
  AppStateService.addOnResumeListener(onReturn)

  pass('inactive', 'active')
  expect(onReturn).not.toHaveBeenCalled()

  // As Android shows a question about a permission.
  await AppStateService.whileAsking(async () => pass('background', 'active'))
  await AppStateService.whileAsking(async () => pass('background'))
  pass('active')
  expect(onReturn).not.toHaveBeenCalled()

  pass('inactive', 'background', 'active', 'active')
  expect(onReturn).toHaveBeenCalledTimes(1)

  // An iPhone asks over the app, which the guest may leave meanwhile.
  mockPlatform = 'ios'
  await AppStateService.whileAsking(async () => pass('inactive', 'background', 'active'))
  expect(onReturn).toHaveBeenCalledTimes(2)
})
