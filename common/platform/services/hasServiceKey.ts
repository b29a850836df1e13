import { logInfo } from 'common/base/logger'
import { isRealKey } from 'common/base/settings/isRealKey'

/** Without a key the service stays off for the whole run, and the app works as always. */
export function hasServiceKey(service: string, key: string) {
  const isUsable = isRealKey(key)
  if (!isUsable) logInfo(`${service} is off: this build has no key for it`)
  return isUsable
}
