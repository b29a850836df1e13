import { showToastShortCenter } from 'common/core/feedback/toasts'
import type { Position } from 'common/platform/geolocation'
import { MapView } from 'common/platform/map/MapView'
import type { MapCamera } from 'common/platform/map/mapCamera'
import type { MapViewProps, ShapePress } from 'common/platform/map/mapTypes'
import { UserLocation } from 'common/platform/map/UserLocation'
import { t } from 'i18next'
import { memo, useMemo, useRef } from 'react'
import { userIsInRegion } from './areas'
import { CAMERA_MOVE, MapBoxProps } from './MapBoxProps'
import { MapboxMapMarkers, type MarkersProps } from './MapboxMapMarkers'
import {
  createMapboxImageEntriesForCategoriesConfig,
  createMapboxImageEntriesForToursConfig,
  idForDefaultCategory,
  tourEndImages,
} from './mapImages'
import { sayMapFailed } from './sayMapFailed'

interface Props
  extends MarkersProps,
    Partial<Omit<MapViewProps, 'images' | 'cameraRef' | 'ref' | 'children'>> {
  onFeatureSelected?: (id: string) => void
  showUserLocation: boolean
  /** Another screen lies above: what happens there does not move this map, nor need it know where the guest is. */
  isCovered?: boolean
  /** Gets the camera when the map is created, and null when it goes. */
  setCameraRef?: (camera: MapCamera | null) => void
  /** Flies to the guest when their position is switched on. */
  cameraRef?: MapCamera | null
  mapRef?: MapViewProps['ref']
}

/** Places and tours, one of them selected. */
export const MapboxMap = memo(function MapboxMap({
  shape,
  selectedFeature,
  onFeatureSelected,
  defaultCategoryConfig,
  categoriesConfig,
  toursConfig,
  showUserLocation,
  isCovered,
  setCameraRef,
  cameraRef: camera,
  mapRef,
  centerCoordinate = MapBoxProps.default.centerCoordinate,
  zoomLevel = MapBoxProps.default.zoomLevel,
  styleUrl = MapBoxProps.default.styleUrl,
  ...view
}: Props) {
  const images = useMemo(
    () => ({
      ...createMapboxImageEntriesForCategoriesConfig({ [idForDefaultCategory]: defaultCategoryConfig }),
      ...createMapboxImageEntriesForCategoriesConfig(categoriesConfig),
      ...createMapboxImageEntriesForToursConfig(toursConfig),
      ...tourEndImages,
    }),
    [defaultCategoryConfig, categoriesConfig, toursConfig],
  )

  // Fixes come only while the position is on, so a map that opens with it on never flies.
  const flyToUserPending = useRef(false)
  if (isCovered) flyToUserPending.current = false
  else if (!showUserLocation) flyToUserPending.current = true

  const flyToUser = ({ coords: { longitude, latitude } }: Position) => {
    if (!flyToUserPending.current) return
    flyToUserPending.current = false
    if (camera && userIsInRegion(longitude, latitude)) {
      const { building } = MapBoxProps.zoomLevel
      camera.setCamera({ centerCoordinate, zoomLevel: building })
      // Android begins a move where it is, which need not be there yet.
      camera.flyTo([longitude, latitude], CAMERA_MOVE, building)
    } else {
      showToastShortCenter(
        t(
          'MapBoxMap - User not in region',
          'You seem to be outside of the region, we want to keep valueable data in your screen',
        ),
      )
    }
  }

  const selectFirst = ({ features: [first] }: ShapePress) => {
    if (first?.id !== undefined) onFeatureSelected?.(String(first.id))
  }

  return (
    <MapView
      {...view}
      {...{ styleUrl, centerCoordinate, zoomLevel, images }}
      ref={mapRef}
      cameraRef={setCameraRef}
      onDidFailLoadingMap={sayMapFailed}
    >
      <MapboxMapMarkers
        {...{ shape, selectedFeature, defaultCategoryConfig, categoriesConfig, toursConfig }}
        onMarkerPress={selectFirst}
      />
      {showUserLocation && <UserLocation onUpdate={flyToUser} isCovered={isCovered} />}
    </MapView>
  )
})
