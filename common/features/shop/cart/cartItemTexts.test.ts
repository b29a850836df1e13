import { getItemsToPay, isReadyForCheckout, parseShopCartItemAttributesToStringArray } from './cartItemTexts'
import type { ShopCart, ShopCartItem } from './UniversalShopProductCartStore'

afterEach(() => jest.useRealTimers())

test.each([
  [[], false],
  [['2026-02-01T12:00:00+01:00'], false],
  [['2026-02-01T12:00:00+01:00', '2026-02-01T12:00:01+01:00'], true],
  [[null], true],
])('at noon a cart whose items expire at %j can be checked out: %s', (dates, isReady) => {
  jest.useFakeTimers({ now: new Date('2026-02-01T11:00:00Z') })
  expect(isReadyForCheckout({ items: dates.map(expirationDate => ({ expirationDate })) } as ShopCart)).toBe(
    isReady,
  )
})

test.each([
  ['12:10', 80, ['early', 'late']],
  ['11:50', 50, ['late']],
  ['11:50', 0, []],
  // With a fee that the cart does not name, the clock is all there is.
  ['11:50', 85, ['early', 'late']],
])('on a phone that says %s, a total of %s is for %j', (time, defaultTotal, ids) => {
  jest.useFakeTimers({ now: new Date(`2026-02-01T${time}:00Z`) })
  const items = [
    { cartItemId: 'early', price: 30, expirationDate: '2026-02-01T12:00:00Z' },
    { cartItemId: 'late', price: 50, expirationDate: '2026-02-01T12:01:00Z' },
  ]
  expect(getItemsToPay({ items, defaultTotal } as ShopCart).map(({ cartItemId }) => cartItemId)).toEqual(ids)
})

test('attributes become lines, and those that say nothing none', () => {
  const attributes = [
    { __typename: 'ShopCartItem0DateAttribute', dates: ['2025-02-01', null, '2025-02-04T23:00:00Z'] },
    { __typename: 'ShopCartItem0DateAttribute', dates: ['2025-02-01', '2025-02-01'] },
    { __typename: 'ShopCartItem0DateAttribute', dates: null },
    { __typename: 'ShopCartItem0PersonAttribute', title: 'mr', firstName: 'Lio', lastName: 'Sundal' },
    { __typename: 'ShopCartItem0PersonAttribute', title: null, firstName: 'Ada', lastName: 'Brun' },
    { __typename: 'ShopCartItem0KeycardAttribute', keycard: null },
    { __typename: 'ShopCartItem0KeycardAttribute', keycard: '01-1614' },
    { __typename: 'Unknown' },
  ] as ShopCartItem['attributes']
  expect(parseShopCartItemAttributesToStringArray(attributes)).toEqual([
    '01.02.2025 - 05.02.2025',
    '01.02.2025',
    'Mr. Lio Sundal',
    'Ada Brun',
    'Keycard(s): 01-1614',
  ])
})
