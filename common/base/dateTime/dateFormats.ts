/** How a day travels. In this form the order of texts is the order of days. */
export const CALENDAR_DATE_FORMAT = 'YYYY-MM-DD'

/** How a day is shown to the guest, and typed. */
export const APP_DATE_FORMAT = 'DD.MM.YYYY'

/** The days of guest cards and applications. */
export const commonDateFormat = APP_DATE_FORMAT
