import { useSlopeMapGetLiveDataQuery } from 'common/backend/operationHooks.generated'
import type { SlopeMapGetLiveDataQuery } from 'common/backend/operations.generated'
import { timeOfAnswer } from 'common/backend/useScreenQuery'
import { isToday } from 'common/base/dateTime/dateLabels'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext, useMemo } from 'react'

export type LiftStatus = NonNullable<SlopeMapGetLiveDataQuery['liftStatuses']>[number]
export type TrailStatus = NonNullable<SlopeMapGetLiveDataQuery['trailStatuses']>[number]

const POLL_INTERVAL = 30_000
/** Several polls have failed by then. */
const OUTDATED_AFTER = 5 * 60_000

const StatusContext = createContext({
  liftStatuses: [] as LiftStatus[],
  trailStatuses: [] as TrailStatus[],
  areOutdated: false,
  isLiveLoading: false,
})
export const useSlopeMapStatuses = () => useContext(StatusContext)

/** One answer holds the states of all lifts and trails, and serves all maps inside. Those of another day say nothing. */
export const SlopeMapStatuses = observer(function SlopeMapStatuses({ children }: { children: ReactNode }) {
  const { timeStore } = useGlobalContext()
  const { data, loading } = useSlopeMapGetLiveDataQuery({
    fetchPolicy: 'cache-and-network',
    pollInterval: POLL_INTERVAL,
  })
  const time = timeOfAnswer('SlopeMapGetLiveData')
  const areOutdated = time ? Date.parse(timeStore.currentDateTime) - time > OUTDATED_AFTER : !loading
  const ofToday = time && isToday(time) ? data : undefined
  const statuses = useMemo(
    () => ({
      liftStatuses: ofToday?.liftStatuses ?? [],
      trailStatuses: ofToday?.trailStatuses ?? [],
      areOutdated,
      isLiveLoading: loading,
    }),
    [ofToday, areOutdated, loading],
  )
  return <StatusContext value={statuses}>{children}</StatusContext>
})
