/*
 * Holds one moment as an ISO string and derives the dates and rounded times from it. The moment
 * stands still until setCurrentDateTime is called, which also announces a change of the calendar
 * day.
 */
import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { announceNewDay, momentTz } from 'common/base/dateTime/momentTz'
import { action, computed, observable } from 'mobx'

const MINUTE = 60_000

/** The clock that screens look at; the reference time moves on every five minutes. */
export class TimeStore {
  @observable accessor currentDateTime = new Date().toISOString()

  setCurrentDateTime = action((dateTime: string) => {
    // Read before the assignment, since dateToday follows currentDateTime; read afterwards, the
    // two days would never differ.
    const lastDay = this.dateToday
    this.currentDateTime = dateTime
    if (this.dateToday !== lastDay) announceNewDay()
  })

  get referenceDateTime() {
    return this.flooredTo(5 * MINUTE)
  }

  get referenceDateTimeAsMoment() {
    return momentTz(this.referenceDateTime)
  }

  get minuteIntervalDateTime() {
    return this.flooredTo(MINUTE)
  }

  @computed get dateToday() {
    return momentTz(this.currentDateTime).format(CALENDAR_DATE_FORMAT)
  }

  get dateTomorrow() {
    return momentTz(this.currentDateTime).add(1, 'day').format(CALENDAR_DATE_FORMAT)
  }

  get referenceTime() {
    return this.referenceDateTimeAsMoment.format('HH:mm')
  }

  private flooredTo(interval: number) {
    // Five minutes are 300,000 ms: at 08:04:59.999 the remainder is 299,999, which leaves
    // 08:00:00.000.
    const time = new Date(this.currentDateTime).getTime()
    return new Date(time - (time % interval)).toISOString()
  }
}
