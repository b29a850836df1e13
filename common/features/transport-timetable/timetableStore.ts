import type { TransportHighlightStation } from 'common/features/explore/TransportHighlightStation'
import { observableRef } from 'mobx'

export class TimetableStore {
  /** The board of stations that a guest starts from. */
  @observableRef accessor transportHighlightStations: TransportHighlightStation[] = []

  setTransportHighlightStations(blocks: TransportHighlightStation[]) {
    this.transportHighlightStations = blocks
  }
}

export const timetableStore = new TimetableStore()
