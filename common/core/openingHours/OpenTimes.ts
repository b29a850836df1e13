/** Both as "HH:mm". An end that is not later than the start lies after midnight. */
export interface TimeRange {
  from?: string | null
  to?: string | null
}

export interface OpenTimeDay {
  /** 1 is Monday, 7 is Sunday. */
  ISOWeekday: number
  times?: TimeRange[] | null
  closed?: boolean | null
  comment?: string | null
}

/** A season with hours of its own, from its first to its last day ("YYYY-MM-DD"). */
export interface OpenTimeRange {
  startDate?: string | null
  endDate?: string | null
  days?: OpenTimeDay[] | null
  closed?: boolean | null
  comment?: string | null
}

export interface OpenTimes {
  /** The standard week, for the days that no season covers. */
  main?: OpenTimeDay[] | null
  ranges?: OpenTimeRange[] | null
}
