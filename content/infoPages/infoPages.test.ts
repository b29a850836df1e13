/*
 * Builds the complete set of pages from the tour and accommodation content and checks their keys
 * and cross-links.
 */
import { accommodations } from '../accommodation/accommodations'
import { tours } from '../tours/tours'
import { infoPages } from './infoPages'

const pages = infoPages(tours().tours, accommodations())
const keys = pages.flatMap(({ infoPageId }) => infoPageId ?? [])

test('each page has a key of its own, but for one old page without', () => {
  expect(new Set(keys).size).toBe(pages.length - 1)
  expect(keys).toContain('guestcard-faq')
  expect(keys.filter(key => !/^[a-z0-9-]{1,50}$/.test(key))).toEqual([])
})

test('links to other pages lead somewhere', () => {
  const targets = pages.flatMap(({ description }) =>
    [...description.join().matchAll(/\/\/explore\/info\/([^)]+)/g)].map(([, key]) => key),
  )
  // Without this line a changed link format would find no targets, and the check below would pass
  // on an empty list.
  expect(targets.length).toBeGreaterThan(0)
  expect(targets.filter(key => !keys.includes(key ?? ''))).toEqual([])
})
