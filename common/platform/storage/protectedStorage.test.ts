import { deviceStorage } from './deviceStorage'
import { protectedStorage } from './protectedStorage'

const mockKeychain = new Map<string, string>()

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockKeychain.set(key, value),
}))

test('a new installation does not get the secrets that the keychain has kept', async () => {
  await protectedStorage.setItem('token', 'of the last guest')
  expect(await protectedStorage.getItem('token')).toBe('of the last guest')

  await deviceStorage.removeItem('protected:token')
  expect(await protectedStorage.getItem('token')).toBeNull()
})
