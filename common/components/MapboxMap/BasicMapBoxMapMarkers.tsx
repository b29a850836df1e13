/*
 * Feeds one shape source with a steadied shape and with layers built from the theme colours. The
 * layers are memoised, so they are kept until the id or the colours change.
 */
import { ShapeSource } from 'common/platform/map/ShapeSource'
import { useThemeColors } from 'common/theme/useTheme'
import { useMemo } from 'react'
import { generatePolygonArea } from './mapLayers'
import { useSteadyShape } from './mapShapes'

interface Props {
  polygonId: string
  shape: GeoJSON.FeatureCollection
}

/** Polygons as one translucent area. */
export function BasicMapBoxMapMarkers({ polygonId, shape }: Props) {
  const colors = useThemeColors()
  const layers = useMemo(() => generatePolygonArea(polygonId, colors), [polygonId, colors])
  return <ShapeSource id="shape" shape={useSteadyShape(shape)} layers={layers} />
}
