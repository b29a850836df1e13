/*
 * Makes up the lodging houses of the valley from a table of how many houses of each style stand in
 * each village. The counts are dealt out to generated ids, and so are pictures, languages and
 * states of the position. Each house then gets its corner, name, description and contacts. Most
 * choices hang on a hash of the id, but corners, names and sentences come from helpers that
 * remember what they gave before, so the order of the houses matters.
 */
import { deal, pick } from '../deal'
import { businessContacts } from '../destination/contacts'
import { moved } from '../destination/geo'
import { addressOf, type Spot, spots } from '../destination/spots'
import { type Village, type VillageId, village } from '../destination/villages'
import { categoryId, tagId } from '../idOf'
import { leastUsed, oneEach } from '../leastUsed'
import type { PlaceFacts } from '../records/envelope'
import { hash } from '../records/hash'
import { ALL_DAY } from '../records/openTimes'
import { pictureNames } from '../records/pictures'
import type { Texts } from '../records/texts'
import { table, textRows } from '../table'
import { withGaps } from '../withGaps'
import { fill, joined, pickSome } from '../wording/sentences'
import { extras, features, type HouseStyle, names, styles } from './houses'

// How many houses of each style a village has room for.
const [heads = [], ...rows] = table(`
            | village | grand | garni | mountain | design | sport | spa | inn | hostel
giavrina    | 6       | 1     | 4     | 2        | 2      | 1     | 1   | 1   | 0
arvetta     | 6       | 0     | 5     | 2        | 2      | 1     | 0   | 1   | 1
crestavel   | 6       | 1     | 6     | 2        | 2      | 3     | 1   | 1   | 0
talvero     | 15      | 8     | 13    | 3        | 8      | 3     | 5   | 1   | 2
mundasch    | 5       | 0     | 5     | 2        | 1      | 1     | 1   | 1   | 0
selvarun    | 7       | 1     | 6     | 3        | 2      | 4     | 1   | 1   | 1
punt-marola | 8       | 1     | 7     | 2        | 2      | 2     | 2   | 1   | 1
vezzalia    | 2       | 0     | 2     | 1        | 0      | 0     | 0   | 2   | 0
arduena     | 2       | 0     | 3     | 1        | 0      | 0     | 0   | 2   | 0
tschanova   | 1       | 0     | 2     | 0        | 0      | 0     | 0   | 1   | 0
fuornera    | 3       | 0     | 3     | 1        | 0      | 2     | 0   | 1   | 1
plan-suler  | 0       | 0     | 1     | 1        | 0      | 0     | 0   | 1   | 0
`)

/**
 * Turns each cell into a count with its village and style. The first head stands above the village
 * names, so counts are shifted by one: column 0 belongs to `heads[1]`. The 6 under 'village' for
 * giavrina becomes six houses of that style there. The casts keep the compiler from noticing a
 * misspelt head, which would give an undefined style.
 */
const amounts = rows.flatMap(([villageId, ...counts]) =>
  counts.map((count, column): [number, { village: Village; style: HouseStyle }] => [
    Number(count),
    { village: village(villageId as VillageId), style: styles[heads[column + 1] as keyof typeof styles] },
  ]),
)

/**
 * Guests come and go at any hour, so a house is open all day, and a comment says when somebody is at the desk. One
 * without such a comment is always glad of a call.
 */
const ROUND_THE_CLOCK = `7 ${ALL_DAY}; 1-6 ${ALL_DAY}`
/**
 * English on the left, German on the right. `pick` takes one row for each house that has opening
 * times.
 */
const receptionHours = textRows(`
Reception daily from 7 am to 11 pm | Réception täglich von 7 bis 23 Uhr
Reception daily from 7.30 am to 10 pm | Réception täglich von 7.30 bis 22 Uhr
Reception daily from 8 am to noon and 3 to 9 pm | Réception täglich von 8 bis 12 und 15 bis 21 Uhr
Reception Monday to Saturday from 7.30 am to 8 pm; on Sundays please phone | Réception Montag bis Samstag von 7.30 bis 20 Uhr; am Sonntag bitte anrufen
Reception daily from 8 am to 9 pm; if you arrive later, the key is in the safe by the door | Réception täglich von 8 bis 21 Uhr; für später liegt der Schlüssel im Safe bei der Tür
Reception open day and night | Réception Tag und Nacht besetzt
`)

