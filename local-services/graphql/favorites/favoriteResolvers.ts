/*
 * Keeps a list of favorite ids for each signed-in guest. The query and both mutations go through
 * change, which reads the list, applies a function, stores the result and answers with the whole
 * list.
 */
import { type Context, type Resolvers, signedInUserId } from '../Context'

interface Item {
  itemId: string
}

export const favoriteResolvers: Resolvers = {
  Query: {
    favorites: (_source, _args, context) => change(context, ids => ids),
  },
  Mutation: {
    // Adding an id again moves it to the end instead of doubling it: a, b plus a gives b, a.
    favoriteAddFavorite: (_source, { itemId }: Item, context) =>
      change(context, ids => [...ids.filter(id => id !== itemId), itemId]),
    favoriteRemoveFavorite: (_source, { itemId }: Item, context) =>
      change(context, ids => ids.filter(id => id !== itemId)),
  },
}

function change(context: Context, changed: (ids: string[]) => string[]): Item[] {
  const userId = signedInUserId(context)
  const ids = changed(context.data.favorites.of(userId))
  context.data.favorites.set(userId, ids)
  return ids.map(itemId => ({ itemId }))
}
