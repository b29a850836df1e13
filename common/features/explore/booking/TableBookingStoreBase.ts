import { logError } from 'common/base/logger'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { observable, observableRef, runInAction } from 'mobx'
import type { TableBookingServiceBase } from './TableBookingServiceBase'
import {
  bookingsErrorText,
  getDefaultTableBookingConfig,
  type TableBooking,
  type TableBookingConfig,
  upcomingRequest,
} from './tableBooking'

/** The table that the guest looks for, and where one is free. */
export abstract class TableBookingStoreBase {
  abstract service: TableBookingServiceBase
  @observableRef accessor config: TableBookingConfig | null = null
  /** For the request, by the id of the restaurant's record. */
  @observableRef accessor bookings: Record<string, TableBooking[]> = {}
  @observable accessor loadingBookings = false

  /** What a new request starts from. */
  get validConfig(): TableBookingConfig {
    return this.config ? upcomingRequest(this.config) : getDefaultTableBookingConfig()
  }

  get hasBookings() {
    return Object.keys(this.bookings).length > 0
  }

  /** Takes the records' ids by the ids that the provider knows the restaurants by. */
  async loadAvailableBookings(
    numGuests: number,
    date: string,
    time: string,
    recordIds: Record<string, string>,
  ) {
    const config = { numGuests, date, time }
    this.startRequest(config)
    try {
      const bookings = await this.service.findAvailableBookings(numGuests, date, time, Object.keys(recordIds))
      if (this.config === config) this.bookings = byRecord(bookings, recordIds)
    } catch (error) {
      logError(error)
      if (this.config === config) showToastShortCenter(bookingsErrorText())
    } finally {
      if (this.config === config) this.loadingBookings = false
    }
  }

  clearSelectedConfig() {
    if (this.config) this.startRequest(null)
  }

  /** Bookings belong to one request; those of the last one go with it. */
  private startRequest(config: TableBookingConfig | null) {
    runInAction(() => {
      this.config = config
      this.bookings = {}
      this.loadingBookings = config !== null
    })
  }
}

function byRecord(bookings: TableBooking[], recordIds: Record<string, string>) {
  const grouped: Record<string, TableBooking[]> = {}
  for (const booking of bookings) {
    const id = recordIds[booking.restaurantId]
    if (id) grouped[id] = [...(grouped[id] ?? []), booking]
  }
  return grouped
}
