/*
 * Shows the profile tab's first screen: the guest's email and a log-out button when signed in,
 * otherwise a button to the login screen that asks to come back to the profile afterwards. Below
 * them stands one button for each other language. The screen keeps no state of its own; the
 * buttons call the stores, and their flags drive the loading displays.
 */
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { BackgroundContainer, ContentScroller, ListEmptyMessageContainer } from 'common/components/layout'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { trackProfileLandingView } from 'common/features/analytics/profileTracking'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

/**
 * The observer wrapper makes the screen render again when a store value read here changes, such as
 * isLoggedIn or the language.
 */
export const ProfileLanding = observer(function ProfileLanding() {
  const { userStore } = useLoginContext()
  const { profileStore, languageStore } = useProfileContext()
  useOnFocusTrueOnce(trackProfileLandingView)
  // The current language gets no button: with de, en and fr supported and en active, de and fr
  // remain. They share the one savingLanguage flag, so all of them show as loading during a
  // change.
  const otherLanguages = languageStore.config.supportedLanguages.filter(
    ({ code }) => code !== languageStore.language,
  )

  return (
    <BackgroundContainer>
      <ContentScroller contentContainerStyle={{ paddingTop: statusBarHeight + 50 }}>
        <Title.lrg>{t('Profile - Landing - Title', 'Profile')}</Title.lrg>
        {userStore.isLoggedIn ? (
          <>
            <ListEmptyMessageContainer content={profileStore.email ?? ''} />
            <FullWidthButton
              marginTop="std"
              backgroundColor="primary"
              loading={userStore.isLoggingOut}
              onPress={() => userStore.logOut()}
            >
              {t('Profile - Log out', 'Log out')}
            </FullWidthButton>
          </>
        ) : (
          <FullWidthButton
            marginTop="std"
            backgroundColor="primary"
            onPress={() => navigateToExploreScreen('ExploreLogin', { redirectAfterLogin: 'profile' })}
          >
            {t('Profile - Login - Login button', 'Log in')}
          </FullWidthButton>
        )}
        {otherLanguages.map(({ code, name }) => (
          <FullWidthButton
            key={code}
            marginTop="xSmall"
            backgroundColor="white"
            borderColor="primary"
            color="primary"
            loading={languageStore.savingLanguage}
            onPress={() => languageStore.changeLanguage(code)}
          >
            {name}
          </FullWidthButton>
        ))}
      </ContentScroller>
    </BackgroundContainer>
  )
})
