import { settings } from 'common/base/settings/settings'

const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(?=[:/?#]|$)/i

/** The secure address of a web page; nothing for what is no web page, such as a script or a phone number. */
export function webPageAddress(url: string, isBeta = settings.app.buildType === 'beta') {
  const address = url.trim()
  if (/^https:\/\//i.test(address) || (isBeta && LOOPBACK.test(address))) return address
  if (/^http:\/\//i.test(address)) return address.replace(/^http/i, 'https')
  // A dot or a port before the colon belongs to a host.
  return /^[a-z][a-z\d+-]*:/i.test(address) ? undefined : `https://${address}`
}
