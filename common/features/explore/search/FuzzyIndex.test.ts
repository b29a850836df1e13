/*
 * Checks FuzzyIndex against fuse.js itself, which serves as the reference for which items are
 * found and in what order. The items come from a content snapshot that is mapped once and shared
 * by the tests, none of which changes it. Two further tests cover long patterns and a search that
 * is aborted midway.
 */
import { ContentSnapshot } from 'content/contentSnapshot'
import Fuse from 'fuse.js'
import type { ExploreContentItem } from '../records/ExploreContent'
import { localizeAndMapExploreContent } from '../records/mapping/localizeAndMapExploreContent'
import { CONTENT_STORE_DEFAULT_FUSE_OPTIONS as options } from './contentSearchOptions'
import { FuzzyIndex } from './FuzzyIndex'

let items: ExploreContentItem[]

beforeAll(async () => {
  const records = new ContentSnapshot('https://images.example').records()
  const { content, infoContent } = await localizeAndMapExploreContent(records, 'en')
  items = [...content.values(), ...infoContent.values()]
})

test.each([
  ['bar', 50],
  ['res', 8],
  ['a', 50],
  ['the', 50],
  ['Toilet', 50],
  ['resturant', 50],
  ['hiking with children', 50],
  ['E-Bike', 8],
  ['weelchiar', 50],
  ['xqz', 50],
  ['  ', 8],
  ['the path leads through the forest to the lake', 50],
])('a search for "%s" finds what fuse.js finds, in its order', async (pattern, limit) => {
  const expected = new Fuse(items, options).search(pattern, { limit }).map(({ item }) => item.id)

  const found = await new FuzzyIndex(items, options).search(pattern, limit)
  // Order counts too, so equal scores must fall back to the items' position, as in rank.
  expect(found.map(({ id }) => id)).toEqual(expected)
})

test('a long text that is the pattern itself comes before those that only hold it', async () => {
  const pattern = 'the path leads through the forest to the lake and on to the upper village'
  // At 73 characters the pattern exceeds SHORT_TEXT, so both texts wait for the last pass, where
  // the exact one must oust the earlier one from the single place.
  const texts = [`${pattern}.`, pattern]
  const keys = [{ name: 'text', weight: 1, getFn: (text: string) => [text] }]

  expect(await new FuzzyIndex(texts, { ...options, keys }).search(pattern, 1)).toEqual([pattern])
})

test('a search lets everything else run and stops when nobody waits for it', async () => {
  const index = new FuzzyIndex(items, options)
  const search = new AbortController()
  setTimeout(() => search.abort())
  // However fast the machine is, each look at the clock finds it a millisecond later.
  let now = 0
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now++)

  expect(await index.search('valley', 50, search.signal)).toEqual([])
  clock.mockRestore()
  // Entries are read without the signal, so the stopped search leaves the index complete for this
  // one.
  expect(await index.search('valley', 50)).toHaveLength(50)
})
