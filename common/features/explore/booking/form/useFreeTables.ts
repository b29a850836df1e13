/*
 * Ties each answer to the question it belongs to. useFreeTables asks once for each new request
 * record and shows an answer only if it carries that very object; useShiftSpecialMessage does the
 * same with the selected booking. Both ignore what arrives after their effect was cleaned up, and
 * both log failures instead of throwing them.
 */
import { logError } from 'common/base/logger'
import { useEffect, useState } from 'react'
import type { TableBookingServiceBase } from '../TableBookingServiceBase'
import { getSuggestedBookingForRestaurant, type TableBooking, type TableBookingConfig } from '../tableBooking'

interface Answer {
  request: TableBookingConfig
  bookings: TableBooking[]
  selectedBooking?: TableBooking
  hasFailed?: boolean
}

/** The free tables of one restaurant and the chosen one. A new request record asks again and chooses anew. */
export function useFreeTables(
  service: TableBookingServiceBase,
  restaurantId: string | undefined,
  request: TableBookingConfig,
) {
  const [lastAnswer, setAnswer] = useState<Answer>()
  useEffect(() => {
    let isWanted = true
    ask(service, restaurantId, request).then(answer => isWanted && setAnswer(answer))
    return () => {
      isWanted = false
    }
  }, [service, restaurantId, request])

  // Right after a change of request the old answer is still in state. Comparing the records hides
  // it from the first render on, before the effect has even run, so no outdated table can be
  // reserved.
  const answer = lastAnswer?.request === request ? lastAnswer : undefined
  return {
    loadingBookings: !answer,
    hasFailed: !!answer?.hasFailed,
    bookings: answer?.bookings ?? [],
    selectedBooking: answer?.selectedBooking,
    // The choice is stored within the answer and therefore ends with it. Before an answer has
    // come, a call does nothing.
    setSelectedBooking: (selectedBooking: TableBooking) =>
      answer && setAnswer({ ...answer, selectedBooking }),
  }
}

async function ask(
  service: TableBookingServiceBase,
  restaurantId: string | undefined,
  request: TableBookingConfig,
): Promise<Answer> {
  const { numGuests, date, time } = request
  try {
    const found = restaurantId
      ? await service.findAvailableBookings(numGuests, date, time, [restaurantId])
      : []
    const bookings = found.filter(booking => booking.restaurantId === restaurantId)
    return { request, bookings, selectedBooking: getSuggestedBookingForRestaurant(request, bookings) }
  } catch (error) {
    logError(error)
    // A failure is an answer too; without one, loadingBookings would stay true for good.
    return { request, bookings: [], hasFailed: true }
  }
}

/** What the restaurant tells those who book this table; the booking goes on without it. */
export function useShiftSpecialMessage(service: TableBookingServiceBase, booking?: TableBooking) {
  const [answer, setAnswer] = useState<{ booking: TableBooking; message?: string }>()
  useEffect(() => {
    if (!booking) return
    let isWanted = true
    service
      .getShiftSpecialMessage(booking)
      .then(message => isWanted && setAnswer({ booking, message }), logError)
    return () => {
      isWanted = false
    }
  }, [service, booking])
  return answer?.booking === booking ? answer?.message : undefined
}
