/*
 * Decides which choices for a product still stand and whether enough of them have been made.
 * `settle` reduces a configuration until nothing more falls away, and `areRequiredValuesCommitted`
 * then tells whether something is still to be chosen. Both first turn values and items into
 * `Choices`, against which `holds` tests the required variants of attributes and options. Nothing
 * is kept between calls and the configuration passed in is not changed, but dates are measured
 * against today, so the same input can settle differently tomorrow.
 */
import { dayOf } from 'common/base/dateTime/appDate'
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { type Choices, holds } from './requiredVariants'
import type {
  AttributeValue,
  AttributeValues,
  CommonAttribute,
  CommonAttributeOf,
  ProductVariantConfiguration,
  Quantities,
} from './ShopProduct'

/**
 * `items` has one entry for each unit, so an option taken twice is there twice. Quantities are not
 * stored but counted from it.
 */
export interface Configuration {
  values: AttributeValues
  items: ProductVariantConfiguration[]
}

/**
 * The whole type name is compared, so 'Date2' does not pick up the 'DateTime2' attributes.
 */
export const attributesOfKind = <Kind extends string>(attributes: CommonAttribute[], kind: Kind) =>
  attributes.filter(
    (attribute): attribute is CommonAttributeOf<Kind> =>
      attribute.__typename === `ShopProductAttribute${kind}`,
  )

export const timesOn = (day: string, values: readonly { date: string; time: string }[]) => {
  const wanted = dayOf(day)
  return values.filter(({ date }) => dayOf(date) === wanted).map(({ time }) => time)
}

/** Every option has a count, and it is that of its items. */
export const countItems = (attributes: CommonAttribute[], items: ProductVariantConfiguration[]): Quantities =>
  Object.fromEntries(
    attributesOfKind(attributes, 'MultipleOptionsQuantity2').map(({ attributeId, values }) => [
      attributeId,
      Object.fromEntries(
        values.map(({ id }) => [id, items.filter(item => countsToward(item, attributeId, id)).length]),
      ),
    ]),
  )

export const countsToward = (item: ProductVariantConfiguration, attributeId: string, optionId: string) =>
  item.attributeId === attributeId && item.quantityCharacteristicId === optionId

/**
 * Counting anew from the items keeps the quantities that the rules see in step with the items
 * themselves.
 */
const choicesOf = (attributes: CommonAttribute[], { values, items }: Configuration): Choices => ({
  values,
  quantities: countItems(attributes, items),
})

/**
 * An attribute of a type without `requiredVariants` is offered unconditionally.
 */
const isOffered = (attribute: CommonAttribute, choices: Choices) =>
  !('requiredVariants' in attribute) || holds(attribute.requiredVariants, choices)

/**
 * Fills in the hidden attributes and drops what the other choices no longer offer, so that nobody pays for a day or
 * an item that the screen does not show. One loss may cause the next.
 */
export function settle(attributes: CommonAttribute[], configuration: Configuration): Configuration {
  // Hidden values come last, so they replace what an earlier pass or the caller stored under the
  // same ids.
  const values = { ...configuration.values, ...hiddenValues(attributes, configuration.values) }
  // All checks of one pass use this one snapshot, so the result does not depend on the order of
  // the attributes. What follows from a loss shows only in the next pass.
  const choices = choicesOf(attributes, { values, items: configuration.items })
  const offered = attributes.filter(attribute => isOffered(attribute, choices))

  const kept: AttributeValues = {}
  for (const attribute of offered) {
    const value = values[attribute.attributeId]
    if (value !== undefined && accepts(attribute, value, offered, choices))
      kept[attribute.attributeId] = value
  }
  const items = configuration.items.filter(item => isItemOffered(item, attributes, choices))

  // Compared with the configuration passed in, not with `values`: a hidden value whose attribute
  // is not offered is filled in and dropped on each pass, and counting that as a loss would repeat
  // for ever.
  const lostNothing =
    items.length === configuration.items.length && Object.keys(configuration.values).every(id => id in kept)
  // Hidden values are worked out anew while the other values and the items can only become fewer,
  // so the repetition ends.
  return lostNothing ? { values: kept, items } : settle(attributes, { values: kept, items })
}

/**
 * A missing value becomes undefined, which `settle` leaves out, so no empty entry passes for a
 * choice.
 */
function hiddenValues(attributes: CommonAttribute[], values: AttributeValues): AttributeValues {
  const numberOfDays = numberOfDaysIn(attributes, values)
  return Object.fromEntries(
    [
      ...attributesOfKind(attributes, 'HiddenString2').map(({ attributeId, value }) => [attributeId, value]),
      ...attributesOfKind(attributes, 'NumberOfDays2').map(({ attributeId }) => [attributeId, numberOfDays]),
    ].map(([id, value]) => [id, value ?? undefined]),
  )
}

