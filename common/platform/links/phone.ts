import { logError } from 'common/base/logger'
import { platformName } from 'common/platform/device'
import { links } from './links'

/** Opens the dialer with the number. Android's always waits for the guest; iOS is asked to by `prompt`. */
export const callPhone = (phoneNumber: string, { prompt = false } = {}) => {
  const scheme = prompt && platformName === 'ios' ? 'telprompt' : 'tel'
  links.open(`${scheme}:${phoneNumber.replace(/\s/g, '')}`).catch(logError)
}
