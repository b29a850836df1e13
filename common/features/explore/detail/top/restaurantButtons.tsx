/*
 * Offers the highlighted action buttons of a restaurant, one for booking a table and one for
 * ordering. Both accept any explore item and return null where they do not apply, so a caller can
 * place them unconditionally.
 */
import { logError } from 'common/base/logger'
import { ActionButton, highlighted } from 'common/components/buttons/actions/ActionButton'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { type ExploreContentItem, isExploreContentRestaurant } from '../../records/ExploreContent'

export function ActionButtonTableReservation({ item }: { item: ExploreContentItem }) {
  // The type guard has to come first, since it narrows the item to a restaurant before
  // tableReservation is read. Without an in-app id there is no button.
  if (!isExploreContentRestaurant(item) || !item.tableReservation.inAppId) return null
  return (
    <ActionButton
      {...highlighted}
      icon="table-reserve"
      text={t('Explore - Detail screen - Action button - Book a table button text', 'Book a table')}
      onPress={() => navigateToExploreScreen('ExploreTableBooking', { id: item.id })}
    />
  )
}

export function ActionButtonMobileOrdering({ item }: { item: ExploreContentItem }) {
  // Same order as above: first the type, then the ordering id that only the narrowed type is sure
  // to have.
  if (!isExploreContentRestaurant(item) || !item.orderingId) return null
  return (
    <ActionButton
      {...highlighted}
      icon="mobile-order"
      text={t('Explore - Detail screen - Action button - Order now button text', 'Order now')}
      onPress={() => logError(new Error('Navigation To Gastro Ordering Not Implemented'))}
    />
  )
}
