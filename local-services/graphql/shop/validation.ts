import { type Localized, text } from '../Localized'
import { type Attribute, holds, valuesOf } from './attributes'
import { agesFor, guestOf, keycardFor, keycardNumber } from './guests'
import type { Configuration } from './prices'
import { choicesOf, daysOf, type Product, productWith } from './products'
import type { Guest } from './seedShop'

interface Failure {
  message: Localized
  additionalInfo?: { type: string; severity: string; title: Localized; message: Localized }
}

type Finding = [attributeId: string, failure: Failure | undefined]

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
  keycard: { message: text('This is not the number of a keycard', 'Das ist keine Keycard-Nummer') },
  sharedKeycard: {
    message: text(
      'Two guests cannot use the same keycard on one day',
      'Zwei Gäste können an einem Tag nicht dieselbe Keycard haben',
    ),
  },
  addon: { message: text('Not available with your choice', 'Mit deiner Auswahl nicht erhältlich') },
}

const wrongAge = ({ firstName }: Guest, advice: Localized) =>
  card(text(`The age of ${firstName} does not fit`, `Das Alter von ${firstName} passt nicht`), advice)

function card(title: Localized, message: Localized): Failure {
  return { message: title, additionalInfo: { type: 'CARD', severity: 'WARNING', title, message } }
}

/** The others are what the user buys besides. */
export function validate(configuration: Configuration, guests: Guest[], others: Configuration[]) {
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
    ['category', guest && ageFailure(product, configuration, guest)],
    ['keycard', keycardFailure(configuration, guests, others)],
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

export const failuresOf = (result: ReturnType<typeof validate>): Failure[] =>
  [...result.attributeValidationFailures, ...result.addonValidationFailures].flatMap(
    ({ validationFailures }) => validationFailures,
  )

export const isComplete = (product: Product, configuration: Configuration) =>
  product.common.every(attribute => !failureOf(attribute, choicesOf(configuration)))

function failureOf(attribute: Attribute, attributes: Configuration['attributes']) {
  const { attributeId, optional, requiredVariants, maxConsecutiveDays } = attribute
  const isFilledIn = /HiddenString|NumberOfDays/.test(attribute.__typename)
  if (optional || isFilledIn || !holds(requiredVariants, attributes)) return undefined
  const chosen = attributes[attributeId]
  if (!chosen || `${chosen}` === '') return failures.missing

  if (!attribute.values) return undefined
  const offered = valuesOf(attribute)
  if (!offered[0]?.date) return offered.some(({ id }) => id === chosen) ? undefined : failures.missing
  const [first = '', last = first] = daysOf({ [attributeId]: chosen }).map(day => day.format('YYYY-MM-DD'))
  const days = new Set(offered.flatMap(({ date = '' }) => (first <= date && date <= last ? [date] : [])))
  const length = Array.isArray(chosen) ? Number(attributes.numberOfDays) : 1
  const least = Array.isArray(chosen) && maxConsecutiveDays !== 1 ? 2 : 1
  const isOffered = length >= least && days.size === length
  return isOffered && length <= (maxConsecutiveDays ?? length) ? undefined : failures.soldOut
}

function ageFailure(product: Product, configuration: Configuration, guest: Guest) {
  const { category } = configuration.attributes
  const { options, own } = agesFor(product, configuration, guest)
  if (own?.id === category || !options.some(({ id }) => id === category)) return undefined
  if (own) {
    const advice = text('Please choose the price for this age.', 'Bitte wähle den Preis für dieses Alter.')
    return wrongAge(guest, advice)
  }
  const youngest = Math.min(...options.map(({ ages: [from] }) => from))
  const rule = text(
    `Guests must be ${youngest} or older.`,
    `Gäste müssen mindestens ${youngest} Jahre alt sein.`,
  )
  return wrongAge(guest, rule)
}

function keycardFailure(configuration: Configuration, guests: Guest[], others: Configuration[]) {
  const [pass] = keycardPass(configuration, guests)
  if (!pass) return undefined
  const { guest, keycard, first, last } = pass
  const isShared = others
    .flatMap(other => keycardPass(other, guests))
    .some(
      other =>
        other.guest !== guest && other.keycard === keycard && other.first <= last && other.last >= first,
    )
  return isShared ? failures.sharedKeycard : undefined
}

function keycardPass(configuration: Configuration, guests: Guest[]) {
  const product = productWith(configuration.upid)
  const guest = guestOf(configuration, guests)
  const keycard = product && keycardFor(product, guest)?.replace(/\W/g, '').toUpperCase()
  const [first, last = first] = daysOf(configuration.attributes)
  return guest && keycard && first && last ? [{ guest, keycard, first, last }] : []
}

/** The number on a keycard has eleven digits or more, written in groups. */
export function keycardFailures(guest: Pick<Guest, 'additionalData'>) {
  const keycard = keycardNumber(guest)
  const isKeycard = keycard === undefined || /^(?:[\dA-Z][ -]?){11,}$/i.test(keycard)
  return isKeycard ? [] : [{ attributeId: 'keycard', validationFailures: [failures.keycard] }]
}
