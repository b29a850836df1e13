/*
 * Turns a short name into the sites where places can stand, and scatters places around a site. The
 * groups are built once, while the module loads, from spots, centres, outskirts and landmarks.
 * sitesNamed picks from them or asks spotAt for a single corner, and positionAround derives a
 * point near such a site from the place's id.
 */
import { moved, type Position } from '../destination/geo'
import { isInLake, lakes, landingAt } from '../destination/lakes'
import { type Landmark, landmarks } from '../destination/landmarks'
import { outskirts } from '../destination/outskirts'
import { centres, type Spot, spotAt, spots } from '../destination/spots'
import { type VillageId, village } from '../destination/villages'
import { hash } from '../records/hash'
import { from } from '../tours/prepositions'
import { joined } from '../wording/sentences'

/** Where a place can stand. Away from the villages the street is empty. */
export interface Site extends Spot {
  landmark?: Landmark
}

const landmarkSites = [...landmarks].map(([id, landmark]): [string, Site] => [
  id,
  {
    landmark,
    village: landmark.village,
    name: [landmark.name, landmark.name],
    street: '',
    position: landmark.position,
    at: [`at ${landmark.name}`, landmark.name],
    where: joined([['not far', 'nicht weit'], from(landmark.name)]),
  },
])

const HIGHEST_PICNIC = 2400
/**
 * An undefined altitude becomes NaN, which fails the comparison, so that landmark is left out, as
 * is one at exactly 2400. The spread copies each site, so a landing place replaces the position
 * here but not in landmarkSites.
 */
const picnicSites = landmarkSites
  .filter(([, { landmark }]) => Number(landmark?.altitude) < HIGHEST_PICNIC)
  .map(([id, site]) => ({ ...site, position: landingAt(id) ?? site.position }))

const towns = spots.filter(spot => ['Talvero', 'Selvarun', 'Punt Marola'].includes(spot.village.name))

/**
 * Repetition is the weight: a spot that passes the towns filter is listed twice in villages, and a
 * third time if it is in talvero. middleOfLake runs while this object is built, so a missing lake
 * stops the module from loading.
 */
const groups: Record<string, Site[]> = {
  // The larger a village, the more often its corners come.
  villages: [...spots, ...towns, ...towns.filter(spot => spot.village === village('talvero'))],
  centres,
  churches: centres.map(
    centre =>
      spots.find(({ village, name }) => village === centre.village && /church/i.test(`${name[0]}`)) ?? centre,
  ),
  shore: [
    spotAt('giavrina', 'Boat jetty'),
    spotAt('arvetta', 'Surf school'),
    spotAt('arvetta', 'Boatyard'),
    spotAt('arvetta', 'Campsite'),
    spotAt('crestavel', 'West end'),
    spotAt('talvero', 'Lakeside promenade'),
  ],
  outskirts,
  everywhere: [...spots, ...outskirts],
  countryside: [...outskirts, ...picnicSites],
  crestavelLake: [{ ...spotAt('crestavel', 'West end'), position: middleOfLake('lej-crestavel') }],
  grounds: [
    { ...spotAt('selvarun', 'Cross-country centre'), name: ['Maruna Marathon', 'Maruna Marathon'] },
    { ...spotAt('mundasch', 'Bike track'), name: ['Bike Days', 'Bike Days'] },
    { ...spotAt('talvero', 'Lakeside promenade'), name: ['Lake Races', 'Lake Races'] },
    { ...spotAt('talvero', 'Funicular'), name: ['Alba Cup', 'Alba Cup'] },
  ],
}

/** A group, one corner ("talvero/Funicular"), or the landmarks whose id begins with the word ("piz"). */
export function sitesNamed(name: string): Site[] {
  const [villageId, corner] = name.split('/')
  if (corner) return [spotAt(villageId as VillageId, corner)]
  // Groups win over landmark ids, and a name that matches neither gives an empty list, not an
  // error.
  return groups[name] ?? landmarkSites.flatMap(([id, site]) => (id.split('-')[0] === name ? [site] : []))
}

/** Somewhere around the site, so that its places don't cover each other on the map; on land if the site is. */
export function positionAround({ position, landmark }: Site, id: string) {
  const reach = landmark ? 30 : 90
  for (let attempt = 0; attempt < 20; attempt++) {
    // With a reach of 90, a remainder of 0 to 180 becomes -90 to 90 metres. The attempt is part of
    // the hashed text so that a retry hashes something new.
    const metres = (axis: string) => (hash(`${id}/${axis}/${attempt}`) % (2 * reach + 1)) - reach
    const candidate = moved(position, [metres('east'), metres('north')])
    if (!isInLake(candidate) || isInLake(position)) return candidate
  }
  // Reached only if the site is on land and all 20 candidates were in a lake.
  return position
}

function middleOfLake(id: string): Position {
  const ends = lakes.get(id)?.ends
  if (!ends) throw new Error(`The valley has no ${id}`)
  return [(ends[0][0] + ends[1][0]) / 2, (ends[0][1] + ends[1][1]) / 2]
}
