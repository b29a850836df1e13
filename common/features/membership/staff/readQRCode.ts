import { isJsonString, isUrl } from 'common/base/guards'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigate } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { parseMembershipQRCode } from '../activation/parseMembershipQRCode'
import type { OfferRedemptionQrPayload } from '../offers/MembershipQRRedemptionModal'

const MEMBERS = ['userId', 'offerId', 'signature']

export const isOnlineQRCode = (value: unknown): value is Required<OfferRedemptionQrPayload> =>
  typeof value === 'object' &&
  value !== null &&
  MEMBERS.every(name => typeof (value as Record<string, unknown>)[name] === 'string')

/** Makes the handler for what staff scan: the code on a guest's phone, or the link on a printed card. */
export const readQRCode = (hideScanner: () => void) => (scanned: string) => {
  const offlineQrCode = isUrl(scanned) ? parseMembershipQRCode(scanned) : null
  // Some other link on the same paper: the right one may come into view yet.
  if (offlineQrCode === '') return false

  const parsed: unknown = isJsonString(scanned) ? JSON.parse(scanned) : null
  const onlineQrCode = isOnlineQRCode(parsed) ? parsed : null
  if (offlineQrCode || onlineQrCode) navigate('MembershipAdminRedeemOffer', { offlineQrCode, onlineQrCode })
  else showToastLongCenter(t('Membership - Admin Area - Invalid QR Code', 'The QR code is not valid'))
  hideScanner()
  return true
}
