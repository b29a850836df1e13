import { compareStructural } from 'mobx'
import { useRef } from 'react'

/** What the layers of every map draw a feature by. */
export interface MapboxMapFeatureProperties {
  id: string
  category?: string
  tour?: boolean
  difficulty?: string
  center?: boolean
  start?: boolean
  end?: boolean
  /** Icon and difficulty, as in "hiking-easy". */
  tourType?: string
  /** The map shows nothing but tours. */
  onlyToursVisible?: boolean
}

export const featureTourTypeForExploreContentTour = (tour: { icon?: string | null; difficulty: string }) =>
  `${tour.icon}-${tour.difficulty}`

export const EMPTY_FEATURE_COLLECTION: GeoJSON.FeatureCollection = { type: 'FeatureCollection', features: [] }

/** The same object for as long as the content stays the same; stores build their shapes anew at every change. */
export function useSteadyShape(shape: GeoJSON.FeatureCollection) {
  const known = useRef({ given: shape, steady: shape })
  if (known.current.given !== shape) {
    const { steady } = known.current
    const isSame = steady.features.length === shape.features.length && compareStructural(steady, shape)
    known.current = { given: shape, steady: isSame ? steady : shape }
  }
  return known.current.steady
}
