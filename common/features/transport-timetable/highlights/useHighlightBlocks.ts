import { useGlobalContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useMemo, useState } from 'react'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { BLOCKS_ABOVE_STATUS } from './boardGrid'
import {
  type AnimatedBlock,
  publicTransportStationsToHighlightStations,
  stationsToAnimatedBlocks,
} from './highlightBlocks'
import { useNearbyStations } from './useNearbyStations'

/** The destination's stations and, where the guest allows it, the nearest ones behind them. For observers. */
export function useHighlightBlocks() {
  const { transportHighlightStations } = useTransportTimetableContext().timetableStore
  const { settingsStore } = useGlobalContext()
  const { avatar } = useProfileContext().profileStore
  const mayLocate = settingsStore.locationPermissionRequested && settingsStore.hasLocationPermission

  const { nearbyStations, ...nearbyStatus } = useNearbyStations(mayLocate)
  // The row that asked for the location stays free for what the guest was promised in return.
  const [isLastRowFree, setLastRowFree] = useState(!mayLocate)
  if (!mayLocate && !isLastRowFree) setLastRowFree(true)

  // A link can open the screen before the content is mapped, so these may still arrive.
  const builtIn = useMemo(
    () => stationsToAnimatedBlocks(transportHighlightStations),
    [transportHighlightStations],
  )
  // The board may lie open in its tab while one guest signs out and another one in.
  const nearby = useMemo(
    () =>
      stationsToAnimatedBlocks(
        publicTransportStationsToHighlightStations(nearbyStations, avatar ?? undefined),
      ),
    [nearbyStations, avatar],
  )
  let shown = builtIn
  if (isLastRowFree) shown = builtIn.slice(0, BLOCKS_ABOVE_STATUS)
  else if (nearbyStatus.loadingNearby || nearbyStatus.nearbyError || nearby.length > 0)
    shown = withRoomForNearby(builtIn)
  return { blocks: [...shown, ...nearby], ...nearbyStatus }
}

/** The last stations give way; "Other location", which ends the list, stays. */
const withRoomForNearby = (blocks: AnimatedBlock[]) =>
  blocks.filter((_, index) => index < BLOCKS_ABOVE_STATUS - 1 || index === blocks.length - 1)
