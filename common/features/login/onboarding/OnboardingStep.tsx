/*
 * Lays out a selection step: scrolling content with a header, a glass strip behind the status bar
 * and a glass footer with the continue button. The strips come after the scroll view and float
 * over it, so the content shows through them as it passes. What is picked, and what continuing
 * does, is left to the caller.
 */
import { FullScreenScrollView } from 'common/components/basicScreens/FullScreenScrollView'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { BackButton } from 'common/components/header/BackButton'
import { BackgroundContainer, Block, FloatingContainer, Row } from 'common/components/layout'
import { headerHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { MainButton } from '../entry/MainButton'
import { GlassContainer } from './GlassContainer'
import { ONBOARDING_FOOTER_HEIGHT, useSkipOnboarding } from './onboardingConstants'

/**
 * The button is not disabled here, so onContinue must cope with an empty selection.
 */
interface OnboardingStepProps {
  buttonText: string
  onContinue: () => void
  children: ReactNode
}

/** A step on which the guest picks things: they scroll under the button that leads on. */
export const OnboardingStep = ({ buttonText, onContinue, children }: OnboardingStepProps) => (
  <BackgroundContainer>
    <FullScreenScrollView
      contentContainerStyle={{ paddingTop: statusBarHeight, paddingBottom: ONBOARDING_FOOTER_HEIGHT }}
    >
      <OnboardingHeader />
      {children}
    </FullScreenScrollView>
    <FloatingContainer top={0} left={0} right={0}>
      <GlassContainer height={statusBarHeight} />
    </FloatingContainer>
    <FloatingContainer bottom={0} left={0} right={0}>
      <GlassContainer height={ONBOARDING_FOOTER_HEIGHT}>
        <MainButton text={buttonText} marginBottom="small" onPress={onContinue} />
      </GlassContainer>
    </FloatingContainer>
  </BackgroundContainer>
)

/**
 * Sits inside the scroll view and therefore scrolls away with the content. Skipping sets the
 * onboarded flag without calling the step's onContinue.
 */
const OnboardingHeader = () => (
  <Row alignItems="center" justifyContent="space-between" marginRight="std" marginBottom="semi">
    <Block width={headerHeight} height={headerHeight}>
      <BackButton />
    </Block>
    <LinkButton
      text={t('Onboarding interest groups - skip - button text', 'Skip')}
      onPress={useSkipOnboarding}
    />
  </Row>
)
