import type { CircleLayerStyle, FillLayerStyle, LineLayerStyle, SymbolLayerStyle } from '@rnmapbox/maps'
import type { ReactNode, Ref } from 'react'
import type { ImageRequireSource } from 'react-native'
import type { Coordinate, MapCamera } from './mapCamera'

/** An expression in the filter language of map styles. */
export type MapFilter = ['all' | '==' | '!=', ...(MapFilter | MapValue)[]]
type MapValue = ['get', string] | ['geometry-type'] | string | boolean

export type MapLayer = { id: string; filter?: MapFilter } & (
  | { type: 'circle'; style: CircleLayerStyle }
  | { type: 'fill'; style: FillLayerStyle }
  | { type: 'line'; style: LineLayerStyle }
  | { type: 'symbol'; style: SymbolLayerStyle }
)

/** By the keys that symbol layers name them with. */
export type MapImages = Record<string, ImageRequireSource>

export interface MapViewHandle {
  /** Null while the map does not stand yet. */
  getCenter(): Promise<Coordinate | null>
}

export interface MapViewProps {
  styleUrl: string
  /** Where the camera starts; from then on it is moved through `cameraRef`. */
  centerCoordinate: Coordinate
  zoomLevel: number
  images?: MapImages
  scaleBarDisabled?: boolean
  cameraRef?: Ref<MapCamera>
  ref?: Ref<MapViewHandle>
  onDidFinishLoadingMap?: () => void
  /** Nothing can be drawn. A browser's page may be too old for it, and must be loaded anew. */
  onDidFailLoadingMap?: (isPageOutdated?: boolean) => void
  /** Shape sources and the user's position. */
  children?: ReactNode
}

export interface ShapePress {
  /** From the top down. */
  features: GeoJSON.Feature[]
}

export interface ShapeSourceProps {
  id: string
  /** Handed to the map again only when it is another object. */
  shape: GeoJSON.FeatureCollection
  /** From the bottom up. */
  layers: MapLayer[]
  onPress?: (press: ShapePress) => void
}

/** Around the finger, in points. */
export const HIT_BOX = { width: 20, height: 20 }
