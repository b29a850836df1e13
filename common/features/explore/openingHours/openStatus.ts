/*
 * Turns the status of a place into the words and the colour of a tag. The status alone picks the
 * main word and the times alone pick the addition, so either can be empty without the other. Both
 * are translated at the call, so a tag made earlier keeps its old language.
 */
import {
  hideOpenStatusTextForDefaultAllDayTime,
  type POIStatus,
  type POIStatusDetails,
} from 'common/core/openingHours/openingHours'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'

/** What a status tag says: "Closed · Opens 14:00". */
export interface OpenStatus {
  statusText: string
  statusColor: ThemeColor
  text: string
}

const statusTexts: Record<POIStatus, () => string> = {
  open: () => t('POI status - open', 'Open'),
  closing: () => t('POI status - closing soon', 'Closing soon'),
  opening: () => t('POI status - closed', 'Closed'),
  closed: () => t('POI status - closed', 'Closed'),
  unknown: () => '',
}

export const openStatusFromStatusDetails = (details: POIStatusDetails): OpenStatus => ({
  statusText: statusTexts[details.status](),
  statusColor: details.color,
  text: additionalText(details),
})

function additionalText(details: POIStatusDetails) {
  const { opensAt: openingTime, closesAt: closingTime } = details
  if (hideOpenStatusTextForDefaultAllDayTime(openingTime, closingTime)) return ''
  // With both times given, the closing time wins; the opening time is read only without one.
  if (closingTime) return t('POI status - closing at time', 'Closes {{closingTime}}', { closingTime })
  if (openingTime) return t('POI status - opens at time', 'Opens {{openingTime}}', { openingTime })
  return details.next ?? ''
}
