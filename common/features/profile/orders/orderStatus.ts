/*
 * Turns the status strings of orders and payments into a translated label and a theme colour. Two
 * tables hold the known values, and the exported functions look a status up and fall back to
 * "Unknown" and orange1 when it has no entry. Payment statuses are brought to one spelling before
 * the lookup; order statuses have to match their key exactly.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'

interface StatusLook {
  /**
   * A function, so that t runs when the label is asked for and not when the module loads, before a
   * language may be set.
   */
  label: () => string
  color: ThemeColor
}

const orderStatuses: Record<string, StatusLook> = {
  completed: {
    label: () => t('Transactions - order status completed - label text', 'Completed'),
    color: 'green1',
  },
  processing: {
    label: () => t('Transactions - order status processing - label text', 'Processing'),
    color: 'orange1',
  },
  canceled: {
    label: () => t('Transactions - order status canceled - label text', 'Cancelled'),
    color: 'red1',
  },
}

const paymentStatuses: Record<string, StatusLook> = {
  processing: {
    label: () => t('Transactions - payment status processing - label text', 'Processing'),
    color: 'orange1',
  },
  paid: { label: () => t('Transactions - payment status paid - label text', 'Paid'), color: 'green1' },
  failed: { label: () => t('Transactions - payment status failed - label text', 'Failed'), color: 'red1' },
  partiallyRefunded: {
    label: () => t('Transactions - payment status partially refunded - label text', 'Partially refunded'),
    color: 'red1',
  },
  fullyRefunded: {
    label: () => t('Transactions - payment status fully refunded - label text', 'Fully refunded'),
    color: 'red1',
  },
}

// Refunds arrive as "fullyRefunded", "fully-refunded" and "fully_refunded".
const paymentLookOf = (status: string) => paymentStatuses[status.replace(/[-_]refunded$/, 'Refunded')]

export const getOrderStatusLabel = (status: string) =>
  orderStatuses[status]?.label() ?? t('Transactions - order status unknown - label text', 'Unknown')

export const getStatusColor = (status: string) => orderStatuses[status]?.color ?? 'orange1'

/**
 * For example "partially_refunded" becomes "partiallyRefunded" and finds "Partially refunded",
 * while "paid" passes through unchanged.
 */
export const getPaymentStatusLabel = (status: string) =>
  paymentLookOf(status)?.label() ?? t('Transactions - payment status unknown - label text', 'Unknown')

export const getPaymentStatusColor = (status: string) => paymentLookOf(status)?.color ?? 'orange1'
