import { APP_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { convertTimeToCustomFormat } from 'common/base/dateTime/dateLabels'
import type { DateRange } from '../answers/formAnswers'

/** "01.02.2025" or "01.02.2025 - 05.02.2025". */
export const formatDateRangeSummary = ({ start, end }: DateRange) =>
  (start === end ? [start] : [start, end])
    .map(day => convertTimeToCustomFormat(day, APP_DATE_FORMAT))
    .join(' - ')
