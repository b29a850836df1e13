/*
 * Finds a record by its id, or undefined if none matches, and narrows lists to the signed-in
 * user's records.
 */
import { type Context, signedInUserId } from './Context'

export const byId = <Item extends { id: string }>(items: Item[], id: string) =>
  items.find(item => item.id === id)

/** Those of the signed-in guest. */
export function own<Item extends { userId: string | null }>(items: Item[], context: Context) {
  const userId = signedInUserId(context)
  return items.filter(item => item.userId === userId)
}
