/*
 * Picks between the profile and the sign-in content by the state of userStore, after asking it
 * once to load silently. ProfileContent also stays during a sign-out, even if isLoggedIn has
 * already turned false, because the overlay that reports the sign-out lives there.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { ProfileLogInContent } from 'common/features/login/entry/ProfileLogInContent'
import { observer } from 'mobx-react-lite'
import { ProfileContent } from './ProfileContent'

export const ProfileLanding = observer(function ProfileLanding() {
  const { userStore } = useLoginContext()
  useAsyncEffectOnce(() => userStore.loadSilently())
  return (
    <DelayedRenderWrapper>
      {userStore.isLoggedIn || userStore.isLoggingOut ? <ProfileContent /> : <ProfileLogInContent />}
    </DelayedRenderWrapper>
  )
})
