/*
 * Fetches and removes saved cards through the backend and turns them into the app's payment
 * methods. The methods return the new list or throw; they set no state themselves.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  type ShopCreditCardFragment,
  ShopGetSavedCreditCardsDocument,
  ShopRemoveSavedCreditCardDocument,
} from 'common/backend/operations.generated'
import type { PaymentBrand, PaymentMethod } from './PaymentMethod'
import { PaymentStoreBase, type PaymentStoreConfig } from './PaymentStoreBase'

/**
 * A brand that is not listed, such as JCB, gives undefined despite the declared type, which the
 * optional `brand` of a payment method allows.
 */
const brands: Record<string, PaymentBrand> = {
  AMERICAN_EXPRESS: 'AMEX',
  MASTER_CARD: 'MASTERCARD',
  VISA: 'VISA',
  UNKNOWN: 'VISA',
}

const mapShopCardBrandToPaymentBrand = (brand: string) => brands[brand]

export class PaymentStore extends PaymentStoreBase {
  constructor(
    readonly paymentProvider: string,
    readonly config: PaymentStoreConfig,
  ) {
    super()
  }

  async load() {
    const { creditCards } = await kavuQuery({ query: ShopGetSavedCreditCardsDocument })
    return this.toPaymentMethods(creditCards)
  }

  /** Cards are saved on the payment partner's page. */
  async save(): Promise<never> {
    throw new Error('no longer supported')
  }

  async remove(cardId: string) {
    // Looked up before the request, because the caller gets the removed card along with the new
    // list. An id that is not in the store fails without reaching the backend.
    const removedPaymentMethod = this.paymentMethods?.find(({ id }) => id === cardId)
    if (!removedPaymentMethod) throw new Error('Payment method to remove does not exist')
    const { creditCards } = await kavuMutate({
      mutation: ShopRemoveSavedCreditCardDocument,
      variables: { cardId },
    })
    return { removedPaymentMethod, paymentMethods: this.toPaymentMethods(creditCards) }
  }

  private toPaymentMethods(cards: ShopCreditCardFragment[] | null) {
    // Null counts as a failure, whereas an empty list is a valid answer: no saved cards.
    if (!cards) throw new Error('Unexpected server response')
    return cards.map(card => this.mapShopCreditCardToPaymentMethod(card))
  }

  private mapShopCreditCardToPaymentMethod(card: ShopCreditCardFragment): PaymentMethod {
    // The spread has to come first, so that the mapped `brand` and the `default` without null
    // replace the backend's values.
    return {
      ...card,
      expiryMonth: card.expMonth,
      expiryYear: card.expYear,
      provider: this.paymentProvider,
      maskedNumber: `•• •••• •••• ${card.last4}`,
      token: card.id,
      brand: mapShopCardBrandToPaymentBrand(card.brand),
      default: card.default ?? false,
    }
  }
}
