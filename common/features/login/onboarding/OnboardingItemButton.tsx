/*
 * Renders one landing option as a card whose upper part toggles it and which reveals a continue
 * button while open. Whether it is open is decided by the parent, which passes isExpanded and gets
 * the presses back through onPress. Continuing either ends the onboarding and opens the option's
 * link, or navigates to the value slides.
 */
import { Block, CenteredContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { navigate } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { View } from 'react-native'
import { MainButton } from '../entry/MainButton'
import { onboardingLightColor } from './onboardingConstants'
import { finishOnboardingWithLink } from './onboardingExits'

/**
 * Also the shape of what the landing screen spreads into the button, so its field names have to
 * match the props.
 */
export interface OnboardingOption {
  title: string
  description: string
  /** Without it the option leads through the steps. */
  deeplinkUrl: string | null
}

interface OnboardingItemButtonProps extends OnboardingOption {
  isExpanded: boolean
  onPress: () => void
}

export function OnboardingItemButton({
  title,
  description,
  deeplinkUrl,
  isExpanded,
  onPress,
}: OnboardingItemButtonProps) {
  // Tests for truthiness, so an empty link leads through the steps just as null does. With a link,
  // the onboarding is finished before the link is opened.
  const proceed = () =>
    deeplinkUrl ? finishOnboardingWithLink(deeplinkUrl) : navigate('AppOnboardingValueSlides')
  return (
    <Card isExpanded={isExpanded}>
      <Touchable accessibilityRole="button" aria-expanded={isExpanded} onPress={onPress}>
        <Block padding="small">
          <Title.small>{title}</Title.small>
          <Block marginTop="micro">
            <Body.std color="gray4">{description}</Body.std>
          </Block>
        </Block>
      </Touchable>
      {isExpanded && (
        <CenteredContainer marginBottom="small">
          <MainButton
            text={t('Onboarding - Landing screen options - continue button text', 'CONTINUE')}
            onPress={proceed}
          />
        </CenteredContainer>
      )}
    </Card>
  )
}

/**
 * The border width is the same in both states, so the card's frame does not jump when it opens;
 * only colour, line style and shadow change.
 */
const Card = styled(View)<{ isExpanded: boolean }>(
  applyTheme({ marginBottom: 'small', borderRadius: 'lrg', borderWidth: 'semi' }),
  ({ isExpanded, theme }) =>
    isExpanded
      ? {
          backgroundColor: onboardingLightColor(theme),
          borderStyle: 'dashed',
          borderColor: theme.colors.gray4,
        }
      : applyTheme({ backgroundColor: 'white', borderColor: 'borderColor', shadow: 'tiny' }),
)
