import { useRef } from 'react'
import { Keyboard } from 'react-native'
import type { PublicTransportStation } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import type { StationInput } from '../timetableStore'
import { useTransportTimetableContext } from '../transportTimetableContext'
import type { InputHeaderHandle } from './TransportConnectionInputHeader'

const TYPING_PAUSE = 300

/** Joins the two station inputs and the list of results to the store. */
export function useStationSearch() {
  const { timetableStore: store } = useTransportTimetableContext()
  const { publicTransportService: service } = useServiceContext()
  const header = useRef<InputHeaderHandle>(null)
  const searchTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  function onFocus(input: StationInput) {
    store.setFocusedInput(input)
    if (store.focusedStation) store.loadStations(service, store.focusedStation.name)
    store.setShowStationList(true)
  }

  function onTextChange(text: string) {
    clearTimeout(searchTimer.current)
    if (text) searchTimer.current = setTimeout(() => store.loadStations(service, text), TYPING_PAUSE)
  }

  /** Takes the first station that the search finds. */
  async function onSubmit(text: string) {
    const { focusedInput } = store
    clearTimeout(searchTimer.current)
    await store.loadStations(service, text)
    const isStillAsked = store.focusedInput === focusedInput && store.stationSearchText === text
    const station = !store.stationsLoading && !store.stationsError && store.searchStations[0]
    if (isStillAsked && station) handleStationChange(station)
  }

  function closeSearch() {
    Keyboard.dismiss()
    store.clearFocusedInput()
    store.setShowStationList(false)
  }

  function onSwitch() {
    // The results of an edit whose keyboard has closed would hide the connections.
    closeSearch()
    store.swapStations()
    store.searchAnew(service)
  }

  function handleStationChange(station: PublicTransportStation) {
    if (store.focusedInput === 'FROM') store.setFromStation(station)
    else store.setToStation(station)
    closeSearch()
    store.searchAnew(service)
    header.current?.resetStationNames()
  }

  return {
    headerProps: { ref: header, onFocus, onTextChange, onSubmit, onCancel: closeSearch, onSwitch },
    handleStationChange,
  }
}
