import { observable } from 'mobx'

/** What the guest has switched on in a slope map; all views of the map share it. */
export interface SlopeMapState {
  visibleTrailTypes: string[]
  visibleWebcamCategories: string[]
  liftsVisible: boolean
  labelsVisible: boolean
  fullscreenMapVisible: boolean
}

export type SlopeMapStates = Record<string, SlopeMapState>

const defaultState: SlopeMapState = {
  visibleTrailTypes: [],
  visibleWebcamCategories: [],
  liftsVisible: true,
  labelsVisible: true,
  fullscreenMapVisible: false,
}

/** By the id of the map; replaced whole at each change, and kept for the run of the app. */
export const slopeMapStateVar = observable.box<SlopeMapStates>({}, { deep: false })

export const activeSlopeMapIdStateVar = observable.box('')

export const getSlopeMapState = (id: string) => slopeMapStateVar.get()[id] ?? defaultState

export function createSlopeMapState(id: string) {
  const states = slopeMapStateVar.get()
  if (!states[id]) updateSlopeMapState(id, states, {})
}

export function updateSlopeMapState(id: string, states: SlopeMapStates, changes: Partial<SlopeMapState>) {
  slopeMapStateVar.set({ ...states, [id]: { ...defaultState, ...states[id], ...changes } })
}
