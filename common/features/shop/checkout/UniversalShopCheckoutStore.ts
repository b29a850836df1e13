import { wordsOfRefusalOr } from 'common/backend/dataOrFailure'
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  GetGeneralTermsAndConditionsForCartDocument,
  type ShopAddressFragment,
  type ShopAddressInput,
  ShopCreateAddressDocument,
  type ShopGeneralTermsAndConditionsFragment,
  ShopGetAddressesDocument,
  ShopGetAddressTitlesDocument,
  ShopGetCountriesDocument,
  ShopHasCompletedWebviewPurchaseDocument,
  ShopInitializeWebviewPaymentDocument,
  type ShopInitializeWebviewPaymentInput,
  ShopRemoveAddressDocument,
  ShopUpdateAddressDocument,
  type ShopUpdateAddressInput,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { formatAmount } from 'common/base/numberFormat'
import { infoAlert } from 'common/core/feedback/alerts'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { ProvenChanges } from 'common/core/feedback/ProvenChanges'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { observable, observableRef, runInAction } from 'mobx'
import { isReadyForCheckout } from '../cart/cartItemTexts'
import type { ShopCart, UniversalShopProductCartStore } from '../cart/UniversalShopProductCartStore'
import type { ShopUserStore } from '../ShopUserStore'
import { isSavedAs } from './address/addressTexts'

export type ShopAddress = ShopAddressFragment
export type ShopGeneralTermsAndConditions = ShopGeneralTermsAndConditionsFragment

interface UnsettledPayment {
  supplierVerificationData: string
  /** Who may hear of it. */
  guestId: string | null
  /** The guest has read that it is not confirmed yet. */
  isReported: boolean
  /** Holds up no other payment any more. Should it have gone through after all, the guest still gets the order. */
  isSetAside: boolean
}

type CountryComparator = (a: { code: string }, b: { code: string }) => number

const savingAddressFailedText = () =>
  t(
    'Universal Shop - Checkout - saving address error',
    'Your address could not be saved. Please try again later',
  )

/** What a guest agrees to pay for. */
export const chargeOf = (cart: ShopCart | null) =>
  cart &&
  JSON.stringify([cart.currency, cart.defaultTotal, cart.items.map(item => [item.cartItemId, item.price])])

export const sayCartChanged = ({ currency, defaultTotal }: ShopCart) =>
  infoAlert({
    title: t('Universal Shop - Checkout - cart changed title', 'Your cart has changed'),
    message: t(
      'Universal Shop - Checkout - cart changed message',
      'It now costs {{price}}. You have not paid anything yet: please look at your order again first.',
      { price: formatAmount(currency, defaultTotal) },
    ),
  })

/** What a purchase needs besides the cart and the way to pay: the address, the terms and the running payment. */
export class UniversalShopCheckoutStore implements PersistableStore {
  persistenceKey = 'UniversalShopCheckoutStore'
  isPriority = true
  @observableRef accessor addresses: ShopAddress[] = []
  @observableRef accessor countries: string[] = []
  /** Without them the address form asks for no title. */
  @observableRef accessor titles: string[] | null = null
  @observableRef accessor generalTermsAndConditions: ShopGeneralTermsAndConditions[] = []
  /** The terms depend on the cart: those of an earlier visit are nothing to accept or to pay under. */
  @observable accessor hasCurrentTerms = false
  @observable accessor termsAndConditionsConfirmed = false
  @observable accessor creatingAddress = false
  @observable accessor updatingAddress = false
  @observable accessor removingAddress = false
  @observable accessor checkingOut = false
  @observable accessor isWebviewVisible = false
  @observable accessor redirectUrl: string | null = null
  /**
   * Of every guest of this phone, until the backend has said what came of them. They outlive their page, the app and a
   * sign-out.
   */
  @observableRef accessor unsettledPayments: UnsettledPayment[] = []
  @observable private accessor pickedAddressId: string | null = null
  readonly addressQuestion = new Question(
    () =>
      kavuQuery({ query: ShopGetAddressesDocument }, { addresses: this.addresses }).then(
        data => data.addresses,
      ),
    addresses => {
      this.addresses = addresses
    },
  )
  private provenChanges = new ProvenChanges<ShopAddress[] | null>()
  private answers = new LateAnswers()
  private termsLoads = new LateAnswers()
  private paymentStarts = new LateAnswers()

  constructor(
    private userStore: ShopUserStore,
    private cartStore: UniversalShopProductCartStore,
  ) {
    userStore.addClearUserDataStore(this)
  }

  /** Those of the signed-in guest. While they sign out, the backend answers them no more. */
  get ownPayments() {
    const { isLoggedIn, isLoggingOut, userId } = this.userStore
    return isLoggedIn && !isLoggingOut
      ? this.unsettledPayments.filter(({ guestId }) => guestId === userId)
      : []
  }

