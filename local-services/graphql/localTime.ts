import moment from 'moment-timezone'

export const TIME_ZONE = 'Europe/Zurich'

/** The time on the clocks of the destination. */
export const localNow = () => moment.tz(TIME_ZONE)
