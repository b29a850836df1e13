import { useEffect, useRef, useState } from 'react'
import { coverEntriesOfFrame } from './browserBack.web'
import type { InAppWebViewProps } from './InAppWebView'

/** All that pages need, except to replace the app itself. */
const RIGHTS_OF_FOREIGN_PAGES =
  'allow-downloads allow-forms allow-modals allow-popups allow-same-origin allow-scripts'

// A browser shows nothing of pages from other addresses to the app: they have no title here and run no script of
// ours. Those of the local services do.
export function InAppWebView(props: InAppWebViewProps) {
  const { uri, injectedJavaScript, onMessage, onNavigationStateChange, onLoadEnd } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [hasFailed, setFailed] = useState(false)
  const isOwnPage = uri.startsWith(`${window.location.origin}/`)

  useEffect(() => {
    const passOn = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage?.({ nativeEvent: { data: String(data) } })
    }
    window.addEventListener('message', passOn)
    return () => window.removeEventListener('message', passOn)
  }, [onMessage])

  useEffect(() => coverEntriesOfFrame, [])

  const finishLoading = () => {
    const page = frame.current?.contentDocument
    // In place of a page that did not come, the browser shows one of its own, which is closed to the app.
    if (isOwnPage && !page) {
      setFailed(true)
      return onLoadEnd('')
    }
    if (page && injectedJavaScript) {
      const script = page.createElement('script')
      script.text = injectedJavaScript
      page.body.append(script)
    }
    const title = page?.title ?? ''
    onNavigationStateChange?.({ url: page?.URL ?? uri, title, loading: false })
    onLoadEnd(title)
  }

  const loadAgain = () => {
    setFailed(false)
    props.onLoadAgain?.()
  }
  if (hasFailed) return props.renderError('', loadAgain)
  return (
    <iframe
      ref={frame}
      title={uri}
      src={uri}
      onLoad={finishLoading}
      sandbox={isOwnPage ? undefined : RIGHTS_OF_FOREIGN_PAGES}
      style={{ flex: 1, border: 0 }}
    />
  )
}