/** The lodging houses of the valley. */
export function accommodations(): PlaceFacts[] {
  // The table's counts add up to 217, so that many ids are made.
  const ids = houseIds(amounts.reduce((sum, [count]) => sum + count, 0))
  const houses = deal('accommodation/houses', ids, amounts)
  // Pairs of how many houses and how many pictures. The amounts add up to 217 here, in the
  // languages and in the positions. A change to the village table has to be carried over to all
  // three.
  const pictures = deal('accommodation/pictures', ids, [
    [9, 0],
    [38, 1],
    [71, 2],
    [62, 3],
    [37, 4],
  ])
  // Says which descriptions are kept: 'German' leaves the English one null, and 'none' leaves both
  // null.
  const languages = deal('accommodation/languages', ids, [
    [183, 'both'],
    [27, 'German'],
    [3, 'English'],
    [4, 'none'],
  ])
  const positions = deal('accommodation/position', ids, [
    [211, 'known'],
    [5, 'unknown'],
    // Somebody once typed it the wrong way round.
    [1, 'swapped'],
  ])
  // These three keep state between calls, so they are made afresh for each run of `accommodations`
  // and then shared by all its houses.
  const nextSpot = inTurn()
  const nextName = houseNames()
  const describe = houseGuide()

  // Goes through the ids in order. A house added or removed early on can shift the corners, names
  // and sentences of those after it, while what is drawn from a hash of the id stays.
  const facts = ids.map((id): PlaceFacts => {
    const { village, style } = houses.get(id) as { village: Village; style: HouseStyle }
    const at = nextSpot(village)
    const offered = offeredBy(id, village, style)
    const name = `${pick(`${id}/title`, style.titles)} ${nextName(village)}`
    // The remainder of 201 runs from 0 to 200, so each shift lies between -100 and 100. Separate
    // keys for east and north make the two independent. This spreads out houses that share a
    // corner, since a village may have more houses than corners.
    const [longitude, latitude] = moved(at.position, [
      (hash(`${id}/east`) % 201) - 100,
      (hash(`${id}/north`) % 201) - 100,
    ])
    const position = positions.get(id)
    // Called even for a house whose texts are then dropped, so its sentences count as used all the
    // same.
    const [en, de] = describe(id, at, style, offered)
    const language = languages.get(id)
    // Spreading false adds nothing, so a house with an unknown position has no such key at all.
    // Tags are missing when the remainder of 20 is 0, about one house in twenty, and only about
    // one in four has opening times. The new street number lies between 1 and 40 and replaces
    // digits at the end of the street; a street without them stays as it is.
    return {
      id,
      title: [name, name],
      description: [
        language === 'both' || language === 'English' ? en : null,
        language === 'both' || language === 'German' ? de : null,
      ],
      ...(position !== 'unknown' && {
        position: position === 'swapped' ? [latitude, longitude] : [longitude, latitude],
      }),
      pictures: pictureNames(id, pictures.get(id) ?? 0),
      ...addressOf(at),
      street: at.street.replace(/\d+$/, String((hash(`${id}/number`) % 40) + 1)),
      ...contacts(id, name),
      categories: [stars(pick(`${id}/stars`, style.stars)), categoryId(style.category)],
      tags: hash(`${id}/tags`) % 20 ? offered.map(tagId) : undefined,
      openTimes:
        hash(`${id}/hours`) % 4 ? undefined : { main: ROUND_THE_CLOCK, comment: pick(id, receptionHours) },
    }
  })
  return withGaps('accommodation', facts, { street: 8, city: 3 })
}

/**
 * The numbers lie between 1000 and 230999. The loop runs until the set is large enough rather than
 * a fixed number of times, because a number drawn twice is kept only once. The set keeps the order
 * of insertion, so a larger count adds ids at the end and leaves the earlier ones alone.
 */
function houseIds(count: number) {
  const numbers = new Set<number>()
  for (let house = 0; numbers.size < count; house++) numbers.add(1000 + (hash(`house ${house}`) % 230_000))
  return [...numbers].map(number => `imported-content-pool-hotel-${number}`)
}

