import { isWebUrl, navigateToUrl } from 'common/core/navigation/NavigationService'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import { trackNewsFeedCardClicked } from 'common/features/analytics/exploreTracking'
import type { FeedItemProps } from './FeedItem'

interface FeedLink {
  url: string | null
  carouselCardId?: string | null
}

/** A press counts for the item, also when editors have given its card no link. */
export function openFeedLink(feedId: string, itemId: string, { url, carouselCardId }: FeedLink) {
  if (url) navigateToUrl(url)
  trackNewsFeedCardClicked(feedId, itemId, carouselCardId || undefined)
}

/** Editors choose whether a full-width item leaves the app for its web page. */
export function openFullWidthLink({
  item: { id, url, showWebsiteInModal },
  feedId,
}: FeedItemProps<'FullWidthCta'>) {
  trackNewsFeedCardClicked(feedId, id)
  if (!url) return
  if (showWebsiteInModal && isWebUrl(url)) openWebsite(url)
  else navigateToUrl(url)
}
