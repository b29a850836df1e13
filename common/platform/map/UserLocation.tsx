import { featureCollection, point } from '@turf/helpers'
import { useEffect, useMemo, useRef, useState } from 'react'
import { geolocation, type Position } from '../geolocation'
import type { MapLayer } from './mapTypes'
import { ShapeSource } from './ShapeSource'

interface UserLocationProps {
  /** Also tells the place that is known already. */
  onUpdate?: (fix: Position) => void
  /** Nobody sees the map: looking for the guest would only empty the battery. */
  isCovered?: boolean
}

/** The guest's position with the direction they face. Last in its map, it lies above the rest. */
export function UserLocation({ onUpdate, isCovered }: UserLocationProps) {
  const update = useRef(onUpdate)
  update.current = onUpdate
  const [coords, setCoords] = useState<Position['coords']>()
  const [heading, setHeading] = useState<number>()
  const isKnown = coords !== undefined

  useEffect(() => {
    if (isCovered) return
    const stop = geolocation.followPosition(fix => {
      setCoords(fix?.coords)
      if (fix) update.current?.(fix)
    })
    return () => {
      stop()
      // By the time that the map is seen again, the guest may be elsewhere.
      setCoords(undefined)
    }
  }, [isCovered])
  useEffect(() => (isKnown ? geolocation.followHeading(setHeading) : undefined), [isKnown])

  const { longitude, latitude } = coords ?? {}
  const shape = useMemo(
    () =>
      featureCollection(
        longitude === undefined || latitude === undefined ? [] : [point([longitude, latitude])],
      ),
    [longitude, latitude],
  )
  const layers = useMemo(() => [HALO, drawNose(heading), DOT], [heading])
  return <ShapeSource id="guest" shape={shape} layers={layers} />
}

const BLUE = '#1A8CFF'
const HALO: MapLayer = {
  id: 'guest-halo',
  type: 'circle',
  style: { circleRadius: 16, circleColor: BLUE, circleOpacity: 0.2 },
}
const DOT: MapLayer = {
  id: 'guest',
  type: 'circle',
  style: { circleRadius: 6, circleColor: BLUE, circleStrokeWidth: 3, circleStrokeColor: '#FFFFFF' },
}

/** Points where the guest faces. The compass draws it anew many times a second, and only this. */
function drawNose(heading?: number): MapLayer {
  const angle = ((heading ?? 0) * Math.PI) / 180
  return {
    id: 'guest-nose',
    type: 'circle',
    style: {
      circleRadius: 4,
      circleColor: BLUE,
      circleOpacity: heading === undefined ? 0 : 1,
      circleTranslate: [10 * Math.sin(angle), -10 * Math.cos(angle)],
      circleTranslateAnchor: 'map',
    },
  }
}
