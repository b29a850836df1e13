/*
 * Keeps a guest's saved payment methods, the choice among them and the flags behind the spinners,
 * while subclasses supply the backend calls. First load, refresh and the check after a removal all
 * ask listQuestion, whose receiver writes the list to paymentMethods; a finished removal hands its
 * own list to the same question. The choice is either the id of a saved method or a bare type, and
 * the getters work out from the two what counts as selected.
 */
import { Refusal } from 'common/backend/dataOrFailure'
import { delayAtLeast } from 'common/base/delay'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { answerOrProof } from 'common/core/feedback/answerOrProof'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { action, observable, observableRef } from 'mobx'
import {
  formatLastFourDigits,
  getPaymentMethodTypeName,
  isPaymentTypeAliasable,
  type PaymentBrand,
  type PaymentMethod,
  type PaymentMethodType,
} from './PaymentMethod'

/** Both in the order in which they are shown. */
export interface PaymentStoreConfig {
  supportedCreditCardBrands: PaymentBrand[]
  supportedPaymentTypes: PaymentMethodType[]
}

const SHORTEST_WAIT = 1000

/** The cards that the guest has saved while paying in the shop. */
export abstract class PaymentStoreBase implements PersistableStore {
  persistenceKey = 'PaymentStore'
  entrySamples = { paymentMethods: { id: '', maskedNumber: '' } }
  /** Null until they have been loaded. */
  @observableRef accessor paymentMethods: PaymentMethod[] | null = null
  @observable accessor selectedPaymentMethodId: string | null = null
  /** Chosen in place of a saved card. */
  @observable accessor selectedPaymentMethodType: PaymentMethodType | null = null
  @observable accessor highlightedPaymentMethodId: string | null = null
  @observable accessor loading = false
  @observable accessor refreshing = false
  @observable accessor saving = false
  @observable accessor removing = false
  readonly listQuestion = new Question(
    () => this.load(),
    methods => {
      this.paymentMethods = methods
    },
  )
  private removals = new LateAnswers()

  abstract readonly config: PaymentStoreConfig
  abstract load(): Promise<PaymentMethod[]>
  abstract save(input: unknown): Promise<PaymentMethod[]>
  abstract remove(
    id: string,
  ): Promise<{ removedPaymentMethod: PaymentMethod; paymentMethods: PaymentMethod[] }>

  /**
   * A first load sets loading but counts as refreshing: while paymentMethods is null, isRefreshing
   * is true and this stays false. It turns true when loading runs over a list that is already
   * there, even an empty one.
   */
  get isLoading() {
    return this.loading && !this.saving && !this.removing && !this.isRefreshing
  }

  get isRefreshing() {
    return (this.paymentMethods === null && this.loading) || this.refreshing
  }

  get isSaving() {
    return this.saving
  }

  get isRemoving() {
    return this.removing
  }

  get hasPaymentMethods() {
    return !!this.paymentMethods?.length
  }

  /**
   * A chosen type wins over any saved method. Otherwise an id that is not in the list falls back
   * to the first method: with methods a and b and the id c, the result is a. An empty or unloaded
   * list gives undefined.
   */
  get selectedPaymentMethod() {
    if (this.selectedPaymentMethodType) return undefined
    const methods = this.paymentMethods ?? []
    return methods.find(({ id }) => id === this.selectedPaymentMethodId) ?? methods[0]
  }

  get selectedPaymentMethodSummary() {
    const method = this.selectedPaymentMethod
    return method && `···· ${formatLastFourDigits(method.maskedNumber)}`
  }

  get selectedPaymentMethodTypeName() {
    const type = this.selectedPaymentMethodType
    return type ? getPaymentMethodTypeName(type) : undefined
  }

  get isSelectPaymentMethodTypeAliasable() {
    const type = this.selectedPaymentMethodType
    return !!type && !this.selectedPaymentMethodId && isPaymentTypeAliasable(type)
  }

