/*
 * Renders the table booking form against a service that answers from fixed values, so that a
 * booking can be played through without a restaurant behind it. Searching and reserving take a
 * moment, cancelling does not.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { delay } from 'common/base/delay'
import { TableBookingForm } from 'common/features/explore/booking/form/TableBookingForm'
import type { TableBookingServiceBase } from 'common/features/explore/booking/TableBookingServiceBase'
import { getDefaultTableBookingConfig } from 'common/features/explore/booking/tableBooking'
import type { ExploreContentRestaurant } from 'common/features/explore/records/ExploreContent'
import { servicesUrl } from 'common/platform/services/servicesUrl'

export const title = 'Table booking with free tables'
export const fillsScreen = true

/**
 * The cast silences the compiler about the fields left out: whatever else the form reads from this
 * record is undefined at run time.
 */
const restaurant = {
  title: 'Arvetta Kitchen',
  phone1: '+41 00 555 01 23',
  tableReservation: { inAppId: 'arvetta' },
} as ExploreContentRestaurant

/** Has tables around every time, but none for more than six. */
const service: TableBookingServiceBase = {
  isConnected: true,
  // Asked for 19:00, it offers 18:00, 18:30, 18:45, 19:15, 19:45 and 20:00, but not 19:00 itself.
  // Offsets may cross midnight: 23:30 plus 45 minutes falls on the next day.
  async findAvailableBookings(numGuests, date, time) {
    await delay(400)
    return (numGuests > 6 ? [] : [-60, -30, -15, 15, 45, 60]).map(minutes => ({
      restaurantId: 'arvetta',
      selectedDate: momentTz(`${date}T${time}`).add(minutes, 'minutes').format(),
    }))
  },
  getShiftSpecialMessage: async () => 'The table is yours for two hours.',
  createReservation: () => delay(800).then(() => ({ id: 'R-48213' })),
  cancelReservation: async () => {},
}

export const Section = () => (
  <TableBookingForm
    restaurant={restaurant}
    service={service}
    initialConfig={getDefaultTableBookingConfig()}
    isLoggedIn
    knownContact={{ firstName: 'Mia', lastName: 'Caduff', phoneNumber: '', email: 'mia@talvero.example' }}
    termsUrl={`${servicesUrl}/pages/en/terms`}
  />
)
