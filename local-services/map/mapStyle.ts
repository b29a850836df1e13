/*
 * Builds the MapLibre style that mapService sends as JSON. The valley's shapes travel inside it as
 * GeoJSON sources, while the relief is only named by a URL template, whose requests come back to
 * mapService at the same origin. The layers refer to these sources by key, some of them sharing
 * one. Nothing is kept between calls, so each call assembles the style anew, houses included.
 */
import type { Map as MapView } from 'maplibre-gl'
import { drawHouses, mapFeatures } from './mapFeatures'
import { reliefBounds } from './relief'

/**
 * The literal type 'geojson' must survive, since a plain string would not fit MapStyle. The cast
 * to FeatureCollection checks nothing: the features passed in have to be proper GeoJSON already.
 */
const source = (features: object[]) => ({
  type: 'geojson' as const,
  data: { type: 'FeatureCollection', features } as GeoJSON.FeatureCollection,
})

/**
 * Taken from what the map's getStyle returns, through a type-only import, so the server never
 * loads the map library for it.
 */
type MapStyle = ReturnType<MapView['getStyle']>

/**
 * The map of the valley, with its relief from the server at this origin. It names no place for glyphs, so the map
 * draws its labels with the fonts of the device.
 */
export function mapStyle(origin: string): MapStyle {
  // The relief source wants its bounds in the order west, south, east, north; with them the map
  // asks for no tiles outside this area.
  const { west, south, east, north } = reliefBounds
  const { lakes, rivers, roads, railways, villages, villageNames, places, lanes, streetNames } = mapFeatures
  // Later layers cover earlier ones, so their order matters. The road-edges layer lies below roads
  // and is wider, which leaves a rim of (2.6 - 1.4) / 2 = 0.6 pixels on either side at zoom 10 and
  // (12 - 9) / 2 = 1.5 at zoom 16. Dashes are measured in line widths, so sleepers at zoom 10 are
  // strokes 3 pixels across the track and 0.25 × 3 = 0.75 along it. The places source feeds three
  // layers, split by kind; a place of any other kind stays invisible.
  return {
    version: 8,
    name: 'Talvero',
    center: [9.8355, 46.4908],
    zoom: 11.2,
    sources: {
      relief: {
        type: 'raster',
        tiles: [`${origin}/map/relief/{z}/{x}/{y}.png`],
        tileSize: 256,
        minzoom: 8,
        maxzoom: 16,
        bounds: [west, south, east, north],
      },
      houses: source(drawHouses()),
      lanes: source(lanes),
      streetNames: source(streetNames),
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
      { id: 'houses', type: 'fill', source: 'houses', minzoom: 13, paint: { 'fill-color': '#D3C6B2' } },
      {
        id: 'lanes',
        type: 'line',
        source: 'lanes',
        minzoom: 12.5,
        layout: { 'line-cap': 'round', 'line-join': 'round' },
        paint: { 'line-color': '#FFFFFF', 'line-width': wider(0.2, 5) },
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
        id: 'street-names',
        type: 'symbol',
        source: 'streetNames',
        minzoom: 14.5,
        layout: { 'text-field': ['get', 'name'], 'text-font': ['Arial'], 'text-size': 11 },
        paint: { 'text-color': '#51606A', ...halo },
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
        layout: {
          'text-field': ['get', 'name'],
          'text-font': ['Arial Bold'],
          'text-size': wider(12, 16),
          // Above the markers that crowd a village, and never pushed aside by them.
          'text-offset': [0, -2],
          'text-allow-overlap': true,
        },
        paint: { 'text-color': '#101A20', ...halo },
      },
    ],
  }
}

/**
 * Keeps dark letters readable on top of roads and relief. The names of lakes set a bluish one of
 * their own instead.
 */
const halo = { 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.4 }

/** From the whole valley in view down to single houses. */
function wider(far: number, near: number): ['interpolate', ['linear'], ['zoom'], 10, number, 16, number] {
  // Linear between the two stops and constant beyond them: wider(1.2, 6) gives 1.2 up to zoom 10,
  // 1.2 + 4.8 × 3 / 6 = 3.6 at zoom 13, and 6 from zoom 16 on.
  return ['interpolate', ['linear'], ['zoom'], 10, far, 16, near]
}
