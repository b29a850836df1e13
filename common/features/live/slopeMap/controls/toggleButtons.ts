/*
 * Holds the meaning of the toggle bar's buttons, chosen by the `__typename` of their action:
 * whether a button is on, what a press changes, and what it is called. Selection is not stored but
 * derived from the visible layers, so buttons with shared trail types or webcam categories
 * influence each other. A press replaces the values in the map's state, from which the selection
 * is then derived again.
 */
import type { LiveTrailType } from 'common/backend/operations.generated'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { getSlopeMapState, type SlopeMapState, slopeMapStateVar, updateSlopeMapState } from '../slopeMapState'
import type { SlopeMapConfig } from '../useSlopeMap'

export type ToggleBarButton = SlopeMapConfig['toggleBarButtons'][number]
type Action = ToggleBarButton['action']

// Each of these leaves a kind alone that this version of the app does not know.

export function buttonIsSelected(action: Action, state: SlopeMapState) {
  switch (action.__typename) {
    case 'ContentLiveSlopeMapToggleBarButtonTrailTypeAction':
      // All types have to be visible: with only SLOPE shown, a button for SLOPE and CROSS_COUNTRY
      // counts as off, and a press adds what is missing.
      return action.trailTypes.every(type => state.visibleTrailTypes.includes(type))
    case 'ContentLiveSlopeMapToggleBarButtonWebcamsAction':
      return action.categoryIds.every(id => state.visibleWebcamCategories.includes(id))
    case 'ContentLiveSlopeMapToggleBarButtonLiftsAction':
      return state.liftsVisible
    case 'ContentLiveSlopeMapToggleBarButtonLabelsAction':
      return state.labelsVisible
    default:
      return false
  }
}

/** Goes by the selection that the guest saw, and changes the state as it is by now. */
export function onButtonPressed(action: Action, wasSelected: boolean, slopeMapId: string) {
  // Read at the time of the change and not of the press, so that buttons pressed shortly after one
  // another do not overwrite each other's lists.
  const { visibleTrailTypes, visibleWebcamCategories } = getSlopeMapState(slopeMapId)
  const update = (changes: Partial<SlopeMapState>) =>
    updateSlopeMapState(slopeMapId, slopeMapStateVar.get(), changes)
  // Adding may leave duplicates: ['SLOPE'] plus ['SLOPE', 'CROSS_COUNTRY'] gives SLOPE twice. They
  // do no harm, since selection only asks whether a type is included, and removal filters out
  // every copy.
  const toggled = (visible: string[], own: string[]) =>
    wasSelected ? visible.filter(value => !own.includes(value)) : [...visible, ...own]

  switch (action.__typename) {
    case 'ContentLiveSlopeMapToggleBarButtonTrailTypeAction':
      return update({ visibleTrailTypes: toggled(visibleTrailTypes, action.trailTypes) })
    case 'ContentLiveSlopeMapToggleBarButtonWebcamsAction':
      return update({ visibleWebcamCategories: toggled(visibleWebcamCategories, action.categoryIds) })
    case 'ContentLiveSlopeMapToggleBarButtonLiftsAction':
      // Sets the opposite of what the guest saw instead of flipping the present value, so the
      // outcome is the one the guest asked for.
      return update({ liftsVisible: !wasSelected })
    case 'ContentLiveSlopeMapToggleBarButtonLabelsAction':
      return update({ labelsVisible: !wasSelected })
    case 'ContentLiveSlopeMapToggleBarButtonDeepLinkAction':
      // Changes no layer, which is why a link never counts as selected.
      return navigateToUrl(action.deepLinkUrl)
  }
}

/**
 * Functions, so that the language is that of the moment of use. The `Record` makes the type
 * checker ask for a name when a trail type is added.
 */
const trailNames: Record<LiveTrailType, () => string> = {
  SLOPE: () => t('Slope map - Toggle bar - slopes', 'Slopes'),
  CROSS_COUNTRY: () => t('Slope map - Toggle bar - cross-country', 'Cross-country tracks'),
  SLEDDING_TRAIL: () => t('Slope map - Toggle bar - sledding', 'Toboggan runs'),
  SNOWSHOE_TRAIL: () => t('Slope map - Toggle bar - snowshoeing', 'Snowshoe trails'),
  HIKE_TRAIL: () => t('Slope map - Toggle bar - hiking', 'Hiking trails'),
  BIKE_TRAIL: () => t('Slope map - Toggle bar - biking', 'Bike trails'),
}

/** What a screen reader says in place of the icon. */
export function buttonLabel(action: Action) {
  switch (action.__typename) {
    case 'ContentLiveSlopeMapToggleBarButtonTrailTypeAction':
      // ['SLOPE', 'BIKE_TRAIL'] reads 'Slopes, Bike trails'. A type without a name turns into an
      // empty array, which `flatMap` drops, so no stray comma is left.
      return action.trailTypes.flatMap(type => trailNames[type]?.() ?? []).join(', ')
    case 'ContentLiveSlopeMapToggleBarButtonWebcamsAction':
      return t('Slope map - Toggle bar - webcams', 'Webcams on the map')
    case 'ContentLiveSlopeMapToggleBarButtonLiftsAction':
      return t('Slope map - Toggle bar - lifts', 'Lifts')
    case 'ContentLiveSlopeMapToggleBarButtonLabelsAction':
      return t('Slope map - Toggle bar - labels', 'Place names')
    default:
      // Serves links and also kinds that are not known here.
      return t('Slope map - Toggle bar - link', 'More information')
  }
}
