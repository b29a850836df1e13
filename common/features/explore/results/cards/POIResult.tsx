/*
 * Fills the shared card with tags, an open status or free tables. Bookings win over the other two;
 * otherwise the tags come first and the status after them. On the small card a status pushes out
 * the tags. Props not named here, renderButtons among them, go straight on to the shared card.
 */
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { Row } from 'common/components/layout'
import type { ReactNode } from 'react'
import type { TableBooking } from '../../booking/tableBooking'
import type { OpenStatus } from '../../openingHours/openStatus'
import { BaseSearchResult, type SearchResultProps } from './BaseSearchResult'
import { SearchResultGuestCardOfferFeatureMarker } from './featureMarkers'
import { OpenStatusTag } from './OpenStatusTag'
import { FilledTag, StatTags, type Tag } from './tags'

interface POIResultProps extends SearchResultProps {
  tags: Tag[]
  openStatus?: OpenStatus
  /** Free tables; they take the place of what the card says otherwise. */
  tableBookings?: TableBooking[]
  hasGuestCardOffer?: boolean
  renderButtons?: () => ReactNode
}

/**
 * Nothing is sorted here, so the first five in the given order are shown: of tables at each hour
 * from 10:00 to 15:00, those up to 14:00.
 */
const MOST_BOOKINGS = 5

/**
 * An empty list of bookings still counts as one: the row is drawn without times, and tags and
 * status stay away.
 */
export const POIResult = ({
  tags,
  openStatus,
  tableBookings,
  hasGuestCardOffer,
  ...card
}: POIResultProps) => (
  <BaseSearchResult
    {...card}
    renderMarkers={
      hasGuestCardOffer
        ? () => <SearchResultGuestCardOfferFeatureMarker renderForCarousel={card.renderForCarousel} />
        : undefined
    }
  >
    {tableBookings ? (
      <Row marginTop="micro">
        {tableBookings.slice(0, MOST_BOOKINGS).map(({ selectedDate }) => (
          <FilledTag key={selectedDate} backgroundColor="accentColorDark" textColor="white">
            {getTimeStringFromDate(selectedDate)}
          </FilledTag>
        ))}
      </Row>
    ) : (
      <>
        {!(card.renderForCarousel && openStatus) && <StatTags tags={tags} />}
        {openStatus && <OpenStatusTag {...openStatus} renderForCarousel={card.renderForCarousel} />}
      </>
    )}
  </BaseSearchResult>
)
