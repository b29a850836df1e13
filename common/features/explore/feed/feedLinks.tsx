import { WebViewModal } from 'common/components/modals/WebViewModal'
import { useBoolean } from 'common/core/hooks/state'
import { isWebUrl, navigateToUrl } from 'common/core/navigation/NavigationService'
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

/** The press on a full-width item, and the web page that it may open inside the app. */
export function useFullWidthLink({
  item: { id, url, showWebsiteInModal },
  feedId,
}: FeedItemProps<'FullWidthCta'>) {
  const [isPageShown, showPage, hidePage] = useBoolean(false)
  const opensInApp = !!showWebsiteInModal && isWebUrl(url ?? '')
  return {
    onPress() {
      trackNewsFeedCardClicked(feedId, id)
      if (opensInApp) showPage()
      else if (url) navigateToUrl(url)
    },
    webPage: opensInApp && <WebViewModal url={url} isVisible={isPageShown} onClose={hidePage} />,
  }
}
