/*
 * Lists the connections between two stations, with the departure time and both station names in
 * fields at the bottom. The outer component makes a store for this screen, seeds it from the
 * surrounding one and provides it under the same context, so that the fields, the station
 * suggestions and the list share it. The inner search writes the route's stations into that store
 * and starts loading; the body then switches between suggestions and connections. A newly chosen
 * time flows back to the surrounding store, and a change of that store's lookedUp sends the
 * navigation back to its first screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useOnReturn } from 'common/backend/useOnReturn'
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { useSetter } from 'common/core/hooks/async'
import { isIOS } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useState } from 'react'
import { KeyboardAvoidingView } from 'react-native'
import { TransportDateTimePickerField } from '../departureTime/TransportDateTimePickerField'
import type { TripParams } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import { TransportConnectionInputHeader } from '../stationSearch/TransportConnectionInputHeader'
import { TransportStationSearchList } from '../stationSearch/TransportStationSearchList'
import { useStationSearch } from '../stationSearch/useStationSearch'
import { TransportTimetableStore } from '../timetableStore'
import { TransportTimetableContext, useTransportTimetableContext } from '../transportTimetableContext'
import { DoubtNotice, EmptyBlock, StatusBlock } from './statusBlocks'
import { TransportConnectionsSectionList } from './TransportConnectionsSectionList'

const MAX_PAGES = 6

interface ScreenProps {
  route: { params?: Partial<TripParams> & { leavesNow?: boolean } }
}

/** Has a search of its own, since another one may lie open in the other tab. */
export function TransportTimetableConnections(props: ScreenProps) {
  // The provider is rendered below this component, so the hook still finds the surrounding store
  // here and not the one made next.
  const board = useTransportTimetableContext().timetableStore
  // The initializer runs for the first render alone, so later renders keep the same store and the
  // same context value. The time is copied once; a later change in the surrounding store does not
  // reach this search.
  const [stores] = useState(() => {
    const timetableStore = new TransportTimetableStore(board.lookedUp)
    timetableStore.setDatetime(board.datetime)
    return { timetableStore }
  })
  // A time that the guest chooses here is also that of their next search.
  useEffect(
    () =>
      reaction(
        () => stores.timetableStore.datetime,
        chosen => chosen && board.setDatetime(chosen),
      ),
    [stores, board],
  )
  // Whoever signs in next does not see where the last guest went.
  const navigation = useNavigation()
  // A reaction does not fire for the value it starts with, so opening the screen pops nothing. It
  // returns its disposer, which the effect hands to React as cleanup; without that, a closed
  // screen would go on dispatching.
  useEffect(
    () =>
      reaction(
        () => board.lookedUp,
        () => navigation.dispatch(StackActions.popToTop()),
      ),
    [board, navigation],
  )
  return (
    <TransportTimetableContext.Provider value={stores}>
      <ConnectionSearch {...props} />
    </TransportTimetableContext.Provider>
  )
}

const ConnectionSearch = observer(function ConnectionSearch({ route }: ScreenProps) {
  const { departureId, departureName = '', arrivalId, arrivalName = '', leavesNow } = route.params ?? {}
  const { timetableStore: store } = useTransportTimetableContext()
  const { publicTransportService } = useServiceContext()
  const { headerProps, handleStationChange } = useStationSearch()

  // Before the first frame, which would show the last search.
  useLayoutEffect(() => {
    // New params can arrive while the station suggestions are open, so these are closed first to
    // let the connections show.
    store.setShowStationList(false)
    store.clearFocusedInput()
    store.setFromStation({ id: departureId, name: departureName })
    store.setToStation({ id: arrivalId, name: arrivalName })
    // Without the flag, the time copied from the surrounding store stays.
    if (leavesNow) store.leaveNow()
    // Comes last because it is given nothing but the service: stations and time have to be in the
    // store by now.
    store.searchAnew(publicTransportService)
  }, [store, publicTransportService, departureId, departureName, arrivalId, arrivalName, leavesNow])
  useOnReturn({ ask: () => store.followNow(publicTransportService) })

  // Built during this render and not inside renderBottom, so that this observer tracks the store
  // values read here. Reads inside the callback would happen outside its own render.
  const fields = (
    <>
      <TransportDateTimePickerField searchedDatetime={store.searchedDatetime} />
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

/**
 * An observer of its own, so that new connections or a change of loading redraw the list without
 * the search fields.
 */
const Connections = observer(function Connections() {
  const { timetableStore: store } = useTransportTimetableContext()
  const { publicTransportService } = useServiceContext()
  const navigation = useNavigation()
  const { fromStation: from, toStation: to } = store
  const [isRefreshing, refresh] = useSetter(() => store.searchAgain(publicTransportService))

  // Without both ids nothing is loaded, and what the store holds belongs to an earlier search.
  if (!from?.id || !to?.id) {
    // Two names without both ids cannot be searched, so a trip from "Village" to "Pass" that lacks
    // an id reads as having no connections. If a name is missing or empty too, the guest is asked
    // to choose.
    if (from?.name && to?.name) return <EmptyBlock />
    const message = t('Transport Timetable - Open end message', 'Choose where you start and where you go.')
    return <StatusBlock message={message} />
  }
  return (
    <>
      {store.isInDoubt && <DoubtNotice isOutdated={store.isOutdated} onRetry={refresh} />}
      <TransportConnectionsSectionList
        connections={store.connections}
        error={store.error}
        loading={store.loading}
        pageNumber={store.pageNumber}
        maxNumberPages={MAX_PAGES}
        isRefreshing={isRefreshing}
        refreshConnections={refresh}
        loadConnections={() => store.loadConnections(publicTransportService, false)}
        searchedDatetime={store.searchedDatetime}
        onPlaceChange={place => {
          // In a browser, the rows shrink one by one while another screen comes over them.
          if (navigation.isFocused()) store.place = place
        }}
      />
    </>
  )
})
