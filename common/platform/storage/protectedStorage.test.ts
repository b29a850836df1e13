/*
 * Runs the phone's `protectedStorage` against a keychain that is a plain map, so that secrets and
 * their marks can be lost separately. Failures are injected into single calls, and fake timers
 * skip the waits between attempts.
 */
import * as SecureStore from 'expo-secure-store'
import { deviceStorage } from './deviceStorage'
import { protectedStorage } from './protectedStorage'

const mockKeychain = new Map<string, string>()

jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key: string) => mockKeychain.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, value: string) => void mockKeychain.set(key, value)),
}))

test('a new installation does not get the secrets that the keychain has kept', async () => {
  await protectedStorage.setItem('token', 'of the last guest')
  expect(await protectedStorage.getItem('token')).toBe('of the last guest')

  // Losing the mark alone is what deleting the app amounts to: the keychain still holds the
  // secret.
  await deviceStorage.removeItem('protected:token')
  expect(await protectedStorage.getItem('token')).toBeNull()
})

test('a key store that fails is asked again, does not count as empty, and is not waited for for ever', async () => {
  jest.spyOn(console, 'error').mockReturnValue()
  jest.useFakeTimers()
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('busy'))
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('locked'))
  const answer = protectedStorage.setItem('token', 'kept').then(() => protectedStorage.getItem('token'))
  // Each call fails once and waits 250 ms, so about 500 ms of these are needed.
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await answer).toBe('kept')

  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('broken'))
  // The expectation is attached before the clock moves, or the rejection would come while nobody
  // handles it.
  const failure = expect(protectedStorage.getItem('token')).rejects.toThrow('broken')
  // The waits double from 250 to 16,000 ms and add up to 31,750 ms; the eighth attempt then throws
  // to the caller.
  await jest.advanceTimersByTimeAsync(60_000)
  await failure
})
