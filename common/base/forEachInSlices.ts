import { nextTurn } from './nextTurn'

/** Milliseconds; half a frame leaves room to draw. */
const SLICE = 8

/**
 * Goes through a long list in short slices, between which the app answers touches and draws. Stops early when
 * the signal says that nobody waits any more.
 */
export async function forEachInSlices<Item>(
  items: Iterable<Item>,
  visit: (item: Item) => void,
  signal?: AbortSignal,
) {
  let sliceEnd = Date.now() + SLICE
  for (const item of items) {
    if (Date.now() >= sliceEnd) {
      await nextTurn()
      if (signal?.aborted) return
      sliceEnd = Date.now() + SLICE
    }
    visit(item)
  }
}
