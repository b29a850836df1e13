import { LateAnswers } from 'common/core/stores/LateAnswers'
import { trackTransportConnectionSearched } from 'common/features/analytics/exploreTracking'
import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { publicTransportNextDateTimeQuery } from './departureTime/departureTime'
import type { TransportHighlightStation } from './highlights/TransportHighlightStation'
import type { PublicTransportService } from './service/PublicTransportService'
import type { PublicTransportConnection, PublicTransportStation } from './service/publicTransport'

export type StationInput = 'FROM' | 'TO'

/** The one search of the timetable. Nothing of it outlasts the app's run. */
export class TransportTimetableStore {
  @observableRef accessor fromStation: PublicTransportStation | undefined = undefined
  @observableRef accessor toStation: PublicTransportStation | undefined = undefined
  /** When the guest wants to leave; empty means now. */
  @observable accessor datetime = ''
  /** Pages loaded since the search began. */
  @observable accessor pageNumber = 0
  @observableRef accessor connections: PublicTransportConnection[] = []
  @observable accessor loading = false
  @observable accessor error = false

  @observable accessor focusedInput: StationInput | undefined = undefined
  @observable accessor stationSearchText = ''
  @observableRef accessor searchStations: PublicTransportStation[] = []
  @observable accessor stationsLoading = false
  @observable accessor stationsError = false
  @observable accessor showStationList = false

  /** The board of stations that a guest starts from. */
  @observableRef accessor transportHighlightStations: TransportHighlightStation[] = []

  private connectionAnswers = new LateAnswers()
  private stationAnswers = new LateAnswers()

  @computed get focusedStation() {
    return this.focusedInput && { FROM: this.fromStation, TO: this.toStation }[this.focusedInput]
  }

  setTransportHighlightStations(blocks: TransportHighlightStation[]) {
    this.transportHighlightStations = blocks
  }

  setDatetime(datetime: string) {
    this.datetime = datetime
  }

  /** Now stays now, however long a screen lies open. */
  leaveNow() {
    this.datetime = ''
  }

  setFromStation(station: PublicTransportStation) {
    this.fromStation = station
  }

  setToStation(station: PublicTransportStation) {
    this.toStation = station
  }

  @action swapStations() {
    const { fromStation, toStation } = this
    this.fromStation = toStation
    this.toStation = fromStation
  }

  @action clearConnections() {
    this.connections = []
    this.pageNumber = 0
  }

  /** The next page or, with `reset`, the first. Does nothing until both stations have an id. */
  @action async loadConnections(service: Pick<PublicTransportService, 'getConnections'>, reset: boolean) {
    const { fromStation: from, toStation: to } = this
    if (!from?.id || !to?.id) return
    const isLatest = this.connectionAnswers.watchLatest()
    this.error = false
    if (reset) this.clearConnections()
    this.loading = true

    const { date, time } = publicTransportNextDateTimeQuery(this.connections, this.datetime)
    const page = await service.getConnections(from.id, to.id, date, time, 0).catch(() => undefined)
    if (!isLatest()) return
    if (page) trackTransportConnectionSearched(from.name, to.name)
    runInAction(() => {
      if (page) this.connections = [...this.connections, ...page]
      this.pageNumber = page ? this.pageNumber + 1 : 0
      this.error = !page
      this.loading = false
    })
  }

  @action async loadStations(service: Pick<PublicTransportService, 'getStationsByName'>, text: string) {
    const isLatest = this.stationAnswers.watchLatest()
    this.stationSearchText = text
    this.stationsError = false
    this.stationsLoading = true

    const stations = await service.getStationsByName(text).catch(() => undefined)
    if (!isLatest()) return
    runInAction(() => {
      if (stations) this.searchStations = stations
      this.stationsError = !stations
      this.stationsLoading = false
    })
  }

  setShowStationList(isShown: boolean) {
    this.showStationList = isShown
  }

  setFocusedInput(input: StationInput) {
    this.focusedInput = input
  }

  clearFocusedInput() {
    this.focusedInput = undefined
  }
}

export const timetableStore = new TransportTimetableStore()
