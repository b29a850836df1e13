/*
 * Shows the search results as markers on a map with a carousel of their cards above its lower
 * edge, and the filter bar and location switch over both. The map hands its camera to the location
 * store, and only then can the cards replace the loading indicator. A marker press goes through a
 * ref to the carousel, which scrolls to the card. The way back runs through the explore store: its
 * selected index decides which marker the map highlights.
 */
import { useIsFocused } from '@react-navigation/native'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ModalCloseButton } from 'common/components/images/ModalCloseButton'
import { BackgroundContainer } from 'common/components/layout'
import { MapboxMap } from 'common/components/MapboxMap/MapboxMap'
import { FILTER_BAR_BUTTON_HEIGHT } from 'common/components/StandardContentScreen/FilterBarButton'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useBoolean, useLingeringFlag } from 'common/core/hooks/state'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackExploreMapScreenView } from 'common/features/analytics/exploreTracking'
import type { MapCamera } from 'common/platform/map/mapCamera'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExploreFilterBar } from '../filters/ExploreFilterBar'
import { ExploreFilterBarModals } from '../filters/ExploreFilterBarModals'
import { SEARCH_RESULT_CAROUSEL_HEIGHT } from '../results/cards/searchResultSizes'
import { ExploreShowLocationToggle } from './ExploreShowLocationToggle'
import {
  ExploreSearchMapResultsLoadingIndicator,
  ResultsCarousel,
  type ResultsCarouselHandle,
} from './ResultsCarousel'

/** Below the cards, where the map service shows its credits. */
const FOOTER_HEIGHT = 32 + iPhoneXBottomOffset

// From the top of the controls.
const FILTER_BAR_TOP = 60
/**
 * The offsets add up from the filter bar downwards, and the height of the controls is built on
 * this one, so a change here moves the whole strip.
 */
const CAROUSEL_TOP = FILTER_BAR_TOP + 20 + FILTER_BAR_BUTTON_HEIGHT

/** The card in front selects the marker and moves the camera; a press on a marker only brings its card. */
export const ExploreSearchResultsMap = observer(function ExploreSearchResultsMap() {
  const { exploreStore } = useExploreContext()
  const { locationStore } = useGlobalContext()
  const [isCameraReady, setCameraReady] = useBoolean(false)
  // The carousel is mounted only when no search is pending and the camera is there, since a card
  // in front moves the camera.
  const isLoading = useLingeringFlag(exploreStore.submitSearchPending || !isCameraReady)
  const cards = useRef<ResultsCarouselHandle>(null)

  useEffectOnce(() => {
    trackExploreMapScreenView()
  })

  // Kept the same between renders, so that the map is not handed a new callback each time the
  // loading state changes.
  const registerCamera = useCallback(
    (camera: MapCamera | null) => {
      // A null leaves the store's last camera in place and does not bring the loading indicator
      // back.
      if (!camera) return
      // The camera must be in the store before the flag is set, because the flag lets the carousel
      // mount.
      locationStore.setMapboxCameraRef(camera)
      setCameraReady()
    },
    [locationStore, setCameraReady],
  )
  // The ref is read at the press, not at the render: while the indicator stands in for the
  // carousel, a press does nothing.
  const bringCard = useCallback((id: string) => cards.current?.bringCard(id), [])

  return (
    <BackgroundContainer>
      <DelayedRenderWrapper>
        <ResultsMap setCameraRef={registerCamera} onFeatureSelected={bringCard} />
        <View style={styles.controls}>
          <ExploreFilterBar floating top={FILTER_BAR_TOP} />
        </View>
      </DelayedRenderWrapper>
      <View style={styles.controls}>
        <View style={styles.carousel}>
          {isLoading ? <ExploreSearchMapResultsLoadingIndicator /> : <ResultsCarousel ref={cards} />}
        </View>
        <ExploreShowLocationToggle top={0} right={16} />
      </View>
      <ModalCloseButton shadow onPress={() => navigateBack()} />
      <ExploreFilterBarModals />
    </BackgroundContainer>
  )
})

/**
 * Two layers use the same controls style and cover each other exactly. With box-none, touches that
 * hit no child pass through the upper layer to the filter bar and on to the map.
 */
const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: CAROUSEL_TOP + SEARCH_RESULT_CAROUSEL_HEIGHT + FOOTER_HEIGHT,
    pointerEvents: 'box-none',
  },
  carousel: { position: 'absolute', top: CAROUSEL_TOP + 12, left: 0, right: 0, pointerEvents: 'box-none' },
})

interface ResultsMapProps {
  /**
   * Also called with null, which the screen ignores.
   */
  setCameraRef: (camera: MapCamera | null) => void
  /**
   * Gets the id of the pressed marker's record, the same id by which the carousel looks for a
   * card.
   */
  onFeatureSelected: (id: string) => void
}

/** Observes the selection by itself, so that the cards are not drawn again for it. */
const ResultsMap = observer(function ResultsMap(handlers: ResultsMapProps) {
  // The selected index is read here and not in the parent, so a swipe redraws the map's props
  // alone. The lookup allows for an empty result list or an index past its end, where no marker is
  // selected.
  const { exploreStore } = useExploreContext()
  const { exploreConfig, locationStore } = useGlobalContext()
  return (
    <MapboxMap
      {...handlers}
      shape={exploreStore.filteredSearchResultsAsFeatureCollection}
      selectedFeature={exploreStore.filteredSearchResults[exploreStore.selectedCarouselIdx]?.id ?? ''}
      categoriesConfig={exploreConfig.categories}
      toursConfig={exploreConfig.tourCategories}
      defaultCategoryConfig={exploreConfig.defaultCategory}
      showUserLocation={exploreStore.showUserLocationOnMap}
      isCovered={!useIsFocused()}
      cameraRef={locationStore.mapboxCameraRef}
    />
  )
})
