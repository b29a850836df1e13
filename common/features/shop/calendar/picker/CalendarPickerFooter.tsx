/*
 * Draws the bar below the calendar in two layers. CalendarPickerFooter turns the amounts of an
 * offer into text, decides whether there is a discount and picks the messages that belong here.
 * CalendarPickerConfigFooter knows nothing of offers: it lays out the button, the price, the
 * struck-out full price and whatever component it is given for the bottom.
 */
import { isNonNullable } from 'common/base/guards'
import { Block, BorderTopContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { CalendarMessage, DraftOffer } from './DraftOffer'

interface CalendarPickerFooterProps {
  draftOffer?: DraftOffer | null
  buttonDisabled?: boolean
  priceDisabled?: boolean
  onDatesSelectPress: () => void
  calendarMessages?: CalendarMessage[] | null
}

/**
 * Minor units become text with two decimals: 12000 gives "120.00". A missing amount stays
 * undefined, so that the bar can show a dash for it.
 */
const inUnits = (amount?: number | null) => (isNonNullable(amount) ? (amount / 100).toFixed(2) : undefined)

/**
 * The two disabled flags are gathered in the rest object and passed on as they are. A prop added
 * to the interface but not taken out here would travel along with them.
 */
export function CalendarPickerFooter({
  draftOffer,
  onDatesSelectPress,
  calendarMessages,
  ...disabled
}: CalendarPickerFooterProps) {
  // A basePrice of 0 counts as a price and reads "0.00", whereas a defaultPersonTypePrice of 0
  // counts as no price at all.
  const price = inUnits(draftOffer?.basePrice ?? (draftOffer?.defaultPersonTypePrice || null))
  // Both prices are text by now, so the comparison below goes through Number: as text, "90.00"
  // would rank above "120.00". Equal prices give no discount.
  const fullPrice = inUnits(draftOffer?.maxPrice)
  // The text of a message is also its key in the list, so two messages with the same text would
  // clash.
  const lines = calendarMessages?.filter(({ name }) => name === 'calendarFooter')
  return (
    <Block style={{ marginBottom: iPhoneXBottomOffset }}>
      <CalendarPickerConfigFooter
        {...disabled}
        buttonText={t('Shop calendar - footer - select your dates button', 'Save your dates')}
        buttonColor="gray6"
        onButtonPress={onDatesSelectPress}
        price={price}
        discount={price && fullPrice && Number(price) < Number(fullPrice) ? { fullPrice } : undefined}
        useDiscountPlaceHolder
        bottomComponent={lines?.map(({ text }, index) => (
          <Block key={text} marginTop={index ? 'xSmall' : 'none'}>
            <Body.tiny color="gray4">{text}</Body.tiny>
          </Block>
        ))}
      />
    </Block>
  )
}

interface CalendarPickerConfigFooterProps {
  /**
   * A number is in whole units of the currency, not minor ones: 120 reads "120.00". Text is shown
   * as it comes.
   */
  price?: number | string | null
  discount?: { fullPrice: string }
  /** Keeps the line of the full price free, so that the bar does not grow when a discount comes. */
  useDiscountPlaceHolder?: boolean
  buttonText: string
  buttonColor?: ThemeColor
  onButtonPress: () => void
  buttonDisabled?: boolean
  priceDisabled?: boolean
  currencyText?: string
  currencyAfterPrice?: boolean
  bottomComponent?: ReactNode
}

const Bar = styled(BorderTopContainer)(applyTheme({ backgroundColor: 'white', padding: 'xSmall' }))
/**
 * The button may shrink, so a long label gives way to the price beside it.
 */
const Button = styled(Touchable)<{ ground: ThemeColor }>(
  { minHeight: 34, justifyContent: 'center', flexShrink: 1 },
  applyTheme({ borderRadius: 'std', paddingHorizontal: 'xSmall', marginBottom: 'micro' }),
  ({ ground }) => applyTheme({ backgroundColor: ground }),
)
const Price = styled(Body.lrg)({ fontSize: 31, lineHeight: 37 })
const Currency = styled(Text)({ fontSize: 18 })
const FullPrice = styled(Body.small)({ textDecorationLine: 'line-through' })

export function CalendarPickerConfigFooter({
  price,
  discount,
  useDiscountPlaceHolder,
  buttonText,
  buttonColor = 'accentColorDark',
  onButtonPress,
  buttonDisabled,
  priceDisabled,
  currencyText = 'CHF',
  currencyAfterPrice = true,
  bottomComponent,
}: CalendarPickerConfigFooterProps) {
  // Numbers are handled first, so 0 reads "0.00" and does not fall through to the dash. Null,
  // undefined and empty text do.
  const priceText = typeof price === 'number' ? price.toFixed(2) : price || ' —'
  // The space sits on the side that faces the price.
  const currency = currencyAfterPrice ? ` ${currencyText}` : `${currencyText} `
  // Without a discount this reads "CHF -" by default. As a placeholder it is drawn in the white of
  // the bar and hidden from screen readers.
  const fullPriceText = `${currencyText} ${discount?.fullPrice ?? '-'}`
  const fullPriceColor = priceDisabled ? 'gray2' : 'gray4'
  return (
    <Bar>
      <Row alignItems="center" justifyContent="space-between">
        <Button ground={buttonColor} disabled={buttonDisabled} onPress={onButtonPress}>
          <Body.semi color="white">{buttonText}</Body.semi>
        </Button>
        <Block alignItems="flex-end" marginLeft="tiny">
          <Price fontWeight="small" color={priceDisabled ? 'gray3' : 'black'}>
            {!currencyAfterPrice && <Currency>{currency}</Currency>}
            {priceText}
            {currencyAfterPrice && <Currency>{currency}</Currency>}
          </Price>
          {(discount || useDiscountPlaceHolder) && (
            <FullPrice color={discount ? fullPriceColor : 'white'} aria-hidden={!discount}>
              {fullPriceText}
            </FullPrice>
          )}
        </Block>
      </Row>
      {bottomComponent}
    </Bar>
  )
}
