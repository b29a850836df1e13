/*
 * Queues tracked events for the local services; it needs no key, so it is never off.
 */
import { createEventQueue } from './localEvents'
import type { ProductAnalytics } from './productAnalytics'

export function createProductAnalytics(): ProductAnalytics {
  const queue = createEventQueue('product-analytics')
  return { track: (event, properties) => queue.add({ event, properties }) }
}
