/*
 * Builds a MapLibre style that carries its own data: the relief is embedded as a PNG and the
 * features as GeoJSON, so the sources need no requests of their own. The first call of mapStyle
 * has drawStyle put it together, and later calls return the same object. Layers are painted in the
 * order listed, from the background up to the names.
 */
import type { Map as MapView } from 'maplibre-gl'
import { mapFeatures } from './mapFeatures'
import { drawRelief, reliefBounds } from './relief'

/**
 * Features come in as plain objects and are cast, so the compiler does not check their geometry.
 */
const source = (features: object[]) => ({
  type: 'geojson' as const,
  data: { type: 'FeatureCollection', features } as GeoJSON.FeatureCollection,
})

type MapStyle = ReturnType<MapView['getStyle']>

/**
 * Shared by all callers: a change made to the returned object would show in every later answer.
 */
let style: MapStyle | undefined

/**
 * The map of the valley, complete in itself. It names no place for glyphs, so the map draws its labels with the
 * fonts of the device.
 */
export function mapStyle() {
  style ??= drawStyle()
  return style
}

/**
 * The corners of the relief must go clockwise from the upper left, since their order decides which
 * corner of the picture lands where. Roads and railways are drawn twice from one source: a wide
 * edge lies under the narrower white road, and the sleepers are a broader line with short dashes.
 * Dashes count in line widths, so at width 3 a sleeper is 0.75 pixels long and the gap 6. The
 * places are split by their kind into three layers, which lets each appear at its own zoom.
 */
function drawStyle(): MapStyle {
  const { west, south, east, north } = reliefBounds
  const { lakes, rivers, roads, railways, villages, villageNames, places } = mapFeatures
  return {
    version: 8,
    name: 'Talvero',
    center: [9.8355, 46.4908],
    zoom: 11.2,
    sources: {
      relief: {
        type: 'image',
        url: `data:image/png;base64,${drawRelief(512).toString('base64')}`,
        coordinates: [
          [west, north],
          [east, north],
          [east, south],
          [west, south],
        ],
      },
      lakes: source(lakes),
      rivers: source(rivers),
      roads: source(roads),
      railways: source(railways),
      villages: source(villages),
      villageNames: source(villageNames),
      places: source(places),
    },
    layers: [
      { id: 'background', type: 'background', paint: { 'background-color': '#DCE5E3' } },
      { id: 'relief', type: 'raster', source: 'relief', paint: { 'raster-fade-duration': 0 } },
      { id: 'villages', type: 'fill', source: 'villages', paint: { 'fill-color': '#EFE4D4' } },
      {
        id: 'rivers',
        type: 'line',
        source: 'rivers',
        paint: { 'line-color': '#7DB6CC', 'line-width': wider(1.2, 6) },
      },
      {
        id: 'lakes',
        type: 'fill',
        source: 'lakes',
        paint: { 'fill-color': '#8FC6DA', 'fill-outline-color': '#5E9DB5' },
      },
      {
        id: 'road-edges',
        type: 'line',
        source: 'roads',
        layout: { 'line-cap': 'round', 'line-join': 'round' },
        paint: { 'line-color': '#B9AE9C', 'line-width': wider(2.6, 12) },
      },
      {
        id: 'roads',
        type: 'line',
        source: 'roads',
        layout: { 'line-cap': 'round', 'line-join': 'round' },
        paint: { 'line-color': '#FFFFFF', 'line-width': wider(1.4, 9) },
      },
      {
        id: 'railways',
        type: 'line',
        source: 'railways',
        paint: { 'line-color': '#51606A', 'line-width': wider(1, 3) },
      },
      {
        id: 'sleepers',
        type: 'line',
        source: 'railways',
        paint: { 'line-color': '#51606A', 'line-width': wider(3, 9), 'line-dasharray': [0.25, 2] },
      },
      {
        id: 'place-names',
        type: 'symbol',
        source: 'places',
        minzoom: 12,
        filter: ['==', ['get', 'kind'], 'place'],
        layout: { 'text-field': ['get', 'name'], 'text-font': ['Arial'], 'text-size': 11 },
        paint: { 'text-color': '#51606A', ...halo },
      },
      {
        id: 'lake-names',
        type: 'symbol',
        source: 'places',
        minzoom: 11,
        filter: ['==', ['get', 'kind'], 'lake'],
        layout: { 'text-field': ['get', 'name'], 'text-font': ['Arial'], 'text-size': 11 },
        paint: { 'text-color': '#0F4C5C', 'text-halo-color': '#B9DDE9', 'text-halo-width': 1 },
      },
      {
        id: 'peaks',
        type: 'symbol',
        source: 'places',
        filter: ['==', ['get', 'kind'], 'peak'],
        layout: {
          'text-field': ['concat', '▲\n', ['get', 'name'], '\n', ['get', 'altitude'], ' m'],
          'text-font': ['Arial'],
          'text-size': 11,
          'text-line-height': 1.1,
        },
        paint: { 'text-color': '#37474F', ...halo },
      },
      {
        id: 'village-names',
        type: 'symbol',
        source: 'villageNames',
        layout: { 'text-field': ['get', 'name'], 'text-font': ['Arial Bold'], 'text-size': wider(12, 16) },
        paint: { 'text-color': '#101A20', ...halo },
      },
    ],
  }
}

/**
 * Declared below drawStyle, which is fine as long as that runs only after the module has loaded.
 * Lake names bring a halo of their own.
 */
const halo = { 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.4 }

/** From the whole valley in view down to single houses. */
function wider(far: number, near: number): ['interpolate', ['linear'], ['zoom'], 10, number, 16, number] {
  // Constant below zoom 10 and above 16, linear in between: wider(1.4, 9) gives 5.2 at zoom 13.
  return ['interpolate', ['linear'], ['zoom'], 10, far, 16, near]
}
