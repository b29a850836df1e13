import { isUrl } from 'common/base/guards'

/** A printed code is either the code itself or a link that ends with it. */
export const parseMembershipQRCode = (scanned: string) =>
  isUrl(scanned) ? scanned.split('=').slice(1).join('=') : scanned
