import type { UpsaleDate } from '../markedDates'

export type CalendarMessageType = 'INFO' | 'PROBLEM' | 'WARNING' | 'SUCCESS'

export interface CalendarMessage {
  /** Where it shows: "calendarInfoBox" or "calendarFooter". */
  name: string
  text: string
  type: CalendarMessageType
}

/** What the selected days would cost, in minor units. */
export interface DraftOffer {
  basePrice?: number | null
  maxPrice?: number | null
  defaultPersonTypePrice?: number | null
  upsaleDates?: UpsaleDate[] | null
  messages?: CalendarMessage[] | null
}

export interface DraftOfferLoading {
  /** The offer is that of an earlier selection. */
  stale?: boolean
  timeout?: boolean
}
