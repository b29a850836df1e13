import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'

const EXPLORE_QUICK_ACCESS_TAB_ID = 'explore'

export const ExploreLanding = observer(function ExploreLanding() {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  return (
    <QuickAccessScrollViewScreen
      {...quickAccessHeaderStore.getQuickAccessHeaderProps(EXPLORE_QUICK_ACCESS_TAB_ID)}
      isLoggedIn={userStore.isLoggedIn}
    />
  )
})
