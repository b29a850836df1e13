import { logError } from 'common/base/logger'
import { links } from './links'

/** Opens the dialer with the number. */
export const callPhone = (phoneNumber: string) => {
  links.open(`tel:${phoneNumber.replace(/\s/g, '')}`).catch(logError)
}
