import {
  dailyPrecipitation,
  daysByDate,
  type ForecastDay,
  getBestWeatherIconCodeFromDay,
  getCurrentWeatherThreeHours,
  isFrosty,
} from './forecast'
import { elapsedWidth, getMinAndMaxTemp, precipitationSegments, temperatureLine } from './graphScales'
import { cardinalToIconName, degreeToCardinal } from './wind'

const points = (temperatures: number[]) => temperatures.map(temp => ({ temp }))

const day = (code: number, codesByHour: Record<number, number>) =>
  ({
    date: '2026-01-10',
    code,
    threeHourForecasts: Object.entries(codesByHour).map(([hour, code]) => ({
      hourFrom: Number(hour),
      hourTo: Number(hour) + 3,
      code,
    })),
  }) as ForecastDay

test.each([
  [5, { 3: 1, 21: 1 }, 5],
  [5, { 6: 3, 12: 8 }, 3],
  [5, { 18: 2 }, 2],
  [19, { 6: 1, 12: 18, 15: 19, 18: 2 }, 19],
  [19, { 6: 1, 21: 19 }, 1],
  [120, {}, 99],
])('a day of code %s with the slots %j is drawn as %s', (code, slots, best) => {
  expect(getBestWeatherIconCodeFromDay(day(code, slots))).toBe(best)
})

test('the current slot is that of the hour in the destination', () => {
  const days = daysByDate([day(1, { 18: 1, 21: 2 })])
  jest.useFakeTimers({ now: new Date('2026-01-10T20:30:00Z') })
  const tonight = getCurrentWeatherThreeHours(days)
  jest.setSystemTime(new Date('2026-01-10T23:30:00Z'))
  const tomorrow = getCurrentWeatherThreeHours(days)
  jest.useRealTimers()

  expect([tonight?.hourFrom, tomorrow]).toEqual([21, null])
})

test.each([
  [[-12, -8, 1], [-3, 2, 6], true],
  [[4, 6, 5], [15, 19, 18], false],
  // On a summit in July.
  [[-2, -4, -1], [7, 7, 8], false],
])('a week with nights of %j and days of %j degrees is one for snow: %s', (nights, days, isCold) => {
  expect(isFrosty(nights.map((minTemp, day) => ({ minTemp, maxTemp: days[day] ?? 0 })))).toBe(isCold)
})

test.each([
  [0, 0, 'snow', '0 cm'],
  [0, 0, 'rain', '0 mm'],
  [12.7, 0, 'snow', '12 mm'],
  [0.04, 0, 'snow', '0.0 mm'],
  [0.25, 0, 'snow', '0.3 mm'],
  [0, 9.96, 'rain', '10.0 cm'],
  [3, 1.5, 'rain', '1.5 cm'],
])('%s mm of rain and %s cm of snow in the season of %s read %s', (precipInMm, snowFallInCm, type, text) => {
  const { amount, unit } = dailyPrecipitation({ precipInMm, snowFallInCm }, type)
  expect(`${amount} ${unit}`).toBe(text)
})

test.each([
  [0, 'N', 'arrow-down'],
  [11.25, 'NNE', 'arrow-down-left'],
  [70, 'ENE', 'arrow-down-left'],
  [90, 'E', 'arrow-left'],
  [200, 'SSW', 'arrow-up-right'],
  [348.7, 'NNW', 'arrow-down-right'],
  [359, 'N', 'arrow-down'],
  [400, 'N', 'arrow-down'],
  [-90, 'N', 'arrow-down'],
])('wind from %s° comes from %s', (degrees, point, arrow) => {
  expect([degreeToCardinal(degrees), cardinalToIconName(point)]).toEqual([point, arrow])
})

test.each([
  [[-3.2, 12.4], -15, 15],
  [[2, 7], -10, 10],
  [[-12, -3], -15, 15],
  [[11, 12], -15, 15],
  [[], 100, 100],
])('the temperatures %j stand on a scale from %s to %s', (temperatures, min, max) => {
  expect(getMinAndMaxTemp(points(temperatures))).toEqual({ min, max })
})

test.each([
  [[10, -10], 'M0,2L100,119'],
  [[0, 5], 'M0,60.5L100,2'],
  [[0, 0], 'M0,60.5L100,60.5'],
  [[], null],
])('the line of %j is %s, as long as its hours are wide', (temperatures, path) => {
  expect(temperatureLine(points(temperatures), 50, 120)).toBe(path)
})

test.each([
  [0, 0, []],
  [0.5, 0, [10]],
  [3, 0, [20, 20, 20]],
  [7, 0, [20, 20, 40, 20]],
  [5, 2, [20, 20]],
])('%s mm of rain and %s cm of snow stack up as %j of 100', (precipInMm, snowFallInCm, heights) => {
  const segments = precipitationSegments({ precipInMm, snowFallInCm }, 100)
  expect(segments.map(({ height }) => height)).toEqual(heights)
  expect(segments.at(-1)?.y ?? 100).toBe(heights.reduce((top, height) => top - height, 100))
})

test('at half past one the shade covers four and a half columns', () => {
  expect(elapsedWidth(13, 30, 36)).toBe(162)
})