/** The corners of each village, one after the other. */
function inTurn() {
  const turns = new Map<Village, number>()
  // Starts again at the first corner when all have been used: with three corners, the fourth house
  // gets turn 3 % 3 = 0. A village needs at least one spot, or the result is undefined despite the
  // cast.
  return (village: Village) => {
    const corners = spots.filter(spot => spot.village === village)
    const turn = turns.get(village) ?? 0
    turns.set(village, turn + 1)
    return corners[turn % corners.length] as Spot
  }
}

/** The first house of a name bears it alone; later ones add their village. */
function houseNames() {
  const free: string[] = []
  const taken = new Set<string>()
  return ({ name: villageName, byTheLake, byBus }: Village) => {
    // Names with See or Lago are kept for villages by the lake, and Bahnhof is not given to a
    // village marked `byBus`.
    const suits = (name: string) => (byTheLake || !/See|Lago/.test(name)) && (!byBus || name !== 'Bahnhof')
    // Refills only when no remaining name suits this village. What others could still use stays in
    // front, so a name left over from the first round goes out before its second copy.
    if (!free.some(suits)) free.push(...names)
    const [name = ''] = free.splice(free.findIndex(suits), 1)
    // Checked before the name is noted, so its first bearer stays plain. The second Adler, in a
    // village called Arduena, would become "Adler Arduena". A third one in that same village would
    // get the very same name again.
    const isTaken = taken.has(name)
    taken.add(name)
    return isTaken ? `${name} ${villageName}` : name
  }
}

function offeredBy(id: string, { byTheLake }: Village, style: HouseStyle) {
  // What the style already brings is left out, so no feature is offered twice. The comparison is
  // by exact text.
  const possible = extras.filter(
    feature => !style.features.includes(feature) && (feature !== 'Lake view' || byTheLake),
  )
  // Adds 1 to 9 extras behind the features of the style.
  return [...style.features, ...pickSome(id, 1 + (hash(`${id}/extras`) % 9), possible)]
}

/** Describes one house after the other, so that neighbours rarely share a sentence. */
function houseGuide() {
  const choose = leastUsed()
  return (id: string, { village, where }: Spot, style: HouseStyle, offered: string[]): Texts => {
    // All sentences of a house go through the same chooser, with its category and village, so its
    // count of what was used covers openings, features and village texts together.
    const chooseHere = (texts: readonly Texts[]) => choose(texts, style.category, village.name)
    const [fewest, most] = style.rooms
    const [oldest, newest] = style.built
    // The opening comes first, then sentences on one to three features. Features without any text
    // give an empty list. The remainder of 4 is 0 for about a quarter of the houses, and those get
    // the closing sentence.
    const sentences = [
      chooseHere(style.openings),
      ...oneEach(
        offered.map(feature => features[feature] ?? []),
        1 + (hash(`${id}/told`) % 3),
        chooseHere,
      ),
      // Every fourth house also says something about its village.
      ...(hash(`${id}/ending`) % 4 ? [] : [chooseHere(village.about)]),
    ]
    // Adding 1 to the span makes the upper bound reachable: with 14 to 38 rooms the remainder of
    // 25 runs from 0 to 24. The values are filled in after joining, so a number that occurs in two
    // sentences is the same in both.
    return fill(joined(sentences), {
      village: village.name,
      where,
      rooms: String(fewest + (hash(`${id}/rooms`) % (most - fewest + 1))),
      year: String(oldest + (hash(`${id}/year`) % (newest - oldest + 1))),
    })
  }
}

/** As typed by many hands: some numbers in national form, some web addresses without their scheme. */
function contacts(id: string, name: string) {
  const { phone1, email, website } = businessContacts(name)
  // One number from 0 to 19 decides all three, so a house lacks at most one of them: the phone at
  // 0, the email at 1 and 2, the website at 3. Phones take the national form from 1 to 3, and
  // websites lose their scheme below 7. At 5, for example, the phone is in full, the email is
  // there and the website has no scheme.
  const form = hash(`${id}/contacts`) % 20
  return {
    phone1: form === 0 ? undefined : form < 4 ? phone1.replace('+41 00', '000') : phone1,
    email: form === 1 || form === 2 ? undefined : email,
    website: form === 3 ? undefined : form < 7 ? website.replace('https://', '') : website,
  }
}

/**
 * 0 is falsy and stands for a house without classification; 3 gives '3 stars'.
 */
function stars(count: number) {
  return categoryId(count ? `${count} stars` : 'Without classification')
}
