/*
 * Shows one web page in a full-screen modal, with the page's title, its host and a busy sign in
 * the header. `url` goes through `webPageAddress` first: a usable address is loaded by
 * `InAppWebView`, a refused one shows `PageError`, and without a `url` the header stays busy over
 * an empty body until one arrives. The web view's callbacks then keep title, busy sign and host in
 * step with the page.
 */
import { TextButton } from 'common/components/buttons/TextButton'
import { Header } from 'common/components/header/Header'
import { BackgroundContainer, ContentContainer, FilledContainer } from 'common/components/layout'
import { InAppWebView, type InAppWebViewProps } from 'common/platform/InAppWebView'
import { webPageAddress } from 'common/platform/links/webPageAddress'
import { applyTheme } from 'common/theme/applyTheme'
import { isAndroid } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import type { AnimatedModalProps } from './AnimatedModal'
import { FullScreenModal } from './FullScreenModal'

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
const Host = styled(Body.tiny)(applyTheme({ paddingBottom: 'tiny' }))

const hostOf = (address: string) => /^https?:\/\/(?:[^/?#]*@)?([^/?#]+)/i.exec(address)?.[1]

/** A page that belongs to what the guest does in the app, such as a payment. Websites open by `openWebsite`. */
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
  // Starts true, so the header is busy before the web view has reported anything.
  const [isLoading, setLoading] = useState(true)
  const [currentAddress, setCurrentAddress] = useState('')
  // Falsy both without a `url` and for a refused one; the checks of `url` below tell the two
  // apart, as only the second is an error.
  const address = url && webPageAddress(url)
  // Where the page has got to counts before where it began, so the host shown follows redirects
  // and links.
  const host = hostOf(currentAddress || address || '')

  const finishLoading = (pageTitle: string) => {
    setTitle(pageTitle)
    setLoading(false)
  }

  return (
    <FullScreenModal avoidsKeyboard={isAndroid} onRequestClose={onClose} {...modal}>
      <Header
        showTextCloseButton
        onBackPress={onClose}
        title={title}
        rightButton={
          isLoading && (address || !url) ? { onPress: () => {}, color: 'primary', saving: true } : undefined
        }
        renderBottom={() =>
          !!host && (
            <Host color="gray5" textAlign="center" numberOfLines={1} ellipsizeMode="head">
              {host}
            </Host>
          )
        }
      />
      <FilledContainer>
        {address ? (
          <InAppWebView
            uri={address}
            onLoadEnd={finishLoading}
            onLoadAgain={() => {
              // The host falls back to that of `address` until the new load reports where it is.
              setLoading(true)
              setCurrentAddress('')
            }}
            renderError={(description, retry) => <PageError description={description} onRetry={retry} />}
            userAgent={userAgent}
            onNavigationStateChange={page => {
              // Kept here first and then handed on, so a caller's handler adds to this one and
              // doesn't replace it.
              setCurrentAddress(page.url)
              onNavigationStateChange?.(page)
            }}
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

/**
 * A refused address comes without `onRetry` and so gets no button: trying again would only be
 * refused again.
 */
const PageError = ({ description, onRetry }: { description?: string; onRetry?: () => void }) => (
  <BackgroundContainer>
    <ContentContainer paddingTop="std" paddingBottom="std">
      <Body.std>
        {t(
          'Webview modal - Opening webpage error - in page text',
          'Sorry, something went wrong trying to open this webpage.',
        )}
      </Body.std>
      <Body.tiny color="gray5">{description}</Body.tiny>
      {onRetry && (
        <TextButton marginTop="tiny" onPress={onRetry}>
          {t('Generic error block - try again button - button text', 'Try again')}
        </TextButton>
      )}
    </ContentContainer>
  </BackgroundContainer>
)
