/*
 * Hands the feed id and the current local time to feedItems, so each request gets the feed of its
 * own moment.
 */
import { localNow } from '../../localTime'
import type { Resolvers } from '../Context'
import { feedItems } from './feeds'

export const feedResolvers: Resolvers = {
  Query: {
    contentFeedGetItems: (_source, { feedId }: { feedId: string }) => feedItems(feedId, localNow()),
  },
}
