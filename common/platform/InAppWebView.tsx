import { type ReactElement, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { isForOtherApps, readAppLink } from './links/appLinks'
import { links } from './links/links'

export interface InAppWebViewProps {
  uri: string
  userAgent?: string
  /** Runs in the page. */
  injectedJavaScript?: string
  enableApplePay?: boolean
  /** Keeps no cookies or storage beyond the view. A browser decides that by itself. */
  incognito?: boolean
  startInLoadingState?: boolean
  onMessage?: (event: { nativeEvent: { data: string } }) => void
  onNavigationStateChange?: (page: { url: string; title: string; loading: boolean }) => void
  /** The page wanted to open an app that the phone does not have. A browser tells that by itself. */
  onMissingApp?: () => void
  /** Each time that loading has ended. A page that did not come has no title. */
  onLoadEnd: (title: string) => void
  /** The guest tries again, or the phone has ended the page while they were in another app. */
  onLoadAgain?: () => void
  /** Covers what the phone shows of the failure. */
  renderError: (description: string, retry: () => void) => ReactElement
}

const ALL_ADDRESSES = ['*']

export function InAppWebView({
  uri,
  onLoadEnd,
  onLoadAgain,
  renderError,
  onMissingApp,
  ...props
}: InAppWebViewProps) {
  const view = useRef<WebView>(null)
  const [retries, setRetries] = useState(0)
  const loadAgain = () => {
    setRetries(retries + 1)
    onLoadAgain?.()
  }

  // Phones open apps that they don't admit to have, so they are not asked first.
  const openApp = async (link: string) => {
    const { url, fallback } = readAppLink(link)
    if (!isForOtherApps(url)) return
    try {
      await links.open(url)
    } catch {
      if (fallback) view.current?.injectJavaScript(`location.assign(${JSON.stringify(fallback)})`)
      else onMissingApp?.()
    }
  }
  const showOrOpen = ({ url }: { url: string }) => {
    const isPage = /^(https?|about):/i.test(url)
    if (!isPage) openApp(url)
    return isPage
  }

  return (
    <WebView
      // Android never ends the reload of a page that came by a form, as those of banks do.
      key={retries}
      {...props}
      ref={view}
      originWhitelist={ALL_ADDRESSES}
      onShouldStartLoadWithRequest={showOrOpen}
      source={{ uri }}
      // Android would open a link that wants a window of its own where nobody sees it.
      setSupportMultipleWindows={false}
      onLoad={({ nativeEvent }) => onLoadEnd(nativeEvent.title)}
      // By then Android has told of it as of a page that came.
      onError={() => onLoadEnd('')}
      // A page has a process of its own, which goes first when the phone needs room. What is left of it stays blank.
      onContentProcessDidTerminate={loadAgain}
      onRenderProcessGone={loadAgain}
      renderError={(_domain, _code, description) => (
        <View style={StyleSheet.absoluteFill}>{renderError(description, loadAgain)}</View>
      )}
    />
  )
}
