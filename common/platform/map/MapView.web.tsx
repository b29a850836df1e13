import { forEachInSlices } from 'common/base/forEachInSlices'
import { logError } from 'common/base/logger'
import { nextTurn } from 'common/base/nextTurn'
import { t } from 'i18next'
import type { Map as BrowserMap } from 'maplibre-gl'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { playableByConsole } from '../windowDevice'
import { BrowserMapContext, isGone, isRemoved, loadImages, loadMapLibrary } from './browserMap'
import { createMapCamera } from './mapCamera'
import type { MapViewProps } from './mapTypes'
import { styleOverHttp } from './mapUrl'

/** Browsers take their style from the app's own services, which ask for no token. */
export function setMapAccessToken(_token: string) {}

// `window.device.maps()` gives the maps that are open, to look at what they draw.
const openMaps = new Set<BrowserMap>()
playableByConsole({ maps: () => [...openMaps] })

// The little that is needed of the library's style sheet.
const STYLES = `
.maplibregl-canvas { position: absolute; outline: none; touch-action: none; cursor: grab }
.maplibregl-ctrl-top-right { position: absolute; top: 8px; right: 8px; pointer-events: none }
.maplibregl-ctrl-scale { box-sizing: border-box; padding: 1px 4px; border: solid #37474F; border-width: 0 1px 1px;
  background: #FFFFFF99; color: #37474F; font: 10px system-ui, sans-serif; white-space: nowrap }`

export function MapView(props: MapViewProps) {
  const container = useRef<HTMLDivElement>(null)
  const latest = useRef(props)
  latest.current = props
  const created = useRef<BrowserMap>(undefined)
  const [loaded, setLoaded] = useState<BrowserMap>()
  // The camera can be moved while the library is still on its way.
  const [waitingMoves] = useState<((map: BrowserMap) => void)[]>([])
  const [camera] = useState(() => {
    const withMap = (move: (map: BrowserMap) => void) =>
      created.current ? move(created.current) : waitingMoves.push(move)
    return createMapCamera({
      move: (center, zoom, duration) =>
        withMap(map => map.easeTo({ center, zoom: zoom ?? map.getZoom(), duration })),
      frame: (northEast, southWest, [top, left], duration) =>
        withMap(map => {
          // The library throws when the padding leaves no room, as on a screen that another one has covered.
          const { clientWidth, clientHeight } = map.getContainer()
          const y = Math.min(top, clientHeight * 0.45)
          const x = Math.min(left, clientWidth * 0.45)
          const padding = { top: y, bottom: y, left: x, right: x }
          map.fitBounds([southWest, northEast], { padding, duration, linear: true })
        }),
    })
  })
  useImperativeHandle(props.cameraRef, () => camera, [camera])
  useImperativeHandle(
    props.ref,
    () => ({ getCenter: async () => created.current?.getCenter().toArray() ?? null }),
    [],
  )

  useEffect(() => {
    let isClosed = false
    async function open() {
      // Before the tiles, or the markers would wait in line behind them.
      const [library, images] = await Promise.all([loadMapLibrary(), loadImages(latest.current.images ?? {})])
      // Running the library, making the map and handing it the images each take long enough by themselves.
      await nextTurn()
      if (isClosed || !container.current) return
      const { centerCoordinate, zoomLevel, scaleBarDisabled } = latest.current
      const map = new library.Map({
        container: container.current,
        style: styleOverHttp(props.styleUrl),
        center: centerCoordinate,
        zoom: zoomLevel,
        maxZoom: 19,
        attributionControl: false,
        // What it tells screen readers.
        locale: {
          'Map.Title': t('Map - Label', 'Map'),
        },
      })
      created.current = map
      openMaps.add(map)
      map.on('error', ({ error }) => logError(error))
      const fail = () => latest.current.onDidFailLoadingMap?.()
      map.once('error', fail)
      if (!scaleBarDisabled) map.addControl(new library.ScaleControl(), 'top-right')
      for (const move of waitingMoves.splice(0)) move(map)
      await map.once('style.load')
      map.off('error', fail)
      await nextTurn()
      await forEachInSlices(images, ({ key, image, pixelRatio }) => {
        if (!isRemoved(map)) map.addImage(key, image, { pixelRatio })
      })
      if (isRemoved(map)) return
      setLoaded(map)
      latest.current.onDidFinishLoadingMap?.()
    }
    open().catch(async error => {
      logError(error)
      const isOutdated = await isGone(error)
      if (!isClosed) latest.current.onDidFailLoadingMap?.(isOutdated)
    })
    return () => {
      isClosed = true
      setLoaded(undefined)
      if (!created.current) return
      openMaps.delete(created.current)
      // A page has only a few WebGL contexts.
      created.current.remove()
      created.current = undefined
    }
  }, [props.styleUrl, waitingMoves])

  return (
    <>
      <style>{STYLES}</style>
      <div
        ref={container}
        style={{ flex: 1, position: 'relative', overflow: 'hidden', background: '#DCE5E3' }}
      />
      {loaded && <BrowserMapContext.Provider value={loaded}>{props.children}</BrowserMapContext.Provider>}
    </>
  )
}
