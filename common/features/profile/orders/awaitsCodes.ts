import type { ShopOrderDetails, ShopOrderProduct } from './ShopOrder'

const hasCode = ({ claim }: ShopOrderProduct) =>
  [...(claim?.ticketCodes ?? []), ...(claim?.collectionCodes ?? [])].some(({ code }) => code)

const isOnKeycard = ({ claim }: ShopOrderProduct) =>
  claim?.claimDetails?.some(({ __typename }) => __typename === 'KeyProductOrderDetail0') ?? false

/** Codes are issued after the payment. What comes by post has no claim, and an order that was called off gets none. */
export const awaitsCodes = ({ status, paymentStatus, products }: ShopOrderDetails) =>
  status !== 'canceled' &&
  !/failed|refunded/i.test(paymentStatus ?? '') &&
  (products ?? []).some(product => product.claim && !hasCode(product) && !isOnKeycard(product))
