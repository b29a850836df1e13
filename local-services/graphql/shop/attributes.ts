/*
 * Builds the attributes that a shop product asks the guest to fill in, such as days, quantities,
 * personal details and keycards, and evaluates the conditions under which they apply. The inner
 * attribute function fixes the type name and the defaults, and the exported builders add the
 * details of each kind. Lists of days are functions, so they are worked out when valuesOf reads
 * them and stay right after midnight or closing time. Conditions are plain data built by equals,
 * atLeast and anyOf, and holds tests them against the attributes chosen so far.
 */
import type { Moment } from 'moment-timezone'
import { localNow } from '../../localTime'
import { type Localized, text } from '../Localized'

/** What a guest chooses, on the wire as it stands here. */
export interface Attribute {
  __typename: string
  attributeId: string
  title?: Localized
  optional?: boolean
  /** When the first of the days is sold no longer, if that is before midnight. */
  closesAt?: string
  /** Null for a range of any length. */
  maxConsecutiveDays?: number | null
  /**
   * A function is for values that depend on the current time. Read them through valuesOf, which
   * handles both forms and a missing list.
   */
  values?: Value[] | (() => Value[])
  requiredVariants?: Condition
}

interface Value {
  id?: string
  title?: Localized
  date?: string
  /** From and up to this age, on the first day. */
  ages?: Ages
  requiredVariants?: Condition
}

type Ages = [from: number, to: number]

export const valuesOf = ({ values = [] }: Attribute) => (typeof values === 'function' ? values() : values)

/**
 * Values to compare with are strings even for numbers and booleans; holds converts as needed.
 */
export type Condition =
  | { __typename: 'ShopRequiredVariantEqualComparator'; attributeId: string; value: string }
  | { __typename: 'ShopRequiredVariantGreaterOrEqualComparator'; attributeId: string; value: string }
  | { __typename: 'ShopRequiredVariantOrOperator2'; atLeastOneOf: Condition[] }

export const equals = (attributeId: string, value: string): Condition => ({
  __typename: 'ShopRequiredVariantEqualComparator',
  attributeId,
  value,
})

export const atLeast = (attributeId: string, value: string): Condition => ({
  __typename: 'ShopRequiredVariantGreaterOrEqualComparator',
  attributeId,
  value,
})

export const anyOf = (...atLeastOneOf: Condition[]): Condition => ({
  __typename: 'ShopRequiredVariantOrOperator2',
  atLeastOneOf,
})

export function holds(condition: Condition | undefined, attributes: Record<string, unknown>): boolean {
  // No condition means that the attribute applies.
  if (!condition) return true
  // One part that holds is enough, and parts may be nested. An empty list does not hold.
  if ('atLeastOneOf' in condition) return condition.atLeastOneOf.some(part => holds(part, attributes))
  const chosen = attributes[condition.attributeId]
  // The choice is turned into text first, so the boolean true equals 'true'. An attribute not
  // chosen yet becomes 'undefined' and does not match an ordinary value.
  if (condition.__typename === 'ShopRequiredVariantEqualComparator') return `${chosen}` === condition.value
  // Compared as numbers, 10 is at least 9; compared as text, '10' would come before '9'.
  return chosen !== undefined && Number(chosen) >= Number(condition.value)
}

/**
 * Fixing the kind first gives a builder for that type. The details are spread last, so they can
 * replace a default such as optional.
 */
const attribute =
  (kind: string) =>
  (attributeId: string, title: Localized, details: object = {}): Attribute => ({
    __typename: `ShopProductAttribute${kind}`,
    attributeId,
    title,
    optional: false,
    ...details,
  })

const select = attribute('Select2')
const radio = attribute('RadioButton2')
const textInput = attribute('TextInput2')

/**
 * The order within the tuple matters, since option and the defaults in oneOf read it by position.
 */
type Option = [id: string, en: string, de: string]
const option = ([id, en, de]: Option) => ({ id, title: text(en, de) })

export const choice = (attributeId: string, title: Localized, options: Option[]) =>
  select(attributeId, title, { selectInputType: 'RADIO', values: options.map(option) })

/** How many of each. The guest configures one item for each of them. */
export const quantities = (title: Localized, options: [...Option, en: string, de: string, ages?: Ages][]) =>
  attribute('MultipleOptionsQuantity2')('category', title, {
    maxQuantityPerType: 6,
    values: options.map(([id, en, de, enNote, deNote, ages]) => ({
      ...option([id, en, de]),
      description: enNote && text(enNote, deNote),
      ages,
    })),
  })

/**
 * Shared by both calendars, so that a single day has the same title in each.
 */
const DAY = text('Day', 'Tag')

/** Later only the cable car to the evening runs is left. */
export const LAST_LIFT = '17:30'

/** Today is sold until it closes. */
export const oneDay = (days: number, closesAt: string, requiredVariants?: Condition) =>
  attribute('Date2')('startDate', DAY, {
    dateInputType: 'CALENDAR',
    closesAt,
    values: daysAhead(days, closesAt),
    requiredVariants,
  })

/** The calendar takes a single day only where no more are allowed. */
export const severalDays = (days: number, maxConsecutiveDays: number | null, requiredVariants: Condition) =>
  attribute('DynamicCalendar2')('dates', maxConsecutiveDays === 1 ? DAY : text('2+ days', '2+ Tage'), {
    maxConsecutiveDays,
    requiredVariants,
    closesAt: LAST_LIFT,
    values: daysAhead(days, LAST_LIFT),
  })

