/*
 * Checks which language a store starts in, keeps after its restore and hands to a restart. The
 * device's languages are set through a spy, and `restartApp` is a mock, so that restarts are
 * counted instead of carried out.
 */
import * as device from 'common/platform/device'
import * as restart from 'common/platform/start/restartApp'
import { getBestDefaultLanguage, LanguageStoreBase } from './LanguageStoreBase'

jest.mock('common/platform/start/restartApp')

// Only the first choice counts: German in second place still gives the default.
test.each([
  [['de', 'en'], 'de'],
  [['fr', 'de'], 'en'],
  [[], 'en'],
])('a phone that prefers %j starts in "%s"', (preferred, language) => {
  jest.spyOn(device, 'getPreferredLanguages').mockReturnValue(preferred)
  expect(getBestDefaultLanguage()).toBe(language)
})

test('a language that is no longer offered gives way after the restore', () => {
  jest.spyOn(device, 'getPreferredLanguages').mockReturnValue(['de'])
  const store = Object.assign(new LanguageStoreBase(), { language: 'rm' })
  store.afterRehydrate()
  expect(store.language).toBe('de')
})

// The restart waits 3000 ms after the save has ended; a save that never ends is given up after
// 5000, which makes 8000.
test.each([
  ['saves at once', async () => {}, 3000],
  ['fails', () => Promise.reject(new Error('no network')), 3000],
  ['never answers', () => new Promise<void>(() => {}), 8000],
])('the app restarts in the new language when the backend %s', async (_, saveLanguage, time) => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const store = Object.assign(new LanguageStoreBase(), { saveLanguage })
  store.changeLanguage('de')
  expect(store).toMatchObject({ language: 'de', savingLanguage: true })

  await jest.advanceTimersByTimeAsync(time - 1)
  expect(restart.restartApp).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(restart.restartApp).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
