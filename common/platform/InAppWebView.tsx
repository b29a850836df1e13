import type { ReactElement } from 'react'
import { WebView } from 'react-native-webview'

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
  /** Each time a page has come; a failure does not count. */
  onLoad: (title: string) => void
  renderError: (description: string) => ReactElement
}

export function InAppWebView({ uri, onLoad, renderError, ...props }: InAppWebViewProps) {
  return (
    <WebView
      {...props}
      source={{ uri }}
      onLoad={({ nativeEvent }) => onLoad(nativeEvent.title)}
      renderError={(_domain, _code, description) => renderError(description)}
    />
  )
}
