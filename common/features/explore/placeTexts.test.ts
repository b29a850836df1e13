/*
 * Pins the exact text of addresses, coordinates and occurrences where parts of a record are
 * missing.
 */
import { initMomentLocalization } from 'common/core/dateTime/momentTz'
import type { ExploreContentItem } from './ExploreContent'
import { occurrenceToString } from './occurrenceToString'
import { getCoordinatesFromLocationAsString, poiAddressToString } from './placeTexts'

const address = (street: string | null, zip: string | null, city: string | null) =>
  ({ street, zip, city, country: 'Schweiz' }) as ExploreContentItem['address']

// A part of blanks counts as missing. The second row has the city in its zip as well, and it is
// still written once.
test.each([
  [address('Parkegna 1', '7571', 'Giavrina'), 'Parkegna 1, 7571 Giavrina'],
  [address(' ', '7571 Giavrina', 'Giavrina'), '7571 Giavrina'],
  [address(' ', ' ', null), ''],
  [null, ''],
])('an address reads as it is written: %j', (stored, expected) => {
  expect(poiAddressToString(stored)).toBe(expected)
})

test('missing coordinates count as 0', () => {
  const location = { lat: 10.5, lon: null } as ExploreContentItem['location']
  expect(getCoordinatesFromLocationAsString(location)).toBe('10.500000, 0.000000')
})

// The comparison is exact: the spaces left by a missing time or end belong to the expected text.
test.each([
  ['2027-08-02', '18:00', '20:00', 'Mon, 02. Aug 18:00 - 20:00'],
  ['2027-08-02', '18:00', null, 'Mon, 02. Aug 18:00  '],
  ['2027-08-02', null, null, 'Mon, 02. Aug   '],
  [null, '18:00', null, '-'],
])('an occurrence on %s from %s to %s', (startDate, startTime, endTime, expected) => {
  // The names of days and months depend on the language, so it is set first.
  initMomentLocalization('en')
  expect(occurrenceToString({ startDate, startTime, endTime, endDate: null, allDay: null })).toBe(expected)
})
