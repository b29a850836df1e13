import { dayOf } from 'common/base/dateTime/appDate'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import type { ShopOrderDetails, ShopOrderProduct } from './ShopOrder'

const isOver = ({ validity }: ShopOrderProduct) => {
  const end = validity?.datetimeRange?.end
  return !!end && dayOf(end) < getTodaysDate()
}

/** A ticket without a last day is of use until its order is called off. */
export const isUsable = ({ status, paymentStatus, products }: ShopOrderDetails) =>
  status !== 'canceled' &&
  !/failed|fully/i.test(paymentStatus ?? '') &&
  (products ?? []).some(product => !isOver(product))
