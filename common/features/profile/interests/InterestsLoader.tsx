import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { observer } from 'mobx-react-lite'

/** Stands in a header, loads the guest's interests and spins meanwhile. */
export const InterestsLoader = observer(function InterestsLoader() {
  const { interestsStore } = useProfileContext()
  useLoadOnVisit(() => interestsStore.loadInterests())
  return <HeaderActivityIndicator animating={interestsStore.isLoading} />
})
