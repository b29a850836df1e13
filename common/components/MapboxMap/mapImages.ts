import type { MapImages } from 'common/platform/map/mapTypes'
import type { ImageRequireSource } from 'react-native'

/** How the records of a category look on a map. */
export interface MapCategory {
  color: string
  /** Stands on a point in the colour. */
  mapImage: ImageRequireSource
  /** Dark, to stand on the white point of the selected record. */
  selectedMapImage: ImageRequireSource
}

/** Lines and points of the tours of one kind and difficulty. */
export interface MapTourCategory extends MapCategory {
  difficulty: string
  /** As the tours themselves carry it. */
  icon: string
  arrowImage: ImageRequireSource
}

export type CategoriesConfig = Record<string, MapCategory>
export type ToursConfig = Record<string, MapTourCategory>

export const mapImageKeyForId = (id: string) => `${id}-mapImage`
export const selectedMapImageKeyForId = (id: string) => `${id}-selectedMapImage`
export const arrowImageKeyForId = (id: string) => `${id}-arrowImage`
export const idForDefaultCategory = 'default-category'
export const mapImageKeyForTourStart = 'tour-start'
export const mapImageKeyForTourFinish = 'tour-finish'

export const tourEndImages: MapImages = {
  [mapImageKeyForTourStart]: require('./images/tour-start-marker.png'),
  [mapImageKeyForTourFinish]: require('./images/tour-finish-marker.png'),
}

export const createMapboxImageEntriesForCategoriesConfig = (config: CategoriesConfig): MapImages =>
  Object.fromEntries(
    Object.entries(config).flatMap(([key, { mapImage, selectedMapImage }]) => [
      [mapImageKeyForId(key), mapImage],
      [selectedMapImageKeyForId(key), selectedMapImage],
    ]),
  )

export const createMapboxImageEntriesForToursConfig = (config: ToursConfig): MapImages => ({
  ...createMapboxImageEntriesForCategoriesConfig(config),
  ...Object.fromEntries(
    Object.entries(config).map(([key, { arrowImage }]) => [arrowImageKeyForId(key), arrowImage]),
  ),
})
