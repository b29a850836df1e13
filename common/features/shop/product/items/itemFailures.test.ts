/*
 * Checks that refusals are matched to the right item and that repeated reasons are merged.
 */
import type { ProductConfigurationValidationResult } from '../../cart/UniversalShopProductCartStore'
import { attributeFailuresOf, infoCardsOf } from './itemFailures'

const upid = { catalogId: 'tickets', productId: 'day-pass', subsetId: 'standard' }
const entry = (title: string, type = 'CARD') => ({
  validationFailures: [{ message: `${title}!`, additionalInfo: { type, title } }],
})
const result = (
  attributes: object,
  attributeValidationFailures: object[],
  addonValidationFailures: object[] = [],
) =>
  ({
    productConfiguration: { upid: { __typename: 'ShopUpid', ...upid }, attributes, addons: {} },
    attributeValidationFailures,
    addonValidationFailures,
  }) as ProductConfigurationValidationResult

const results = [
  result({ personId: 'mira', day: 'today' }, [entry('Sold out'), entry('Hint', 'INLINE')]),
  result({ personId: 'lio', day: 'today' }, [entry('Too young')], [entry('Sold out')]),
]

test('an item gets its own failures and no others', () => {
  // The keys stand in another order than in the results and `__typename` is missing, yet the item
  // has to be found.
  const of = (personId: string) =>
    attributeFailuresOf({ upid, attributes: { day: 'today', personId }, addons: {} }, results)
  expect([of('lio'), of('ada')]).toEqual([[entry('Too young')], undefined])
})

test('each reason shows once, where it first occurs, also one without a card', () => {
  // `Sold out` comes up for both items, the second time for an add-on, and keeps its first place.
  // `Hint` is no card, so its message with the exclamation mark becomes the title.
  expect(infoCardsOf(results).map(({ title }) => title)).toEqual(['Sold out', 'Hint!', 'Too young'])
})