/**
 * A range gives its length and a single chosen date counts as 1. Before a date is chosen there is
 * no number at all, rather than 0.
 */
function numberOfDaysIn(attributes: CommonAttribute[], values: AttributeValues) {
  const range = Object.values(values).find(value => Array.isArray(value))
  if (range) return lengthOf(range)
  const days = [...attributesOfKind(attributes, 'Date2'), ...attributesOfKind(attributes, 'DateTime2')]
  return days.some(({ attributeId }) => values[attributeId]) ? 1 : undefined
}

/**
 * Both ends count, so 3 to 5 June is 3 days. Without `startOf`, 3 June 18:00 to 5 June 09:00 would
 * be one full day of difference and give 2.
 */
const lengthOf = ([first, last]: string[]) =>
  momentTz(last).startOf('day').diff(momentTz(first).startOf('day'), 'days') + 1

/** A single day is sold only where no more are allowed, as in the calendar. */
const isLengthOffered = (days: number, maxDays?: number | null) =>
  maxDays === 1 ? days === 1 : days >= 2 && days <= (maxDays ?? days)

function lists(values: readonly { date: string }[], date: AttributeValue) {
  if (typeof date !== 'string') return false
  const day = dayOf(date)
  // Today is still accepted, while a past day is refused even if the product lists it.
  return getTodaysDate() <= day && values.some(value => dayOf(value.date) === day)
}

function accepts(
  attribute: CommonAttribute,
  value: AttributeValue,
  offered: CommonAttribute[],
  choices: Choices,
) {
  switch (attribute.__typename) {
    case 'ShopProductAttributeSelect2':
      return attribute.values.some(
        ({ id, requiredVariants }) => id === value && holds(requiredVariants, choices),
      )
    case 'ShopProductAttributeDate2':
    case 'ShopProductAttributeDateTime2':
      return lists(attribute.values, value)
    case 'ShopProductAttributeDynamicCalendar2':
      // Each date in the range has to be listed. With a maximum of 3, lengths of 2 and 3 pass, and
      // without a maximum 2 or more do.
      return (
        Array.isArray(value) &&
        value.every(date => lists(attribute.values, date)) &&
        isLengthOffered(lengthOf(value), attribute.maxConsecutiveDays)
      )
    case 'ShopProductAttributeHiddenTime2':
      // A time stands only while the chosen day of an offered attribute lists it. If that day is
      // dropped because it has passed, the time may survive this pass but goes in the next, when
      // no day is left.
      return attributesOfKind(offered, 'DateTime2').some(({ attributeId, values }) => {
        const day = choices.values[attributeId]
        return typeof day === 'string' && timesOn(day, values).includes(`${value}`)
      })
    default:
      return true
  }
}

function isItemOffered(item: ProductVariantConfiguration, attributes: CommonAttribute[], choices: Choices) {
  const quantities = attributesOfKind(attributes, 'MultipleOptionsQuantity2')
  // Without quantity attributes there is no option to judge an item by, so it stays. Otherwise one
  // matching option whose requirements hold is enough.
  return (
    quantities.length === 0 ||
    quantities.some(({ attributeId, values }) =>
      values.some(
        ({ id, requiredVariants }) => countsToward(item, attributeId, id) && holds(requiredVariants, choices),
      ),
    )
  )
}

/** Whether every choice that the product asks for has been made. */
export function areRequiredValuesCommitted(attributes: CommonAttribute[], configuration: Configuration) {
  const choices = choicesOf(attributes, configuration)
  const offered = attributes.filter(attribute => isOffered(attribute, choices))
  // The key alone decides, which works because `settle` stores no undefined values.
  const isCommitted = ({ attributeId }: CommonAttribute) => attributeId in configuration.values

  return offered.every(attribute => {
    if (attribute.optional) return true
    switch (attribute.__typename) {
      case 'ShopProductAttributeSelect2':
        // A selection without a single available option cannot be made, so it does not hold the
        // guest up.
        return (
          isCommitted(attribute) || !attribute.values.some(value => holds(value.requiredVariants, choices))
        )
      case 'ShopProductAttributeDate2':
      case 'ShopProductAttributeDateTime2':
      case 'ShopProductAttributeDynamicCalendar2':
        return isCommitted(attribute)
      case 'ShopProductAttributeHiddenTime2':
        // A time is asked for only once a day has been chosen, since before that there are no
        // times to pick from.
        return isCommitted(attribute) || !attributesOfKind(offered, 'DateTime2').some(isCommitted)
      case 'ShopProductAttributeMultipleOptionsQuantity2':
        // One item of any option is enough, and nothing is asked for when no option is available.
        return (
          configuration.items.some(item => item.attributeId === attribute.attributeId) ||
          !attribute.values.some(option => holds(option.requiredVariants, choices))
        )
      default:
        return true
    }
  })
}
