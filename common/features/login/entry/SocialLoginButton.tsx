/*
 * Renders the sign-in button of one provider, in black and white that follow the dark or light
 * theme. The providers table holds the icon and the label, and its keys are the permitted provider
 * names, so type, icon and text cannot drift apart.
 */
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { Block, Row } from 'common/components/layout'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme, useThemeTouchableSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'

const providers = {
  GOOGLE: {
    icon: 'google-logo',
    // A function, so the text is looked up at each render; a plain string would keep the language
    // that was set when the module loaded.
    text: () => t('Profile - Not logged in - Google sign in', 'Continue with Google'),
  },
  APPLE: {
    icon: 'apple-logo-black',
    text: () => t('Profile - Not logged in - Apple sign in', 'Continue with Apple'),
  },
} as const

/**
 * Taken from the table: a new entry there extends this type without another edit.
 */
type SocialLoginTypeProvider = keyof typeof providers

const getIconForSocialLoginTypeProvider = (type: SocialLoginTypeProvider) => providers[type].icon
const getLoginTextForSocialLoginTypeProvider = (type: SocialLoginTypeProvider) => providers[type].text()

interface SocialLoginButtonProps {
  socialLoginTypeProvider: SocialLoginTypeProvider
  /**
   * Called as a plain function, not mounted as a component. If it is absent or returns null or
   * undefined, the provider's KavuIcon is shown.
   */
  RenderCustomIcon?: () => ReactNode
  onPress: () => void
}

export function SocialLoginButton({
  socialLoginTypeProvider: type,
  RenderCustomIcon,
  onPress,
}: SocialLoginButtonProps) {
  const isDark = useIsDarkTheme()
  // Contrasts with the background: white on black in the dark theme, black on white otherwise.
  const color = isDark ? 'white' : 'black'
  return (
    <FullWidthButton
      backgroundColor={isDark ? 'black' : 'white'}
      borderColor="black"
      height={useThemeTouchableSize('std')}
      marginBottom="xSmall"
      onPress={onPress}
    >
      <Row alignItems="center">
        {RenderCustomIcon?.() ?? (
          <KavuIcon name={getIconForSocialLoginTypeProvider(type)} iconSize="xSmall" color={color} />
        )}
        <Block marginLeft="xSmall">
          <Body.semi color={color} fontWeight="semi">
            {getLoginTextForSocialLoginTypeProvider(type)}
          </Body.semi>
        </Block>
      </Row>
    </FullWidthButton>
  )
}
