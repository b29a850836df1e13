import { useSlopeMapGetLiveDataQuery } from 'common/backend/operationHooks.generated'
import type { SlopeMapGetLiveDataQuery } from 'common/backend/operations.generated'
import { useOnReturn } from 'common/backend/useOnReturn'
import { timeOfAnswer } from 'common/backend/useScreenQuery'
import { isToday } from 'common/base/dateTime/dateLabels'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react'

export type LiftStatus = NonNullable<SlopeMapGetLiveDataQuery['liftStatuses']>[number]
export type TrailStatus = NonNullable<SlopeMapGetLiveDataQuery['trailStatuses']>[number]

const POLL_INTERVAL = 30_000
/** Several polls have failed by then. */
const OUTDATED_AFTER = 5 * 60_000
/** Over a good network the new states have come by then. */
const PATIENCE = 3000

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
  // The backend may fail to tell just one of them.
  const liftTime = timeOfAnswer('SlopeMapGetLiveData', 'liftStatuses') ?? 0
  const trailTime = timeOfAnswer('SlopeMapGetLiveData', 'trailStatuses') ?? 0
  const time = Math.min(liftTime, trailTime)
  const areOld = time ? Date.parse(timeStore.currentDateTime) - time > OUTDATED_AFTER : !loading
  const areOutdated = !useHasJustReturned() && areOld
  const lifts = isToday(liftTime) ? data?.liftStatuses : undefined
  const trails = isToday(trailTime) ? data?.trailStatuses : undefined
  const statuses = useMemo(
    () => ({
      liftStatuses: lifts ?? [],
      trailStatuses: trails ?? [],
      areOutdated,
      isLiveLoading: loading,
    }),
    [lifts, trails, areOutdated, loading],
  )
  return <StatusContext value={statuses}>{children}</StatusContext>
})

/** A return asks anew; nobody need read a warning before that has taken its time. */
function useHasJustReturned() {
  const [returns, setReturns] = useState(1)
  const [pastReturns, setPastReturns] = useState(0)
  useOnReturn({ ask: () => setReturns(count => count + 1) })
  useEffect(() => {
    const timer = setTimeout(() => setPastReturns(returns), PATIENCE)
    return () => clearTimeout(timer)
  }, [returns])
  return pastReturns < returns
}
