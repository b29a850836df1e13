/*
 * Shows the opening hours of a place as a column of foldable cards, with a band above them when
 * the place is waiting for its next season. Which sections exist, their order and the reopening
 * date come from openHoursSections; this code adds the titles and unfolds the first card. Both
 * calculations get the same timestamp, so band and cards agree on the day.
 */
import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { Block, ContentContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { Moment } from 'moment'
import { View } from 'react-native'
import type { ExploreOpenTimes } from '../records/ExploreContent'
import { OpeningHoursCollapsibleItem } from './OpeningHoursCollapsibleItem'
import {
  getOpenHoursSectionsForPOI,
  getReopeningDateFromOpenTimes,
  type OpenHoursSection,
} from './openHoursSections'

interface OpenHoursSectionListProps {
  openTimes: ExploreOpenTimes
  timestamp: Moment
}

export function OpenHoursSectionList({ openTimes, timestamp }: OpenHoursSectionListProps) {
  const reopeningDate = getReopeningDateFromOpenTimes(openTimes, timestamp)
  // There may be no sections at all, in which case the block stays empty. The first section is the
  // one that matters today, if there is such a one, so it starts unfolded. That flag is only a
  // starting value: a card that keeps its position also keeps the state the guest gave it.
  return (
    <ContentContainer>
      {reopeningDate && <OpenHoursSectionListReopeningHeader date={reopeningDate} />}
      <Block marginTop="std">
        {getOpenHoursSectionsForPOI(openTimes, timestamp)?.map((section, position) => (
          <OpeningHoursCollapsibleItem
            // biome-ignore lint/suspicious/noArrayIndexKey: two seasons may have the same days
            key={position}
            title={getTitleForOpeningHourSection(section)}
            comment={section.localizedComment}
            section={section.data}
            initiallyExpanded={position === 0}
          />
        ))}
      </Block>
    </ContentContainer>
  )
}

/**
 * The standard week has to be handled first: its start and end are both the current moment, so the
 * date check below would call it current.
 */
function getTitleForOpeningHourSection({ start, end, main }: OpenHoursSection) {
  if (main) return t('Open hours - Section list header - Standard opening times', 'Standard opening times')
  const today = getTodaysDate()
  // Days are compared as text, which needs a format that runs from year to day. Both ends count: a
  // season until 2026-07-14 is still current on that day.
  if (start.format(CALENDAR_DATE_FORMAT) <= today && today <= end.format(CALENDAR_DATE_FORMAT))
    return t('Open hours - Section list header - current opening times', 'Current opening times')
  // A date that cannot be read becomes an ellipsis, and the other end is still shown. Two valid
  // ends read like 'Aug 1, 2026 - Sep 30, 2026'.
  return [start, end].map(day => (day.isValid() ? day.format('ll') : '…')).join(' - ')
}

const OpenHoursSectionListReopeningHeader = ({ date }: { date: Moment }) => (
  <Band>
    <Body.semi color="white" textAlign="center">
      {t('Open hours list - currently closed, reopening date', 'Reopens {{reopeningDate}}', {
        reopeningDate: date.format('ll'),
      })}
    </Body.semi>
  </Band>
)

const Band = styled(View)(
  applyTheme({
    backgroundColor: 'primary',
    borderRadius: 'semi',
    paddingVertical: 'xSmall',
    marginTop: 'std',
  }),
)
