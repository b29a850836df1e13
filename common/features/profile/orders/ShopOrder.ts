import type {
  GetOrderDetailsQuery,
  GetTransactionsQuery,
  ShopOrderClaimCodeFragment,
  ShopOrderProductFragment,
} from 'common/backend/operations.generated'

export type ShopOrderSummary = NonNullable<GetTransactionsQuery['shopOrders0']>[number]
export type ShopOrderDetails = NonNullable<GetOrderDetailsQuery['shopOrderDetails0']>
export type ShopOrderProduct = ShopOrderProductFragment
export type ShopOrderClaimCode = ShopOrderClaimCodeFragment
export type ProductOrderDetail = NonNullable<ShopOrderProduct['productOrderDetails']>[number]
export type ProductClaimDetail = NonNullable<NonNullable<ShopOrderProduct['claim']>['claimDetails']>[number]
