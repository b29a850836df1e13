import { AuthProvider } from './AuthProvider'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('requests wait 9 seconds for the auth store, and go out after the wait in which it came', async () => {
  const answers: string[] = []
  const ask = () =>
    AuthProvider.getAccessToken().then(
      token => answers.push(`${token}`),
      error => answers.push(error.message),
    )

  ask()
  await jest.advanceTimersByTimeAsync(8999)
  expect(answers).toEqual([])
  await jest.advanceTimersByTimeAsync(1)
  expect(answers).toEqual(['Not ready'])

  ask()
  await jest.advanceTimersByTimeAsync(2500)
  AuthProvider.setStore({ getAccessToken: async () => 'token', setRedirectAfterLogin: () => {} })
  await jest.advanceTimersByTimeAsync(499)
  expect(answers).toEqual(['Not ready'])
  await jest.advanceTimersByTimeAsync(1)
  expect(answers).toEqual(['Not ready', 'token'])
})
