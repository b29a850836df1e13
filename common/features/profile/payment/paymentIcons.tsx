/*
 * Draws payment icons from views and shapes scaled by a single width, without image files. A
 * factory turns a name and a colour into an icon component, and two tables assign these components
 * to card brands and to payment types. The two components at the end look up their table and draw
 * the VISA card when it has no entry.
 */
import { Text } from 'common/theme/Text'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import Svg, { Rect } from 'react-native-svg'
import type { PaymentBrand, PaymentMethodType } from './PaymentMethod'

interface IconProps {
  width: number
}

export type PaymentIcon = ComponentType<IconProps>

/**
 * Height divided by width: a card 48 wide is 30 high, the same proportions as the viewBox of the
 * generic card.
 */
const CARD_RATIO = 0.625

/** A plain card with a name on it: the brands' own marks may only be shown under their licences. */
function NameCard({ name, color, width }: IconProps & { name: string; color: string }) {
  const longestLine = Math.max(...name.split('\n').map(line => line.length))
  // Short names stop at the fixed share, long ones shrink to fit the width. At width 100, VISA has
  // 4 letters and 1.28 / 4 is 0.32, so 0.26 applies and gives 26; the longest line of Mastercard
  // has 6, and 1.28 / 6 gives about 21.
  const fontSize = width * Math.min(name.includes('\n') ? 0.22 : 0.26, 1.28 / longestLine)
  return (
    <View
      accessible
      role="img"
      aria-label={name.replace('\n', ' ')}
      style={{
        width,
        height: width * CARD_RATIO,
        borderRadius: width / 10,
        backgroundColor: color,
        justifyContent: 'center',
      }}
    >
      <Text
        style={{
          color: 'white',
          fontSize,
          lineHeight: fontSize * 1.1,
          fontWeight: '700',
          textAlign: 'center',
        }}
      >
        {name}
      </Text>
    </View>
  )
}

/**
 * Call this at module level, not while rendering: each call makes a new component type, which
 * React would mount afresh every time.
 */
const nameCard =
  (name: string, color: string): PaymentIcon =>
  ({ width }) => <NameCard name={name} color={color} width={width} />

export const AmexPaymentBrandIcon = nameCard('AMEX', '#1f6f8b')
const DinersPaymentBrandIcon = nameCard('Diners\nClub', '#3d5a73')
const MaestroPaymentBrandIcon = nameCard('Maestro', '#4a5a9c')
export const MastercardPaymentBrandIcon = nameCard('Master\ncard', '#b3471c')
export const PostFinancePaymentBrandIcon = nameCard('Post\nFinance', '#8a6a00')
export const TwintPaymentBrandIcon = nameCard('TWINT', '#1b2a32')
export const VisaPaymentBrandIcon = nameCard('VISA', '#27407f')
export const PayPalPaymentBrandIcon = nameCard('PayPal', '#23609e')
export const ApplePayPaymentBrandIcon = nameCard('Apple\nPay', '#1b2a32')
export const GooglePayPaymentBrandIcon = nameCard('Google\nPay', '#4d5b63')
export const SwissBillingPaymentBrancIcon = nameCard('Swiss\nBilling', '#2c6b4f')
export const KlarnaPaymentBrandIcon = nameCard('Klarna', '#a04466')

/**
 * The shapes are placed in viewBox units of 48 by 30, so they scale with the width and need no
 * sums of their own.
 */
export const GenericCreditCardIcon: PaymentIcon = ({ width }) => (
  <Svg width={width} height={width * CARD_RATIO} viewBox="0 0 48 30">
    <Rect width={48} height={30} rx={4.8} fill="#0b5563" />
    <Rect y={6} width={48} height={5} fill="#06343d" />
    <Rect x={6} y={19} width={16} height={3} rx={1.5} fill="white" />
    <Rect x={34} y={17} width={8} height={7} rx={1.5} fill="#f2c879" />
  </Svg>
)

/**
 * The full Record makes the compiler demand an icon for every PaymentBrand, whereas typeIcons is
 * partial and may leave types out.
 */
const brandIcons: Record<PaymentBrand, PaymentIcon> = {
  AMEX: AmexPaymentBrandIcon,
  DINERS: DinersPaymentBrandIcon,
  MAESTRO: MaestroPaymentBrandIcon,
  MASTERCARD: MastercardPaymentBrandIcon,
  POSTCARD: PostFinancePaymentBrandIcon,
  POSTFINANCE: PostFinancePaymentBrandIcon,
  TWINT: TwintPaymentBrandIcon,
  VISA: VisaPaymentBrandIcon,
  PAYPAL: PayPalPaymentBrandIcon,
}

const typeIcons: Partial<Record<PaymentMethodType, PaymentIcon>> = {
  CREDIT_CARD: GenericCreditCardIcon,
  POSTFINANCE: PostFinancePaymentBrandIcon,
  TWINT: TwintPaymentBrandIcon,
  PAYPAL: PayPalPaymentBrandIcon,
  APPLEPAY: ApplePayPaymentBrandIcon,
  GOOGLEPAY: GooglePayPaymentBrandIcon,
}

export function PaymentBrandIcon({ brand, width }: IconProps & { brand?: PaymentBrand }) {
  const Icon = (brand && brandIcons[brand]) ?? VisaPaymentBrandIcon
  return <Icon width={width} />
}

export function PaymentMethodTypeIcon({ type, width }: IconProps & { type: PaymentMethodType }) {
  const Icon = typeIcons[type] ?? VisaPaymentBrandIcon
  return <Icon width={width} />
}
