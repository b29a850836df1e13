/*
 * Builds the facts of the listed houses from two runs of table rows, then takes facts away until
 * each run shows a prescribed spread of gaps. The caller's describe function turns a row, read as
 * a venue, into facts, and the oddities are laid over them, so a typed value wins. For each of
 * four aspects a house then gets a form, either fixed by its number or dealt, which decides what
 * texts, place fields, contacts and pictures it has. Forms come after the oddities and can
 * therefore still remove a typed value.
 */
import { deal } from '../deal'
import { phoneNumber } from '../destination/contacts'
import { siteCalled } from '../destination/siteCalled'
import { pictureNames } from '../records/pictures'
import type { RestaurantFacts } from '../records/restaurant'
import type { Texts } from '../records/texts'
import { words } from '../table'
import { type KindName, kinds } from './kinds'
import { firstRun, secondRun } from './listedHouses'
import { CMS_RESTAURANT, oddities, outlets, withFirstPictureTwice } from './oddities'
import type { Venue } from './venue'

/**
 * How many houses of a run have each form, and which houses must be among them. The others are dealt out.
 * - texts: the languages of title, summary and description
 * - place: what position and address lack
 * - contacts: phone1, phone2, email and website, each there (x), empty (-) or null (0)
 */
type Forms = Record<
  'texts' | 'place' | 'contacts' | 'pictures',
  Record<string, [amount: number, ...houses: (number | string)[]]>
>

/**
 * The amounts include the houses named after them: 'both both both' has 14 with two named, so 12
 * are dealt. Each aspect adds up to 44 here, so raising one amount means lowering another. Houses
 * with texts or contacts typed in the oddities are named under forms that keep them.
 */
const formsOfFirstRun: Forms = {
  texts: {
    'both both both': [14, CMS_RESTAURANT, 100528],
    'both both none': [3],
    'both de en': [3],
    'both de none': [4],
    'both none both': [17, 196222, 132001],
    'both none none': [2],
    'none none none': [1, 208197],
  },
  place: {
    '': [35, CMS_RESTAURANT, 143760, 147359],
    street: [1],
    'street city': [2],
    city: [2],
    astray: [1, 181089],
    'position altitude': [1, 207005],
    everything: [2, 196222, 208197],
  },
  contacts: {
    'x-xx': [24, 143760, 147359, 120197, 104960],
    xxxx: [5],
    x0xx: [2, CMS_RESTAURANT],
    'x-x0': [1],
    'x-x-': [3],
    'x--x': [1],
    'x---': [2],
    '--xx': [2],
    '----': [2],
    '0000': [2, 196222, 208197],
  },
  pictures: { 0: [4, 208197], 1: [9], 2: [19, 101974, 104960, 142743], 3: [5], 4: [6], 6: [1, 100528] },
}

/**
 * Each aspect adds up to 54 in this run. Where a form names as many houses as its amount, as
 * position does with 7876 and 9565, none is left to deal.
 */
const formsOfSecondRun: Forms = {
  texts: {
    'both none both': [19, 55328, 7873],
    'both both both': [14, 211559, 219948],
    'both both none': [11],
    'de none de': [2, 7690, 7878],
    'both both en': [2],
    'both de en': [2],
    'both de both': [1],
    'both none de': [1],
    'de de none': [1, 84719],
    'both none none': [1, 96105],
  },
  place: {
    '': [41, 221140, 221141],
    street: [5, 7566, 7702, 7849, 7716, 7569],
    'street city': [2, 7572, 7755],
    'street city zip': [1, 7753],
    city: [1],
    position: [2, 7876, 9565],
    'position city': [1, 84717],
    everything: [1, 96105],
  },
  contacts: {
    'x-xx': [38, 221140, 221141, 7604, 7605, 7625],
    'x-x-': [5],
    'x---': [2],
    xxxx: [2],
    '-xx-': [1],
    '-xxx': [1],
    '--xx': [1],
    'x--x': [1],
    'x-0x': [1],
    '----': [1],
    '0000': [1, 96105],
  },
  pictures: { 0: [2], 1: [8], 2: [19, 7566, 7702, 7849], 3: [13], 4: [9, 7710], 5: [2], 7: [1, 211559] },
}

/** The houses whose entries are as the content pool has had them for years, with all their gaps. */
export function listedRestaurants(describe: (venue: Venue) => RestaurantFacts) {
  return [...run(firstRun, formsOfFirstRun, describe), ...run(secondRun, formsOfSecondRun, describe)]
}

