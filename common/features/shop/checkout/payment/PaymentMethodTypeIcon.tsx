/*
 * Draws the icon for a payment method type sent by the backend, and nothing for a type that has no
 * icon here.
 */
import {
  ApplePayPaymentBrandIcon,
  GenericCreditCardIcon,
  GooglePayPaymentBrandIcon,
  KlarnaPaymentBrandIcon,
  type PaymentIcon,
  PayPalPaymentBrandIcon,
  PostFinancePaymentBrandIcon,
  SwissBillingPaymentBrancIcon,
  TwintPaymentBrandIcon,
} from 'common/features/profile/payment/paymentIcons'

/**
 * Not applied by the component below, which takes its width from the caller.
 */
export const PAYMENT_ICON_SIZE = 48

/** By the backend's keys, which are not those of the saved payment methods. */
const icons: Record<string, PaymentIcon> = {
  CREDIT_CARD: GenericCreditCardIcon,
  POST_FINANCE: PostFinancePaymentBrandIcon,
  TWINT: TwintPaymentBrandIcon,
  PAYPAL: PayPalPaymentBrandIcon,
  APPLE_PAY: ApplePayPaymentBrandIcon,
  GOOGLE_PAY: GooglePayPaymentBrandIcon,
  INVOICE: SwissBillingPaymentBrancIcon,
  KLARNA: KlarnaPaymentBrandIcon,
}

export function PaymentMethodTypeIcon({ type, width }: { type: string; width: number }) {
  // The record type promises an icon for every string, but an unlisted key gives undefined, hence
  // the check.
  const Icon = icons[type]
  return Icon ? <Icon width={width} /> : null
}
