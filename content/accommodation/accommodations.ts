import { deal, pick } from '../deal'
import { businessContacts } from '../destination/contacts'
import { moved } from '../destination/geo'
import { addressOf, type Spot, spreadOverSpots } from '../destination/spots'
import { categoryId, tagId } from '../idOf'
import type { PlaceFacts } from '../records/envelope'
import { hash } from '../records/hash'
import { pictureNames } from '../records/pictures'
import type { Texts } from '../records/texts'
import { withGaps } from '../withGaps'
import { fill, joined, pickSome } from '../wording/sentences'
import { features, type HouseStyle, names, styles } from './houses'

const COUNT = 217

/** When somebody is at the desk; a house without such hours is always glad of a call. */
const receptionHours = [
  '7 07:30-21:00; 1-6 07:30-22:00',
  '1-7 07:00-23:00',
  '7 08:00-11:00 16:00-20:00; 1-6 08:00-12:00 15:00-21:00',
  '1 closed; 2-5 08:00-11:30 16:00-21:30; 6-7 08:00-22:00',
  '7 closed; 1-6 07:30-12:00 14:30-20:00',
  '5-6 07:00-01:00; 7 07:00-22:00; 1-4 07:00-23:30',
]

/** The lodging houses of the valley, in every village as many as it has room for. */
export function accommodations(): PlaceFacts[] {
  const ids = houseIds()
  const spots = spreadOverSpots('accommodation', COUNT)
  const chosenStyles = deal(
    'accommodation/style',
    ids,
    styles.map(style => [style.amount, style]),
  )
  const pictures = deal('accommodation/pictures', ids, [
    [9, 0],
    [38, 1],
    [71, 2],
    [62, 3],
    [37, 4],
  ])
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

  const houses = ids.map((id, index): PlaceFacts => {
    const at = spots[index] as Spot
    const style = chosenStyles.get(id) as HouseStyle
    const extras = pickSome(
      id,
      hash(`${id}/extras`) % 8,
      Object.keys(features).filter(
        feature => !style.features.includes(feature) && (feature !== 'Lake view' || at.village.byTheLake),
      ),
    )
    const offered = [...style.features, ...extras]
    const name = houseName(id, index, style, at)
    const [longitude, latitude] = moved(at.position, [
      (hash(`${id}/east`) % 241) - 120,
      (hash(`${id}/north`) % 241) - 120,
    ])
    const position = positions.get(id)
    const [en, de] = description(id, style, at, offered)
    const language = languages.get(id)
    return {
      id,
      title: [name, name],
      description: [
        language === 'both' || language === 'English' ? en : null,
        language === 'both' || language === 'German' ? de : null,
      ],
      position:
        position === 'unknown'
          ? undefined
          : position === 'swapped'
            ? [latitude, longitude]
            : [longitude, latitude],
      pictures: pictureNames(id, pictures.get(id) ?? 0),
      ...addressOf(at),
      street: at.street.replace(/\d+$/, String((hash(`${id}/number`) % 90) + 1)),
      ...contacts(id, name),
      categories: [stars(pick(`${id}/stars`, style.stars)), categoryId(style.category)],
      tags: hash(`${id}/tags`) % 20 ? offered.map(tagId) : undefined,
      openTimes: hash(`${id}/hours`) % 4 ? undefined : { main: pick(id, receptionHours) },
    }
  })
  return withGaps('accommodation', houses, { street: 8, city: 3 })
}

function houseIds() {
  const numbers = new Set<number>()
  for (let house = 0; numbers.size < COUNT; house++) numbers.add(1000 + (hash(`house ${house}`) % 230_000))
  return [...numbers].map(number => `imported-content-pool-hotel-${number}`)
}

/** The first house of a name bears it alone; later ones add their village. */
function houseName(id: string, index: number, style: HouseStyle, { village }: Spot) {
  const name = `${pick(`${id}/title`, style.titles)} ${names[index % names.length]}`
  return index < names.length ? name : `${name} ${village.name}`
}

function description(id: string, style: HouseStyle, { village, where }: Spot, offered: string[]): Texts {
  const [fewest, most] = style.rooms
  const told = pickSome(
    `${id}/told`,
    2,
    offered.filter(feature => features[feature]?.length),
  )
  const sentences = told.map(feature => pick(`${id}/${feature}`, features[feature] ?? []))
  // Every third house also says something about its village.
  const ending = hash(`${id}/ending`) % 3 ? [] : [pick(`${id}/about`, village.about)]
  return fill(joined([pick(`${id}/opening`, style.openings), ...sentences, ...ending]), {
    village: village.name,
    where,
    rooms: String(fewest + (hash(`${id}/rooms`) % (most - fewest + 1))),
  })
}

/** As typed by many hands: some numbers in national form, some web addresses without their scheme. */
function contacts(id: string, name: string) {
  const { phone1, email, website } = businessContacts(name)
  const form = hash(`${id}/contacts`) % 20
  return {
    phone1: form === 0 ? undefined : form < 4 ? phone1.replace('+41 00', '000') : phone1,
    email: form === 1 || form === 2 ? undefined : email,
    website: form === 3 ? undefined : form < 7 ? website.replace('https://', '') : website,
  }
}

function stars(count: number) {
  return categoryId(count ? `${count} stars` : 'Without classification')
}
