/*
 * Puts the timetable screen together: a hint, the board of stations and, at the bottom, the field
 * for date and time. The blocks and the state of the nearby search come from one hook and go
 * straight on to the board, along with the location permission from the settings store.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ContentContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { trackTransportScreenViewed } from 'common/features/analytics/exploreTracking'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { TransportDateTimePickerField } from '../departureTime/TransportDateTimePickerField'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { TransportTimetableHighlightBoard } from './TransportTimetableHighlightBoard'
import { useHighlightBlocks } from './useHighlightBlocks'

/**
 * An observer, because the hook for the blocks reads stores during this render, and the board
 * below gets plain props and observes nothing itself.
 */
export const TransportTimetable = observer(function TransportTimetable() {
  const { timetableStore } = useTransportTimetableContext()
  const { hasLocationPermission, locationPermissionRequested, requestLocationPermission } =
    useGlobalContext().settingsStore
  // Called out here and not inside the delayed wrapper, so the hook already runs with the first
  // render of the screen.
  const highlights = useHighlightBlocks()

  // Runs on mount before the first paint, and again only if the store is replaced; an ordinary
  // rerender does not repeat it.
  useLayoutEffect(() => timetableStore.leaveNow(), [timetableStore])
  useCleanupEffect(() => trackTransportScreenViewed())

  return (
    <BasicScreen
      title={t('Transport Timetable - Screen title', 'Timetable')}
      renderBottom={() => <TransportDateTimePickerField bottomMargin />}
    >
      <DragHint />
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

/** Not for screen readers, to which the tiles are buttons. */
const DragHint = () => (
  <ContentContainer aria-hidden paddingVertical="tiny">
    <Body.small color="gray5" textAlign="center">
      {t('Transport Timetable - Drag hint', 'Drag from your start to your destination.')}
    </Body.small>
  </ContentContainer>
)
