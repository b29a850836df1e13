/*
 * Pins down how addresses and coordinates read when parts of them are blank, missing or doubled.
 */
import type { ExploreContentItem } from './ExploreContent'
import { getCoordinatesFromLocationAsString, poiAddressToString } from './placeTexts'

/**
 * The country is filled in to show that it stays out of the text.
 */
const address = (street: string | null, zip: string | null, city: string | null) =>
  ({ street, zip, city, country: 'Schweiz' }) as ExploreContentItem['address']

test.each([
  [address('Parkegna 1', '7571', 'Giavrina'), 'Parkegna 1, 7571\u00a0Giavrina'],
  [address(' ', '7571 Giavrina', 'Giavrina'), '7571\u00a0Giavrina'],
  [address(' ', ' ', null), ''],
  [null, ''],
])('an address reads as it is written: %j', (stored, expected) => {
  expect(poiAddressToString(stored)).toBe(expected)
})

test('missing coordinates count as 0', () => {
  // Both numbers are written with six decimals, also the one that stands in for null.
  const location = { lat: 10.5, lon: null } as ExploreContentItem['location']
  expect(getCoordinatesFromLocationAsString(location)).toBe('10.500000, 0.000000')
})
