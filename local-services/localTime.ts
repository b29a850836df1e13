import moment, { type MomentInput } from 'moment-timezone'

/** On the clocks of the destination; a text without an offset is a time there. */
export const localTime = (time: MomentInput) => moment.tz(time, 'Europe/Zurich')

export const localNow = () => localTime(moment.now())
