import { landmarks } from './landmarks'
import { type Spot, spotAt } from './spots'
import type { VillageId } from './villages'

export type Site = Pick<Spot, 'village' | 'street' | 'position'> & Partial<Pick<Spot, 'where'>>

/** A spot, as in "talvero, Library", or a landmark by its id; up there its name stands for the street. */
export function siteCalled(name: string): Site {
  const [place = '', spot] = name.split(', ')
  if (spot) return spotAt(place as VillageId, spot)
  const landmark = landmarks.get(place)
  if (!landmark) throw new Error(`The valley has no ${place}`)
  return { village: landmark.village, street: landmark.name, position: landmark.position }
}