  /** The guest may have paid it. No other one starts until the backend decides or the guest says that they did not. */
  get pendingPayment() {
    return this.ownPayments.find(({ isSetAside }) => !isSetAside)
  }

  get supplierVerificationData() {
    return this.pendingPayment?.supplierVerificationData ?? null
  }

  /** Always one of the list: the picked one, else the default one, else the first. */
  get selectedAddress(): ShopAddress | undefined {
    const { addresses, pickedAddressId } = this
    return (
      addresses.find(({ id }) => id === pickedAddressId) ??
      addresses.find(({ isDefault }) => isDefault) ??
      addresses[0]
    )
  }

  setSelectedAddress(address: ShopAddress) {
    this.pickedAddressId = address.id
  }

  /** False when nothing came, as with the addresses and the countries; the screens tell the guest. */
  async loadGeneralTermsAndConditions() {
    this.hasCurrentTerms = false
    const request = kavuQuery({ query: GetGeneralTermsAndConditionsForCartDocument })
    const data = await this.load(request, this.termsLoads.watchLatest())
    const terms = data?.generalTermsAndConditions
    if (terms && JSON.stringify(terms) !== JSON.stringify(this.generalTermsAndConditions)) {
      runInAction(() => {
        this.generalTermsAndConditions = terms
        this.termsAndConditionsConfirmed = false
      })
    }
    if (terms) this.hasCurrentTerms = true
    return !!terms
  }

  loadAddresses() {
    return this.addressQuestion.ask()
  }

  async loadCountries(comparator?: CountryComparator) {
    const countries = (await this.load(kavuQuery({ query: ShopGetCountriesDocument })))?.countries
    if (!countries) return false
    this.countries = comparator
      ? [...countries].sort((a, b) => comparator({ code: a }, { code: b }))
      : countries
    return true
  }

  async loadTitles() {
    const data = await this.load(kavuQuery({ query: ShopGetAddressTitlesDocument }))
    if (data) this.titles = data.titles
  }

  createAddress(input: ShopAddressInput) {
    const isMade = () => this.addresses.some(isSavedAs(input))
    return this.changeAddresses(
      'creatingAddress',
      // Nobody needs the same one twice.
      async () =>
        isMade()
          ? { addresses: this.addresses }
          : kavuMutate({ mutation: ShopCreateAddressDocument, variables: { input } }),
      isMade,
      savingAddressFailedText(),
      input,
    )
  }

  updateAddress(input: ShopUpdateAddressInput) {
    return this.changeAddresses(
      'updatingAddress',
      () => kavuMutate({ mutation: ShopUpdateAddressDocument, variables: { input } }),
      () => this.addresses.filter(({ id }) => id === input.id).some(isSavedAs(input)),
      savingAddressFailedText(),
    )
  }

  removeAddress(id: string) {
    return this.changeAddresses(
      'removingAddress',
      () => kavuMutate({ mutation: ShopRemoveAddressDocument, variables: { id } }),
      () => this.addresses.every(address => address.id !== id),
      t(
        'Universal Shop - Checkout - removing address error',
        'The address could not be removed. Please try again later',
      ),
    )
  }

  /**
   * False when the cart is another than the one that the guest has confirmed. No page opens where nobody would see it.
   */
  async initializeWebviewPayment(
    paymentMethodTypeId: string,
    confirmedCart = this.cartStore.cart,
    isSeen = () => true,
  ) {
    const addressId = this.selectedAddress?.id
    // The address that is being removed may be the selected one.
    if (!addressId || this.removingAddress || this.checkingOut || this.pendingPayment) return undefined
    this.checkingOut = true
    const isCurrent = this.paymentStarts.watch()
    const isStillSeen = () => isCurrent() && isSeen()
    // Nobody has to pay on a page first: the order may be there, and its guest hears of it wherever they are.
    const isFree = confirmedCart?.defaultTotal === 0
    const isWanted = isFree ? this.answers.watch() : isStillSeen
    const payment = await answerOrToast(
      this.openPayment({ paymentMethodTypeId, addressId }, confirmedCart, isStillSeen),
      isWanted,
      wordsOfRefusalOr(
        isFree
          ? t(
              'Universal Shop - Checkout - free order not confirmed',
              'The shop hasn’t confirmed your order. Please look at your transactions before you try again.',
            )
          : t(
              'Universal Shop - Checkout - payment error',
              'The payment could not be started. Please try again later',
            ),
      ),
    )
    if (payment === undefined && isWanted()) {
      // Another phone may have removed the address, and a free order may have emptied the cart.
      this.loadAddresses()
      this.cartStore.load()
    }
    runInAction(() => {
      this.checkingOut = false
      if (!payment) return
      this.addPayment(payment.supplierVerificationData)
      if (!isStillSeen()) return
      this.redirectUrl = payment.redirectUrl
      this.isWebviewVisible = true
    })
    return payment !== false
  }

