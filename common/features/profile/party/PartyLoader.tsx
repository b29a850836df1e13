/*
 * A header indicator that also triggers the load of the party members.
 */
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { observer } from 'mobx-react-lite'

/** Stands in a header and loads the group. */
export const PartyLoader = observer(function PartyLoader() {
  const { partyMemberStore } = useProfileContext()
  useLoadOnVisit(() => partyMemberStore.loadPartyMembers(true))
  // Stays still during the very first load, which the store reports through isRefreshing instead.
  return <HeaderActivityIndicator animating={partyMemberStore.isLoading} />
})
