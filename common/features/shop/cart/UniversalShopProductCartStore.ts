import { wordsOfRefusalOr } from 'common/backend/dataOrFailure'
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
import { ProvenChanges } from 'common/core/feedback/ProvenChanges'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { computed, observable, observableRef } from 'mobx'
import { type ProductConfigurationInput, plainUpid, type Upid } from '../product/ShopProduct'
import type { ShopUserStore } from '../ShopUserStore'

export type ShopCart = ShopCartFragment
export type ShopCartItem = ShopCart['items'][number]

export type ProductConfigurationValidationResult = NonNullable<
  ShopValidateProductConfigurationsMutation['result']
>['validationResults'][number]

type CartInput = ProductConfigurationInput[]
type CartAnswer = Promise<{ cart: ShopCart | null }>
type FailureText = Parameters<typeof answerOrToast>[2]
/** Whether the cart is as the guest wanted it. */
type Check = (cart: ShopCart) => boolean
type BusyFlag = 'adding' | 'updating' | 'removing' | 'refreshing' | 'applyingPromoCode' | 'removingPromoCode'

const SHORTEST_REMOVAL = 350
const SHORTEST_REFRESH = 1000

/** The signed-in user's copy of the cart, which lives on the backend. No operation ever rejects. */
export class UniversalShopProductCartStore implements PersistableStore {
  persistenceKey = 'UniversalShopProductCartStore'
  @observableRef accessor cart: ShopCart | null = null
  /** Of the last add or update that the backend refused. */
  @observableRef accessor productConfigurationValidationFailures: ProductConfigurationValidationResult[] = []
  @observable accessor adding = false
  @observable accessor updating = false
  @observable accessor removing = false
  @observable accessor refreshing = false
  @observable accessor promoCodeInput = ''
  @observable accessor applyingPromoCode = false
  @observable accessor removingPromoCode = false
  readonly cartQuestion = new Question(
    () => kavuQuery({ query: GetShopCartDocument }).then(data => data.cart),
    cart => {
      this.cart = cart
    },
  )
  private changes = new LateAnswers()
  private provenChanges = new ProvenChanges<ShopCart | null>()

  constructor(private userStore: ShopUserStore) {
    userStore.addClearUserDataStore(this)
  }

  get cartTotal() {
    return this.cart?.defaultTotal ?? null
  }

  @computed get numberOfItemsInCart() {
    return this.cart?.items.length
  }

  get loading() {
    return this.cartQuestion.isAsking
  }

  /** The cart names them only with the discounts that they bring. */
  @computed get promoCodes() {
    return promoCodesIn(this.cart)
  }

  /** What is typed, unless the prices follow it already. */
  get promoCodeToApply() {
    const code = toPromoCode(this.promoCodeInput)
    return this.promoCodes.includes(code) ? '' : code
  }

  get isLastValidatedProductConfigurationValid() {
    return !this.hasValidationFailures(this.productConfigurationValidationFailures)
  }

  /** The cart as the backend has it, also when a later answer brings it. */
  async load() {
    if (!this.userStore.isLoggedIn) return undefined
    return (await this.cartQuestion.ask()) ? this.cart : undefined
  }

  /** For the guest to see: whoever adds the same again after that wants it twice. */
  async show() {
    if ((await this.load()) && !this.adding) this.provenChanges = new ProvenChanges()
  }

  refreshCart() {
    return this.busy('refreshing', () => delayAtLeast(this.show(), SHORTEST_REFRESH))
  }

  /** True when the items are in the cart, the results when the backend refused them, otherwise false. */
  addItemToCart(input: CartInput) {
    let { cart: before } = this
    let isSent = false
    // Another phone may have added the same since the cart was last looked at. Nothing waits for this answer, and one
    // that comes late may tell of a cart that has the items already.
    kavuQuery({ query: GetShopCartDocument }).then(({ cart }) => {
      if (!isSent) before = cart ?? before
    }, logError)
    const isNew = ({ cartItemId, upid }: ShopCartItem) =>
      !before?.items.some(item => item.cartItemId === cartItemId) &&
      input.some(item => item.upid.productId === upid.productId)
    const isMade = (cart: ShopCart) => {
      if (cart.items.filter(isNew).length < input.length) return false
      if (before) return true
      // They may have been in it all along. The guest is asked to look, and who adds them after that wants them.
      before = cart
      throw new Error('Nobody knows what was in the cart before')
    }
    return this.busy('adding', () =>
      this.validateAndChange(input, () =>
        this.change(
          () => {
            isSent = true
            return kavuMutate({ mutation: ShopAddToCartDocument, variables: { input } })
          },
          isMade,
          t(
            'Universal Shop - add to cart error - error text',
            'Oops, something went wrong adding product to the cart.\n\nPlease make sure your configuration is complete and try again',
          ),
          { added: input },
        ),
      ),
    )
  }