function run(rows: string[][], forms: Forms, describe: (venue: Venue) => RestaurantFacts) {
  // All houses are described before any loses a field, because an outlet reads the facts of
  // another house, wherever that one stands in the rows.
  const houses = new Map(
    rows.map(row => [row[0] ?? '', { ...describe(venueOf(row)), ...oddities[row[0] ?? ''] }]),
  )
  const formOf = (aspect: keyof Forms) => dealtForms(aspect, [...houses.keys()], forms[aspect])
  const [texts, places, contacts, pictures] = [
    formOf('texts'),
    formOf('place'),
    formOf('contacts'),
    formOf('pictures'),
  ]

  return [...houses].map(([number, own]): RestaurantFacts => {
    // A house that is no outlet finds nothing here and falls back on its own facts. 143760 gets
    // these four fields from 147359, typed phone1 and email included, but its own forms still
    // decide which of them stay.
    const { phone1, email, street, position } = houses.get(String(outlets[number])) ?? own
    const house = withPlace({ ...own, phone1, email, street, position }, words(places(number)))
    const [title, summary, description] = words(texts(number))
    const names = pictureNames(house.id, Number(pictures(number)))
    // A missing title becomes empty strings, while summary and description may stay null or
    // undefined. Doubling the first picture replaces the second, so the count is unchanged; it
    // needs two pictures or more, as with() throws on an index out of range.
    return {
      ...withContacts(house, contacts(number)),
      title: (inLanguages(house.title, title)?.map(text => text ?? '') as Texts | undefined) ?? ['', ''],
      summary: inLanguages(house.summary, summary),
      description: inLanguages(house.description, description),
      pictures: withFirstPictureTwice.includes(number) ? names?.with(1, names[0] ?? '') : names,
    }
  })
}

function venueOf([number = '', title = '', kind, site = '', categories, tags, price]: string[]): Venue {
  // A title without ' / ' serves for both languages.
  const [en = '', de = en] = title.split(' / ')
  return {
    number: number === CMS_RESTAURANT ? number : Number(number),
    title: [en, de],
    kind: kinds[kind as KindName],
    at: siteCalled(site),
    categories: words(categories),
    tags: words(tags),
    prices: words(price),
  }
}

function dealtForms(purpose: string, numbers: string[], forms: Forms[keyof Forms]) {
  const entries = Object.entries(forms)
  // House numbers become strings here because the rows hold strings, and a Map would not find
  // '100528' under the number 100528.
  const settled = new Map(entries.flatMap(([form, [, ...houses]]) => houses.map(house => [`${house}`, form])))
  const dealt = deal(
    `restaurants/${purpose}`,
    numbers.filter(number => !settled.has(number)),
    entries.map(([form, [amount, ...houses]]) => [amount - houses.length, form]),
  )
  return (number: string) => settled.get(number) ?? dealt.get(number) ?? ''
}

function inLanguages(texts: Texts | undefined, languages?: string): Texts | undefined {
  // Any value other than 'none', 'de' and 'en' leaves both languages in place.
  if (!texts || languages === 'none') return undefined
  return [languages === 'de' ? null : texts[0], languages === 'en' ? null : texts[1]]
}

function withPlace(house: RestaurantFacts, lacks: string[]): RestaurantFacts {
  const result = { ...house }
  for (const field of ['street', 'city', 'zip', 'position'] as const) {
    if (lacks.includes(field)) delete result[field]
  }
  if (lacks.includes('astray')) result.position = [9, house.position?.[1] ?? 0]
  if (lacks.includes('altitude')) result.altitude = 0
  // No field is deleted for this one. The house is only marked, and the tests expect null for its
  // location, street and city in the finished record.
  if (lacks.includes('everything')) result.sparse = true
  return result
}

function withContacts(house: RestaurantFacts, form: string): RestaurantFacts {
  // A second number is made for every house and dropped again unless the form has an x in second
  // place. With 'x0xx' phone2 ends as null and the other three stay; a '-' removes the field
  // altogether.
  const result: RestaurantFacts = { ...house, phone2: phoneNumber(`${house.id}/second`) }
  for (const [index, field] of (['phone1', 'phone2', 'email', 'website'] as const).entries()) {
    if (form[index] !== 'x') delete result[field]
    if (form[index] === '0') result[field] = null
  }
  return result
}
