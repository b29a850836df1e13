import { getNowMoment } from 'common/base/dateTime/momentTz'
import { twoDigits } from 'common/base/texts'
import { t } from 'i18next'

export type PaymentBrand =
  'AMEX' | 'DINERS' | 'MAESTRO' | 'MASTERCARD' | 'POSTCARD' | 'POSTFINANCE' | 'TWINT' | 'VISA' | 'PAYPAL'

const typeNames = {
  CREDIT_CARD: () => t('Payment Methods - Type - New Credit card', 'New Credit card'),
  TWINT: () => 'TWINT',
  POSTFINANCE: () => 'PostFinance',
  PAYPAL: () => 'PayPal',
  DINERS: () => "Diner's Club",
  MAESTRO: () => 'MAESTRO',
  POSTCARD: () => 'Post card',
  APPLEPAY: () => 'Apple Pay',
  GOOGLEPAY: () => 'Google Pay',
}

/** Not the keys of the checkout's `ShopPaymentMethodType`, which the backend spells differently. */
export type PaymentMethodType = keyof typeof typeNames

/** A card that the guest has saved with the payment provider. */
export interface PaymentMethod {
  id: string
  last4: string
  /** From 1 to 12. */
  expiryMonth: number
  expiryYear: number
  provider: string
  maskedNumber: string
  token: string
  brand?: PaymentBrand
  default: boolean
  /** As it was when the card was loaded; screens ask `isPaymentMethodExpired`. */
  expired: boolean
}

export const getPaymentMethodTypeName = (type: PaymentMethodType): string | undefined => typeNames[type]?.()

/** Whether it can be saved for later purchases. */
export const isPaymentTypeAliasable = (type: PaymentMethodType) => type === 'CREDIT_CARD'

/** A card is good until the end of its month. */
export const isPaymentMethodExpired = (
  { expiryYear, expiryMonth }: Pick<PaymentMethod, 'expiryYear' | 'expiryMonth'>,
  now = getNowMoment(),
) => expiryYear < now.year() || (expiryYear === now.year() && expiryMonth < now.month() + 1)

export const formatLastFourDigits = (maskedNumber: string) => maskedNumber.replace(/\D/g, '')

export const formatExpiryMonth = (month: number) => twoDigits(month)