  /** The results when the backend refused the items. */
  async updateItemInCart(input: CartInput) {
    const outcome = await this.busy('updating', () =>
      this.validateAndChange(input, () =>
        this.change(
          () => kavuMutate({ mutation: ShopUpdateCartDocument, variables: { input } }),
          // The cart does not tell, and the same update again does no harm.
          () => false,
          t(
            'Universal Shop - updating item in cart error - error text',
            'Oops, something went wrong updating the product. Please try again later',
          ),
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
        () =>
          delayAtLeast(
            kavuMutate({ mutation: ShopRemoveFromCartDocument, variables: { input } }),
            SHORTEST_REMOVAL,
          ),
        cart => cart.items.every(item => item.cartItemId !== cartItemId),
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

  /** Whoever needs more than a toast is told why the code does not count. */
  async applyPromoCode(tell: (reason: string) => void = showToastLongCenter) {
    const before = this.cartTotal ?? 0
    const isTaken = await this.busy('applyingPromoCode', () =>
      this.changePromoCode(
        ShopApplyPromoCodeDocument,
        this.promoCodeInput,
        true,
        wordsOfRefusalOr(
          t(
            'Universal Shop - apply promo code error - error text',
            "Oops, something went wrong applying your code or it doesn't exist",
          ),
        ),
        tell,
      ),
    )
    if (isTaken && this.promoCodeToApply && (this.cartTotal ?? 0) >= before) {
      tell(t('Universal Shop - promo code - no effect', 'This code changes nothing about the price'))
    }
  }

  async removePromoCode(code = this.promoCodeInput) {
    await this.busy('removingPromoCode', () =>
      this.changePromoCode(
        ShopRemovePromoCodeDocument,
        code,
        false,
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
    this.cartQuestion.drop()
    this.cart = null
  }

  clearUserData() {
    this.changes.drop()
    this.provenChanges = new ProvenChanges()
    this.clearCart()
    this.clearPromoCodeInputValue()
    this.resetProductConfigurationValidationFailures()
  }

  getPersistedValues() {
    return {}
  }

  private async busy<Result>(flag: BusyFlag, work: () => Promise<Result>) {
    this[flag] = true
    try {
      return await work()
    } finally {
      this[flag] = false
    }
  }

  private async validateAndChange(input: CartInput, change: () => Promise<boolean>) {
    const isSameGuest = this.changes.watch()
    this.resetProductConfigurationValidationFailures()
    const failures = await this.validateProductConfigurationInput(input)
    return failures ?? (isSameGuest() && (await change()))
  }

  private async change(
    send: () => CartAnswer,
    isMade: Check,
    failureText: FailureText,
    { added, tell }: { added?: CartInput; tell?: (text: string) => void } = {},
  ) {
    const isSameGuest = this.changes.watch()
    const request = () => send().then(data => data.cart)
    const load = () => this.load()
    const findProof = () => (this.cart && isMade(this.cart) ? this.cart : undefined)
    const cart = await answerOrToast(
      this.provenChanges.make(request, load, findProof, isSameGuest, added),
      isSameGuest,
      failureText,
      tell,
    )
    if (cart) this.cartQuestion.receive(cart)
    return cart !== undefined
  }

  private changePromoCode(
    mutation: typeof ShopApplyPromoCodeDocument,
    code: string,
    isWanted: boolean,
    failureText: FailureText,
    tell?: (text: string) => void,
  ) {
    const send = () => kavuMutate({ mutation, variables: { input: { code } } })
    return this.change(
      () => send().then(({ cart }) => ({ cart: cart ?? this.cart })),
      cart => promoCodesIn(cart).includes(toPromoCode(code)) === isWanted,
      failureText,
      { tell },
    )
  }
}

const toPromoCode = (typed: string) => typed.trim().toUpperCase()

const promoCodesIn = (cart: ShopCart | null) => [
  ...new Set(
    cart?.items.flatMap(({ discountDetails }) => discountDetails ?? []).flatMap(({ code }) => code || []),
  ),
]
