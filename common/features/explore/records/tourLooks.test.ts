import i18next from 'i18next'
import { getCommaSeparatedStringFromDifficulties, getExploreTourOpenStatus } from './tourLooks'

beforeAll(() => i18next.init())

test('a link may name what does not exist', () => {
  expect(getCommaSeparatedStringFromDifficulties(['easy', 'constructor', 'difficult'])).toBe(
    'Easy, Difficult',
  )
})

test('only a known state has a tag', () => {
  expect([null, 'UNKNOWN'].map(getExploreTourOpenStatus)).toEqual([undefined, undefined])
  expect(getExploreTourOpenStatus('CLOSED')).toEqual({ statusText: 'Closed', statusColor: 'red2', text: '' })
})
