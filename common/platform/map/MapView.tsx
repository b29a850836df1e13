/*
 * Draws a Mapbox map and gives its parent two handles: one to move the camera, one to ask for the
 * centre. `setMapAccessToken` has to run first, because the `hasAccount` it sets for the whole
 * module decides which style address a map is drawn with, and changing it draws nothing anew.
 * Camera calls go through `createMapCamera` to the native camera.
 */
import * as Mapbox from '@rnmapbox/maps'
import { logError } from 'common/base/logger'
import { hasServiceKey } from 'common/platform/services/hasServiceKey'
import { useImperativeHandle, useRef, useState } from 'react'
import { type Coordinate, createMapCamera } from './mapCamera'
import type { MapViewProps } from './mapTypes'
import { styleOverHttp } from './mapUrl'

let hasAccount = false

/** Before the first map. Without an account, maps take their style from the app's own services. */
export function setMapAccessToken(token: string) {
  hasAccount = hasServiceKey('The map service', token)
  Mapbox.setAccessToken(token).catch(logError)
}

export function MapView({
  styleUrl,
  centerCoordinate,
  zoomLevel,
  images,
  scaleBarDisabled,
  cameraRef,
  ref,
  onDidFinishLoadingMap,
  onDidFailLoadingMap,
  children,
}: MapViewProps) {
  const view = useRef<Mapbox.MapView>(null)
  const awaitsStyle = useRef(true)
  const nativeCamera = useRef<Mapbox.Camera>(null)
  // Kept from the first drawing: later values of these two props do not move the map, which takes
  // a call to the camera.
  const [start] = useState({ centerCoordinate, zoomLevel, animationDuration: 0 })
  const [camera] = useState(() =>
    createMapCamera({
      // Until the native camera is mounted its ref is empty, and a movement asked for by then is
      // dropped, not kept for later.
      move: (center, zoom, duration) =>
        nativeCamera.current?.setCamera({
          centerCoordinate: center,
          zoomLevel: zoom,
          animationDuration: duration,
          animationMode: duration > 0 ? 'easeTo' : 'none',
        }),
      frame: (...box) => nativeCamera.current?.fitBounds(...box),
    }),
  )
  useImperativeHandle(cameraRef, () => camera, [camera])
  useImperativeHandle(
    ref,
    () => ({
      getCenter: async () => ((await view.current?.getCenter().catch(logError)) as Coordinate) ?? null,
    }),
    [],
  )

  return (
    <Mapbox.MapView
      ref={view}
      style={{ flex: 1 }}
      styleURL={hasAccount ? styleUrl : styleOverHttp(styleUrl)}
      // A surface does not follow the screen as it slides or fades in.
      surfaceView={false}
      scaleBarEnabled={!scaleBarDisabled}
      scaleBarPosition={{ top: 8, right: -10 }}
      onDidFinishLoadingMap={onDidFinishLoadingMap}
      onDidFinishLoadingStyle={() => {
        awaitsStyle.current = false
      }}
      // Also comes for every tile that is missing.
      onMapLoadingError={() => {
        // Clearing the flag after the first failure means that the parent hears of one at most,
        // and of none once the style is there.
        if (awaitsStyle.current) onDidFailLoadingMap?.()
        awaitsStyle.current = false
      }}
    >
      {images && <Mapbox.Images images={images} />}
      <Mapbox.Camera ref={nativeCamera} defaultSettings={start} />
      {children}
    </Mapbox.MapView>
  )
}
