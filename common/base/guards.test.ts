import { getValidatedExploreLocationObject, isUrl, matchStringToRegexSafely } from './guards'

test.each([
  ['https://talvero.example/a?b=c', true],
  ['http://talvero.example', true],
  ['{"id":"1"}', false],
  ['talvero.example', false],
  ['https://', false],
  [undefined, false],
  [42, false],
])('%p is a web address: %p', (value, expected) => {
  expect(isUrl(value)).toBe(expected)
})

test('what is no text matches nothing', () => {
  expect(matchStringToRegexSafely(undefined, /=(.*)/)).toBeNull()
  expect(matchStringToRegexSafely('https://card.example/?code=A=1', /=(.*)/)?.[1]).toBe('A=1')
})

test.each([
  [undefined, { lon: 0, lat: 0, zoom: undefined, isValidLocation: false }],
  [
    { lon: 9.8, lat: 0 },
    { lon: 9.8, lat: 0, zoom: undefined, isValidLocation: false },
  ],
  [
    { lon: 9.8, lat: 46.5, zoom: 12 },
    { lon: 9.8, lat: 46.5, zoom: 12, isValidLocation: true },
  ],
])('a map location %p', (location, expected) => {
  expect(getValidatedExploreLocationObject(location)).toEqual(expected)
})
