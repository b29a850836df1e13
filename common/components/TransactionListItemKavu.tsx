/*
 * Renders one list row whose lines each appear only when their data is there. Custom content may
 * stand above and below the number, subtitle, time, total and status. Labelled values go through
 * Line, which gives them one look. With onPress the row is wrapped in a touchable and gets a
 * caret; without it, it is plain layout.
 */
import { convertTimeToCustomFormat, getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { Block, type BoxProps, Row } from './layout'
import { Touchable } from './touchables'

/**
 * The box props that are not named here are spread onto the outer row after its own alignment and
 * padding, so a caller can override both.
 */
interface TransactionListItemKavuProps extends BoxProps {
  /**
   * Null or an empty string leaves out the whole line, and afterOrderNumber with it.
   */
  orderNumber?: string | null
  orderNumberLabelText?: string
  afterOrderNumber?: ReactNode
  /**
   * Shown without a label, unlike the lines below it.
   */
  subTitle?: string | null
  /**
   * One string gives both the date and the time; empty or null drops the line.
   */
  timestamp?: string | null
  timestampLabel?: string
  /**
   * A number gets two decimals, so 12.5 becomes "12.50 CHF"; a string is shown as it comes. The
   * number 0 hides the line, whereas the string "0" does not.
   */
  total?: number | string | null
  currencyString?: string
  statusText?: string
  /**
   * Colours the status text but not its label.
   */
  statusColor?: ThemeColor
  /**
   * Both custom slots are rendered regardless of the other fields.
   */
  customTopContent?: ReactNode
  customContent?: ReactNode
  onPress?: () => void
}

/** A row for something with a number and a status, such as an order or a guest card. Its list draws the lines. */
export function TransactionListItemKavu({
  orderNumber,
  orderNumberLabelText = t('Transaction list item - Order number label', 'Order'),
  afterOrderNumber,
  subTitle,
  timestamp,
  timestampLabel,
  total,
  currencyString = 'CHF',
  statusText,
  statusColor = 'primary',
  customTopContent,
  customContent,
  onPress,
  ...layout
}: TransactionListItemKavuProps) {
  // Also built when there is no number, but then not shown, as the line below is guarded by
  // orderNumber.
  const number = `#${orderNumber}`
  // The same holds here: without a total the text is made and left unused.
  const amount = `${typeof total === 'number' ? total.toFixed(2) : total} ${currencyString}`
  const row = (
    <Row alignItems="center" padding="small" {...layout}>
      <Block flex={1} style={{ gap: 2 }}>
        {customTopContent}
        {!!orderNumber && (
          <Row alignItems="center">
            <Line label={orderNumberLabelText}>
              <Body.lrg fontWeight="semi">{number}</Body.lrg>
            </Line>
            {afterOrderNumber}
          </Row>
        )}
        {!!subTitle && <Body.small color="gray5">{subTitle}</Body.small>}
        {!!timestamp && (
          <Line label={timestampLabel}>
            {t('Transaction list item - Timestamp value', '{{dayMonthYear}} at {{time}}', {
              dayMonthYear: convertTimeToCustomFormat(timestamp, 'DD.MM.YY'),
              time: getTimeStringFromDate(timestamp),
            })}
          </Line>
        )}
        {!!total && (
          <Line label={t('Transaction list item - Purchase total label', 'Total')}>
            <Body.small fontWeight="semi">{amount}</Body.small>
          </Line>
        )}
        {!!statusText && (
          <Line label={t('Transaction list item - Order status label', 'Status')}>
            <Body.small color={statusColor}>{statusText}</Body.small>
          </Line>
        )}
        {customContent}
      </Block>
      {onPress && <KavuIcon name="caret-right" iconSize="small" />}
    </Row>
  )
  // The touchable surrounds the complete row, so the padding can be pressed too.
  return onPress ? <Touchable onPress={onPress}>{row}</Touchable> : row
}

/**
 * The value is nested in the label's text, so both wrap as one paragraph. Without a label, the
 * colon goes as well.
 */
const Line = ({ label, children }: { label?: string; children: ReactNode }) => (
  <Body.small color="gray5">
    {label && `${label}: `}
    {children}
  </Body.small>
)
