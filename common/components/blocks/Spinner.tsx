/*
 * Wraps the platform's activity indicator with a theme colour and a translated label. The label
 * comes before the caller's props and can be replaced; the colour comes after them.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { useTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ComponentProps } from 'react'
import { ActivityIndicator } from 'react-native'

interface SpinnerProps extends Omit<ComponentProps<typeof ActivityIndicator>, 'color'> {
  color?: ThemeColor
}

/**
 * A function, so that the translation is looked up at each use and not once at import.
 */
export const loadingText = () => t('Default text for the content loading indicator', 'Loading...')

/** The platform's spinner, by default in the colour that stands out from the theme's ground. */
export function Spinner({ color, ...props }: SpinnerProps) {
  // White on a dark theme, black otherwise, unless a colour is named. Only an explicit
  // animating={false} hides the spinner from screen readers, as a missing value means that it
  // spins.
  const { colors, darkTheme } = useTheme()
  return (
    <ActivityIndicator
      accessibilityLabel={loadingText()}
      aria-hidden={props.animating === false}
      {...props}
      color={colors[color ?? (darkTheme ? 'white' : 'black')]}
    />
  )
}
