import * as Mapbox from '@rnmapbox/maps'
import { type ComponentType, createContext, useContext, useMemo, useRef } from 'react'
import { HIT_BOX, type MapLayer, type ShapeSourceProps } from './mapTypes'
import { shapeOnGlobe } from './onGlobe'

// The SDK's source turns its whole shape into text whenever it is drawn, so changed layers go past it.
const LayersContext = createContext<MapLayer[]>([])

export function ShapeSource({ id, shape, layers, onPress }: ShapeSourceProps) {
  const press = useRef(onPress)
  press.current = onPress
  // A source that listens keeps the press from those below it.
  const isPressable = !!onPress
  const source = useMemo(
    () => (
      <Mapbox.ShapeSource
        id={id}
        shape={shapeOnGlobe(shape)}
        hitbox={HIT_BOX}
        onPress={isPressable ? ({ features }) => press.current?.({ features }) : undefined}
      >
        <Layers sourceID={id} />
      </Mapbox.ShapeSource>
    ),
    [id, shape, isPressable],
  )
  return <LayersContext.Provider value={layers}>{source}</LayersContext.Provider>
}

function Layers({ sourceID }: { sourceID: string }) {
  const { CircleLayer: circle, FillLayer: fill, LineLayer: line, SymbolLayer: symbol } = Mapbox
  return useContext(LayersContext).map(({ type, ...layer }) => {
    const Layer = { circle, fill, line, symbol }[type] as ComponentType<typeof layer & { sourceID: string }>
    return <Layer key={layer.id} sourceID={sourceID} {...layer} />
  })
}
