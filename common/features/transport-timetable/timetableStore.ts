import { observableRef } from 'mobx'
import type { TransportHighlightStation } from './TransportHighlightStation'

export class TimetableStore {
  /** The board of stations that a guest starts from. */
  @observableRef accessor transportHighlightStations: TransportHighlightStation[] = []

  setTransportHighlightStations(blocks: TransportHighlightStation[]) {
    this.transportHighlightStations = blocks
  }
}

export const timetableStore = new TimetableStore()
