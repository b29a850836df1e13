/*
 * Draws one tour as a line with end markers and moves the camera so that the whole tour is in
 * view. Shape, images and layers are derived from the tour and its configuration and are rebuilt
 * only when these change. The map opens at the middle of the tour, and a delayed step then fits
 * the bounds, using the camera and the height that refs have collected by that time.
 */
import { useIsFocused } from '@react-navigation/native'
import { featureCollection } from '@turf/helpers'
import { FilledContainer } from 'common/components/layout'
import { CAMERA_MOVE, MapBoxProps, TOUR_PADDING } from 'common/components/MapboxMap/MapBoxProps'
import {
  createMapboxImageEntriesForToursConfig,
  type ToursConfig,
  tourEndImages,
} from 'common/components/MapboxMap/mapImages'
import { generateTourEndMarkers, generateTourLineMarkers } from 'common/components/MapboxMap/mapLayers'
import { sayMapFailed } from 'common/components/MapboxMap/sayMapFailed'
import { useTimeout } from 'common/core/hooks/effects'
import { MapView } from 'common/platform/map/MapView'
import type { Coordinate, MapCamera } from 'common/platform/map/mapCamera'
import { isOnGlobe } from 'common/platform/map/onGlobe'
import { ShapeSource } from 'common/platform/map/ShapeSource'
import { UserLocation } from 'common/platform/map/UserLocation'
import { useMemo, useRef } from 'react'
import type { ExploreContentTour } from '../records/ExploreContent'
import { tourFeaturesFromResultSet } from './tourFeatures'

/**
 * Milliseconds before the camera is fitted to the tour.
 */
const FIT_DELAY = 300

interface TourMapboxMapProps {
  tour: ExploreContentTour
  toursConfig: ToursConfig
  showUserLocation: boolean
  styleUrl?: string
  zoomLevel?: number
}

export function TourMapboxMap({
  tour,
  toursConfig,
  showUserLocation,
  styleUrl = MapBoxProps.default.styleUrl,
  zoomLevel = MapBoxProps.zoomLevel.roadsSmall,
}: TourMapboxMapProps) {
  const { line, northEast, southWest } = tour.feature
  const center = useMemo(() => centerOfBounds(line.geometry.coordinates), [line])
  // The builder takes a list of tours, so the single one is wrapped.
  const shape = useMemo(() => featureCollection(tourFeaturesFromResultSet([tour])), [tour])
  // Where both sets use the same name, the image from the configuration wins.
  const images = useMemo(
    () => ({ ...tourEndImages, ...createMapboxImageEntriesForToursConfig(toursConfig) }),
    [toursConfig],
  )
  const layers = useMemo(
    () => [...generateTourLineMarkers(toursConfig, tour.id), ...generateTourEndMarkers(tour.id)],
    [toursConfig, tour.id],
  )
  const isCovered = !useIsFocused()
  const camera = useRef<MapCamera>(null)
  // Infinite until the first layout, so that the smaller of the two values is then the whole
  // padding.
  const height = useRef(Number.POSITIVE_INFINITY)
  useTimeout(() => {
    // On a short phone the whole padding would leave no room for the tour.
    const [vertical, horizontal] = TOUR_PADDING
    // At a height of 200 the padding is at most 50 above and below, which leaves the tour at least
    // half of the map.
    const room = Math.min(vertical, height.current / 4)
    // Without a usable position there is nothing to fit, and the map stays at its default centre.
    if (center) camera.current?.fitBounds(northEast, southWest, [room, horizontal], CAMERA_MOVE)
  }, FIT_DELAY)

  return (
    <FilledContainer
      onLayout={({ nativeEvent }) => {
        // A ref and not state, because only the delayed step reads it and a layout need not draw
        // the map again.
        height.current = nativeEvent.layout.height
      }}
    >
      <MapView
        {...{ styleUrl, zoomLevel, images }}
        centerCoordinate={center ?? MapBoxProps.default.centerCoordinate}
        cameraRef={camera}
        onDidFailLoadingMap={sayMapFailed}
      >
        <ShapeSource id="shape" shape={shape} layers={layers} />
        {showUserLocation && <UserLocation isCovered={isCovered} />}
      </MapView>
    </FilledContainer>
  )
}

/**
 * Gives undefined for a line without a position on the globe, for which the map falls back to its
 * default centre.
 */
function centerOfBounds(line: number[][]): Coordinate | undefined {
  const positions = line.filter(isOnGlobe)
  // Without this, the smallest and largest of no values would be infinite and the centre not a
  // number.
  if (positions.length === 0) return undefined
  const middle = (axis: 0 | 1) => {
    const values = positions.map(position => position[axis])
    // Halfway between the extremes, not the average, so that a stretch with many points does not
    // pull the centre over. Longitudes 9.0, 9.1 and 9.4 give 9.2.
    return (Math.min(...values) + Math.max(...values)) / 2
  }
  return [middle(0), middle(1)]
}
