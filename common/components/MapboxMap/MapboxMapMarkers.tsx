/*
 * Draws places and tours from one shape source, and stages changes of shape and selection in timed
 * steps. The incoming shape is steadied and then swapped while the ordinary markers have no size;
 * the selected id passes through a short state in which nothing is selected. Both results feed the
 * memoised layers, so a change of selection alters layers and leaves the shape alone.
 */
import type { ShapePress } from 'common/platform/map/mapTypes'
import { ShapeSource } from 'common/platform/map/ShapeSource'
import { useThemeColors } from 'common/theme/useTheme'
import { useEffect, useMemo, useRef, useState } from 'react'
import type { CategoriesConfig, MapCategory, ToursConfig } from './mapImages'
import {
  generatePointMarkers,
  generateSelectedPointMarkers,
  generateTourLineMarkers,
  generateTourPointMarkers,
  generateTourSelectedPointMarkers,
  type MarkerSelection,
  type MarkerSizes,
} from './mapLayers'
import { EMPTY_FEATURE_COLLECTION, useSteadyShape } from './mapShapes'

export interface MarkersProps {
  shape: GeoJSON.FeatureCollection
  /** An empty id leaves the last selection as it is. */
  selectedFeature: string
  defaultCategoryConfig: MapCategory
  categoriesConfig: CategoriesConfig
  toursConfig: ToursConfig
}

export function MapboxMapMarkers({
  shape,
  selectedFeature,
  defaultCategoryConfig,
  categoriesConfig,
  toursConfig,
  onMarkerPress,
}: MarkersProps & { onMarkerPress?: (press: ShapePress) => void }) {
  const colors = useThemeColors()
  const { displayedShape, sizes } = useSwappedShape(useSteadyShape(shape))
  const selection = useDisplayedSelection(selectedFeature)
  // The order is the drawing order: later layers lie on top, so lines come first and the selected
  // markers last.
  const layers = useMemo(
    () => [
      ...generateTourLineMarkers(toursConfig, selection.selectedFeature),
      ...generatePointMarkers(defaultCategoryConfig, categoriesConfig, sizes, selection),
      ...generateTourPointMarkers(toursConfig, sizes, selection),
      ...generateSelectedPointMarkers(categoriesConfig, selection, colors),
      ...generateTourSelectedPointMarkers(toursConfig, selection, colors),
    ],
    [defaultCategoryConfig, categoriesConfig, toursConfig, sizes, selection, colors],
  )
  return <ShapeSource id="shape" shape={displayedShape} layers={layers} onPress={onMarkerPress} />
}

const STEP = 100
const EMPTY_SWAP = 350
const HIDDEN: MarkerSizes = { iconOpacity: 0, circleRadius: 0 }
const SHOWN: MarkerSizes = { iconOpacity: 1, circleRadius: 8 }

/** The old markers shrink away, then the new ones grow. */
function useSwappedShape(shape: GeoJSON.FeatureCollection) {
  const [displayedShape, setDisplayedShape] = useState(EMPTY_FEATURE_COLLECTION)
  const [sizes, setSizes] = useState(HIDDEN)
  useEffect(() => {
    const isEmpty = shape.features.length === 0
    setSizes(HIDDEN)
    // The variable holds whichever of the two timers is pending, so the cleanup stops the swap or
    // the growth when a newer shape arrives. A filled shape is swapped in at 100 and grows at 200;
    // an empty one is swapped in at 350 and the markers stay hidden.
    let timer = setTimeout(
      () => {
        setDisplayedShape(isEmpty ? EMPTY_FEATURE_COLLECTION : shape)
        if (!isEmpty) timer = setTimeout(() => setSizes(SHOWN), STEP)
      },
      isEmpty ? EMPTY_SWAP : STEP,
    )
    return () => clearTimeout(timer)
  }, [shape])
  return { displayedShape, sizes }
}

const CHANGING: MarkerSelection = {
  selectedFeature: '',
  selectedCircleRadius: 8,
  selectedCircleColor: '#88338b',
}
const settledOn = (id: string) => ({
  selectedFeature: id,
  selectedCircleRadius: 20,
  selectedCircleColor: 'white',
})

/** Nothing is selected for a moment, so that the new marker grows from a small point. */
function useDisplayedSelection(id: string) {
  const [selection, setSelection] = useState<MarkerSelection>(() => settledOn(''))
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    // Leaves without a cleanup, so a change already under way still settles on its id.
    if (id === '') return
    clearTimeout(timer.current)
    setSelection(CHANGING)
    timer.current = setTimeout(() => setSelection(settledOn(id)), STEP)
  }, [id])
  // Clears the timer on unmount only. As a cleanup of the effect above, it would also run when the
  // id becomes empty, and the selection would stay at nothing.
  useEffect(() => () => clearTimeout(timer.current), [])
  return selection
}
