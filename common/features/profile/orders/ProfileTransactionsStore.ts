import { kavuQuery } from 'common/backend/kavuQuery'
import { GetOrderDetailsDocument, GetTransactionsDocument } from 'common/backend/operations.generated'
import { delay, delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { action, observable, observableRef, runInAction } from 'mobx'
import { awaitsCodes } from './awaitsCodes'
import type { ShopOrderDetails, ShopOrderSummary } from './ShopOrder'

const SHORTEST_REFRESH = 1000
/** The codes of an order that was just paid need a moment to be issued. */
const WAIT_BEFORE_DETAILS = 2500
const LONGEST_WAIT = 60 * 60_000

/** The guest's orders, and the one that is open with its tickets. */
export class ProfileTransactionsStore implements PersistableStore {
  persistenceKey = 'ProfileTransactionsStore'
  @observableRef accessor transactionList: ShopOrderSummary[] | null = null
  /** An order's id. */
  @observable accessor selectedTransaction = ''
  @observableRef accessor orderDetails: ShopOrderDetails | null = null
  /** Stays set after a failure, until a later load succeeds. */
  @observable accessor transactionLoading = false
  @observable accessor refreshingTransactionsList = false
  @observable accessor hasDetailsLoadFailed = false
  /** The order that has just been paid, until its tickets are here. */
  @observable accessor paidOrderId: string | null = null
  readonly listQuestion = new Question(
    () => kavuQuery({ query: GetTransactionsDocument }).then(data => data.shopOrders0),
    orders => {
      this.transactionList = orders
    },
  )
  private answers = new LateAnswers()

  get transactions() {
    return this.transactionList ?? []
  }

  get transactionsListLoading() {
    return this.listQuestion.isAsking
  }

  get isLoading() {
    return this.transactionLoading
  }

  /** Before discounts. */
  get subtotal() {
    return this.orderDetails?.totalPrice ?? null
  }

  get total() {
    return this.orderDetails?.totalPaid ?? null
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

  loadTransactionsGql = () =>
    this.listQuestion.ask(
      t(
        'Transactions - list loading error - info text',
        "We had issues loading your transactions, please try again or if error persists, a bit later. If it's urgent, please contact us via the feedback form in your profile",
      ),
    )

  refreshTransactions = async () => {
    this.refreshingTransactionsList = true
    await delayAtLeast(this.loadTransactionsGql(), SHORTEST_REFRESH)
    this.refreshingTransactionsList = false
  }

  @action setSelectedTransaction(orderId: string) {
    this.selectedTransaction = orderId
    this.loadTransactionByOrderIdGql()
  }

  /** False when it fails. As long as something of the order is to come, it is asked for again by itself. */
  async loadTransactionByOrderIdGql() {
    const isWanted = this.answers.watchLatest()
    this.setIsLoading(true)
    const isLoaded = await this.askForOrder(WAIT_BEFORE_DETAILS, isWanted)
    this.askUntilComplete(isWanted)
    return isLoaded
  }

  reloadOrder = async () => {
    if (await this.loadTransactionByOrderIdGql()) return
    showToastLongCenter(
      t('Profile Transactions - Not reloaded', 'This order could not be reloaded. Please try again.'),
    )
  }

  /** The tickets must be on the phone before the gate, where there may be no network. */
  private async askUntilComplete(isWanted: () => boolean) {
    for (let wait = WAIT_BEFORE_DETAILS; wait < LONGEST_WAIT; wait *= 1.5) {
      if (!isWanted() || !this.isMoreToCome) return
      await this.askForOrder(wait, isWanted)
    }
  }

  /** False when it fails. */
  private async askForOrder(wait: number, isWanted: () => boolean) {
    await delay(wait)
    if (!isWanted()) return true
    const orderId = this.selectedTransaction
    const data = await kavuQuery({ query: GetOrderDetailsDocument, variables: { input: { orderId } } }).catch(
      logError,
    )
    if (!isWanted()) return true
    runInAction(() => {
      this.hasDetailsLoadFailed = !data
      if (!data) return
      // A backend that fails may answer with nothing, too: the ticket on the phone must outlast that.
      this.orderDetails = data.shopOrderDetails0 ?? this.orderDetails
      // The details of an order that there is will come.
      const isKnown = orderId === this.paidOrderId || this.transactions.some(({ id }) => id === orderId)
      this.transactionLoading = isKnown && this.orderDetails?.id !== orderId
      if (orderId === this.paidOrderId && !this.isMoreToCome) this.paidOrderId = null
    })
    return !!data
  }

  private get isMoreToCome() {
    const order = this.detailsOf(this.selectedTransaction)
    if (!order) return order === undefined
    // At first it is not told yet which of its products come with a code.
    const isNew = order.id === this.paidOrderId && !order.products?.some(({ claim }) => claim)
    return isNew || awaitsCodes(order)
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
    this.listQuestion.drop()
    this.listQuestion.ask()
  }

  clearOrderDetails() {
    this.orderDetails = null
  }

  @action clearUserData() {
    this.answers.drop()
    this.listQuestion.drop()
    this.transactionList = null
    this.selectedTransaction = ''
    this.paidOrderId = null
    this.clearOrderDetails()
    this.setIsLoading(false)
  }

  /** A link can open the list before the older one is restored over it. */
  afterRehydrate() {
    if (this.listQuestion.isAnswered) this.listQuestion.ask()
    const { paidOrderId, orderDetails, selectedTransaction } = this
    // The guest may look at the order only at the gate again. No other ticket on the phone gives way to it.
    const isWaiting = !orderDetails || awaitsCodes(orderDetails)
    if (paidOrderId && isWaiting && !selectedTransaction) this.setSelectedTransaction(paidOrderId)
  }

  getPersistedValues() {
    const { transactionList, orderDetails, paidOrderId } = this
    return { transactionList, orderDetails, paidOrderId }
  }
}
