/*
 * Looks up the two places to park in a village by the English names of its spots, so a spot
 * renamed there must be renamed here too.
 */
import { spotAt } from './spots'
import { type Village, type VillageId, village, villageIds } from './villages'

/** The corner of each village for an hour, and the one for a whole day. */
const carParks: Record<VillageId, [short: string, long: string]> = {
  giavrina: ['Carriage stand', 'Car park'],
  arvetta: ['Surf school', 'Campsite'],
  crestavel: ['Riding school', 'Cable car'],
  talvero: ['Railway station', 'Sports centre'],
  mundasch: ['Ice rink', 'Station'],
  selvarun: ['Gorge', 'Cross-country centre'],
  'punt-marola': ['Clinic', 'Trade quarter'],
  vezzalia: ['Station', 'Sports field'],
  arduena: ['Station', 'Village hall'],
  tschanova: ['Station road', 'Open-air pool'],
  fuornera: ['Station', 'Chairlift'],
  'plan-suler': ['Station', 'Reserve'],
}

export function carParksOf(place: Village) {
  // Compares by identity: the place must be the very object that village() returns. A copy would
  // match no id, and the lookup below would throw.
  const id = villageIds.find(id => village(id) === place) as VillageId
  const [short, long] = carParks[id].map(name => spotAt(id, name))
  return { short, long } as { short: ReturnType<typeof spotAt>; long: ReturnType<typeof spotAt> }
}
