/*
 * A plain step that explains the interest selection and offers two ways on. The main button
 * navigates to the interests step; the link below it marks the app as onboarded in the shared
 * store and so passes over the remaining steps. Guests get here from a landing option that has no
 * link of its own. Nothing is loaded or kept here, so the step can be left and entered again
 * freely.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { Block, CenteredContainer, ContentScroller } from 'common/components/layout'
import { navigate } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { MainButton } from '../entry/MainButton'
import { Panorama } from '../entry/Panorama'
import { useSkipOnboarding } from './onboardingConstants'

/** Says what the next steps are good for. */
export const AppOnboardingValueSlides = () => (
  <BasicScreen backgroundColor="appBackgroundColor" noShadow>
    <ContentScroller contentContainerStyle={{ flexGrow: 1, paddingBottom: iPhoneXBottomOffset }}>
      <Block marginTop="semi" marginBottom="std">
        <AppOnboardingValueHeaderText />
      </Block>
      <AppOnboardingValueSubText />
      <Panorama />
      <CenteredContainer marginBottom="semi">
        <MainButton
          text={t('Onboarding - App Value Slide - continue button text', "LET'S GO")}
          CustomIcon={<KavuIcon name="arrow-right" iconSize="xSmall" color="white" />}
          iconOnRight
          marginBottom="std"
          onPress={() => navigate('AppOnboardingInterests')}
        />
        <LinkButton
          text={t('Onboarding - App Value Slide - Skip onboarding text', 'No, bring me to the app')}
          onPress={useSkipOnboarding}
        />
      </CenteredContainer>
    </ContentScroller>
  </BasicScreen>
)

/**
 * The heading role lets screen readers announce it as one. The second argument of t is the text
 * shown when the key has no translation.
 */
const AppOnboardingValueHeaderText = () => (
  <Title.std role="heading">
    {t(
      'Onboarding - App Value Slide - Header text',
      'We customize your app towards your drivers and interests',
    )}
  </Title.std>
)

const AppOnboardingValueSubText = () => (
  <Body.std>
    {t('Onboarding - App Value Slide - Header sub text', 'Share your interests with us 🎨 ')}
  </Body.std>
)
