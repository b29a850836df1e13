/*
 * Checks order and pairing: b with its empty link and d without one move ahead of a, c and e,
 * which keep their order.
 */
import { getSummaryStatPairs, type SummaryStat } from './summaryStats'

test('stats without a link come first, and an odd one stands alone', () => {
  const links = { a: 'live/a', b: '', c: 'live/c', d: undefined, e: 'live/e' }
  const stats = Object.entries(links).map(([id, deepLinkUrl]) => ({ id, deepLinkUrl }) as SummaryStat)

  const pairs = getSummaryStatPairs({ stats })

  expect(pairs.map(pair => pair.map(({ id }) => id))).toEqual([['b', 'd'], ['a', 'c'], ['e']])
})
