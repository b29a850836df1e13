import { sumObjectValues } from './attributes/quantityCounts'
import type { Quantities } from './ShopProduct'

/** Makes something that a product offers depend on what else is chosen. */
export interface RequiredVariants {
  __typename: string
  atLeastOneOf?: readonly RequiredVariants[]
  allOf?: readonly RequiredVariants[]
  attributeId?: string | null
  value?: string | null
}

export interface Choices {
  values: Record<string, unknown>
  quantities: Quantities
}

export function holds(condition: RequiredVariants | null | undefined, choices: Choices): boolean {
  if (!condition) return true
  const { __typename, atLeastOneOf, allOf, attributeId, value } = condition
  if (atLeastOneOf) return atLeastOneOf.some(part => holds(part, choices))
  if (allOf) return allOf.every(part => holds(part, choices))
  if (!attributeId || value === undefined || value === null) return true

  const chosen = choices.values[attributeId] ?? countOf(attributeId, choices.quantities)
  if (chosen === undefined) return false
  if (__typename === 'ShopRequiredVariantGreaterOrEqualComparator') return Number(chosen) >= Number(value)
  // A quantity attribute also "equals" each option that has been counted.
  return `${chosen}` === value || (choices.quantities[attributeId]?.[value] ?? 0) > 0
}

/** The items of a whole quantity attribute, or of the option with this id. */
function countOf(id: string, quantities: Quantities) {
  const counts = quantities[id]
  if (counts) return sumObjectValues(counts)
  return Object.values(quantities).find(options => id in options)?.[id]
}
