/*
 * Makes the facts of the restaurants that have full entries. Each kind of house brings its names,
 * and each name is given a site that suits the kind. The houses are then matched with free record
 * numbers by position, and describe turns each into basic facts, to which pictures, hours,
 * payments and booking are added. Choices are keyed by the house's name, so renaming a house can
 * change its details.
 */
import { pick } from '../deal'
import { slug } from '../destination/contacts'
import { siteCalled } from '../destination/siteCalled'
import { spots } from '../destination/spots'
import recordIds from '../recordIds.json'
import { hash } from '../records/hash'
import { pictureNames } from '../records/pictures'
import type { RestaurantFacts } from '../records/restaurant'
import { list, words } from '../table'
import { pickSome } from '../wording/sentences'
import { type Kind, kinds } from './kinds'
import type { Venue } from './venue'

/**
 * The free numbers of three runs laid end to end. There must be exactly as many as there are names
 * in all kinds.
 */
const numbers = (['restaurants-first', 'restaurants-second', 'restaurants-further'] as const).flatMap(
  run => recordIds[run].free,
)

const largerVillages = ['Talvero', 'Selvarun', 'Punt Marola', 'Crestavel']
const inLargerVillages = spots.filter(({ village }) => largerVillages.includes(village.name))
/**
 * Repeats are intended: under "anywhere" a spot in Talvero is listed three times, one in another
 * larger village twice, and the rest once.
 */
const sites: Record<NonNullable<Kind['stands']> | 'anywhere', Venue['at'][]> = {
  anywhere: [...spots, ...inLargerVillages, ...spots.filter(({ village }) => village.name === 'Talvero')],
  'in the larger villages': inLargerVillages,
  'by the lake': spots.filter(({ village }) => village.byTheLake),
  'on the mountain': [
    'plaun-alba',
    'plaun-fura',
    'muot-sarnura',
    'plaun-curtins',
    'corn-fura',
    'ospizi-lischna',
  ].map(siteCalled),
}

/**
 * One whole row is picked for a house, so means of payment are never mixed across rows.
 */
const payments = [
  ['DEBITCARD', 'CREDITCARD', 'CASH'],
  ['CREDITCARD', 'CASH'],
  ['CREDITCARD', 'CASH', 'LOYALTYPOINTS'],
  ['DEBITCARD', 'CASH'],
]

/** The houses that keep their entry up to date: they have weekly hours, prices and means of payment. */
export function keptRestaurants(describe: (venue: Venue) => RestaurantFacts): RestaurantFacts[] {
  const houses = Object.entries<Kind>(kinds).flatMap(([kindName, kind]) => {
    const places = pickSome(kindName, Number.POSITIVE_INFINITY, sites[kind.stands ?? 'anywhere'])
    const names = list(kind.names)
    // Starts over when a kind has more names than places: with three places the fourth name, index
    // 3, gets the first place again.
    return names.map((name, index) => ({ name, kind, at: places[index % places.length] as Venue['at'] }))
  })
  // Stops before any house is described, since otherwise some houses would have no number or some
  // numbers no house.
  if (houses.length !== numbers.length) throw new Error(`${houses.length} names for ${numbers.length} houses`)

  return pickSome('restaurants', houses.length, houses).map(({ name, kind, at }, index) => {
    // The remainder of 3 plus 1 gives one to three extra tags, set before the tags that the kind
    // always has.
    const facts = describe({
      number: numbers[index] as number,
      title: [name, name],
      kind,
      at,
      categories: words(pick(`${name}/categories`, kind.categories)),
      tags: [...pickSome(name, 1 + (hash(`${name}/tags`) % 3), words(kind.extras)), ...words(kind.tags)],
      prices: words(pick(`${name}/prices`, kind.prices)),
    })
    // These members come after the spread and so replace what describe returned under the same
    // names. Pictures number one to four. A booking id needs a kind that takes bookings and a hash
    // divisible by 7.
    return {
      ...facts,
      pictures: pictureNames(facts.id, 1 + (hash(`${name}/pictures`) % 4)),
      openTimes: { main: pick(`${name}/hours`, kind.hours) },
      paymentOptions: pick(`${name}/payments`, payments),
      bookingId: kind.takesBookings && hash(`${name}/booking`) % 7 === 0 ? slug(name) : undefined,
    }
  })
}
