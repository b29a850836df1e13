/*
 * Shows one tour on a map of its own, with its elevation profile below. The outer component turns
 * the route's id into a record and holds on to it, and the inner one draws whatever tour it is
 * given. The location switch and the map meet only in the explore store, where one writes the flag
 * that the other is given.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ContentContainer, FilledContainer } from 'common/components/layout'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { MissingRecord } from '../detail/MissingRecord'
import {
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentTour,
} from '../records/ExploreContent'
import { ElevationProfileGraph } from './ElevationProfileGraph'
import { ExploreShowLocationToggle } from './ExploreShowLocationToggle'
import { TourMapboxMap } from './TourMapboxMap'

export const ExploreTourMapScreen = observer(function ExploreTourMapScreen({
  route,
}: {
  /**
   * The params are optional, so the screen can be opened without an id and has to cope with that.
   */
  route: { params?: { id?: string } }
}) {
  const { exploreContentStore } = useExploreContext()
  const id = route.params?.id ?? ''
  // Once found, the record stays: a refresh must not move the map under the guest's finger.
  const found = useRef<ExploreContentItem>(undefined)
  // While nothing is found, each render looks again, so a tour that arrives late still appears.
  // After that the lookup is repeated only for another id, and a newer record under the same id is
  // not taken over.
  if (found.current?.id !== id) found.current = exploreContentStore.content.get(id)
  const record = found.current
  // The key mounts a new map for another tour, so its camera is fitted again. A record that is not
  // a tour counts as missing too.
  return record && isExploreContentTour(record) ? <TourMap key={id} tour={record} /> : <MissingRecord />
})

const TourMap = observer(function TourMap({ tour }: { tour: ExploreContentTour }) {
  const { exploreStore } = useExploreContext()
  const { exploreConfig } = useGlobalContext()
  // This array belongs to the kept record and stays the same between renders, which the graph's
  // memo relies on. When it is empty, the graph is left out with its container.
  const { coordinates } = tour.feature.line.geometry
  return (
    <BasicScreen title={tour.title}>
      <DelayedRenderWrapper>
        <FilledContainer>
          <TourMapboxMap
            tour={tour}
            toursConfig={exploreConfig.tourCategories}
            showUserLocation={exploreStore.showUserLocationOnMap}
          />
          <ExploreShowLocationToggle bottom={useThemeSpaceSize('lrg')} right={useThemeSpaceSize('small')} />
        </FilledContainer>
        {coordinates.length > 0 && (
          <ContentContainer paddingTop="small" paddingBottom="tiny">
            <ElevationProfileGraph data={coordinates} height={100} showHeadline={false} />
          </ContentContainer>
        )}
      </DelayedRenderWrapper>
    </BasicScreen>
  )
})
