import { getNowMoment } from 'common/base/dateTime/momentTz'
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { trackTransportScreenViewed } from 'common/features/analytics/exploreTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { TransportDateTimePickerField } from '../departureTime/TransportDateTimePickerField'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { TransportTimetableHighlightBoard } from './TransportTimetableHighlightBoard'
import { useHighlightBlocks } from './useHighlightBlocks'

export const TransportTimetable = observer(function TransportTimetable() {
  const { timetableStore } = useTransportTimetableContext()
  const { hasLocationPermission, locationPermissionRequested, requestLocationPermission } =
    useGlobalContext().settingsStore
  const highlights = useHighlightBlocks()

  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes back from the system's settings starts afresh
  useLayoutEffect(() => timetableStore.setDatetime(getNowMoment().format()), [hasLocationPermission])
  useCleanupEffect(() => trackTransportScreenViewed())

  return (
    <BasicScreen
      title={t('Transport Timetable - Screen title', 'Timetable')}
      renderBottom={() => <TransportDateTimePickerField bottomMargin />}
    >
      <DelayedRenderWrapper>
        <TransportTimetableHighlightBoard
          {...highlights}
          hasLocationPermission={hasLocationPermission}
          locationPermissionRequested={locationPermissionRequested}
          requestLocationPermission={requestLocationPermission}
        />
      </DelayedRenderWrapper>
    </BasicScreen>
  )
})
