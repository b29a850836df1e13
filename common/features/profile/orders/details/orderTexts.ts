import { dayOf, formatDateWithTimezone } from 'common/base/dateTime/appDate'
import { daysBetween } from 'common/base/dateTime/calendarDays'
import { APP_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import { translateTitle } from 'common/features/shop/guests/guestOptions'
import { t } from 'i18next'
import type { ProductClaimDetail, ProductOrderDetail } from '../ShopOrder'

const getDefaultTicketCodeLabel = (productName: string) =>
  t('Transaction detail - qr code ticket - default label', 'Your ticket: {{productName}}', { productName })

const getTicketProductOrderDetailLabel = (tickets: string[]) =>
  t('Transactions - product order details - ticket', 'Ticket(s): {{ticketNumbers}}', {
    ticketNumbers: tickets.join(', '),
    count: tickets.length,
  })

const getKeyProductOrderDetailLabel = (keys: string[]) =>
  t('Transactions - keycard order details - ticket', 'Keycard(s): {{keycardNumbers}}', {
    keycardNumbers: keys.join(', '),
    count: keys.length,
  })

const getDateProductDetailLabel = (date: string) =>
  t('Transactions - Product details day - label', '{{date}}', { date: formatDateWithTimezone(date) })

function getDateRangeProductDetailLabel(from: string | null, to: string | null) {
  if (!from || !to) return formatDateWithTimezone(from ?? to)
  const numDays = daysBetween(dayOf(from), dayOf(to)) + 1
  return t('Transactions - Product details days - label', '{{dates}} ({{numDays}} days)', {
    dates: [from, to].map(formatDateWithTimezone).join(' - '),
    numDays,
    count: numDays,
    date: formatDateWithTimezone(from),
  })
}

function getFormattedTimeProductDetail(value: string) {
  // Left to itself, the parser finds a date in words like "Slot 2".
  const time = /^\d{4}-\d\d-\d\d/.test(value) ? momentTz(value) : undefined
  return time?.isValid() ? time.format(`${APP_DATE_FORMAT} - HH:mm`) : value
}

function lineOf(detail: ProductOrderDetail | null) {
  switch (detail?.__typename) {
    case 'NameProductOrderDetail0':
      return `${translateTitle(detail.title)}${detail.name ?? ''}`
    case 'TextProductOrderDetail0':
      return detail.text
    case 'TicketProductOrderDetail0':
      return detail.tickets && getTicketProductOrderDetailLabel(detail.tickets)
    case 'KeyProductOrderDetail0':
      return detail.keys && getKeyProductOrderDetailLabel(detail.keys)
    case 'DateProductOrderDetail0':
      return detail.date && getDateProductDetailLabel(detail.date)
    case 'TimeProductOrderDetail0':
      return detail.time && getFormattedTimeProductDetail(detail.time)
    case 'DateRangeProductOrderDetail0':
      return getDateRangeProductDetailLabel(detail.from, detail.to)
    case 'NumberProductOrderDetail0':
      return detail.number?.toString()
    default:
      return undefined
  }
}

export const mapProductOrderDetailsToStringArray = (details?: (ProductOrderDetail | null)[] | null) =>
  (details ?? []).flatMap(detail => lineOf(detail) || [])

/** Whose ticket it is, or else what it is for. */
export function mapProductClaimDetailToStringValue(
  details: ProductClaimDetail[] | null | undefined,
  productName: string,
) {
  const names = (details ?? []).flatMap(
    detail => (detail.__typename === 'NameProductOrderDetail0' && detail.name) || [],
  )
  return names.join(' | ') || getDefaultTicketCodeLabel(productName)
}
