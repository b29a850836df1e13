import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Spinner } from 'common/components/blocks/Spinner'
import { Header } from 'common/components/header/Header'
import { BackgroundContainer, CenteredContainer, FilledContainer } from 'common/components/layout'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { ProfileLogInContent } from 'common/features/login/entry/ProfileLogInContent'
import { InAppWebView } from 'common/platform/InAppWebView'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { useUniversalShopContext } from '../shopStores'
import type { ShopUrl } from './UniversalShopWebViewStore'

interface UniversalShopWebViewProps {
  route: { params?: { url?: ShopUrl | string } }
}

export const UniversalShopWebView = observer(function UniversalShopWebView({
  route,
}: UniversalShopWebViewProps) {
  const { webViewStore } = useUniversalShopContext()
  if (!webViewStore)
    throw new Error('Cannot use UniversalShopWebView without a UniversalShopWebViewStore in place.')
  if (!useLoginContext().userStore.isLoggedIn) return <SignInFirst />

  // A link from outside can only bring a text, and must not have a page of its choice signed for the guest.
  const url = route.params?.url
  return <ShopPage url={typeof url === 'object' && url?.__typename ? url : undefined} />
})

const SignInFirst = observer(function SignInFirst() {
  const { requiresConsent } = useProfileContext().privacyPolicyStore
  return (
    <BasicScreen backgroundColor="appBackgroundColor" noShadow noBackButton={requiresConsent}>
      {/* What signs the guest in clears the status bar by itself, too. */}
      <FilledContainer style={{ marginTop: -statusBarHeight }}>
        <ProfileLogInContent />
      </FilledContainer>
    </BasicScreen>
  )
})

const ShopPage = observer(function ShopPage({ url }: { url?: ShopUrl }) {
  const { webViewStore } = useUniversalShopContext()
  useLayoutEffect(() => {
    if (url) webViewStore.updateWithUrl(url)
    return () => webViewStore.clearUserData()
  }, [webViewStore, url])

  // The address of a page that has been open for a while is no longer good.
  const loadAgain = url && (() => webViewStore.updateWithUrl(url.url))
  const failure = (
    <GenericErrorBlock
      backgroundColor="appBackgroundColor"
      text={t(
        'Webview modal - Opening webpage error - in page text',
        'Sorry, something went wrong trying to open this webpage.',
      )}
      onRetryPress={loadAgain}
    />
  )

  const { source, needsRetry, screenTitle } = webViewStore
  return (
    <BackgroundContainer>
      <Header title={url && screenTitle} />
      {!url || needsRetry ? (
        failure
      ) : source ? (
        <InAppWebView
          uri={source.uri}
          incognito
          startInLoadingState
          onLoadEnd={title => {
            webViewStore.screenTitle = title
          }}
          onLoadAgain={loadAgain}
          renderError={() => failure}
        />
      ) : (
        <CenteredContainer flex={1}>
          <Spinner size="large" />
        </CenteredContainer>
      )}
    </BackgroundContainer>
  )
})
