import { useGlobalContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { LONGEST_SEARCH } from 'common/core/global/LocationStore'
import { when } from 'mobx'
import { useEffect, useMemo, useState } from 'react'
import type { PublicTransportStation } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { BLOCKS_ABOVE_STATUS } from './boardGrid'
import {
  type AnimatedBlock,
  publicTransportStationsToHighlightStations,
  stationsToAnimatedBlocks,
} from './highlightBlocks'

const NEARBY_STATIONS = 4

/** The destination's stations and, where the guest allows it, the nearest ones behind them. For observers. */
export function useHighlightBlocks() {
  const { transportHighlightStations } = useTransportTimetableContext().timetableStore
  const { publicTransportService } = useServiceContext()
  const { locationStore, settingsStore } = useGlobalContext()
  const { avatar } = useProfileContext().profileStore
  const mayLocate = settingsStore.locationPermissionRequested && settingsStore.hasLocationPermission

  const [nearbyStations, setNearbyStations] = useState<PublicTransportStation[]>([])
  const [loadingNearby, setLoadingNearby] = useState(false)
  const [nearbyError, setNearbyError] = useState(false)
  // The row that asked for the location stays free for what the guest was promised in return.
  const [isLastRowFree, setLastRowFree] = useState(!mayLocate)

  useEffect(() => {
    setLoadingNearby(mayLocate)
    if (!mayLocate) {
      setLastRowFree(true)
      setNearbyStations([])
      return
    }

    const visit = new AbortController()
    const isWanted = () => !visit.signal.aborted
    async function loadNearby() {
      // A phone that has just been allowed to look for its position needs seconds, and may find it much later.
      const found = await locationStore.getLastLocation(LONGEST_SEARCH)
      if (!found && isWanted()) setLoadingNearby(false)
      await when(() => locationStore.location !== null, { signal: visit.signal })
      const { location } = locationStore
      if (!location) return
      const { latitude, longitude } = location
      const stations = await publicTransportService.getStationsByGeo(latitude, longitude, NEARBY_STATIONS)
      if (isWanted()) setNearbyStations(stations)
    }
    loadNearby()
      .catch(() => isWanted() && setNearbyError(true))
      .finally(() => isWanted() && setLoadingNearby(false))
    return () => visit.abort()
  }, [mayLocate, locationStore, publicTransportService])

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
  else if (loadingNearby || nearbyError || nearby.length > 0) shown = withRoomForNearby(builtIn)
  return { blocks: [...shown, ...nearby], loadingNearby, nearbyError }
}

/** The last stations give way; "Other location", which ends the list, stays. */
const withRoomForNearby = (blocks: AnimatedBlock[]) =>
  blocks.filter((_, index) => index < BLOCKS_ABOVE_STATUS - 1 || index === blocks.length - 1)
