/**
 * Helpers for quantities kept as a count per key: adding them up, replaying a change as single
 * steps and writing them out as a label. They hold no state.
 */
type Counts = Record<string, number>

export const sumObjectValues = (counts: Counts) =>
  Object.values(counts).reduce((sum, count) => sum + count, 0)

/** Gets from one set of counts to the other, one step at a time. */
export function compareAndPerformActions(
  before: Counts,
  after: Counts,
  increment: (key: string) => void,
  decrement: (key: string) => void,
) {
  // Only keys of `before` are visited, and one that `after` lacks counts as unchanged: from {
  // adult: 2 }, { adult: 0 } calls `decrement` twice, {} calls nothing.
  for (const [key, count] of Object.entries(before)) {
    const difference = (after[key] ?? count) - count
    const step = difference > 0 ? increment : decrement
    for (let done = 0; done < Math.abs(difference); done++) step(key)
  }
}

/** "2 adults, 1 child" */
export const formatQuantityLabel = (counts: Counts, labels: Record<string, string>) =>
  Object.entries(counts)
    .filter(([, count]) => count > 0)
    .map(([key, count]) => `${count} ${(labels[key] ?? key).toLowerCase()}${count > 1 ? 's' : ''}`)
    .join(', ')