  /** What the payment page is to offer. */
  get webViewPaymentMethodsForSelectedType() {
    // A credit card stands for all configured brands, so with VISA and AMEX configured CREDIT_CARD
    // gives those two, while TWINT gives just itself.
    const type = this.selectedPaymentMethodType
    if (!type) return []
    return type === 'CREDIT_CARD' ? this.config.supportedCreditCardBrands : [type]
  }

  isSelected({ id }: PaymentMethod) {
    return this.selectedPaymentMethod?.id === id
  }

  isHighlighted({ id }: PaymentMethod) {
    return this.highlightedPaymentMethodId === id
  }

  /**
   * The type must be cleared along with the new id, or selectedPaymentMethod would stay undefined.
   * Inside the action both writes reach observers together, after onSelected has returned.
   */
  @action selectPaymentMethod({ id }: PaymentMethod, onSelected?: () => void) {
    this.selectedPaymentMethodId = id
    this.selectedPaymentMethodType = null
    onSelected?.()
  }

  async loadPaymentMethods(isDelayed = false) {
    this.loading = true
    await this.loadList(isDelayed ? SHORTEST_WAIT : 0)
    this.loading = false
  }

  refreshPaymentMethods = async () => {
    this.refreshing = true
    await this.loadList(SHORTEST_WAIT)
    this.refreshing = false
  }

  onPressRemovePaymentMethod(method: PaymentMethod) {
    areYouSureAlert({
      message: t(
        'Payment Methods - Remove credit card - Confirmation',
        'Your card ending {{lastFourDigits}} will be removed.',
        { lastFourDigits: formatLastFourDigits(method.maskedNumber) },
      ),
      okLabel: t('Payment Methods - Remove credit card - Remove button text', 'Remove'),
      okIsDestructive: true,
      onConfirm: () => this.removePaymentMethod(method),
    })
  }

  async removePaymentMethod({ id }: PaymentMethod) {
    this.removing = true
    // The proof that a removal worked is a loaded list without the id. While paymentMethods is
    // null nothing is proved and the check gives undefined; an empty list does prove it.
    const removal = answerOrProof(
      this.remove(id).then(({ paymentMethods }) => paymentMethods),
      () => this.listQuestion.ask(),
      () => (this.paymentMethods?.every(method => method.id !== id) ? this.paymentMethods : undefined),
    )
    // The "cannot tell" text needs both a failed list question and a failure other than a Refusal.
    // A Refusal is a clear no, so it gets the plain error text even when the list could not be
    // fetched.
    const methods = await answerOrToast(
      delayAtLeast(removal, SHORTEST_WAIT),
      this.removals.watch(),
      failure =>
        this.listQuestion.hasFailed && !(failure instanceof Refusal)
          ? t(
              'Payment Methods - Remove credit card - No answer',
              'We cannot tell whether your card was removed. Please look again later',
            )
          : t(
              'Payment Methods - Remove credit card - Error',
              'Your card could not be removed. Please try again later',
            ),
    )
    this.removing = false
    // An empty array is truthy, so removing the last card still updates the list. Without an
    // answer the old list stays.
    if (methods) this.listQuestion.receive(methods)
  }

  @action clearUserData() {
    this.listQuestion.drop()
    this.removals.drop()
    this.paymentMethods = null
    this.selectedPaymentMethodId = null
  }

  /**
   * The busy flags and the highlight are left out, so that a restored state cannot show a spinner
   * with no request behind it.
   */
  getPersistedValues() {
    const { paymentMethods, selectedPaymentMethodId, selectedPaymentMethodType } = this
    return { paymentMethods, selectedPaymentMethodId, selectedPaymentMethodType }
  }

  /** Only the spinner waits for the shortest time; the list shows as soon as it is there. */
  private async loadList(shortestTime: number) {
    const answer = this.listQuestion.ask(
      t(
        'Payment Methods - Loading error',
        'Your payment methods could not be loaded. Please try again later',
      ),
    )
    await delayAtLeast(answer, shortestTime)
  }
}
