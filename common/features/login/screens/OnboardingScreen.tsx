/*
 * Greets the guest with logo, app name and a short introduction, and offers two ways on. Starting
 * sets the onboarded flag in the store and does not navigate by itself; what is shown next follows
 * from that flag. Having an account leads to the login step and leaves the flag as it is. The
 * screen loads nothing and keeps no state of its own.
 */
import { settings } from 'common/base/settings/settings'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { TextButton } from 'common/components/buttons/TextButton'
import { BackgroundContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigate } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { iPhoneXBottomOffset, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { View } from 'react-native'

/** The first thing a new guest sees. */
export function OnboardingScreen() {
  // Only the setter is used, inside a press handler, so the component needs no observer wrapper.
  const { onboardingStore } = useGlobalContext()
  // In one piece, also where the line ends.
  const name = settings.app.displayName.replace(' ', '\u00a0')
  return (
    <BackgroundContainer>
      <Welcome>
        <Logo name="talvero-t-logo-small" iconSize="xLrg" color="primary" />
        <Title.lrg textAlign="center">
          {t('Onboarding - Welcome - Title', 'Welcome to {{name}}', { name })}
        </Title.lrg>
        <Introduction textAlign="center">
          {t(
            'Onboarding - Welcome - Text',
            'Trails, lifts, snow and tables with a view: all that is going on in the valley, in your pocket.',
          )}
        </Introduction>
      </Welcome>
      <Actions>
        <FullWidthButton backgroundColor="primary" onPress={() => onboardingStore.setAppOnboarded()}>
          {t('Onboarding - Welcome - Start button', 'Start exploring')}
        </FullWidthButton>
        <TextButton centerText marginTop="std" onPress={() => navigate('AppOnboardingLogin')}>
          {t('Onboarding - Welcome - Login button', 'I have an account')}
        </TextButton>
      </Actions>
    </BackgroundContainer>
  )
}

/**
 * Takes all the height that the buttons leave over, which centres the greeting and keeps the
 * buttons at the bottom edge.
 */
const Welcome = styled(View)(
  { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: statusBarHeight },
  applyTheme({ paddingHorizontal: 'std' }),
)
const Logo = styled(KavuIcon)(applyTheme({ marginBottom: 'std' }))
const Introduction = styled(Body.semi)(applyTheme({ marginTop: 'small' }))
/**
 * The bottom padding overrides the general one to clear the home indicator: with an offset of 34
 * it is 16 + 34 = 50, and with none it stays 16.
 */
const Actions = styled(View)(applyTheme({ padding: 'small' }), { paddingBottom: 16 + iPhoneXBottomOffset })
