/*
 * Builds the houses once and checks properties of the whole set: distinct titles, few stars, and a
 * single position in the wrong order.
 */
import { categoryId } from '../idOf'
import { accommodations } from './accommodations'

const houses = accommodations()

test('every house has a name of its own, and most have no stars', () => {
  // 217 is the sum of all counts in the village table, so it changes along with them. The set
  // drops repeated titles, so one shared title already makes this fail.
  expect(new Set(houses.map(({ title }) => title[1])).size).toBe(217)
  const unclassified = houses.filter(
    ({ categories }) => categories?.[0] === categoryId('Without classification'),
  )
  // Half of 217 is 108.5, so at least 109 houses must be without stars. The filter relies on the
  // stars being the first category.
  expect(unclassified.length).toBeGreaterThan(217 / 2)
})

test('one house has its coordinates swapped', () => {
  // In this region the longitude is smaller than the latitude, so a first number above the second
  // shows a swapped pair. Houses without a position are passed over.
  expect(houses.filter(({ position }) => position && position[0] > position[1])).toHaveLength(1)
})
