/*
 * Holds the headings of the sign-in steps, alone or under a step counter. The headings build on
 * one centred title style, and the variants with steps wrap a plain heading in a shared frame that
 * puts the counter above it. A caller therefore picks a heading by the step it shows and passes
 * the step numbers only to the wrapped variants.
 */
import { CenteredContainer, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'

const Heading = styled(Title.semi)({ textAlign: 'center' })

/**
 * The line break in the default text splits the heading over two lines.
 */
export const AccountLoginOrSignUpHeader = () => (
  <Heading role="heading">
    {t('Profile - User not logged in - Screen header text', 'Account\nlogin or sign up')}
  </Heading>
)
export const AccountLoginHeader = () => (
  <Heading role="heading">
    {t('Profile - User not logged in - Screen header text - login only', 'Account login ')}
  </Heading>
)
export const AccountSignUpHeader = () => (
  <Heading role="heading">
    {t('Profile - User not signed up - Screen header text', 'Account sign up')}
  </Heading>
)
export const EnterCodeHeader = () => (
  <Heading role="heading">{t('Profile - User not logged in - Enter code header text', 'Enter code')}</Heading>
)

interface Steps {
  /**
   * Printed as given, so step 1 of 2 must come in as 1 and 2 to read "1 | 2".
   */
  currentStep: number
  numberOfSteps: number
}

const DIVIDER = '|'
const Counter = styled(Row)(({ theme }) => ({ gap: theme.space.micro }))

/**
 * Only the current step keeps the default text colour; the divider and the total are grey.
 */
export const NumberOfLoginStepsText = ({ currentStep, numberOfSteps }: Steps) => (
  <Counter>
    <Body.semi>{currentStep}</Body.semi>
    <Body.semi color="gray4">{DIVIDER}</Body.semi>
    <Body.semi color="gray4">{numberOfSteps}</Body.semi>
  </Counter>
)

/**
 * Takes children and below out of the props, so that the rest holds just the two step numbers for
 * the counter. The margin under the whole block is 'semi' unless a caller names another.
 */
const WithSteps = ({
  children,
  below = 'semi',
  ...steps
}: Steps & { children: ReactNode; below?: ThemeSpace }) => (
  <CenteredContainer marginBottom={below}>
    <NumberOfLoginStepsText {...steps} />
    {children}
  </CenteredContainer>
)

export const AccountLoginOrSignUpHeaderWithSteps = (steps: Steps) => (
  <WithSteps {...steps}>
    <AccountLoginOrSignUpHeader />
  </WithSteps>
)
export const AccountLoginHeaderWithSteps = (steps: Steps) => (
  <WithSteps {...steps}>
    <AccountLoginHeader />
  </WithSteps>
)
export const AccountSignUpHeaderWithSteps = (steps: Steps) => (
  <WithSteps {...steps}>
    <AccountSignUpHeader />
  </WithSteps>
)
/**
 * The below value replaces the frame's default margin for this heading alone.
 */
export const EnterCodeHeaderWithSteps = (steps: Steps) => (
  <WithSteps {...steps} below="std">
    <EnterCodeHeader />
  </WithSteps>
)

/**
 * Extends Heading, so the centring stays and only the bottom margin is added.
 */
const SpacedHeading = styled(Heading)(applyTheme({ marginBottom: 'semi' }))

/**
 * The weight comes from the theme's content screen title, so this heading follows that setting and
 * not the weight of the other headings here.
 */
export const LoginModalHeading = ({ children }: { children: ReactNode }) => (
  <SpacedHeading role="heading" fontWeight={useThemeComponents().contentScreenTitle.fontWeight}>
    {children}
  </SpacedHeading>
)
