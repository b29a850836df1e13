import { landmarks } from '../destination/landmarks'
import type { Venue } from './venue'

/** Up there the name of the place stands for the street. */
export function onTheMountain(landmarkId: string): Venue['at'] {
  const landmark = landmarks.get(landmarkId)
  if (!landmark) throw new Error(`The valley has no ${landmarkId}`)
  return { village: landmark.village, street: landmark.name, position: landmark.position }
}
