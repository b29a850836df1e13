/*
 * A booking store that runs without a provider: its service reports no connection and answers
 * every search with an empty list, so a load through the base class ends with no bookings and no
 * error toast.
 */
import { TableBookingServiceBase } from './TableBookingServiceBase'
import { TableBookingStoreBase } from './TableBookingStoreBase'

/** Knows no restaurant, so it never finds a table. */
export class TableBookingServiceMock extends TableBookingServiceBase {
  override isConnected = false

  async findAvailableBookings() {
    return []
  }

  async getShiftSpecialMessage() {
    return undefined
  }

  async createReservation() {
    return undefined
  }

  async cancelReservation() {}
}

export class TableBookingStoreMock extends TableBookingStoreBase {
  override service = new TableBookingServiceMock()
}

export const tableBookingStoreMock = new TableBookingStoreMock()
