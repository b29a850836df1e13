/*
 * Builds addresses of static map pictures that show a tour as a coloured line with a marker at
 * each end. Both exported functions first turn away an empty route, then hand over to one builder,
 * which prepares everything that does not depend on the size and returns a function of width and
 * height. One route can thus be had in several sizes while it is encoded only once.
 */
import { settings } from 'common/base/settings/settings'
import { lorventTheme } from 'common/theme/lorventTheme'
import { contentWidth, screenWidth } from 'common/theme/screenMetrics'
import type { ExploreImage, Position, TourDifficulty } from '../ExploreContent'
import { EXPLORE_POI_DETAIL_IMAGE_HEIGHT, SEARCH_RESULT_IMAGE_HEIGHT } from '../exploreImageSizes'

const { maps: mapUrl, mapMarkers: markersUrl } = settings.addresses

const { colors } = lorventTheme

/**
 * The record type demands an entry for each difficulty, so a new one cannot be forgotten here;
 * undefined leaves the line without a colour of its own.
 */
const lineColors: Record<TourDifficulty, string | undefined> = {
  'very-easy': colors.tourVeryEasy,
  easy: colors.tourEasy,
  intermediate: colors.tourIntermediate,
  difficult: colors.tourDifficult,
  'access-trail': colors.tourAccessTrail,
  unknown: undefined,
}

const tourDifficultyToColor = (difficulty: TourDifficulty) => lineColors[difficulty]

/** Pictures of a tour's route on the map; narrower where others follow them. None without a route. */
export function exploreMapImageFromCoordinatesAndDifficulty(
  positions: Position[],
  difficulty: TourDifficulty,
  hasOwnImages: boolean,
): ExploreImage | undefined {
  // Without this check the markers would be placed at "undefined,undefined".
  if (positions.length === 0) return undefined
  const addressFor = routePicture(positions, difficulty)
  return {
    thumbnail: addressFor(hasOwnImages ? contentWidth - 24 : contentWidth, SEARCH_RESULT_IMAGE_HEIGHT),
    medium: addressFor(hasOwnImages ? 0.75 * screenWidth : screenWidth, EXPLORE_POI_DETAIL_IMAGE_HEIGHT),
    image: addressFor(2 * screenWidth, 2 * EXPLORE_POI_DETAIL_IMAGE_HEIGHT),
  }
}

/** Empty without a route. */
export const mapImageFromCoordinatesAndDifficulty = (
  positions: Position[],
  difficulty: TourDifficulty,
  width: number,
  height: number,
) => (positions.length === 0 ? '' : routePicture(positions, difficulty)(width, height))

/**
 * Expects at least one position; both callers see to that. With a single one, both markers stand
 * on the same point.
 */
function routePicture(positions: Position[], difficulty: TourDifficulty) {
  const route = {
    type: 'FeatureCollection',
    features: [
      {
        type: 'Feature',
        geometry: { type: 'LineString', coordinates: positions },
        id: '',
        properties: { difficulty, stroke: tourDifficultyToColor(difficulty), 'stroke-width': 3 },
      },
    ],
  }
  // The template below turns this array into text, which joins its entries with commas, as the
  // address needs them.
  const overlays = [
    `geojson(${encodeURIComponent(JSON.stringify(route))})`,
    marker('start-marker-2.png', positions[0]),
    marker('finish-marker-2.png', positions.at(-1)),
  ]
  const { publicAccessToken, defaultConfig } = settings.services.mapbox
  const style = `${mapUrl}/styles/v1/${defaultConfig.username}/${defaultConfig.styleId}`
  // Widths may be fractions of a pixel, but the address takes whole numbers: 294.975 x 254 is
  // asked for as 295x254.
  return (width: number, height: number) =>
    `${style}/static/${overlays}/auto/${Math.ceil(width)}x${Math.ceil(height)}@2x?access_token=${publicAccessToken}`
}

/**
 * Longitude comes first, as in the positions themselves. The marker's own address is encoded so
 * that its slashes do not split the path.
 */
const marker = (file: string, [longitude, latitude]: Position = []) =>
  `url-${encodeURIComponent(`${markersUrl}/${file}`)}(${longitude},${latitude})`
