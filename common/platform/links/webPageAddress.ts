import { settings } from 'common/base/settings/settings'

/** The local services: on this machine, or on one whose address is all that a phone knows of it. */
const LOCAL = /^http:\/\/(localhost|[\d.]+|\[::1\])(?=[:/?#]|$)/i

/** The secure address of a web page; nothing for what is no web page, such as a script or a phone number. */
export function webPageAddress(url: string, isBeta = settings.app.buildType === 'beta') {
  const address = url.trim()
  if (/^https:\/\//i.test(address) || (isBeta && LOCAL.test(address))) return address
  if (/^http:\/\//i.test(address)) return address.replace(/^http/i, 'https')
  // A dot or a port before the colon belongs to a host.
  return /^[a-z][a-z\d+-]*:/i.test(address) ? undefined : `https://${address}`
}
