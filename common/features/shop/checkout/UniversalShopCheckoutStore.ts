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
  ShopRemoveAddressDocument,
  ShopUpdateAddressDocument,
  type ShopUpdateAddressInput,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { observable, observableRef, runInAction } from 'mobx'
import type { UniversalShopProductCartStore } from '../cart/UniversalShopProductCartStore'
import type { ShopUserStore } from '../ShopUserStore'

export type ShopAddress = ShopAddressFragment
export type ShopGeneralTermsAndConditions = ShopGeneralTermsAndConditionsFragment

/** "open": the guest may still pay. "unknown": the backend could not be asked. */
type PaymentOutcome =
  { state: 'completed'; orderId: string | null } | { state: 'notCompleted' | 'open' | 'unknown' }

type CountryComparator = (a: { code: string }, b: { code: string }) => number

const savingAddressFailedText = () =>
  t(
    'Universal Shop - Checkout - saving address error',
    'Your address could not be saved. Please try again later',
  )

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
  /** Names the last payment until the backend says what came of it: also after its page or the app has closed. */
  @observable accessor supplierVerificationData: string | null = null
  /** The guest has been told that nothing came of this payment. */
  @observable accessor isPaymentReported = false
  @observable accessor checkingPayment = false
  @observable private accessor pickedAddressId: string | null = null
  private answers = new LateAnswers()
  private termsLoads = new LateAnswers()
  private addressLoads = new LateAnswers()
  private paymentStarts = new LateAnswers()

  constructor(
    userStore: ShopUserStore,
    private cartStore: UniversalShopProductCartStore,
  ) {
    userStore.addClearUserDataStore(this)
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

  async loadAddresses() {
    const request = kavuQuery({ query: ShopGetAddressesDocument })
    const addresses = (await this.load(request, this.addressLoads.watchLatest()))?.addresses
    if (addresses) this.addresses = addresses
    return !!addresses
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
    const request = kavuMutate({ mutation: ShopCreateAddressDocument, variables: { input } })
    return this.changeAddresses('creatingAddress', request, savingAddressFailedText())
  }

  updateAddress(input: ShopUpdateAddressInput) {
    const request = kavuMutate({ mutation: ShopUpdateAddressDocument, variables: { input } })
    return this.changeAddresses('updatingAddress', request, savingAddressFailedText())
  }

  removeAddress(id: string) {
    return this.changeAddresses(
      'removingAddress',
      kavuMutate({ mutation: ShopRemoveAddressDocument, variables: { id } }),
      t(
        'Universal Shop - Checkout - removing address error',
        'The address could not be removed. Please try again later',
      ),
    )
  }

  async initializeWebviewPayment(paymentMethodTypeId: string) {
    const address = this.selectedAddress
    // The address that is being removed may be the selected one.
    if (!address || this.removingAddress || this.checkingOut) return
    this.checkingOut = true
    const payment = await answerOrToast(
      kavuMutate({
        mutation: ShopInitializeWebviewPaymentDocument,
        variables: { input: { paymentMethodTypeId, addressId: address.id } },
      }).then(data => data.payment),
      this.paymentStarts.watch(),
      t(
        'Universal Shop - Checkout - payment error',
        'The payment could not be started. Please try again later',
      ),
    )
    runInAction(() => {
      this.checkingOut = false
      if (!payment) return
      this.redirectUrl = payment.redirectUrl
      this.supplierVerificationData = payment.supplierVerificationData
      this.isPaymentReported = false
      this.isWebviewVisible = true
    })
  }

  /** However many ask, only one of them hears that the payment has ended; the others get nothing. */
  async askForPaymentOutcome(): Promise<PaymentOutcome | undefined> {
    const { supplierVerificationData } = this
    if (!supplierVerificationData) return undefined
    const data = await kavuQuery({
      query: ShopHasCompletedWebviewPurchaseDocument,
      variables: { supplierVerificationData: { supplierVerificationData } },
      // An empty answer that comes with an error does not say that nothing was paid.
      errorPolicy: 'none',
    }).catch(logError)
    if (supplierVerificationData !== this.supplierVerificationData) return undefined
    const result = data?.shopHasCompletedWebviewPurchase0
    if (!result) return { state: data ? 'open' : 'unknown' }
    this.supplierVerificationData = null
    return result.completed ? { state: 'completed', orderId: result.orderId } : { state: 'notCompleted' }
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

  /** Called before a step that takes time; what it returns says afterwards whether the guest is still there. */
  watchCheckout() {
    return this.paymentStarts.watch()
  }

  clearUserData() {
    this.answers.drop()
    this.termsLoads.drop()
    this.addressLoads.drop()
    runInAction(() => {
      this.addresses = []
      this.pickedAddressId = null
      this.generalTermsAndConditions = []
      this.hasCurrentTerms = false
      this.termsAndConditionsConfirmed = false
      this.supplierVerificationData = null
      this.leaveCheckout()
    })
  }

  getPersistedValues() {
    const { supplierVerificationData, isPaymentReported } = this
    return { supplierVerificationData, isPaymentReported }
  }

  private async load<Data>(request: Promise<Data>, isWanted = this.answers.watch()) {
    const data = await request.catch(logError)
    return isWanted() ? data : undefined
  }

  private async changeAddresses(
    flag: 'creatingAddress' | 'updatingAddress' | 'removingAddress',
    request: Promise<{ addresses: ShopAddress[] | null }>,
    failureText: string,
  ) {
    this[flag] = true
    const addresses = await answerOrToast(
      request.then(data => data.addresses),
      this.answers.watch(),
      failureText,
    )
    runInAction(() => {
      this[flag] = false
      if (!addresses) return
      this.addressLoads.drop()
      this.addresses = addresses
    })
    return addresses !== undefined
  }
}
