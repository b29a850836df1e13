import { localNow } from '../../localTime'
import { valuesOf } from './attributes'
import type { Configuration } from './prices'
import { daysOf, type Product } from './products'
import type { Guest } from './seedShop'

export const guestOf = ({ attributes }: Configuration, guests: Guest[]) =>
  guests.find(({ id }) => id === attributes.personId)

export const keycardNumber = ({ additionalData }: Pick<Guest, 'additionalData'>) =>
  additionalData.find(({ id }) => id === 'keycard')?.value ?? undefined

export const needsKeycard = ({ guest }: Product) =>
  guest?.some(({ attributeId }) => attributeId === 'keycard')

/** The keycard that the product goes onto, if the guest has one. */
export const keycardFor = (product: Product, guest?: Guest) =>
  guest && needsKeycard(product) ? keycardNumber(guest) : undefined

/** The options that are for guests of one age, and the one that is for this guest. */
export function agesFor({ common }: Product, { attributes }: Configuration, { dateOfBirth }: Guest) {
  const options = common.flatMap(valuesOf).flatMap(({ id, ages }) => (ages ? { id, ages } : []))
  const [day = localNow()] = daysOf(attributes)
  const age = dateOfBirth ? day.diff(dateOfBirth, 'years') : undefined
  const own = options.find(({ ages: [from, to] }) => age !== undefined && age >= from && age <= to)
  return { options: dateOfBirth ? options : [], own }
}
