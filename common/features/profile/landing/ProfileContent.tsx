/*
 * Draws the profile of a guest: a header with name and avatar, below it the menu that
 * exploreConfig supplies, and overlays for slow work. The work itself runs in the stores. The
 * overlays merely mirror their flags, so a language change begun on another screen shows its
 * message here as soon as savingLanguage turns true. The header loads the profile once and stays
 * away until a full name is known.
 */
import { Avatar } from 'common/components/avatars/Avatar'
import { BackgroundContainer, Row } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { DelayedHeaderScreen } from 'common/components/StandardContentScreen/DelayedHeaderScreen'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToProfileScreen } from 'common/core/navigation/NavigationService'
import { trackEditProfileView, trackProfileLandingView } from 'common/features/analytics/profileTracking'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

/**
 * Deleting an account can have isLoggingOut set as well. The first overlay therefore gives way
 * while deleting is true, so that the guest reads the message about the deletion and not two at
 * once.
 */
export const ProfileContent = observer(function ProfileContent() {
  const { exploreConfig } = useGlobalContext()
  const { userStore } = useLoginContext()
  const { languageStore, privacyPolicyStore } = useProfileContext()
  useOnFocusTrueOnce(trackProfileLandingView)

  return (
    <BackgroundContainer>
      <DelayedHeaderScreen
        title={t('Profile - headline', 'Your profile')}
        noBackButton={userStore.isProfileScreenTopLevel}
      >
        <ProfileContentTop />
        {exploreConfig.renderProfileMenu()}
      </DelayedHeaderScreen>
      <FullScreenLoadingOverlay
        isVisible={userStore.isLoggingOut && !privacyPolicyStore.deleting}
        message={t('Profile - Logging out', 'Logging out...')}
      />
      <FullScreenLoadingOverlay
        isVisible={languageStore.savingLanguage}
        message={t('Profile - Language - Restarting', 'Restarting...')}
      />
      <FullScreenLoadingOverlay
        isVisible={privacyPolicyStore.deleting}
        message={t('Profile - Deleting account', 'Deleting account...')}
      />
    </BackgroundContainer>
  )
})

const ProfileContentTop = observer(function ProfileContentTop() {
  // Reading the fields during the render is what makes the observer draw again once loadProfile
  // has filled them. loadProfile is called apart from its store and so must not depend on its
  // receiver.
  const { fullName, displayName, avatar, loadProfile } = useProfileContext().profileStore
  useAsyncEffectOnce(loadProfile)
  // Without a full name there is nothing to press up here; profileMenu offers a ProfileEdit row in
  // that case. The return has to stay below the hooks, which React needs in the same order on each
  // render.
  if (!fullName) return null

  const edit = () => navigateToProfileScreen('ProfileEdit')
  return (
    <Row alignItems="center" marginHorizontal="small" marginBottom="small">
      <Names
        onPress={() => {
          edit()
          trackEditProfileView()
        }}
      >
        <Title.semi>{fullName}</Title.semi>
        {displayName && <Body.std>{displayName}</Body.std>}
      </Names>
      <View>
        <Avatar
          url={avatar}
          placeholderIcon="user"
          borderColor="black"
          showBorder={!avatar}
          aria-label={t('Profile - Edit profile - Title', 'Edit profile')}
          onPress={edit}
        />
      </View>
    </Row>
  )
})

const Names = styled(Touchable)({ flex: 1 }, applyTheme({ marginRight: 'small' }))
