import { useContentGetFeedQuery } from 'common/backend/operationHooks.generated'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Block, ContentDivider } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { trackNewsFeedCardImpression } from 'common/features/analytics/exploreTracking'
import { useLoginStateChangeHook } from 'common/features/login/session/userLogged'
import { t } from 'i18next'
import { type ReactNode, useEffect } from 'react'
import type { ExploreFeatureConfig } from '../BaseExploreFeatureConfig'
import {
  ContentFeedItemDividerCtaComponent,
  ContentFeedItemFullWidthCtaComponent,
  ContentFeedItemLargeCarouselComponent,
  ContentFeedItemSmallCarouselComponent,
  ContentFeedItemTwoByTwoComponent,
} from './defaultFeedItems'
import type { FeedItem } from './FeedItem'
import { NFCComponentListPlaceholder } from './NFCComponentListPlaceholder'
import { NFCListLoadingWrapper } from './NFCListLoadingWrapper'

/** What editors have put together under an id; it stands inside the scroll view of a screen. */
export function ContentFeed({ feedId }: { feedId: string }) {
  const { exploreConfig } = useGlobalContext()
  const { items, loading, refetch } = useFeed(feedId)
  const takesDivider = (item?: FeedItem) => !!item && exploreConfig.feedItemNeedsContentDivider(item.type)
  return (
    <NFCListLoadingWrapper
      cards={items}
      placeholder={() => {
        if (loading) return <NFCComponentListPlaceholder />
        // Editors may have taken everything out.
        if (items !== NO_ITEMS) return null
        return (
          <RetryNotice text={t('Feed - Not loaded', 'The news could not be loaded.')} onRetry={refetch} />
        )
      }}
    >
      {items.map((item, position) => (
        <ContentFeedItemComponent
          // Of a kind that the app does not know yet, not even the id arrives.
          key={item.id ?? position}
          item={item}
          feedId={feedId}
          contentDivider={takesDivider(item) && takesDivider(items[position + 1])}
        />
      ))}
    </NFCListLoadingWrapper>
  )
}

const NO_ITEMS: FeedItem[] = []

/** With the items of the last answer; every answer counts as seen. */
function useFeed(feedId: string) {
  const { data, loading, refetch } = useContentGetFeedQuery({
    variables: { feedId },
    // An answer that equals the last one changes nothing but the status.
    notifyOnNetworkStatusChange: true,
  })
  useLoginStateChangeHook(() => {
    // What the guest sees stays until the next try.
    refetch().catch(() => {})
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: only an answer brings other data, and the known ones are none
  useEffect(() => {
    if (loading) return
    for (const { id } of data?.items ?? []) if (id) trackNewsFeedCardImpression(id)
  }, [data])
  return { items: data?.items ?? NO_ITEMS, loading, refetch: () => refetch() }
}

interface ContentFeedItemComponentProps {
  item: FeedItem
  feedId: string
  /** A divider follows in place of a gap. */
  contentDivider: boolean
}

function ContentFeedItemComponent({ item, feedId, contentDivider }: ContentFeedItemComponentProps) {
  const drawing = drawItem(item, feedId, useGlobalContext().exploreConfig)
  if (!drawing) return null
  return (
    <>
      {drawing}
      {contentDivider ? <ContentDivider /> : <Block marginBottom="semi" />}
    </>
  )
}

function drawItem(item: FeedItem, feedId: string, config: ExploreFeatureConfig): ReactNode {
  switch (item.__typename) {
    case 'ContentFeedItemDividerCta':
      return (
        config.renderFeedDividerComponent?.(item, feedId) ?? (
          <ContentFeedItemDividerCtaComponent item={item} feedId={feedId} />
        )
      )
    case 'ContentFeedItemFullWidthCta':
      return (
        config.renderFeedFullWidthCTAComponent?.(item, feedId) ?? (
          <ContentFeedItemFullWidthCtaComponent item={item} feedId={feedId} />
        )
      )
    case 'ContentFeedItemLargeCarousel':
      return (
        config.renderFeedLargeCarouselComponent?.(item, feedId) ?? (
          <ContentFeedItemLargeCarouselComponent item={item} feedId={feedId} />
        )
      )
    case 'ContentFeedItemSmallCarousel':
      return (
        config.renderFeedSmallCarouselComponent?.(item, feedId) ?? (
          <ContentFeedItemSmallCarouselComponent item={item} feedId={feedId} />
        )
      )
    case 'ContentFeedItemTwoByTwo':
      return (
        config.renderFeedTwoByTwoComponent?.(item, feedId) ?? (
          <ContentFeedItemTwoByTwoComponent item={item} feedId={feedId} />
        )
      )
    case 'ContentFeedItemLoginCta':
      return config.renderExploreLoginNFC?.()
    default:
      return null
  }
}
