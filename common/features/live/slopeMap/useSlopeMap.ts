import { useSlopeMapGetStaticDataQuery } from 'common/backend/operationHooks.generated'
import type {
  ContentLiveSlopeMapConfigFragment,
  SlopeMapGetStaticDataQuery,
} from 'common/backend/operations.generated'
import { useBoolean } from 'common/core/hooks/state'
import { pixelRatio } from 'common/theme/screenMetrics'
import { useEffect } from 'react'
import { type LiftStatus, type TrailStatus, useSlopeMapStatuses } from './SlopeMapStatuses'
import {
  createSlopeMapState,
  getSlopeMapState,
  type SlopeMapState,
  type SlopeMapStates,
  slopeMapStateVar,
  updateSlopeMapState,
} from './slopeMapState'
import { useCacheWithExpiration } from './useCacheWithExpiration'

export type SlopeMapConfig = ContentLiveSlopeMapConfigFragment
export type Lift = NonNullable<SlopeMapGetStaticDataQuery['lifts']>[number]
export type Trail = NonNullable<NonNullable<SlopeMapGetStaticDataQuery['trails']>['trails']>[number]
export type SlopeMapWebcam = NonNullable<SlopeMapGetStaticDataQuery['webcams']>[number]

/** All that a view of a slope map draws. */
export interface SlopeMapContent {
  slopeMapId: string
  config: SlopeMapConfig
  lifts: Lift[]
  trails: Trail[]
  webcams: SlopeMapWebcam[]
  liftStatuses: LiftStatus[]
  trailStatuses: TrailStatus[]
  /** The description or the states could not be refreshed. */
  isOutdated: boolean
  /** Layers that the guest cannot switch, in place of the shared ones. */
  staticState?: SlopeMapState
}

export interface SlopeMapOptions {
  staticState?: SlopeMapStates
  requeryOnResume?: boolean
}

/** One stamp serves all maps. */
const EXPIRATION = { key: 'useSlopeMapGetStaticDataQuery', expirationInSeconds: 86_400 }
/** Always the same list, so that nothing is drawn anew for it. */
const NONE: never[] = []

/** The description of a map, the live states on it and its full screen; for an observer that stays with one id. */
export function useSlopeMap(id: string, { staticState, requeryOnResume }: SlopeMapOptions) {
  const { isLiveLoading, areOutdated, ...statuses } = useSlopeMapStatuses()
  const { data, loading, error, refetch } = useCacheWithExpiration(
    useSlopeMapGetStaticDataQuery,
    { variables: { id, pixelDensity: pixelRatio }, isLasting: true },
    { ...EXPIRATION, requeryOnResume },
  )
  const [isOpen, openFullScreen, close] = useBoolean(false)
  useEffect(() => createSlopeMapState(id), [id])

  const content: SlopeMapContent | undefined = data?.slopeMap
    ? {
        slopeMapId: id,
        config: data.slopeMap,
        lifts: data.lifts ?? NONE,
        trails: data.trails?.trails ?? NONE,
        webcams: data.webcams ?? NONE,
        ...statuses,
        isOutdated: !!error || areOutdated,
        staticState: staticState?.[id],
      }
    : undefined

  return {
    content,
    loading,
    retry: () => refetch(),
    isLiveLoading,
    openFullScreen,
    fullScreen: {
      isVisible: getSlopeMapState(id).fullscreenMapVisible || isOpen,
      hideModal() {
        close()
        updateSlopeMapState(id, slopeMapStateVar.get(), { fullscreenMapVisible: false })
      },
    },
  }
}
