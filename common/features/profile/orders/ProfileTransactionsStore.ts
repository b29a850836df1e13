import { kavuQuery } from 'common/backend/kavuQuery'
import { GetOrderDetailsDocument, GetTransactionsDocument } from 'common/backend/operations.generated'
import { delay, delayAtLeast } from 'common/base/delay'
import { isNonNullable } from 'common/base/guards'
import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { action, observable, observableRef, runInAction } from 'mobx'
import { awaitsCodes } from './awaitsCodes'
import { isUsable } from './isUsable'
import type { ShopOrderDetails, ShopOrderSummary } from './ShopOrder'

const SHORTEST_REFRESH = 1000
/** The codes of an order that was just paid need a moment to be issued. */
const WAIT_BEFORE_DETAILS = 2500
const LONGEST_WAIT = 60 * 60_000
/** Some tickets never end by themselves, and the phone must not fill up with them. */
const MOST_USABLE_ORDERS = 50

/** A list that lacks an entry is of use without it. */
const withoutEmptyEntries = <Kept>(kept: Kept): Kept =>
  JSON.parse(JSON.stringify(kept), (_, value) => (Array.isArray(value) ? value.filter(isNonNullable) : value))

/** At first it is not told yet which products come with a code. */
const isEarlyAnswer = ({ status, createdAt, products }: ShopOrderDetails) =>
  status !== 'canceled' &&
  !(products?.length && products.every(({ claim }) => claim)) &&
  !(Date.now() - Date.parse(createdAt ?? '') > LONGEST_WAIT)

