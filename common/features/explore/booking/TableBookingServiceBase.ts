import type { TableBooking, TableBookingContactDetails } from './tableBooking'

interface Reservation {
  id: string
}

/** The reservation provider of the restaurants. */
export abstract class TableBookingServiceBase {
  /** Whether there is somebody to ask for free tables. */
  abstract isConnected: boolean

  abstract findAvailableBookings(
    numGuests: number,
    date: string,
    time: string,
    restaurantIds: string[],
  ): Promise<TableBooking[]>

  /** What a restaurant tells the guests of a lunch or dinner. */
  abstract getShiftSpecialMessage(booking: TableBooking): Promise<string | undefined>

  abstract createReservation(
    booking: TableBooking,
    numGuests: number,
    contact: TableBookingContactDetails & { specialRequest: string },
  ): Promise<Reservation | undefined>

  abstract cancelReservation(id: string): Promise<void>
}
