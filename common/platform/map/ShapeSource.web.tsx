import type { AddLayerObject, FilterSpecification, GeoJSONSource, MapMouseEvent } from 'maplibre-gl'
import { useEffect } from 'react'
import { isRemoved, useBrowserMap } from './browserMap'
import { HIT_BOX, type ShapeSourceProps } from './mapTypes'
import { shapeOnGlobe } from './onGlobe'
import { toStyleLayer } from './toStyleLayer'

export function ShapeSource({ id, shape, layers, onPress }: ShapeSourceProps) {
  const map = useBrowserMap()

  useEffect(() => {
    // The library keeps only numbers as the ids of features, unless it is told where else they stand.
    map.addSource(id, { type: 'geojson', data: { type: 'FeatureCollection', features: [] }, promoteId: 'id' })
    return () => {
      if (isRemoved(map)) return
      for (const layerId of map.getLayersOrder()) {
        if (map.getLayer(layerId)?.source === id) map.removeLayer(layerId)
      }
      map.removeSource(id)
    }
  }, [map, id])

  useEffect(() => {
    map.getSource<GeoJSONSource>(id)?.setData(shapeOnGlobe(shape))
  }, [map, id, shape])

  useEffect(() => {
    const wanted = new Set(layers.map(layer => layer.id))
    for (const layerId of map.getLayersOrder()) {
      if (map.getLayer(layerId)?.source === id && !wanted.has(layerId)) map.removeLayer(layerId)
    }
    for (const layer of layers.map(layer => toStyleLayer(layer, id))) {
      if (!map.getLayer(layer.id)) {
        // A route runs below the names of the map, which would be hard to read.
        const firstName = map.getLayersOrder().find(layerId => map.getLayer(layerId)?.type === 'symbol')
        const before = layer.type === 'line' ? firstName : undefined
        // The map's own method would write out the whole style for each layer, to check it.
        map.style.addLayer(layer as AddLayerObject, before, { validate: false })
      }
      // These also tell the map to draw, and skip what has not changed.
      map.setFilter(layer.id, layer.filter as FilterSpecification, { validate: false })
      for (const [name, value] of Object.entries(layer.paint))
        map.setPaintProperty(layer.id, name, value, { validate: false })
      for (const [name, value] of Object.entries(layer.layout))
        map.setLayoutProperty(layer.id, name, value, { validate: false })
    }
  }, [map, id, layers])

  useEffect(() => {
    const { unsubscribe } = map.on('click', ({ point }: MapMouseEvent) => {
      const half = { x: HIT_BOX.width / 2, y: HIT_BOX.height / 2 }
      const features = map.queryRenderedFeatures(
        [
          [point.x - half.x, point.y - half.y],
          [point.x + half.x, point.y + half.y],
        ],
        { layers: layers.map(layer => layer.id) },
      )
      if (features.length > 0) onPress?.({ features })
    })
    return unsubscribe
  }, [map, layers, onPress])

  return null
}
