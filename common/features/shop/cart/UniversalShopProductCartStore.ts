import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  GetShopCartDocument,
  ShopAddToCartDocument,
  ShopApplyPromoCodeDocument,
  type ShopCartFragment,
  ShopRemoveFromCartDocument,
  ShopRemovePromoCodeDocument,
  ShopUpdateCartDocument,
  ShopValidateProductConfigurationsDocument,
  type ShopValidateProductConfigurationsMutation,
} from 'common/backend/operations.generated'
import { delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { computed, observable, observableRef, runInAction } from 'mobx'
import { type ProductConfigurationInput, plainUpid, type Upid } from '../product/ShopProduct'
import type { ShopUserStore } from '../ShopUserStore'

export type ShopCart = ShopCartFragment
export type ShopCartItem = ShopCart['items'][number]

export type ProductConfigurationValidationResult = NonNullable<
  ShopValidateProductConfigurationsMutation['result']
>['validationResults'][number]

type CartInput = ProductConfigurationInput[]
type CartAnswer = Promise<{ cart: ShopCart | null }>
type BusyFlag = 'adding' | 'updating' | 'removing' | 'refreshing' | 'applyingPromoCode' | 'removingPromoCode'

const SHORTEST_REMOVAL = 350
const SHORTEST_REFRESH = 1000

/** The signed-in user's copy of the cart, which lives on the backend. No operation ever rejects. */
export class UniversalShopProductCartStore implements PersistableStore {
  persistenceKey = 'UniversalShopProductCartStore'
  @observableRef accessor cart: ShopCart | null = null
  /** Of the last add or update that the backend refused. */
  @observableRef accessor productConfigurationValidationFailures: ProductConfigurationValidationResult[] = []
  @observable accessor loading = false
  @observable accessor adding = false
  @observable accessor updating = false
  @observable accessor removing = false
  @observable accessor refreshing = false
  @observable accessor promoCodeInput = ''
  @observable accessor applyingPromoCode = false
  @observable accessor removingPromoCode = false
  private loads = new LateAnswers()
  private changes = new LateAnswers()

  constructor(private userStore: ShopUserStore) {
    userStore.addClearUserDataStore(this)
  }

  get cartTotal() {
    return this.cart?.defaultTotal ?? null
  }

  @computed get numberOfItemsInCart() {
    return this.cart?.items.length
  }

  get isLastValidatedProductConfigurationValid() {
    return !this.hasValidationFailures(this.productConfigurationValidationFailures)
  }

  /** The cart as the backend has it, also when a later answer is the one that stays here. */
  async load() {
    if (!this.userStore.isLoggedIn) return undefined
    const isWanted = this.loads.watchLatest()
    this.loading = true
    const cart = await kavuQuery({ query: GetShopCartDocument }).then(data => data.cart, logError)
    if (isWanted()) this.setCart(cart ?? this.cart)
    return cart
  }

  refreshCart() {
    return this.busy('refreshing', () => delayAtLeast(this.load(), SHORTEST_REFRESH))
  }

  /** True when the items are in the cart, the results when the backend refused them, otherwise false. */
  addItemToCart(input: CartInput) {
    return this.busy('adding', () =>
      this.validateAndChange(
        input,
        () => kavuMutate({ mutation: ShopAddToCartDocument, variables: { input } }),
        t(
          'Universal Shop - add to cart error - error text',
          'Oops, something went wrong adding product to the cart.\n\nPlease make sure your configuration is complete and try again',
        ),
      ),
    )
  }

  /** The results when the backend refused the items. */
  async updateItemInCart(input: CartInput) {
    const outcome = await this.busy('updating', () =>
      this.validateAndChange(
        input,
        () => kavuMutate({ mutation: ShopUpdateCartDocument, variables: { input } }),
        t(
          'Universal Shop - updating item in cart error - error text',
          'Oops, something went wrong updating the product. Please try again later',
        ),
      ),
    )
    return Array.isArray(outcome) ? outcome : undefined
  }

  async removeItemFromCart(upid: Upid, cartItemId?: string | null) {
    if (!cartItemId) return
    this.resetProductConfigurationValidationFailures()
    const input = { upid: plainUpid(upid), cartItemId }
    await this.busy('removing', () =>
      this.change(
        delayAtLeast(
          kavuMutate({ mutation: ShopRemoveFromCartDocument, variables: { input } }),
          SHORTEST_REMOVAL,
        ),
        t(
          'Universal Shop - remove from cart error - error text',
          'Oops, something went wrong removing the product. Please try again later',
        ),
      ),
    )
  }

  setPromoCodeInputValue(code: string) {
    this.promoCodeInput = code
  }

  clearPromoCodeInputValue() {
    this.promoCodeInput = ''
  }

  async applyPromoCode() {
    await this.busy('applyingPromoCode', () =>
      this.changePromoCode(
        ShopApplyPromoCodeDocument,
        t(
          'Universal Shop - apply promo code error - error text',
          "Oops, something went wrong applying your code or it doesn't exist",
        ),
      ),
    )
  }

  async removePromoCode() {
    await this.busy('removingPromoCode', () =>
      this.changePromoCode(
        ShopRemovePromoCodeDocument,
        t(
          'Universal Shop - remove promo code error - error text',
          'Oops, something went wrong removing your code, please try again later',
        ),
      ),
    )
  }

  /** A check that cannot be made finds nothing; the backend has the last word when the items are added. */
  async validateProductConfigurations(input: CartInput) {
    const results = await kavuMutate({
      mutation: ShopValidateProductConfigurationsDocument,
      variables: { input },
    }).then(data => data.result?.validationResults, logError)
    return results ?? []
  }

  /** Null when nothing is wrong. */
  async validateProductConfigurationInput(input: CartInput) {
    const isWanted = this.changes.watch()
    const results = await this.validateProductConfigurations(input)
    if (!isWanted() || !this.hasValidationFailures(results)) return null
    this.productConfigurationValidationFailures = results
    return results
  }

  hasValidationFailures(results: ProductConfigurationValidationResult[]) {
    return results.some(
      result => result.attributeValidationFailures.length + result.addonValidationFailures.length > 0,
    )
  }

  resetProductConfigurationValidationFailures() {
    if (this.productConfigurationValidationFailures.length > 0)
      this.productConfigurationValidationFailures = []
  }

  clearCart() {
    this.setCart(null)
  }

  clearUserData() {
    this.changes.drop()
    this.clearCart()
    this.clearPromoCodeInputValue()
    this.resetProductConfigurationValidationFailures()
  }

  getPersistedValues() {
    return {}
  }

  /** A load that is still on its way would bring the cart as it was before. */
  private setCart(cart: ShopCart | null) {
    this.loads.drop()
    runInAction(() => {
      this.cart = cart
      this.loading = false
    })
  }

  private async busy<Result>(flag: BusyFlag, work: () => Promise<Result>) {
    this[flag] = true
    try {
      return await work()
    } finally {
      this[flag] = false
    }
  }

  private async validateAndChange(input: CartInput, send: () => CartAnswer, failureText: string) {
    const isSameGuest = this.changes.watch()
    this.resetProductConfigurationValidationFailures()
    const failures = await this.validateProductConfigurationInput(input)
    return failures ?? (isSameGuest() && (await this.change(send(), failureText)))
  }

  private async change(request: CartAnswer, failureText: string) {
    const isSameGuest = this.changes.watch()
    const cart = await answerOrToast(
      request.then(data => data.cart),
      isSameGuest,
      failureText,
    )
    if (cart) this.setCart(cart)
    // Perhaps only the answer got lost, and the change is made.
    else if (isSameGuest()) this.load()
    return cart !== undefined
  }

  private async changePromoCode(mutation: typeof ShopApplyPromoCodeDocument, failureText: string) {
    const request = kavuMutate({ mutation, variables: { input: { code: this.promoCodeInput } } })
    const answer = await answerOrToast(request, this.changes.watch(), failureText)
    if (answer?.cart) this.setCart(answer.cart)
  }
}
