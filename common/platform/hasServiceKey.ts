import { logInfo } from 'common/base/logger'

/** The keys that a build has without accounts of its own hold one character over and over. */
const STAND_IN = /(.)\1{7}/

/** Without a key the service stays off for the whole run, and the app works as always. */
export function hasServiceKey(service: string, key: string) {
  const isUsable = key !== '' && !STAND_IN.test(key)
  if (!isUsable) logInfo(`${service} is off: this build has no key for it`)
  return isUsable
}
