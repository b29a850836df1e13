/*
 * Checks which alerts a landing gets, with one sample for each reason to show or drop an alert.
 */
import type { LiveGetAlertMessageQuery } from 'common/backend/operations.generated'
import { alertsFor } from './alertsFor'

const alert = (id: string, more: object) => ({
  id,
  description: 'Storm',
  active: true,
  global: false,
  ...more,
})

/**
 * 'everywhere' also names a location, to prove that global wins over the list. The null entry and
 * the null locations must not throw.
 */
const answer = {
  message: {
    alertMessage: [
      alert('on north', { locations: ['north'] }),
      null,
      alert('everywhere', { global: true, locations: ['south'] }),
      alert('over', { global: true, active: false }),
      alert('wordless', { global: true, description: '' }),
      alert('nowhere', { locations: null }),
    ],
  },
} as LiveGetAlertMessageQuery

test.each([
  [undefined, ['everywhere']],
  ['south', ['everywhere']],
  ['north', ['on north', 'everywhere']],
])('the landing %s shows %j', (landingId, ids) => {
  expect(alertsFor(answer, landingId).map(({ id }) => id)).toEqual(ids)
})

test('an answer without a message shows no bar', () => {
  expect(alertsFor({ message: null })).toEqual([])
})