/** Sold until the evening before. */
export const dayAndTime = (weekdays: number[], timesOn: (day: Moment) => string[]) =>
  attribute('DateTime2')('startDate', text('Departure', 'Abfahrt'), {
    closesAt: '00:00',
    // Today is always left out, which matches closing at 00:00: of 60 days, the 59 after today
    // remain. Weekdays count from 1 for Monday to 7 for Sunday. A day with three departures gives
    // three values with the same date.
    values: () =>
      days(60)
        .slice(1)
        .filter(day => weekdays.includes(day.isoWeekday()))
        .flatMap(day => timesOn(day).map(time => ({ date: day.format('YYYY-MM-DD'), time }))),
  })

/**
 * Each entry starts from its own moment, because add changes the moment it is called on.
 */
const days = (count: number) =>
  Array.from({ length: count }, (_, day) => localNow().startOf('day').add(day, 'days'))

/**
 * Returns a function, so the closing time is checked on each read. Times padded to HH:mm sort as
 * text: at 17:05 a 17:30 closing still leaves today in, and at 17:30 sharp today is gone. The list
 * then gets one day shorter and does not reach further ahead; a count of 3 gives two days.
 */
const daysAhead = (count: number, closesAt: string) => () =>
  days(count)
    .slice(localNow().format('HH:mm') < closesAt ? 0 : 1)
    .map(day => ({ date: day.format('YYYY-MM-DD') }))

/**
 * Only the hidden string may be missing. The other two kinds are marked as required, even if no
 * value is given here.
 */
export const hidden = (
  kind: 'HiddenTime2' | 'NumberOfDays2' | 'HiddenString2',
  attributeId: string,
  value?: string,
) => ({
  __typename: `ShopProductAttribute${kind}`,
  attributeId,
  optional: kind === 'HiddenString2',
  value,
})

/**
 * Marked as optional because it only informs and there is nothing to fill in. Without a condition
 * it applies regardless of what was chosen.
 */
export const note = (
  attributeId: string,
  header: Localized,
  body: Localized,
  url: Localized,
  condition?: Condition,
) => ({
  __typename: 'ShopProductAttributeInfoBlockWithLink',
  attributeId,
  header,
  text: body,
  link: { __typename: 'ShopUnsignedUrl0', url },
  linkText: text('Read more', 'Mehr dazu'),
  optional: true,
  requiredVariants: condition,
})

/**
 * The flags that the text inputs, radio buttons and selects below have in common. The keycard
 * field sets its own, since its number has to be unique.
 */
const further = { unique: false, frontendOnly: false }

export const answer = (attributeId: string, title: Localized, keyboardType: string, placeholder: string) =>
  textInput(attributeId, title, {
    ...further,
    keyboardType,
    placeholder,
    autoCapitalize: 'SENTENCES',
    readQR: false,
  })

/**
 * The first option is chosen in advance. Details come last, so a caller can set another default or
 * add a condition.
 */
export const oneOf = (attributeId: string, title: Localized, options: Option[], details: object = {}) =>
  radio(attributeId, title, {
    ...further,
    defaultValue: options[0]?.[0],
    values: options.map(option),
    ...details,
  })

/**
 * Unlike oneOf, this has no default; the title stands in as the placeholder until the guest picks
 * something.
 */
export const pick = (attributeId: string, title: Localized, options: Option[]) =>
  select(attributeId, title, {
    ...further,
    selectInputType: 'RADIO',
    placeholder: title,
    values: options.map(option),
  })

/** Who an item is for: the group named after the guest's id describes the guest, all others the item. */
export const guestFields = (withKeycard: boolean): Attribute[] => [
  { __typename: 'ShopProductAttributeGroupMember2', attributeId: 'personId' },
  oneOf('title', text('Title', 'Anrede'), [
    ['mr', 'Mr.', 'Herr'],
    ['mrs', 'Mrs.', 'Frau'],
  ]),
  answer('firstName', text('First name', 'Vorname'), 'DEFAULT', ''),
  answer('lastName', text('Last name', 'Nachname'), 'DEFAULT', ''),
  textInput('dateOfBirth', text('Date of birth', 'Geburtsdatum'), {
    ...further,
    keyboardType: 'NUMBER_PAD',
    placeholder: text('DD.MM.YYYY', 'TT.MM.JJJJ'),
    mask: { type: 'DATETIME', format: 'DD.MM.YYYY' },
  }),
  ...(withKeycard ? keycardFields : []),
]

/**
 * The number applies only once the guest says they have a keycard, and it may still be left empty.
 * The condition compares with the text 'true', the id of the second option, so the two must change
 * together. The array is created once and its entries are shared by all forms that include them.
 */
const keycardFields = [
  oneOf('hasKeycard', text('Keycard', 'Keycard'), [
    ['false', 'I need a new one', 'Ich brauche eine neue'],
    ['true', 'I have one', 'Ich habe eine'],
  ]),
  {
    __typename: 'ShopProductPerItemAttributeKeycard2',
    attributeId: 'keycard',
    title: text('Keycard number', 'Keycard-Nummer'),
    optional: true,
    requiredVariants: equals('hasKeycard', 'true'),
    unique: true,
    frontendOnly: false,
    keyboardType: 'DEFAULT',
    autoCapitalize: 'CHARACTERS',
    placeholder: '1A2B3C4D-5E6-7F8',
    readQR: true,
  },
]
