import { createStoreContext } from 'common/core/contexts/featureContexts'

export interface TicketQrCode {
  data: string
  label?: string
  used?: boolean
  orderNumber?: string
}

export interface TicketShopOrderLine {
  number?: number | string
  subItem?: boolean
  title: string
  subtitle?: string
  details?: string
  price?: number
  priceNegative?: boolean
  qrCode?: TicketQrCode
}

export type TicketShopOrderStatus = 'COMPLETE' | 'PENDING' | 'CANCELED'

export interface TicketShopOrder {
  number: string
  status: TicketShopOrderStatus
  createdAt: string
  grandTotal: number
  /** Those of the whole order; its lines may have their own. */
  qrCodes: TicketQrCode[]
  items: TicketShopOrderLine[]
}

interface TicketShopOrderStore {
  orders: TicketShopOrder[]
  loading: boolean
  refreshing: boolean
  loadShopOrders(): Promise<unknown>
  refreshOrders(): unknown
}

/** For editions with a ticket shop beside the app's own. Without its provider there are no such orders. */
export const { createProvider: createShopProviderKavu, useStores: useShopContextKavu } = createStoreContext<{
  orderStore?: TicketShopOrderStore
}>()
