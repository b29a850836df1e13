/*
 * Checks how status details become the two texts of an opening status, joined by a dot in the test
 * so that one string covers both.
 */
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import i18next from 'i18next'
import { openStatusFromStatusDetails } from './openStatus'

beforeAll(() => i18next.init())

// A closing time of 23:59 is not announced, so the text stays empty. The next opening is used when
// closed; an opening time later today goes before it. An unknown status leaves both texts empty.
test.each<[Partial<POIStatusDetails>, string]>([
  [{ status: 'open', closesAt: '18:00', next: 'Opens tomorrow 08:00' }, 'Open · Closes 18:00'],
  [{ status: 'open', closesAt: '23:59', next: 'Opens tomorrow ' }, 'Open · '],
  [{ status: 'closing', closesAt: '18:00' }, 'Closing soon · Closes 18:00'],
  [{ status: 'opening', opensAt: '14:00', next: 'Opens tomorrow 08:00' }, 'Closed · Opens 14:00'],
  [{ status: 'closed', next: 'Opens tomorrow 08:00' }, 'Closed · Opens tomorrow 08:00'],
  [{ status: 'unknown' }, ' · '],
])('%j reads "%s"', (details, expected) => {
  const { statusText, text } = openStatusFromStatusDetails(details as POIStatusDetails)
  expect(`${statusText} · ${text}`).toBe(expected)
})
