import { isUrl } from 'common/base/guards'
import { settings } from 'common/base/settings/settings'

/** An address by which a page opens an app, and the page for guests without that app. */
interface AppLink {
  url: string
  fallback?: string
}

/** For `wallet://pay/7`, pages on Android say `intent://pay/7#Intent;scheme=wallet;S.browser_fallback_url=…;end`. */
const INTENT = /^intent:(.*)#Intent;(.*)$/i

export function readAppLink(link: string): AppLink {
  const [, address = '', details] = link.match(INTENT) ?? []
  if (details === undefined) return { url: link }

  const named = new URLSearchParams(details.replaceAll(';', '&'))
  const scheme = named.get('scheme')
  const fallback = named.get('S.browser_fallback_url')
  return { url: scheme ? `${scheme}:${address}` : address, fallback: isUrl(fallback) ? fallback : undefined }
}

/** A page must not reach the phone's files through the system, nor steer this app. */
export function isForOtherApps(url: string) {
  const { urlScheme, iosPackageId } = settings.app
  const [scheme = ''] = url.trim().toLowerCase().split(':')
  return !['javascript', 'data', 'blob', 'file', 'content', urlScheme, iosPackageId].includes(scheme)
}
