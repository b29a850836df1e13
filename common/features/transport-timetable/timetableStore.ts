import { getNowMoment } from 'common/base/dateTime/momentTz'
import { isStartedQuietly } from 'common/base/quietly'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import { trackTransportConnectionSearched } from 'common/features/analytics/exploreTracking'
import { t } from 'i18next'
import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { type AskForPage, getFirstConnections } from './connections/firstConnections'
import { isWithin, LookedUpConnections } from './connections/LookedUpConnections'
import { expectedTime, hasPassed, publicTransportNextDateTimeQuery } from './departureTime/departureTime'
import type { TransportHighlightStation } from './highlights/TransportHighlightStation'
import type { PublicTransportService } from './service/PublicTransportService'
import type { PublicTransportConnection, PublicTransportStation } from './service/publicTransport'

export type StationInput = 'FROM' | 'TO'
type ConnectionService = Pick<PublicTransportService, 'getConnections'>

const hasLeft = ({ departure }: PublicTransportConnection) => hasPassed(expectedTime(departure))

/** A search of the timetable. Nothing of it outlasts the app's run. */
export class TransportTimetableStore {
  @observableRef accessor fromStation: PublicTransportStation | undefined = undefined
  @observableRef accessor toStation: PublicTransportStation | undefined = undefined
  /** When the guest wants to leave; empty means now. */
  @observable accessor datetime = ''
  /** The moment that the connections go on from. */
  @observable accessor searchedDatetime = ''
  /** Pages loaded since the search began. */
  @observable accessor pageNumber = 0
  @observableRef accessor connections: PublicTransportConnection[] = []
  /** The first one that the guest sees, wherever they have scrolled to. */
  place: PublicTransportConnection | undefined = undefined
  @observable accessor loading = false
  @observable accessor error = false
  /** The last search has failed, and the connections are those of an earlier one. */
  @observable accessor isOutdated = false
  /** Nobody could tell whether one that should have left has yet to come. */
  @observable accessor areLateMissing = false

  @observable accessor focusedInput: StationInput | undefined = undefined
  @observable accessor stationSearchText = ''
  @observableRef accessor searchStations: PublicTransportStation[] = []
  @observable accessor stationsLoading = false
  @observable accessor stationsError = false
  @observable accessor showStationList = false

  /** The board of stations that a guest starts from. */
  @observableRef accessor transportHighlightStations: TransportHighlightStation[] = []

  /** Whoever signs in next starts with another. */
  @observableRef accessor lookedUp: LookedUpConnections
  private connectionAnswers = new LateAnswers()
  private stationAnswers = new LateAnswers()

  constructor(lookedUp = new LookedUpConnections()) {
    this.lookedUp = lookedUp
  }

  @action clearUserData() {
    this.leaveNow()
    this.lookedUp = new LookedUpConnections()
  }

  @computed get focusedStation() {
    return this.focusedInput && { FROM: this.fromStation, TO: this.toStation }[this.focusedInput]
  }

  get isInDoubt() {
    return this.isOutdated || this.areLateMissing
  }

  /** Empty until both stations have an id. */
  private get trip() {
    const [from, to] = [this.fromStation?.id, this.toStation?.id]
    return from && to ? `${from} ${to}` : ''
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
    this.place = undefined
    this.isOutdated = false
    this.areLateMissing = false
  }

  /**
   * A chosen time that has passed becomes now. The old list stays until the new one is there, and without a network what
   * is still to come of it.
   */
  @action async searchAgain(service: ConnectionService) {
    const datetime = hasPassed(this.datetime) ? '' : this.datetime
    if (this.connections.length === 0) {
      this.datetime = datetime
      return this.loadConnections(service, true)
    }
    const isQuiet = isStartedQuietly()
    const hasFailed = await this.renewConnections(service, datetime)
    if (hasFailed && !isQuiet)
      showToastLongCenter(t('Retreiving connections error message', 'Unable to retrieve connections.'))
  }

  /** Between other stations. */
  @action searchAnew(service: ConnectionService) {
    this.clearConnections()
    return this.searchAgain(service)
  }

  /** The next page or, with `reset`, the first. Does nothing until both stations have an id. */
  @action async loadConnections(service: ConnectionService, reset: boolean) {
    if (reset) this.searchedDatetime = this.datetime || getNowMoment().format()
    if (!this.trip) return
    this.error = false
    if (reset) {
      this.clearConnections()
      // What the guest has looked up for this time need not wait for the answer.
      const known = this.lookedUp.find(this.trip, this.searchedDatetime)
      if (known && isWithin(known, this.searchedDatetime)) Object.assign(this, known)
      await this.renewConnections(service, this.datetime)
      return
    }
    this.loading = true

    const { answer: page, isLatest } = await this.ask(service, askForPage =>
      askForPage(this.connections, this.searchedDatetime),
    )
    if (!isLatest()) return
    runInAction(() => {
      if (page) this.setPages([...this.connections, ...page], this.pageNumber + 1)
      this.error = !page
      this.loading = false
    })
  }

  /** A list whose time has passed begins with now, and a page that failed is asked for again. */
  @action async followNow(service: ConnectionService) {
    // Who has scrolled on finds the place again, as long as what stands there is still to come.
    const isPlaceKept = this.place && this.place.id !== this.connections[0]?.id && !hasLeft(this.place)
    if ((this.isInDoubt || hasPassed(this.searchedDatetime)) && !isPlaceKept) return this.searchAgain(service)
    if (this.error) return this.loadConnections(service, this.connections.length === 0)
  }

  /** What is shown stays until the answer comes, and what is still to come of it for good. True when none has come. */
  private async renewConnections(service: ConnectionService, datetime: string) {
    const searchedDatetime = datetime || getNowMoment().format()
    // Meanwhile no further page of the old list is asked for.
    this.loading = true
    const { answer, isLatest } = await this.ask(service, askForPage =>
      getFirstConnections(askForPage, searchedDatetime),
    )
    if (!isLatest()) return false
    runInAction(() => {
      this.loading = false
      if (answer) {
        const { connections, areLateMissing } = answer
        // The list begins at its top again, although it may take a moment to say so.
        if (searchedDatetime !== this.searchedDatetime) this.place = undefined
        Object.assign(this, { datetime, searchedDatetime, error: false, isOutdated: false, areLateMissing })
        this.setPages(connections, 1)
        return
      }
      const known = this.lookedUp.find(this.trip, searchedDatetime)
      Object.assign(this, known ?? { connections: [], pageNumber: 0, searchedDatetime })
      Object.assign(this, { error: !known, isOutdated: !!known, areLateMissing: false })
    })
    return !answer
  }

  private setPages(connections: PublicTransportConnection[], pageNumber: number) {
    const { trip, searchedDatetime } = this
    Object.assign(this, { connections, pageNumber })
    if (connections.length > 0) this.lookedUp.keep(trip, { connections, searchedDatetime, pageNumber })
  }

  /** Without an answer when a request of the question fails. */
  private async ask<Answer>(
    service: ConnectionService,
    question: (askForPage: AskForPage) => Promise<Answer>,
  ) {
    const { fromStation: from, toStation: to } = this
    const isLatest = this.connectionAnswers.watchLatest()
    const answer = await question((known, start) => {
      const { date, time } = publicTransportNextDateTimeQuery(known, start)
      return service.getConnections(from?.id ?? '', to?.id ?? '', date, time, 0)
    }).catch(() => undefined)
    if (answer && isLatest()) trackTransportConnectionSearched(from?.name ?? '', to?.name ?? '')
    return { answer, isLatest }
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
