import type { TripParams } from '../service/publicTransport'
import type { AnimatedBlock, Tile } from './highlightBlocks'

export const COLUMNS = 3
export const ROWS = 4
/** More blocks than these leave no row for the word on the guest's location. */
export const BLOCKS_ABOVE_STATUS = COLUMNS * (ROWS - 1)

export interface Point {
  x: number
  y: number
}

export interface Grid {
  blocks: AnimatedBlock[]
  blockWidth: number
  blockHeight: number
}

/** The tile under a point of the board. The lower half of a pair that has only one station holds none. */
export function determineBlock({ blocks, blockWidth, blockHeight }: Grid, { x, y }: Point): Tile | undefined {
  const column = Math.floor(x / blockWidth)
  const row = Math.floor(y / blockHeight)
  if (!(column >= 0 && column < COLUMNS && row >= 0 && row < ROWS)) return undefined
  const block = blocks[row * COLUMNS + column]
  if (block?.size !== 'HALF') return block
  return block.children?.[y - row * blockHeight < blockHeight / 2 ? 0 : 1]
}

/** None unless the drag joins two different stations. */
export function getRouteParams(start?: Tile, end?: Tile): TripParams | undefined {
  if (!start || !end || start.id === end.id) return undefined
  return {
    departureId: start.id,
    departureName: start.name ?? '',
    arrivalId: end.id,
    arrivalName: end.name ?? '',
  }
}
