/*
 * Translates what happens on the explore screens into events of AvoKavu. Screens with a fixed page
 * get a ready function from pageView, while searches and opened records are first matched to a
 * page id and report nothing when none fits. Changes of favourites also need a signed-in user,
 * read from the profile store at the moment of the call. Impressions and clicks of news feed cards
 * go straight to the engagement service, beside the plan.
 */
import { neverFailing } from 'common/base/neverFailing'
import { profileStores } from 'common/features/profile/profileStores'
import { engagement } from 'common/platform/services/engagement'
import { AvoKavu } from './AvoKavu'
import { pageView } from './pageView'
import { ButtonId, PageCategory, PageId } from './planValues'

interface ExploreRecord {
  id: string
  contentType: string
  primaryCategory?: { id: string }
}

interface SearchProps {
  contentType?: string
  tourType?: string
}

const { EXPLORE, RESTAURANTS, WEBCAMS } = PageCategory

export const trackExploreLandingView = pageView(PageId.EXPLORE_LANDING, EXPLORE)
export const trackTransportScreenViewed = pageView(PageId.TRANSPORT, EXPLORE)
export const trackFavoritesPageView = pageView(PageId.EXPLORE_FAVORITES, EXPLORE)
export const trackExploreMapScreenView = pageView(PageId.EXPLORE_MAP, EXPLORE)

/**
 * Counts under WEBCAMS, unlike the other single-record pages here, which use EXPLORE.
 */
export const trackWeatherScreenViewed = (stationId: string) =>
  AvoKavu.pageViewed({ pageId: PageId.WEATHER_STATION, pageCategory: WEBCAMS, cmsId: stationId })

export const trackStaticContentPageDetailScreenView = (infoPageId: string) =>
  AvoKavu.pageViewed({ pageId: PageId.STATIC_CONTENT_PAGE_DETAIL, pageCategory: EXPLORE, cmsId: infoPageId })

export const trackSOSCall = () => AvoKavu.buttonClicked({ buttonId: ButtonId.SOS_INITIAL_CALL })

export const trackTransportConnectionSearched = (fromDestination: string, toDestination: string) =>
  AvoKavu.transportSearched({ fromDestination, toDestination })

/** Only searches that editors know count as a page of their own. */
export function trackEventsForSearchProps(searchProps: SearchProps | null | undefined, searchTerm: string) {
  // Without searchProps there is no page, even if the search term alone would match one.
  const page = searchProps && getListPage(searchProps, searchTerm)
  if (page) AvoKavu.pageViewed(page)
}

/**
 * The first match wins, so the order matters. The search term comes before the filters:
 * "Unterkunft" with contentType 'poi' gives ACCOMMODATION_LIST, not POI_LIST.
 */
function getListPage({ contentType, tourType }: SearchProps, searchTerm: string) {
  if (['accommodation', 'unterkunft'].includes(searchTerm.toLowerCase())) {
    return { pageId: PageId.ACCOMMODATION_LIST, pageCategory: EXPLORE }
  }
  if (contentType === 'webcam') return { pageId: PageId.WEBCAMS_ALL, pageCategory: WEBCAMS }
  if (contentType === 'event') return { pageId: PageId.EVENT_LIST, pageCategory: EXPLORE }
  if (contentType === 'restaurant') return { pageId: PageId.RESTAURANT_LIST, pageCategory: RESTAURANTS }
  // Either condition is enough, so contentType 'tour' ends here whatever the tourType is.
  if (tourType === 'bike-tour' || contentType === 'tour') {
    return { pageId: PageId.TOUR_LIST, pageCategory: EXPLORE }
  }
  if (tourType === 'bike-trail') return { pageId: PageId.TRAIL_LIST, pageCategory: EXPLORE }
  if (contentType === 'poi') return { pageId: PageId.POI_LIST, pageCategory: EXPLORE }
  return undefined
}

/** Restaurants count twice when they are opened from a card: here, and with their id on the detail screen. */
export function trackEventsForExploreDetailView({ contentType }: ExploreRecord) {
  if (contentType !== 'restaurant') return
  AvoKavu.pageViewed({ pageId: PageId.RESTAURANT_DETAIL, pageCategory: EXPLORE })
}

export function trackExploreDetailScreen(record: ExploreRecord) {
  const pageId = getDetailPageId(record)
  if (pageId) AvoKavu.pageViewed({ pageId, pageCategory: EXPLORE, cmsId: record.id })
}

/**
 * A record without a primary category gets the general page of its kind. A tour in 'hike-trail'
 * gives TRAIL_DETAIL, a tour without a category TOUR_DETAIL. An unknown contentType gives
 * undefined, and the caller then reports nothing.
 */
function getDetailPageId({ contentType, primaryCategory }: ExploreRecord) {
  const categoryId = primaryCategory?.id ?? ''
  switch (contentType) {
    case 'restaurant':
      return PageId.RESTAURANT_DETAIL
    case 'event':
      return PageId.EVENT_DETAIL
    case 'poi':
      return categoryId === 'accommodation' ? PageId.ACCOMODATION_DETAIL : PageId.POI_DETAIL
    case 'tour':
      return ['bike-tour', 'bike-trail', 'hike-trail'].includes(categoryId)
        ? PageId.TRAIL_DETAIL
        : PageId.TOUR_DETAIL
    case 'info-button-content':
      return PageId.INFO_BUTTON_DETAIL
    default:
      return undefined
  }
}

/** The list is that of all favourites after the change. */
export function trackFavoriteAdded(itemId: string, favoriteIds: string[]) {
  // Guests without a user id are not reported. The id travels with the event as userId_, which
  // logAvoEvent takes out before it forwards the rest.
  const { userId } = profileStores.profileStore
  if (userId) AvoKavu.favoriteAdded({ cmsId: itemId, myExploreFavorites: favoriteIds, userId_: userId })
}

/**
 * The list must already lack itemId: after removing B from A, B and C it is A and C.
 */
export function trackFavoriteRemoved(itemId: string, favoriteIds: string[]) {
  const { userId } = profileStores.profileStore
  if (userId) AvoKavu.favoriteRemoved({ cmsId: itemId, myExploreFavorites: favoriteIds, userId_: userId })
}

/**
 * Does not pass through the plan, so it needs its own neverFailing, and the setting behind
 * whenEnabled does not apply here.
 */
export const trackNewsFeedCardImpression = neverFailing((cardId: string) =>
  engagement.logFeedCardImpression(cardId),
)

const logFeedCardClick = neverFailing((cardId: string) => engagement.logFeedCardClick(cardId))

/**
 * The engagement service hears of clicks in any feed, the plan only of those in the feed
 * 'explore'.
 */
export function trackNewsFeedCardClicked(feedId: string, cardId: string, carouselCardId?: string) {
  logFeedCardClick(cardId)
  if (feedId === 'explore') AvoKavu.newsFeedCardClicked({ cardId, carouselCardId })
}
