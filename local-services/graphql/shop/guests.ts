import type { Configuration } from './prices'
import type { Product } from './products'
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
