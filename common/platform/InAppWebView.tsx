import { type ReactElement, useRef } from 'react'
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
  /** Lets the page open any app, and hears when the phone has none for it. A browser does that by itself. */
  onMissingApp?: () => void
  /** Each time a page has come; a failure does not count. */
  onLoad: (title: string) => void
  renderError: (description: string) => ReactElement
}

const ALL_ADDRESSES = ['*']

export function InAppWebView({ uri, onLoad, renderError, onMissingApp, ...props }: InAppWebViewProps) {
  const view = useRef<WebView>(null)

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
      {...props}
      {...(onMissingApp && { originWhitelist: ALL_ADDRESSES, onShouldStartLoadWithRequest: showOrOpen })}
      ref={view}
      source={{ uri }}
      // Android would open a link that wants a window of its own where nobody sees it.
      setSupportMultipleWindows={false}
      onLoad={({ nativeEvent }) => onLoad(nativeEvent.title)}
      renderError={(_domain, _code, description) => renderError(description)}
    />
  )
}
