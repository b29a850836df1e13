/*
 * Turns the short data of a house into the facts of a restaurant, with its texts in English and
 * German. One chooser is made per guide and shared by the houses described with it, so their order
 * can affect which sentences they get. Sentences are picked as templates, then joined, and only
 * then filled with the village and three dishes. Details that vary from house to house hang on the
 * hash of its id with a suffix, so a new id can change them.
 */
import { businessContacts } from '../destination/contacts'
import { moved } from '../destination/geo'
import type { Site } from '../destination/siteCalled'
import { addressOf } from '../destination/spots'
import { leastUsed, oneEach } from '../leastUsed'
import { hash } from '../records/hash'
import type { RestaurantFacts } from '../records/restaurant'
import type { Texts } from '../records/texts'
import { textRows } from '../table'
import { fill, joined, pickSome } from '../wording/sentences'
import type { Kind } from './kinds'
import { categoryCalled, tagCalled } from './offers'

/** A house with all that sets it apart; categories and tags by their short words. */
export interface Venue {
  /**
   * A number is put behind a fixed prefix to make the id; a string is the id as it stands.
   */
  number: number | string
  title: Texts
  kind: Kind
  at: Site
  /**
   * Their order counts, since the dishes take turns in it.
   */
  categories: string[]
  tags: string[]
  prices: string[]
}

const menus = textRows(`
On the menu are {first}, {second} and {third}. | Auf der Karte stehen {first}, {second} und {third}.
The house is known for {first} and {second}. | Bekannt ist das Haus für {first} und {second}.
Regulars order {first} or {second}. | Stammgäste bestellen {first} oder {second}.
The kitchen recommends {first} and {second}. | Die Küche empfiehlt {first} und {second}.
Try {first} or {second}. | Probier {first} oder {second}.
Favourites include {first}, {second} and {third}. | Besonders beliebt sind {first}, {second} und {third}.
`)

const drinkLists = textRows(`
The bar serves {first}, {second} and {third}. | Ausgeschenkt werden {first}, {second} und {third}.
Regulars order {first} or {second}. | Stammgäste bestellen {first} oder {second}.
Try {first} or {second}. | Probier {first} oder {second}.
The list includes {first} and {second}. | Auf der Karte findest du {first} und {second}.
`)

const directions = textRows(`
You will find us in {village}, {where}. | Du findest uns in {village}, {where}.
We are in {village}, {where}. | Wir sind in {village}, {where}.
In {village} you will find us {where}. | In {village} findest du uns {where}.
`)
/**
 * For a site without {where}, so no text here may ask for it.
 */
const directionsUphill = textRows(`
From {village} a path leads up to us. | Von {village} führt ein Weg zu uns herauf.
You will find us above {village}. | Du findest uns oberhalb von {village}.
`)

const summary: Texts = [
  'In {village}, {where}: {first}, {second} and {third}',
  'In {village}, {where}: {first}, {second} und {third}',
]
const summaryUphill: Texts = [
  'Above {village}: {first}, {second} and {third}',
  'Oberhalb von {village}: {first}, {second} und {third}',
]

/** Describes one house after the other, so that those of a village rarely share a sentence. */
export function venueGuide() {
  const choose = leastUsed()
  return ({ number, title, kind, at, categories, tags, prices }: Venue): RestaurantFacts => {
    const id = typeof number === 'string' ? number : `imported-content-pool-gastronomie-${number}`
    const chooseHere = (texts: readonly Texts[]) => choose(texts, ...categories, at.village.name)
    // Dishes beyond the third are dropped. The cast checks nothing, so the offers must yield three
    // different ones.
    const [first, second, third] = dishesOf(id, kind, categories) as [Texts, Texts, Texts]
    // One or two sentences are asked of the tags, and the way is left out when its hash divides by
    // four.
    const sentences = [
      chooseHere(kind.openings),
      chooseHere(kind.drinks ? drinkLists : menus),
      ...oneEach(
        tags.map(tag => tagCalled(tag).sentences),
        1 + (hash(`${id}/told`) % 2),
        chooseHere,
      ),
      ...(hash(`${id}/way`) % 4 ? [chooseHere(at.where ? directions : directionsUphill)] : []),
    ]
    const words = { village: at.village.name, where: at.where ?? '', first, second, third }
    // A remainder of 0 moves the position by -70 and one of 140 by 70. Digits at the end of the
    // street are replaced; a street without them stays as it is.
    return {
      id,
      title,
      summary: fill(at.where ? summary : summaryUphill, words),
      description: fill(joined(sentences), words),
      position: moved(at.position, [(hash(`${id}/east`) % 141) - 70, (hash(`${id}/north`) % 141) - 70]),
      ...addressOf(at),
      street: at.street.replace(/\d+$/, String((hash(`${id}/number`) % 60) + 1)),
      ...businessContacts(title[1] || id),
      categories: orNothing(categories.map(word => categoryCalled(word).id)),
      tags: orNothing(tags.map(word => tagCalled(word).id)),
      priceSegment: orNothing(prices),
    }
  }
}

/** "Restaurant" says little, so its dishes count only where no other category tells what is cooked. */
function dishesOf(id: string, kind: Kind, categories: string[]) {
  // Dishes of the kind itself win over those of its categories.
  if (kind.dishes) return pickSome(id, 3, kind.dishes)
  const telling = kind.drinks ? ['bar'] : categories.filter(word => word !== 'restaurant' && word !== 'bar')
  // A house that is nothing but a restaurant has no telling category left and falls back to the
  // general list.
  const lists = (telling.length ? telling : ['restaurant']).map(word =>
    pickSome(id, 3, categoryCalled(word).dishes),
  )
  // The categories take turns, so that a pizzeria with pasta is sure to name a pizza.
  const dishes = [0, 1, 2].flatMap(turn => lists.flatMap(list => list.slice(turn, turn + 1)))
  // Lists a b c and d e f come out as a d b e c f, so the first three draw on both. The Map drops
  // dishes with the same English name; a Set would compare the pairs by identity.
  return [...new Map(dishes.map(dish => [dish[0], dish])).values()]
}

const orNothing = (list: string[]) => (list.length ? list : undefined)
