/*
 * Shows the quick access screen with the header set up for `live`; as an observer it renders again
 * when the store values that it reads change.
 */
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'

export const LiveLanding = observer(function LiveLanding() {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  return (
    <QuickAccessScrollViewScreen
      {...quickAccessHeaderStore.getQuickAccessHeaderProps('live')}
      isLoggedIn={userStore.isLoggedIn}
    />
  )
})
