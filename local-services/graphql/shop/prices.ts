/*
 * Works out what one configured item costs, what is taken off and why. priceOf completes the
 * choices, takes the lowest price still possible from possiblePrices, and then subtracts early
 * booking and promo codes one after the other before it adds the add-ons. Amounts are in francs
 * and rounded at each step.
 */
import { localNow } from '../../localTime'
import { type Localized, text } from '../Localized'
import { holds, valuesOf } from './attributes'
import { choicesOf, daysOf, type Product, type Upid } from './products'

/**
 * Attributes are keyed by attributeId, add-ons by their id. An add-on counts only if its value is
 * exactly true.
 */
export interface Configuration {
  upid: Upid
  attributes: Record<string, unknown>
  addons: Record<string, unknown>
}

interface Discount {
  description: Localized
  code: string | null
  value: number
}

export const CURRENCY = 'CHF'
export const unit = { __typename: 'UniversalShopProductPriceUnitCurrency0', currency: CURRENCY }

export const promoCodes = new Map([
  ['SUMMER', { share: 0.1, description: text('Summer in the valley', 'Sommer im Tal') }],
  ['WINTER', { share: 0.1, description: text('Winter in the valley', 'Winter im Tal') }],
  ['NEIGHBOUR', { share: 0.25, description: text('For neighbours', 'Für Nachbarn') }],
])

/** From so many days ahead on, the earliest first. */
const earlyBirds = [
  { days: 21, share: 0.2 },
  { days: 7, share: 0.1 },
]

/** Before any discount, by all that can still be chosen. That the smallest go free tells nobody what a visit costs. */
export function possiblePrices({ common, price }: Product, chosen: Configuration['attributes']) {
  // The list starts with one entry and each open attribute multiplies it by its ids, so it is
  // never empty. A day pass without an age gives 82, 61.5, 41 and 0, of which the 0 is dropped.
  let choices = [chosen]
  for (const attribute of common.filter(({ attributeId }) => !chosen[attributeId])) {
    const ids = valuesOf(attribute).flatMap(({ id }) => id ?? [])
    if (ids.length === 0) continue
    choices = choices.flatMap(others => ids.map(id => ({ ...others, [attribute.attributeId]: id })))
  }
  const prices = choices.map(price).map(round)
  return prices.some(Boolean) ? prices.filter(Boolean) : prices
}

/** What one item costs, and why; at least that much, until everything is chosen. Add-ons are never discounted. */
export function priceOf(product: Product, configuration: Configuration, codes: string[] = []) {
  const { addons } = configuration
  const attributes = choicesOf(configuration)
  const full = Math.min(...possiblePrices(product, attributes))
  const discounts: Discount[] = []
  const [first] = daysOf(attributes)
  const ahead = first?.diff(localNow().startOf('day'), 'days') ?? 0
  // The first match wins, so the longest lead has to stand first: 25 days ahead give 20 %, ten
  // days give 10 %.
  const earlyBird = product.earlyBird && earlyBirds.find(({ days }) => ahead >= days)
  if (earlyBird) {
    const description = text('Early booking', 'Frühbucher')
    discounts.push({ description, code: null, value: round(full * earlyBird.share) })
  }
  for (const code of codes) {
    const promotion = promoCodes.get(code)
    // A code takes its share of what is left. From 82, early booking takes 16.40; SUMMER then
    // takes 10 % of 65.60, rounded to 6.55.
    const rest = full - sum(discounts.map(({ value }) => value))
    if (promotion) discounts.push({ ...promotion, code, value: round(rest * promotion.share) })
  }
  const chosenAddons = product.addons.filter(
    ({ id, requiredVariants }) => addons[id] === true && holds(requiredVariants, attributes),
  )
  const original = round(full + sum(chosenAddons.map(({ price }) => price)))
  const discount = round(sum(discounts.map(({ value }) => value)))
  return { original, discount, amount: round(original - discount), discounts, addons: chosenAddons }
}

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** To five centimes, the smallest coin. */
export const round = (amount: number) => Math.round(amount * 20) / 20
