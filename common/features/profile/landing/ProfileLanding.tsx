import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { BackgroundContainer, ContentScroller } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP } from 'common/components/QuickAccessScreen/quickAccessSizes'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { trackProfileLandingView } from 'common/features/analytics/profileTracking'
import { ProfileLogInContent } from 'common/features/login/entry/ProfileLogInContent'
import { applyTheme } from 'common/theme/applyTheme'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

export const ProfileLanding = observer(function ProfileLanding() {
  const { userStore } = useLoginContext()
  const { profileStore, languageStore } = useProfileContext()
  useOnFocusTrueOnce(trackProfileLandingView)
  const otherLanguages = languageStore.config.supportedLanguages.filter(
    ({ code }) => code !== languageStore.language,
  )

  return (
    <BackgroundContainer>
      <ContentScroller
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          paddingTop: statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
          paddingBottom: 24,
        }}
      >
        <Headline>{t('Profile - Landing - Title', 'Profile')}</Headline>
        {userStore.isLoggedIn ? (
          <>
            <Body.std>{profileStore.email}</Body.std>
            <FullWidthButton marginTop="std" backgroundColor="primary" onPress={userStore.onPressLogOut}>
              {t('Profile - Log out', 'Log out')}
            </FullWidthButton>
          </>
        ) : (
          <ProfileLogInContent />
        )}
        <SectionTitle>{t('Profile - Language - Title', 'Language')}</SectionTitle>
        {otherLanguages.map(({ code, name }) => (
          <FullWidthButton
            key={code}
            backgroundColor="white"
            borderColor="primary"
            color="primary"
            onPress={() => languageStore.changeLanguage(code)}
          >
            {name}
          </FullWidthButton>
        ))}
      </ContentScroller>
      <FullScreenLoadingOverlay
        isVisible={userStore.isLoggingOut}
        message={t('Profile - Logging out', 'Logging out...')}
      />
      <FullScreenLoadingOverlay
        isVisible={languageStore.savingLanguage}
        message={t('Profile - Language - Restarting', 'Restarting...')}
      />
    </BackgroundContainer>
  )
})

const Headline = styled(Title.lrg)(applyTheme({ marginBottom: 'small' }))
const SectionTitle = styled(Title.small)(applyTheme({ marginTop: 'lrg', marginBottom: 'xSmall' }))
