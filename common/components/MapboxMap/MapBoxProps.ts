import { settings } from 'common/base/settings/settings'

export const MapBoxProps = {
  /** The destination as a whole. */
  get default() {
    const { centerCoordinate, zoomLevel, styleUrl } = settings.services.mapbox.defaultConfig
    return { centerCoordinate, zoomLevel, styleUrl }
  },
  zoomLevel: { building: 15, roadsSmall: 13 },
}

/** Milliseconds that a move of the camera takes. */
export const CAMERA_MOVE = 700

/** Around a tour that the camera shows whole. */
export const TOUR_PADDING: [vertical: number, horizontal: number] = [150, 60]
