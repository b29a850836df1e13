import { isReadyForCheckout, parseShopCartItemAttributesToStringArray } from './cartItemTexts'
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
