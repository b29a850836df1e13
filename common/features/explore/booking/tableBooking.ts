import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import { parseDateFromPossibleRelativeString } from 'common/core/navigation/exploreDeepLink'
import { t } from 'i18next'

export interface TableBookingConfig {
  numGuests: number
  /** "YYYY-MM-DD" */
  date: string
  /** "HH:mm" */
  time: string
}

/** A table that is free. */
export interface TableBooking {
  /** The restaurant's id at the reservation provider. */
  restaurantId: string
  /** Date and time of the table. */
  selectedDate: string
}

export interface TableBookingContactDetails {
  email: string
  firstName: string
  lastName: string
  phoneNumber: string
}

const LUNCH = '12:00'
const DINNER = '19:00'
const TIME_OF_DAY = /^([01]\d|2[0-3]):[0-5]\d$/

/** The next meal that people book a table for. */
export function getDefaultTableBookingTime() {
  const now = getNowMoment()
  const hour = now.hour()
  if (hour >= 19) now.add(1, 'day')
  return { date: now.format(CALENDAR_DATE_FORMAT), time: hour >= 12 && hour < 19 ? DINNER : LUNCH }
}

export const isValidTableBookingTime = (date: string, time: string) =>
  `${date} ${time}` > getNowMoment().format('YYYY-MM-DD HH:mm')

export const getDefaultTableBookingConfig = (numGuests = 2): TableBookingConfig => ({
  numGuests,
  ...getDefaultTableBookingTime(),
})

/** The same request as long as its time is still to come, then one for the next meal. */
export const upcomingRequest = (config: TableBookingConfig) =>
  isValidTableBookingTime(config.date, config.time) ? config : getDefaultTableBookingConfig(config.numGuests)

/** The request that led to the booking screen; a link may say "tomorrow" or "friday" for the day. */
export function getValidTableBookingConfigFromParams(params: {
  numGuests?: number | string
  date?: string
  time?: string
}): TableBookingConfig {
  const numGuests = Number(params.numGuests)
  if (
    Number.isSafeInteger(numGuests) &&
    numGuests > 0 &&
    params.date &&
    params.time &&
    TIME_OF_DAY.test(params.time)
  ) {
    const date = parseDateFromPossibleRelativeString(params.date)
    if (isValidTableBookingTime(date, params.time)) return { numGuests, date, time: params.time }
  }
  return getDefaultTableBookingConfig()
}

/** The booking nearest to the requested time; the first of two that are equally near. */
export function getSuggestedBookingForRestaurant<Booking extends TableBooking>(
  { date, time }: TableBookingConfig,
  bookings: Booking[],
): Booking | undefined {
  const requested = momentTz(`${date}T${time}`)
  const minutesAway = ({ selectedDate }: Booking) =>
    Math.abs(momentTz(selectedDate).diff(requested, 'minutes'))
  return [...bookings].sort((a, b) => minutesAway(a) - minutesAway(b))[0]
}

type ProfileContactDetails = { [Field in keyof TableBookingContactDetails]?: string | null }

export const bookingDetailsFromProfile = (
  profile?: ProfileContactDetails | null,
): TableBookingContactDetails => ({
  email: profile?.email ?? '',
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  phoneNumber: profile?.phoneNumber ?? '',
})

export const noBookingServiceText = () =>
  t('Table booking - No service', 'Tables cannot be booked in the app. Please call the restaurant.')

export const bookingsErrorText = () =>
  t(
    'Table booking - Error while available table bookings.',
    'An error occurred loading the available bookings for your configuration.',
  )
