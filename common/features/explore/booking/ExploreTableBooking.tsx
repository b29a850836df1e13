/*
 * Opens the booking form for the restaurant named in the route. The record and the booking service
 * come from the explore store, the login state and known contact details from the login and
 * profile contexts, and the requested table from the route parameters.
 */
import { useExploreContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import { MissingRecord } from '../detail/MissingRecord'
import { isExploreContentRestaurant } from '../records/ExploreContent'
import { TableBookingForm } from './form/TableBookingForm'
import { bookingDetailsFromProfile, getValidTableBookingConfigFromParams } from './tableBooking'

interface ExploreTableBookingProps {
  /**
   * Takes the type of the request from the function that checks it, so the two cannot drift apart.
   */
  route: { params?: { id?: string } & Parameters<typeof getValidTableBookingConfigFromParams>[0] }
}

export const ExploreTableBooking = observer(function ExploreTableBooking({
  route: { params = {} },
}: ExploreTableBookingProps) {
  const { contentStore, tableBookingStore } = useExploreContext().exploreStore
  const { userStore } = useLoginContext()
  const { profileStore } = useProfileContext()
  const item = contentStore.content.get(params.id ?? '')
  // Covers an id the store does not hold as well as a record of another kind, and narrows `item`
  // for the form. Hooks must stay above this return.
  if (!item || !isExploreContentRestaurant(item)) return <MissingRecord />
  return (
    <TableBookingForm
      // A link with another request comes to this very screen, which then starts anew.
      key={[params.id, params.numGuests, params.date, params.time].join()}
      restaurant={item}
      service={tableBookingStore.service}
      initialConfig={getValidTableBookingConfigFromParams(params)}
      isLoggedIn={userStore.isLoggedIn}
      knownContact={bookingDetailsFromProfile(profileStore.profile)}
      termsUrl={contentStore.termsAndConditionsUrl}
    />
  )
})
