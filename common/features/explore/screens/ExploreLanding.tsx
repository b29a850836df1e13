/*
 * Shows the quick access page of Explore, combining the header props that the header store has for
 * this tab with the login state. As an observer it draws itself again when the observable values
 * it reads change.
 */
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { trackExploreLandingView } from 'common/features/analytics/exploreTracking'
import { observer } from 'mobx-react-lite'

/**
 * The header store looks up the props by this id, so the two have to agree.
 */
const EXPLORE_QUICK_ACCESS_TAB_ID = 'explore'

export const ExploreLanding = observer(function ExploreLanding() {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  useOnFocusTrueOnce(trackExploreLandingView)
  return (
    <QuickAccessScrollViewScreen
      {...quickAccessHeaderStore.getQuickAccessHeaderProps(EXPLORE_QUICK_ACCESS_TAB_ID)}
      isLoggedIn={userStore.isLoggedIn}
    />
  )
})
