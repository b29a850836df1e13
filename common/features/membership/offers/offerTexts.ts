import type {
  MembershipClaimFrequency,
  MembershipGetOfferAndAvailabilityQuery,
} from 'common/backend/operations.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { t } from 'i18next'

const frequencyTexts: Record<MembershipClaimFrequency, (() => string) | undefined> = {
  DAILY: () => t('Membership - Offer - Claim frequency - Daily', 'Daily'),
  ONE_TIME: () => t('Membership - Offer - Claim frequency - One time', 'One time'),
  UNLIMITED: () => t('Membership - Offer - Claim frequency - Unlimited', 'Unlimited'),
  WEEKLY: () => t('Membership - Offer - Claim frequency - Weekly', 'Weekly'),
}

export const membershipOfferClaimFrequencyToString = (frequency: MembershipClaimFrequency | null) =>
  frequency ? frequencyTexts[frequency]?.() : undefined

/** One line for each period; an end that is not known stays empty. */
export const periodLines = (
  periods: { dateFrom: string | null; dateTo: string | null }[] | null | undefined,
  dayFormat: string,
) =>
  periods?.map(({ dateFrom, dateTo }) =>
    [dateFrom, dateTo].map(date => (date ? momentTz(date).format(dayFormat) : '')).join(' - '),
  ) ?? []

export type MembershipOfferAvailability = Omit<
  NonNullable<MembershipGetOfferAndAvailabilityQuery['availability']>,
  '__typename'
>

export function redeemButtonText(isLoggedIn: boolean, availability: MembershipOfferAvailability | undefined) {
  if (!isLoggedIn) return t('Membership - Redeem button - Login text', 'Login to redeem')
  if (!availability) return t('Membership - Redeem button - Redeem now text', 'Redeem now')
  const { hasMembership, available, nextAvailableDate } = availability
  if (!hasMembership)
    return t('Membership - Redeem button - Activate membership text', 'Activate your membership')
  if (nextAvailableDate) {
    return t('Membership - Redeem button - Redeemable in future text', 'Redeemable {{date}}', {
      date: momentTz(nextAvailableDate).format('D.M'),
    })
  }
  return available
    ? t('Membership - Redeem button - Redeem now text', 'Redeem now')
    : t('Membership - Redeem button - Not available text', 'Check availability below')
}

export const offerLoadingErrorText = () =>
  t('Membership - Offer detail - Error loading', 'We ran into an error loading the offer, please try again.')
