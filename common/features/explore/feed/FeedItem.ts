import type { ContentGetFeedQuery } from 'common/backend/operations.generated'

export type FeedItem = NonNullable<ContentGetFeedQuery['items']>[number]

type FeedItemKind = FeedItem['__typename'] extends `ContentFeedItem${infer Kind}` ? Kind : never

export type FeedItemOf<Kind extends FeedItemKind> = Extract<
  FeedItem,
  { __typename: `ContentFeedItem${Kind}` }
>

/** What every drawing of an item gets; presses are reported under the feed's id. */
export interface FeedItemProps<Kind extends FeedItemKind> {
  item: FeedItemOf<Kind>
  feedId: string
}
