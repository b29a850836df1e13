/*
 * Answers with all changed records or with none, depending on whether the data changed after the
 * app's last sync.
 */
import type { Resolvers } from '../Context'

export const exploreResolvers: Resolvers = {
  Query: {
    updatedExploreContent: (_source, { lastSyncTimestamp }: { lastSyncTimestamp: string }, { data }) => {
      const { changedAt, changed, deleted } = data.explore
      return changedAt.isAfter(lastSyncTimestamp) ? { items: changed, deleted } : { items: [], deleted: [] }
    },
  },
}
