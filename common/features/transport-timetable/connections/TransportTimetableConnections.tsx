import { useOnReturn } from 'common/backend/useOnReturn'
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { isIOS } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { KeyboardAvoidingView } from 'react-native'
import { TransportDateTimePickerField } from '../departureTime/TransportDateTimePickerField'
import type { TripParams } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import { TransportConnectionInputHeader } from '../stationSearch/TransportConnectionInputHeader'
import { TransportStationSearchList } from '../stationSearch/TransportStationSearchList'
import { useStationSearch } from '../stationSearch/useStationSearch'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { EmptyBlock, StatusBlock } from './statusBlocks'
import { TransportConnectionsSectionList } from './TransportConnectionsSectionList'

const MAX_PAGES = 6

export const TransportTimetableConnections = observer(function TransportTimetableConnections({
  route,
}: {
  route: { params?: Partial<TripParams> }
}) {
  const { departureId, departureName = '', arrivalId, arrivalName = '' } = route.params ?? {}
  const { timetableStore: store } = useTransportTimetableContext()
  const { publicTransportService } = useServiceContext()
  const { headerProps, handleStationChange } = useStationSearch()

  // Before the first frame, which would show the last search.
  useLayoutEffect(() => {
    store.setShowStationList(false)
    store.clearFocusedInput()
    store.setFromStation({ id: departureId, name: departureName })
    store.setToStation({ id: arrivalId, name: arrivalName })
    store.loadConnections(publicTransportService, true)
  }, [store, publicTransportService, departureId, departureName, arrivalId, arrivalName])
  useOnReturn({ ask: () => store.followNow(publicTransportService), isAnswered: () => !store.error })

  const fields = (
    <>
      <TransportDateTimePickerField searchedDatetime={store.search.departure} />
      <TransportConnectionInputHeader
        fromStationName={store.fromStation?.name}
        toStationName={store.toStation?.name}
        {...headerProps}
      />
    </>
  )

  return (
    // On Android the root of the app makes room for the keyboard.
    <KeyboardAvoidingView style={{ flex: 1 }} behavior="padding" enabled={isIOS}>
      <BasicScreen
        title={t('Transport Timetable - Connections list header title', 'Connections')}
        renderBottom={() => fields}
      >
        {store.showStationList ? (
          <TransportStationSearchList
            stationSearchText={store.stationSearchText}
            stationsLoading={store.stationsLoading}
            stationsError={store.stationsError}
            stations={store.searchStations}
            handleStationChange={handleStationChange}
          />
        ) : (
          <Connections />
        )}
      </BasicScreen>
    </KeyboardAvoidingView>
  )
})

const Connections = observer(function Connections() {
  const { timetableStore: store } = useTransportTimetableContext()
  const { publicTransportService } = useServiceContext()
  const { fromStation: from, toStation: to } = store

  // Without both ids nothing is loaded, and what the store holds belongs to an earlier search.
  if (!from?.id || !to?.id) {
    if (from?.name && to?.name) return <EmptyBlock />
    const message = t('Transport Timetable - Open end message', 'Choose where you start and where you go.')
    return <StatusBlock message={message} />
  }
  return (
    <TransportConnectionsSectionList
      connections={store.connections}
      error={store.error}
      loading={store.loading}
      pageNumber={store.pageNumber}
      maxNumberPages={MAX_PAGES}
      refreshConnections={() => store.searchAgain(publicTransportService)}
      loadConnections={() => store.loadConnections(publicTransportService, false)}
    />
  )
})
