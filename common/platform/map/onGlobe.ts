export function isOnGlobe(position: number[]): position is [number, number, ...number[]] {
  const [longitude = Number.NaN, latitude = Number.NaN] = position
  return Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90
}

/** Leaves out the points that lie nowhere, and lines of which too little is left: one would spoil the whole shape. */
export function shapeOnGlobe(shape: GeoJSON.FeatureCollection): GeoJSON.FeatureCollection {
  const features = shape.features.flatMap(feature => {
    const { geometry } = feature
    if (geometry?.type === 'Point') return isOnGlobe(geometry.coordinates) ? feature : []
    if (geometry?.type !== 'LineString') return feature
    const coordinates = geometry.coordinates.filter(isOnGlobe)
    return coordinates.length < 2 ? [] : { ...feature, geometry: { ...geometry, coordinates } }
  })
  return { ...shape, features }
}
