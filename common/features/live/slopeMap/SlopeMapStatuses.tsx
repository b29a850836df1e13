import { useSlopeMapGetLiveDataQuery } from 'common/backend/operationHooks.generated'
import type { SlopeMapGetLiveDataQuery } from 'common/backend/operations.generated'
import { createContext, type ReactNode, useContext, useMemo } from 'react'

export type LiftStatus = NonNullable<SlopeMapGetLiveDataQuery['liftStatuses']>[number]
export type TrailStatus = NonNullable<SlopeMapGetLiveDataQuery['trailStatuses']>[number]

const POLL_INTERVAL = 30_000

const StatusContext = createContext({
  liftStatuses: [] as LiftStatus[],
  trailStatuses: [] as TrailStatus[],
  isLiveLoading: false,
})
export const useSlopeMapStatuses = () => useContext(StatusContext)

/** One answer holds the states of all lifts and trails, and serves all maps inside. */
export function SlopeMapStatuses({ children }: { children: ReactNode }) {
  const { data, loading } = useSlopeMapGetLiveDataQuery({
    fetchPolicy: 'cache-and-network',
    pollInterval: POLL_INTERVAL,
  })
  const statuses = useMemo(
    () => ({
      liftStatuses: data?.liftStatuses ?? [],
      trailStatuses: data?.trailStatuses ?? [],
      isLiveLoading: loading,
    }),
    [data, loading],
  )
  return <StatusContext value={statuses}>{children}</StatusContext>
}
