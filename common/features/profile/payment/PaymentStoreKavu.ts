import { kavuQuery } from 'common/backend/kavuQuery'
import { ShopPaymentMethodsDocument } from 'common/backend/operations.generated'
import { delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef } from 'mobx'

export interface ShopPaymentMethodType {
  id: string
  /** Such as "CREDIT_CARD" or "POST_FINANCE"; not the keys of the saved payment methods. */
  type: string
  displayName: string
}

const SHORTEST_REFRESH = 1000

/** The ways to pay that the checkout offers, and the one that the guest has chosen. */
export class PaymentStoreKavu implements PersistableStore {
  persistenceKey = 'PaymentStoreKavu'
  @observableRef accessor paymentMethodTypes: ShopPaymentMethodType[] | null = null
  @observableRef accessor selectedPaymentMethodType: ShopPaymentMethodType | null = null
  @observable accessor refreshing = false
  /** The backend offers no saved methods at the checkout. */
  @observableRef accessor paymentMethods: ShopPaymentMethodType[] | null = null

  get selectedPaymentMethodTypeEnumType() {
    return this.selectedPaymentMethodType?.type ?? null
  }

  get selectedPaymentMethodTypeDisplayName() {
    return this.selectedPaymentMethodType?.displayName ?? null
  }

  get selectedPaymentMethodTypeId() {
    return this.selectedPaymentMethodType?.id ?? null
  }

  get isRefreshing() {
    return this.refreshing
  }

  load = async () => {
    const data = await kavuQuery({ query: ShopPaymentMethodsDocument }).catch(logError)
    if (!data?.paymentMethods) return
    this.paymentMethodTypes = data.paymentMethods.paymentMethodTypes
    this.ensurePaymentMethodIsSelected()
  }

  /** The chosen one as long as it is offered, else a credit card, else the first. */
  ensurePaymentMethodIsSelected = () => {
    const types = this.paymentMethodTypes ?? []
    this.selectedPaymentMethodType =
      types.find(({ id }) => id === this.selectedPaymentMethodTypeId) ??
      types.find(({ type }) => type === 'CREDIT_CARD') ??
      types[0] ??
      null
  }

  refreshPaymentMethods = async () => {
    this.refreshing = true
    await delayAtLeast(this.load(), SHORTEST_REFRESH)
    this.refreshing = false
  }

  selectPaymentMethodType = (type: ShopPaymentMethodType) => {
    this.selectedPaymentMethodType = type
  }

  /** The next guest starts from the usual way to pay. */
  clearUserData() {
    this.selectedPaymentMethodType = null
  }

  getPersistedValues = () => ({})
}
