import { kavuQuery } from 'common/backend/kavuQuery'
import { GetOrderDetailsDocument, GetTransactionsDocument } from 'common/backend/operations.generated'
import { delay, delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { action, observable, observableRef, runInAction } from 'mobx'
import type { ShopOrderDetails, ShopOrderSummary } from './ShopOrder'

const SHORTEST_REFRESH = 1000
/** The codes of an order that was just paid need a moment to be issued. */
const WAIT_BEFORE_DETAILS = 2500

/** The guest's orders, and the one that is open with its tickets. */
export class ProfileTransactionsStore implements PersistableStore {
  persistenceKey = 'ProfileTransactionsStore'
  @observableRef accessor transactionList: ShopOrderSummary[] | null = null
  /** An order's id. */
  @observable accessor selectedTransaction = ''
  @observableRef accessor orderDetails: ShopOrderDetails | null = null
  /** Stays set after a failure, until a later load succeeds. */
  @observable accessor transactionLoading = false
  @observable accessor transactionsListLoading = false
  @observable accessor refreshingTransactionsList = false
  @observable accessor hasListLoadFailed = false
  @observable accessor hasDetailsLoadFailed = false
  /** The order that has just been paid, until its tickets are here. */
  @observable accessor paidOrderId: string | null = null
  private hasLoadedList = false
  private answers = new LateAnswers()

  get transactions() {
    return this.transactionList ?? []
  }

  get isLoading() {
    return this.transactionLoading
  }

  /** Before discounts. */
  get subtotal() {
    return this.orderDetails?.totalPrice ?? 0
  }

  get total() {
    return this.orderDetails?.totalPaid ?? 0
  }

  /**
   * What the screen of an order shows: undefined while it loads, null when the backend has no such order. The copy on
   * the phone shows at once, so that nobody waits for a weak network at the gate.
   */
  detailsOf(orderId: string) {
    if (orderId !== this.selectedTransaction) return undefined
    if (this.orderDetails?.id === orderId) return this.orderDetails
    return this.transactionLoading ? undefined : null
  }

  async loadTransactionsGql() {
    const isWanted = this.answers.watch()
    this.transactionsListLoading = true
    this.hasListLoadFailed = false
    const orders = await answerOrToast(
      kavuQuery({ query: GetTransactionsDocument }).then(data => data.shopOrders0),
      isWanted,
      t(
        'Transactions - list loading error - info text',
        "We had issues loading your transactions, please try again or if error persists, a bit later. If it's urgent, please contact us via the feedback form in your profile",
      ),
    )
    this.transactionsListLoading = false
    this.hasListLoadFailed = !orders && isWanted()
    if (!orders) return
    this.hasLoadedList = true
    this.transactionList = orders
  }

  refreshTransactions = async () => {
    this.refreshingTransactionsList = true
    await delayAtLeast(this.loadTransactionsGql(), SHORTEST_REFRESH)
    this.refreshingTransactionsList = false
  }

  @action setSelectedTransaction(orderId: string) {
    this.selectedTransaction = orderId
    this.loadTransactionByOrderIdGql()
  }

  async loadTransactionByOrderIdGql() {
    const isWanted = this.answers.watch()
    this.setIsLoading(true)
    await delay(WAIT_BEFORE_DETAILS)
    if (!isWanted()) return
    const orderId = this.selectedTransaction
    const data = await kavuQuery({ query: GetOrderDetailsDocument, variables: { input: { orderId } } }).catch(
      logError,
    )
    if (!isWanted() || orderId !== this.selectedTransaction) return
    runInAction(() => {
      this.hasDetailsLoadFailed = !data
      if (!data) return
      // A backend that fails may answer with nothing, too: the ticket on the phone must outlast that.
      this.orderDetails = data.shopOrderDetails0 ?? this.orderDetails
      if (orderId === this.paidOrderId) this.paidOrderId = null
      this.transactionLoading = false
    })
  }

  @action setIsLoading(isLoading: boolean) {
    this.transactionLoading = isLoading
    this.hasDetailsLoadFailed = false
  }

  /** For the moment after paying: the tickets are on their way, and a list that is open lacks the order. */
  @action expectOrder(orderId: string | null) {
    this.paidOrderId = orderId
    if (orderId) {
      this.setIsLoading(true)
      this.clearOrderDetails()
    }
    if (this.hasLoadedList) this.loadTransactionsGql()
  }

  clearOrderDetails() {
    this.orderDetails = null
  }

  @action clearUserData() {
    this.answers.drop()
    this.hasLoadedList = false
    this.hasListLoadFailed = false
    this.transactionList = null
    this.selectedTransaction = ''
    this.paidOrderId = null
    this.clearOrderDetails()
    this.setIsLoading(false)
  }

  /** A link can open the list before the older one is restored over it. */
  afterRehydrate() {
    if (this.hasLoadedList) this.loadTransactionsGql()
  }

  getPersistedValues() {
    return { transactionList: this.transactionList, orderDetails: this.orderDetails }
  }
}
