/*
 * Checks how a code and an hour lead to a picture number.
 */
import { weatherPictureNumber } from './weatherCodes'

/**
 * A table made for the test covers strings, a missing night icon and values without a picture.
 */
const table = {
  1: { icon: '3', iconNight: '23' },
  2: { icon: 14 },
  3: { icon: 20 },
  4: { icon: 40 },
  5: { icon: 'sun' },
  6: { icon: 0 },
}

// Hours 6 and 18 are still night, 7 and 17 day.
test.each([
  [1, undefined, 3],
  [1, 0, 23],
  [1, 6, 23],
  [1, 7, 3],
  [1, 17, 3],
  [1, 18, 23],
  [2, 22, 14],
  [3, 12, 16],
  [4, 12, 16],
  [5, 12, 16],
  [6, 12, 1],
  [77, 12, 16],
  [77, 23, 16],
])('code %s at hour %s is drawn as picture %s', (code, hour, picture) => {
  expect(weatherPictureNumber(code, hour, table)).toBe(picture)
})
