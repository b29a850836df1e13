import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { observer } from 'mobx-react-lite'

/** Stands in a header and loads the group. */
export const PartyLoader = observer(function PartyLoader() {
  const { partyMemberStore } = useProfileContext()
  useAsyncEffectOnce(() => partyMemberStore.loadPartyMembers(true))
  return <HeaderActivityIndicator animating={partyMemberStore.isLoading} />
})
