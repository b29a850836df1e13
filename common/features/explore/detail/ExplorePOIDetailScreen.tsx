/*
 * Shows a single explore record, found in the content store by the id of the route. The outer
 * component only does the lookup; the inner one holds the hooks, the favorite button and the way
 * back. The kind of record decides what is drawn: tours have a top and sections of their own,
 * stations get a timetable board, and the others share the general sections.
 */
import { readableTitle } from 'common/base/texts'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ParallaxHeaderScreen } from 'common/components/ParallaxHeaderScreen/ParallaxHeaderScreen'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce, useIsContentReady } from 'common/core/hooks/effects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackExploreDetailScreen } from 'common/features/analytics/exploreTracking'
import { ExplorePublicTransportStationBoard } from 'common/features/transport-timetable/stationBoard/ExplorePublicTransportStationBoard'
import { borderButtonHeaderHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { useToggleFavorite } from '../favorites/useToggleFavorite'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'
import { EXPLORE_POI_DETAIL_IMAGE_HEIGHT } from '../records/exploreImageSizes'
import { MissingRecord } from './MissingRecord'
import { ExploreDetailPOIContent } from './sections/ExploreDetailPOIContent'
import { ExploreDetailTourContent } from './sections/ExploreDetailTourContent'
import { ExploreDetailCarouselImages } from './top/ExploreDetailCarouselImages'
import { ExploreDetailTop } from './top/ExploreDetailTop'
import { ExploreTourTop } from './top/ExploreTourTop'

interface ExplorePOIDetailScreenProps {
  route: { params?: { id?: string } }
}

/**
 * Keeps the lookup apart from Detail, whose hooks can then count on a record. It observes the
 * store, so MissingRecord can give way once the record turns up.
 */
export const ExplorePOIDetailScreen = observer(function ExplorePOIDetailScreen({
  route,
}: ExplorePOIDetailScreenProps) {
  const { content } = useExploreContext().exploreContentStore
  const item = content.get(route.params?.id ?? '')
  // A link to another record comes to this very screen, which then starts anew.
  return item ? <Detail key={item.id} item={item} /> : <MissingRecord />
})

/**
 * Shared by the loading and the finished screen. Both need the same measures, or the header and
 * the picture would jump when one replaces the other.
 */
const frame = {
  topHeight: EXPLORE_POI_DETAIL_IMAGE_HEIGHT,
  headerHeight: borderButtonHeaderHeight,
  noHeaderOffset: true,
  titleOpacityOffset: statusBarHeight + 18,
  showBorderButtonHeader: true,
}

/**
 * A function and not a constant, so that the label is translated at each render and not once when
 * the module loads.
 */
const bookmark = () =>
  ({ icon: 'bookmark', label: t('Explore - Favorite button - label', 'Favorite'), color: 'primary' }) as const

/** Comes in three steps, so that the screen slides in smoothly: the frame, the top, the sections. */
const Detail = observer(function Detail({ item }: { item: ExploreContentItem }) {
  const { exploreContentStore, exploreSearchStore, favoritesStore } = useExploreContext()
  const toggleFavorite = useToggleFavorite()
  const { selectedIcon } = useThemeComponents().favoriteButton
  // Lives here and not in the two screens below, so the finished screen goes on with the same
  // scroll value that the loading one had.
  const scrollY = useSharedValue(0)
  const isReady = useIsContentReady()
  // Once per mount is once per record, since the key in ExplorePOIDetailScreen mounts a new Detail
  // for another id.
  useEffectOnce(() => trackExploreDetailScreen(item))
  // Must come after the last hook: React needs the same hooks in the same order at each render,
  // whether the content is ready or not.
  if (!isReady) return <ExplorePOIDetailLoadingComponent scrollY={scrollY} />

  const { id } = item
  const distance = exploreContentStore.getDistanceForEntry(id)
  // For records that are not tours. A tour asks tourStatus further down.
  const status = exploreContentStore.contentStatus.get(id)
  // After a submitted search the text stays as it is, because it still belongs to that search.
  const leave = () => {
    // Without a search, the text in the search field is the title of this record.
    if (!exploreSearchStore.hasSubmittedSearch) exploreSearchStore.clearSearchText()
    navigateBack()
  }

  // The order of the spreads in the right button matters: for a favorite, the later icon, color
  // and label replace those of bookmark(). For other records the condition is false, and spreading
  // false adds nothing.
  return (
    <ParallaxHeaderScreen
      {...frame}
      title={readableTitle(item.title)}
      scrollY={scrollY}
      onBackPress={leave}
      rightButton={{
        ...bookmark(),
        ...(id in favoritesStore.favoritesMap && {
          icon: selectedIcon,
          color: 'accentColorDark',
          label: t('Explore - Detail screen - Favorite button - remove label', 'Remove from favorites'),
        }),
        saving: favoritesStore.saving,
        onPress: () => toggleFavorite(id),
      }}
      renderForeground={() => <ExploreDetailCarouselImages item={item} />}
    >
      {isExploreContentTour(item) ? (
        <ExploreTourTop tour={item} distance={distance} status={exploreContentStore.tourStatus(item)} />
      ) : (
        <ExploreDetailTop item={item} distance={distance} status={status} />
      )}
      <DelayedRenderWrapper hideLoader>
        {isExploreContentTour(item) ? (
          <ExploreDetailTourContent tour={item} />
        ) : item.contentType === 'public-transport' ? (
          <ExplorePublicTransportStationBoard item={item} />
        ) : (
          <ExploreDetailPOIContent item={item} status={status} />
        )}
      </DelayedRenderWrapper>
    </ParallaxHeaderScreen>
  )
})

/**
 * The frame without a record: no title, a carousel without an item, and a bookmark that does
 * nothing when pressed. The button is there already so that the header looks complete from the
 * start.
 */
const ExplorePOIDetailLoadingComponent = ({ scrollY }: { scrollY: SharedValue<number> }) => (
  <ParallaxHeaderScreen
    {...frame}
    scrollY={scrollY}
    rightButton={{ ...bookmark(), onPress: () => {} }}
    renderForeground={() => <ExploreDetailCarouselImages />}
  >
    <DelayedRenderWrapper />
  </ParallaxHeaderScreen>
)
