/*
 * Fills the top of an item's detail screen with title, action buttons, category, distance and open
 * status. The two restaurant buttons are placed for every item and decide for themselves whether
 * to appear, while the call and directions buttons are checked here. ExploreDetailTopWrapper does
 * the layout.
 */
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { CallActionButton } from 'common/components/buttons/actions/CallActionButton'
import { DirectionsActionButton } from 'common/components/buttons/actions/DirectionsActionButton'
import { formatDistance } from 'common/components/Search/formatDistance'
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import { openStatusFromStatusDetails } from '../../openingHours/openStatus'
import { type ExploreContentItem, isExploreContentRestaurant } from '../../records/ExploreContent'
import { categoryName } from '../../records/placeTexts'
import { OpenStatusTag } from '../../results/cards/OpenStatusTag'
import { CategoryTags } from '../../results/cards/tags'
import { ExploreDetailTopWrapper } from './ExploreDetailTopWrapper'
import { ActionButtonMobileOrdering, ActionButtonTableReservation } from './restaurantButtons'

interface ExploreDetailTopProps {
  item: ExploreContentItem
  /** Kilometres. */
  distance?: number
  /**
   * When this is missing or its status is unknown, no status tag is shown.
   */
  status?: POIStatusDetails
}

/**
 * A distance of 0 counts like a missing one, so the category then stands alone.
 */
export function ExploreDetailTop({ item, distance, status }: ExploreDetailTopProps) {
  const { lat, lon, isValidLocation } = getValidatedExploreLocationObject(item.location)
  // True only for a restaurant with both an ordering id and in-app table reservation. The call
  // button then gives up its highlight; with just one of the two it keeps it.
  const hasBetterWays = isExploreContentRestaurant(item) && !!item.orderingId && item.tableReservation.inApp
  return (
    <ExploreDetailTopWrapper
      title={item.title}
      actionButtons={
        <>
          <ActionButtonTableReservation item={item} />
          <ActionButtonMobileOrdering item={item} />
          {!!item.phone1 && <CallActionButton phoneNumber={item.phone1} notHighlighted={hasBetterWays} />}
          {isValidLocation && <DirectionsActionButton lat={lat} lon={lon} />}
        </>
      }
    >
      <CategoryTags
        tags={[{ text: categoryName(item) }, ...(distance ? [{ text: formatDistance(distance) }] : [])]}
      />
      {status && status.status !== 'unknown' && <OpenStatusTag {...openStatusFromStatusDetails(status)} />}
    </ExploreDetailTopWrapper>
  )
}
