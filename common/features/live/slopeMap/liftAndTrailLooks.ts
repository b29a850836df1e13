import type { LiveLiftType, LiveTrailDifficulty, LiveTrailType } from 'common/backend/operations.generated'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { lorventTheme } from 'common/theme/lorventTheme'

const liftIcons: Record<LiveLiftType, IconGlyphName> = {
  LIFT_CHAIR_2: 'lift-chair-2',
  LIFT_CHAIR_3: 'lift-chair-3',
  LIFT_CHAIR_4: 'lift-chair-4',
  LIFT_CHAIR_6: 'lift-chair-6',
  LIFT_GONDOLA: 'lift-gondola',
  LIFT_CABLE_CAR: 'lift-cablecar',
  LIFT_TOW: 'lift-tow',
  LIFT_CARPET: 'elevator',
  LIFT_PONY: 'lift-pony',
}

const trailIcons: Record<LiveTrailType, IconGlyphName> = {
  BIKE_TRAIL: 'biking',
  CROSS_COUNTRY: 'x-country-skiing-filled',
  HIKE_TRAIL: 'hiking-filled',
  SLEDDING_TRAIL: 'sledding-filled',
  SNOWSHOE_TRAIL: 'snowshoeing-filled',
  SLOPE: 'skiing-filled',
}

const { colors } = lorventTheme

const slopeColors: Record<LiveTrailDifficulty, string> = {
  EASY: colors.slopeEasy,
  MEDIUM: colors.slopeIntermediate,
  DIFFICULT: colors.slopeDifficult,
  VARIANTE: colors.freeride,
}

// The backend may know kinds that this version of the app does not.

export const liveLiftIconForType = (type?: string | null) => liftIcons[type as LiveLiftType] ?? 'info'

export const liveTrailIconFromType = (type?: string | null) => trailIcons[type as LiveTrailType] ?? 'info'

/** Only parks have no difficulty. */
export const liveTrailSlopeColorForDifficulty = (difficulty?: string | null) =>
  difficulty ? (slopeColors[difficulty as LiveTrailDifficulty] ?? colors.slopeDifficult) : colors.snowPark