/** The guest's orders, and those whose tickets can be used, with their codes. */
export class ProfileTransactionsStore implements PersistableStore {
  persistenceKey = 'ProfileTransactionsStore'
  entrySamples = { usableOrders: { id: '' }, paidOrderIds: '' }
  @observableRef accessor transactionList: ShopOrderSummary[] | null = null
  /** An order's id. */
  @observable accessor selectedTransaction = ''
  /** Of the selected order, or of the one before while nothing is known of it. */
  @observableRef accessor orderDetails: ShopOrderDetails | null = null
  /** They must be on the phone before the gate, where there may be no network. The last one that came is at the end. */
  @observableRef accessor usableOrders: ShopOrderDetails[] = []
  /** Stays set after a failure, until a later load succeeds. */
  @observable accessor transactionLoading = false
  @observable accessor refreshingTransactionsList = false
  @observable accessor hasDetailsLoadFailed = false
  /** Those that were paid on this phone, until their tickets are here. */
  @observableRef accessor paidOrderIds: string[] = []
  readonly listQuestion = new Question(
    () =>
      kavuQuery({ query: GetTransactionsDocument }, { shopOrders0: this.transactionList }).then(
        data => data.shopOrders0,
      ),
    orders => {
      this.transactionList = withoutEmptyEntries(orders)
      this.forgetCalledOff()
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
    this.showWhatIsKept()
    this.loadTransactionByOrderIdGql()
  }

  /** False when it fails. As long as something of the order is to come, it is asked for again by itself. */
  async loadTransactionByOrderIdGql() {
    const isWanted = this.answers.watchLatest()
    this.setIsLoading(true)
    await delay(WAIT_BEFORE_DETAILS)
    if (!isWanted()) return true
    const isLoaded = await this.askForOrder(this.selectedTransaction, isWanted)
    this.askUntilComplete(isWanted)
    return isLoaded
  }

  reloadOrder = async () => {
    if (await this.loadTransactionByOrderIdGql()) return
    showToastLongCenter(
      t('Profile Transactions - Not reloaded', 'This order could not be reloaded. Please try again.'),
    )
  }

  /** What was paid is asked for whichever order the guest looks at. */
  private async askUntilComplete(isWanted: () => boolean) {
    for (let wait = WAIT_BEFORE_DETAILS; wait < LONGEST_WAIT; wait *= 1.5) {
      if (!isWanted() || this.awaitedOrderIds.size === 0) return
      await delay(wait)
      if (!isWanted()) return
      await Promise.all([...this.awaitedOrderIds].map(orderId => this.askForOrder(orderId, isWanted)))
    }
  }

  private get awaitedOrderIds() {
    const order = this.detailsOf(this.selectedTransaction)
    const isMoreToCome = order ? awaitsCodes(order) : order === undefined
    return new Set([...(isMoreToCome ? [this.selectedTransaction] : []), ...this.paidOrderIds])
  }

  /** False when it fails. */
  private async askForOrder(orderId: string, isWanted: () => boolean) {
    const data = await kavuQuery(
      { query: GetOrderDetailsDocument, variables: { input: { orderId } } },
      { shopOrderDetails0: [this.orderDetails, ...this.usableOrders].find(order => order?.id === orderId) },
    ).catch(logError)
    if (!isWanted()) return true
    runInAction(() => {
      // A backend that fails may answer with nothing, too: the ticket on the phone must outlast that.
      if (data?.shopOrderDetails0) this.keep(withoutEmptyEntries(data.shopOrderDetails0))
      if (orderId !== this.selectedTransaction) return
      this.hasDetailsLoadFailed = !data
      if (!data) return
      // The details of an order that there is will come.
      const isKnown =
        this.paidOrderIds.includes(orderId) || this.transactions.some(({ id }) => id === orderId)
      this.transactionLoading = isKnown && this.orderDetails?.id !== orderId
    })
    return !!data
  }

  private keep(order: ShopOrderDetails) {
    const isOther = ({ id }: ShopOrderDetails) => id !== order.id
    this.usableOrders = [...this.usableOrders.filter(isOther), order]
      .filter(isUsable)
      .slice(-MOST_USABLE_ORDERS)
    if ([this.selectedTransaction, this.orderDetails?.id].includes(order.id)) this.orderDetails = order
    if (awaitsCodes(order) || isEarlyAnswer(order)) return
    this.paidOrderIds = this.paidOrderIds.filter(id => id !== order.id)
  }

  private showWhatIsKept() {
    const isSelected = ({ id }: ShopOrderDetails) => id === this.selectedTransaction
    this.orderDetails = this.usableOrders.find(isSelected) ?? this.orderDetails
  }

  /** Another phone may have done that. The codes that this one has kept admit nobody any more. */
  private forgetCalledOff() {
    const ids = this.transactions.flatMap(({ id, status }) => (status === 'canceled' ? id : []))
    this.usableOrders = this.usableOrders.filter(({ id }) => !ids.includes(id))
    const { orderDetails } = this
    if (orderDetails && orderDetails.status !== 'canceled' && ids.includes(orderDetails.id)) {
      this.clearOrderDetails()
    }
  }

  @action setIsLoading(isLoading: boolean) {
    this.transactionLoading = isLoading
    this.hasDetailsLoadFailed = false
  }

  /** For the moment after paying: the tickets are on their way, and a list that is open lacks the order. */
  @action expectOrder(orderId: string | null) {
    if (orderId) {
      this.paidOrderIds = [...new Set([...this.paidOrderIds, orderId])]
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
    this.paidOrderIds = []
    this.usableOrders = []
    this.clearOrderDetails()
    this.setIsLoading(false)
  }

  @action afterRehydrate({ paidOrderId }: Record<string, unknown> = {}) {
    // An earlier version of the app has kept one order, as it came.
    const { orderDetails } = this
    if (typeof paidOrderId === 'string') this.paidOrderIds = [paidOrderId]
    if (orderDetails) this.keep(withoutEmptyEntries(orderDetails))
    // A link can open the list, or an order, before the older one is restored over it.
    if (this.listQuestion.isAnswered) this.listQuestion.ask()
    this.showWhatIsKept()
    // The guest may look at the order only at the gate again.
    if (!this.selectedTransaction) this.askUntilComplete(this.answers.watchLatest())
  }

  getPersistedValues() {
    const { transactionList, orderDetails, usableOrders, paidOrderIds } = this
    return { transactionList, orderDetails, usableOrders, paidOrderIds }
  }
}
