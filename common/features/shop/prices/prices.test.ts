/*
 * Checks how prices read, how they add up and which value an AsyncValue remembers. Small builders
 * make the price fragments. Two tables send these through the formatters and through sumPrices,
 * and a last test follows one value through its states.
 */
import { delayed, pending, present, unavailable } from './AsyncValue'
import {
  formatAddonPrice,
  formatFirstPrice,
  formatOriginalPrice,
  type ShopProductPrice,
} from './ShopProductPrice'
import { sumPrices } from './sumPrices'

/**
 * The default currency stands in for undefined but not for null: absolute(30) is in CHF, while
 * absolute(1, null) gets a unit without a currency. The cast admits kinds without any amount, such
 * as 'Unknown'.
 */
const price = (kind: string, amounts: object, currency: string | null = 'CHF') =>
  ({
    __typename: `UniversalShopProduct${kind}Price0`,
    ...amounts,
    unit: currency
      ? { __typename: 'UniversalShopProductPriceUnitCurrency0', currency }
      : { __typename: 'Points' },
  }) as ShopProductPrice

const absolute = (amount: number, currency?: string | null) => price('Absolute', { amount }, currency)
const from = (startingFromAmount: number) => price('StartingFrom', { startingFromAmount })
const discounted = (amount: number, originalAmount: number) => price('Discounted', { amount, originalAmount })

test.each([
  [absolute(2500.5), 'CHF 2500.50', undefined, '+ CHF 2500.50'],
  [from(15), 'from CHF 15.00', undefined, 'from CHF 15.00'],
  [discounted(90, 120), 'CHF 90.00', 'CHF 120.00', '+ CHF 90.00'],
  [
    price('DiscountedStartingFrom', { startingFromAmount: 0, originalStartingFromAmount: 0.125 }),
    'from CHF 0.00',
    'from CHF 0.13',
    'from CHF 0.00',
  ],
  [price('Unknown', {}), undefined, undefined, undefined],
])('price %# reads as it should', (shown, current, original, addon) => {
  // The price in question stands between one without a currency and one in EUR, so the first must
  // be skipped and the last never reached.
  expect(formatFirstPrice([absolute(1, null), shown, absolute(2, 'EUR')])).toBe(current)
  expect([formatOriginalPrice(shown), formatAddonPrice(shown)]).toEqual([original, addon])
})

test.each([
  ['alike', [[absolute(30)], [absolute(45.5)]], [absolute(75.5)]],
  [
    'of two currencies',
    [[absolute(30), absolute(32, 'EUR')], [absolute(5, 'EUR')]],
    [absolute(30), absolute(37, 'EUR')],
  ],
  ['firm and not firm', [[absolute(30)], [from(10)]], [from(40)]],
  [
    'not firm and discounted',
    [[from(10)], [discounted(8, 10)]],
    [price('DiscountedStartingFrom', { startingFromAmount: 18, originalStartingFromAmount: 20 })],
  ],
  ['with and without a discount', [[absolute(30)], [discounted(8, 10)]], [discounted(38, 40)]],
])('prices that are %s add up, and stay as they were', (_name, lists, sum) => {
  // Taken before the call, because a sum written into one of the given prices would otherwise go
  // unnoticed.
  const before = JSON.stringify(lists)
  expect(sumPrices(lists)).toEqual(sum)
  expect(JSON.stringify(lists)).toBe(before)
})

test('the last value is carried along until a new try after a failure', () => {
  // The 7 passes from present through pending and delayed into the failure; only pending drops it
  // after that.
  const failed = unavailable(delayed(pending(present(7))))
  expect([failed.prevValue, delayed(failed).prevValue, pending(failed).prevValue]).toEqual([7, 7, undefined])
})
