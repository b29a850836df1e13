/*
 * Stands in for a part of the app that threw while rendering, and offers to try again.
 */
import { NavigationContext } from '@react-navigation/native'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Header } from 'common/components/header/Header'
import { BackgroundContainer } from 'common/components/layout'
import { useHideSplashScreen } from 'common/core/hooks/effects'
import { t } from 'i18next'
import { useContext } from 'react'

export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  // Read straight from the context, since useNavigation throws outside a navigator. The outermost
  // boundary lies around the navigation container, so there is no navigation there and the back
  // button is left out.
  const navigation = useContext(NavigationContext)
  // Before the first screen nobody else uncovers what is shown here.
  useHideSplashScreen()
  return (
    <BackgroundContainer>
      <Header noShadow noBackButton={!navigation?.canGoBack()} />
      <GenericErrorBlock
        title={t('Screen error - title', 'That did not\nwork out')}
        text={t('Screen error - text', 'This page could not be shown. Please try again.')}
        onRetryPress={onRetry}
      />
    </BackgroundContainer>
  )
}
