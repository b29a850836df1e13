/*
 * Turns plain station data into the blocks of the board: nearby stations are first arranged as
 * pairs around "My location", then every block and half gets an animated opacity of its own.
 */
import { Animated } from 'react-native'
import type { PublicTransportStation } from '../service/publicTransport'
import type { TransportHighlightStation } from './TransportHighlightStation'

/** What a finger can pick: a whole block or a half of one. */
export interface Tile extends Pick<TransportHighlightStation, 'id' | 'name' | 'image'> {
  opacity: Animated.Value
}

export interface AnimatedBlock extends Tile, Omit<TransportHighlightStation, 'children'> {
  children?: Tile[]
}

const contentType = 'public-transport'

/** The nearest station stands twice: by its name, and behind the guest's own picture. */
export function publicTransportStationsToHighlightStations(
  stations: PublicTransportStation[],
  avatar?: string,
): TransportHighlightStation[] {
  const [nearest] = stations
  if (!nearest) return []
  const pairFrom = (start: number): TransportHighlightStation => ({
    type: 'CUSTOM_LOCATION',
    size: 'HALF',
    contentType,
    children: stations.slice(start, start + 2).map(({ id, name }) => ({ id, name, contentType })),
  })
  // Stations A to E give A over B, "My location" as A, and C over D; E is left out. With two or
  // fewer the second pair would be empty, so it is omitted.
  return [
    pairFrom(0),
    { type: 'AVATAR', size: 'FULL', contentType, id: nearest.id, name: nearest.name, image: avatar },
    ...(stations.length > 2 ? [pairFrom(2)] : []),
  ]
}

const animated = <Station>(station: Station) => ({ ...station, opacity: new Animated.Value(1) })

/**
 * A full block loses its children altogether: BoardDrag takes a block itself as the tile only
 * where children is undefined, and an empty list would leave it undimmed.
 */
export const stationsToAnimatedBlocks = (blocks: TransportHighlightStation[]): AnimatedBlock[] =>
  blocks.map(({ children = [], ...block }) =>
    animated(block.size === 'HALF' ? { ...block, children: children.map(animated) } : block),
  )