  /** However many ask, only one of them hears what came of the payment; the others get nothing. */
  async askForPaymentOutcome({ supplierVerificationData }: UnsettledPayment) {
    const data = await kavuQuery({
      query: ShopHasCompletedWebviewPurchaseDocument,
      variables: { supplierVerificationData: { supplierVerificationData } },
    }).catch(logError)
    const result = data?.shopHasCompletedWebviewPurchase0
    const payment = this.ownPayments.find(own => own.supplierVerificationData === supplierVerificationData)
    if (!result || !payment) return undefined
    this.unsettledPayments = this.unsettledPayments.filter(other => other !== payment)
    return { ...result, isSetAside: payment.isSetAside }
  }

  setPaymentReported() {
    this.changePayment(this.supplierVerificationData, { isReported: true })
  }

  /** Names the one that was denied: by now another one may be pending. */
  setPaymentAside(supplierVerificationData: string | null) {
    this.changePayment(supplierVerificationData, { isSetAside: true })
  }

  /** The backend has made the order by itself; the next one starts afresh. */
  async completeWebviewPurchase() {
    this.termsAndConditionsConfirmed = false
    this.cartStore.clearPromoCodeInputValue()
  }

  clearWebviewData = () => {
    runInAction(() => {
      this.isWebviewVisible = false
      this.redirectUrl = null
    })
  }

  /** A payment page belongs to the cart as it was; it must not open over a later visit to the checkout. */
  leaveCheckout() {
    this.paymentStarts.drop()
    this.clearWebviewData()
  }

  clearUserData() {
    this.answers.drop()
    this.termsLoads.drop()
    this.addressQuestion.drop()
    runInAction(() => {
      this.addresses = []
      this.pickedAddressId = null
      this.generalTermsAndConditions = []
      this.hasCurrentTerms = false
      this.termsAndConditionsConfirmed = false
      this.leaveCheckout()
    })
  }

  getPersistedValues() {
    return { unsettledPayments: this.unsettledPayments.filter(({ isSetAside }) => !isSetAside) }
  }

  private addPayment(supplierVerificationData: string) {
    const payment = {
      supplierVerificationData,
      guestId: this.userStore.userId,
      isReported: false,
      isSetAside: false,
    }
    this.unsettledPayments = [...this.unsettledPayments, payment]
  }

  private changePayment(supplierVerificationData: string | null, change: Partial<UnsettledPayment>) {
    this.unsettledPayments = this.unsettledPayments.map(payment =>
      payment.supplierVerificationData === supplierVerificationData ? { ...payment, ...change } : payment,
    )
  }

  /**
   * False when the guest has to confirm again: another phone may have changed the cart, or an offer has expired, and
   * the backend charges for the cart as it is.
   */
  private async openPayment(
    input: ShopInitializeWebviewPaymentInput,
    confirmedCart: ShopCart | null,
    isWanted: () => boolean,
  ) {
    const cart = await this.cartStore.load()
    if (!cart) throw new Error('The cart could not be read')
    if (!isWanted()) return false
    if (isReadyForCheckout(cart) && chargeOf(cart) === chargeOf(confirmedCart)) {
      return (await kavuMutate({ mutation: ShopInitializeWebviewPaymentDocument, variables: { input } }))
        .payment
    }
    // Where nothing is left to pay for, the screen says so.
    if (isReadyForCheckout(cart)) sayCartChanged(cart)
    return false
  }

  private async load<Data>(request: Promise<Data>, isWanted = this.answers.watch()) {
    const data = await request.catch(logError)
    return isWanted() ? data : undefined
  }

  private async changeAddresses(
    flag: 'creatingAddress' | 'updatingAddress' | 'removingAddress',
    send: () => Promise<{ addresses: ShopAddress[] | null }>,
    isMade: () => boolean,
    failureText: string,
    added?: ShopAddressInput,
  ) {
    this[flag] = true
    const isSameGuest = this.answers.watch()
    const request = () => send().then(data => data.addresses)
    const load = () => this.loadAddresses()
    const findProof = () => (isMade() ? this.addresses : undefined)
    const addresses = await answerOrToast(
      this.provenChanges.make(request, load, findProof, isSameGuest, added),
      isSameGuest,
      wordsOfRefusalOr(failureText),
    )
    runInAction(() => {
      this[flag] = false
      if (addresses) this.addressQuestion.receive(addresses)
    })
    return addresses !== undefined
  }
}
