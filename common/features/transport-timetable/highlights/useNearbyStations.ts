import { useOnReturn } from 'common/backend/useOnReturn'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { LONGEST_SEARCH, LONGEST_STAY } from 'common/core/global/LocationStore'
import { useEffect, useState } from 'react'
import type { PublicTransportStation } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'

const NEARBY_STATIONS = 4

/** The stations around the guest, who may move on while the board lies open. For observers. */
export function useNearbyStations(mayLocate: boolean) {
  const { locationStore } = useGlobalContext()
  const { publicTransportService } = useServiceContext()
  const isOutdated = () => !locationStore.location || Date.now() - locationStore.lastUpdate > LONGEST_STAY
  const [isLocating, setLocating] = useState(isOutdated)
  const [answer, setAnswer] = useState<PublicTransportStation[] | 'failed'>()

  const { latitude, longitude } = (mayLocate && locationStore.location) || {}
  const isLocated = latitude !== undefined && longitude !== undefined

  async function locate() {
    if (!mayLocate) return
    // Who has been away for long may be in another valley.
    if (answer === 'failed' || isOutdated()) {
      setAnswer(undefined)
      setLocating(true)
    }
    await locationStore.updateLocation(LONGEST_SEARCH)
    setLocating(false)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the guest may allow it on the open board
  useEffect(() => {
    locate()
  }, [mayLocate])
  useOnReturn({ ask: locate, isAnswered: () => answer !== 'failed' })

  useEffect(() => {
    if (isLocating || latitude === undefined || longitude === undefined) return
    let isLatest = true
    publicTransportService.getStationsByGeo(latitude, longitude, NEARBY_STATIONS).then(
      stations => isLatest && setAnswer(stations),
      () => isLatest && setAnswer('failed'),
    )
    return () => {
      isLatest = false
    }
  }, [publicTransportService, isLocating, latitude, longitude])

  return {
    nearbyStations: isLocated && Array.isArray(answer) ? answer : none,
    loadingNearby: mayLocate && !answer && (isLocating || isLocated),
    nearbyError: isLocated && answer === 'failed',
    /** The phone may look for its position, and does not find it. */
    isLost: mayLocate && !isLocating && !isLocated,
    retryNearby: locate,
  }
}

const none: PublicTransportStation[] = []
