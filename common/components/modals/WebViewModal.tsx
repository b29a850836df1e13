import { Header } from 'common/components/header/Header'
import { ContentContainer, FilledContainer } from 'common/components/layout'
import { InAppWebView, type InAppWebViewProps } from 'common/platform/InAppWebView'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import type { AnimatedModalProps } from './AnimatedModal'
import { FullScreenModal } from './FullScreenModal'
import { webPageAddress } from './webPageAddress'

type PageProps = Pick<
  InAppWebViewProps,
  | 'userAgent'
  | 'onNavigationStateChange'
  | 'injectedJavaScript'
  | 'onMessage'
  | 'enableApplePay'
  | 'incognito'
  | 'onMissingApp'
>

interface WebViewModalProps extends Omit<AnimatedModalProps, 'children'>, PageProps {
  url?: string | null
  onClose: () => void
}

const BottomBand = styled(View)({ height: 40 }, applyTheme({ backgroundColor: 'gray1' }))

export function WebViewModal({
  url,
  onClose,
  userAgent,
  onNavigationStateChange,
  injectedJavaScript,
  onMessage,
  enableApplePay,
  incognito,
  onMissingApp,
  ...modal
}: WebViewModalProps) {
  const [title, setTitle] = useState('')
  const [isLoading, setLoading] = useState(true)
  const address = url && webPageAddress(url)

  const finishLoading = (pageTitle: string) => {
    setTitle(pageTitle)
    setLoading(false)
  }

  return (
    <FullScreenModal onRequestClose={onClose} {...modal}>
      <Header
        showTextCloseButton
        onBackPress={onClose}
        title={title}
        rightButton={isLoading ? { onPress: () => {}, color: 'primary', saving: true } : undefined}
      />
      <FilledContainer>
        {address ? (
          <InAppWebView
            uri={address}
            onLoad={finishLoading}
            renderError={description => <PageError description={description} />}
            userAgent={userAgent}
            onNavigationStateChange={onNavigationStateChange}
            // Apple Pay refuses pages that run a script of the app.
            injectedJavaScript={enableApplePay ? undefined : injectedJavaScript}
            onMessage={onMessage}
            enableApplePay={enableApplePay}
            incognito={incognito}
            onMissingApp={onMissingApp}
          />
        ) : (
          !!url && <PageError />
        )}
      </FilledContainer>
      <BottomBand />
    </FullScreenModal>
  )
}

const PageError = ({ description }: { description?: string }) => (
  <ContentContainer paddingTop="std" paddingBottom="std">
    <Body.std>
      {t(
        'Webview modal - Opening webpage error - in page text',
        'Sorry, something went wrong trying to open this webpage.',
      )}
    </Body.std>
    <Body.tiny color="gray5">{description}</Body.tiny>
  </ContentContainer>
)
