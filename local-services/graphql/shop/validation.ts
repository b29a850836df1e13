import { localNow } from '../../localTime'
import { type Localized, text } from '../Localized'
import { type Attribute, holds, valuesOf } from './attributes'
import { guestOf, keycardNumber } from './guests'
import type { Configuration } from './prices'
import { adultsAndChildren, choicesOf, daysOf, guestsByAge, type Product, productWith } from './products'
import type { Guest } from './seedShop'

interface Failure {
  message: Localized
  additionalInfo?: { type: string; severity: string; title: Localized; message: Localized }
}

type Finding = [attributeId: string, failure: Failure | undefined]

/** From and up to this age, on the first day. */
const ages: Record<string, [from: number, to: number]> = {
  adult: [18, 120],
  youth: [13, 17],
  child: [6, 12],
  minor: [0, 17],
  infant: [0, 5],
}

const failures = {
  missing: { message: text('Please choose', 'Bitte wählen') },
  details: card(
    text('Some details are missing', 'Es fehlen noch Angaben'),
    text(
      'Please open each guest’s card and fill in the fields with a star.',
      'Bitte öffne die Karte jedes Gasts und fülle die Felder mit Stern aus.',
    ),
  ),
  soldOut: card(
    text('Not available', 'Nicht erhältlich'),
    text('Please choose another day.', 'Bitte wähle einen anderen Tag.'),
  ),
  wrongAge: card(
    text('The age does not fit', 'Das Alter passt nicht'),
    text(
      'Please choose the price for the age of your guest.',
      'Bitte wähle den Preis für das Alter deines Gasts.',
    ),
  ),
  keycard: { message: text('This is not the number of a keycard', 'Das ist keine Keycard-Nummer') },
  addon: { message: text('Not available with your choice', 'Mit deiner Auswahl nicht erhältlich') },
}

function card(title: Localized, message: Localized): Failure {
  return { message: title, additionalInfo: { type: 'CARD', severity: 'WARNING', title, message } }
}

export function validate(configuration: Configuration, guests: Guest[]) {
  const { addons } = configuration
  const attributes = choicesOf(configuration)
  const product = productWith(configuration.upid)
  if (!product) throw new Error(`The shop has no ${configuration.upid.productId}`)
  const guest = guestOf(configuration, guests)
  const failing: Finding[] = [
    ...product.common.map((attribute): Finding => [attribute.attributeId, failureOf(attribute, attributes)]),
    ...(product.further ?? []).map(
      (attribute): Finding => [attribute.attributeId, failureOf(attribute, attributes) && failures.details],
    ),
    ['personId', product.guest && !guest ? failures.missing : undefined],
    ['category', guest && !isOfAge(guest, configuration, product) ? failures.wrongAge : undefined],
  ]
  return {
    productConfiguration: configuration,
    attributeValidationFailures: failing.flatMap(([attributeId, failure]) =>
      failure ? [{ attributeId, validationFailures: [failure] }] : [],
    ),
    addonValidationFailures: product.addons
      .filter(({ id, requiredVariants }) => addons[id] === true && !holds(requiredVariants, attributes))
      .map(({ id }) => ({ addonId: id, validationFailures: [failures.addon] })),
  }
}

export const isValid = ({
  attributeValidationFailures,
  addonValidationFailures,
}: ReturnType<typeof validate>) => attributeValidationFailures.length + addonValidationFailures.length === 0

export const isComplete = (product: Product, configuration: Configuration) =>
  product.common.every(attribute => !failureOf(attribute, choicesOf(configuration)))

function failureOf(attribute: Attribute, attributes: Configuration['attributes']) {
  const { attributeId, optional, requiredVariants, maxConsecutiveDays } = attribute
  const isFilledIn = /HiddenString|NumberOfDays/.test(attribute.__typename)
  if (optional || isFilledIn || !holds(requiredVariants, attributes)) return undefined
  const chosen = attributes[attributeId]
  if (!chosen || `${chosen}` === '') return failures.missing

  const offered = valuesOf(attribute)
  if (offered.length === 0) return undefined
  if (!offered[0]?.date) return offered.some(({ id }) => id === chosen) ? undefined : failures.missing
  const days = daysOf({ [attributeId]: chosen })
  const isOffered = days.every(day => offered.some(({ date }) => date === day.format('YYYY-MM-DD')))
  const length = Array.isArray(chosen) ? Number(attributes.numberOfDays) : 1
  return isOffered && length >= 1 && length <= (maxConsecutiveDays ?? length) ? undefined : failures.soldOut
}

function isOfAge({ dateOfBirth }: Guest, { attributes }: Configuration, { common }: Product) {
  const [from, to] = ages[`${attributes.category}`] ?? [0, 120]
  const [day = localNow()] = daysOf(attributes)
  const age = day.diff(dateOfBirth ?? undefined, 'years')
  return (
    !common.some(attribute => [guestsByAge, adultsAndChildren].includes(attribute)) ||
    !dateOfBirth ||
    (age >= from && age <= to)
  )
}

/** The number on a keycard has eleven digits or more, written in groups. */
export function keycardFailures(guest: Pick<Guest, 'additionalData'>) {
  const keycard = keycardNumber(guest)
  const isKeycard = keycard === undefined || /^(?:[\dA-Z][ -]?){11,}$/i.test(keycard)
  return isKeycard ? [] : [{ attributeId: 'keycard', validationFailures: [failures.keycard] }]
}
