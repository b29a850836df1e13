/*
 * Gives the translated text and colour for a ticket shop order's status.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { TicketShopOrderStatus } from './ticketShopContext'

const looks: Record<TicketShopOrderStatus, () => { text: string; color: ThemeColor }> = {
  COMPLETE: () => ({
    text: t('Shop - Profile - transaction status - Completed', 'Completed'),
    color: 'green2',
  }),
  PENDING: () => ({ text: t('Shop - Profile - transaction status - Pending', 'Pending'), color: 'orange2' }),
  CANCELED: () => ({
    text: t('Shop - Profile - transaction status - Cancelled', 'Cancelled'),
    color: 'red2',
  }),
}

/**
 * Takes any string and returns undefined for one such as "REFUNDED" that has no look, so callers
 * have to cope with a missing status.
 */
export const statusAndColorFromTransactionStatus = (status: string) =>
  status in looks ? looks[status as TicketShopOrderStatus]() : undefined
