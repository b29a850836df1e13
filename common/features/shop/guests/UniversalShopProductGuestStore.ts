import { wordsOfRefusalOr } from 'common/backend/dataOrFailure'
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  AddToPartyDocument,
  ShopPartiesDocument,
  type ShopPartyInput,
  UpdatePartyDocument,
  ValidatePartyDocument,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { answerOrToast } from 'common/core/feedback/answerOrToast'
import { ProvenChanges } from 'common/core/feedback/ProvenChanges'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { observableRef } from 'mobx'
import {
  addProductValidationFailuresToGuestFormData,
  type GuestFormData,
  hasUnreadableDateOfBirth,
  isSavedAs,
  partyInputFromGuestFormData,
  type ShopParty,
} from './guestFormData'
import { failureThatSays, withValidationFailures } from './validationFailures'

/** The people for whom the user buys. They live on the backend, and nothing of them stays on the device. */
export class UniversalShopProductGuestStore implements PersistableStore {
  persistenceKey = 'UniversalShopProductGuestStore'
  @observableRef accessor shopParties: ShopParty[] = []
  private partiesQuestion = new Question(
    () =>
      kavuQuery({ query: ShopPartiesDocument }, { shopParties0: this.shopParties }).then(
        data => data.shopParties0,
      ),
    parties => {
      this.shopParties = parties
    },
  )
  private saves = new LateAnswers()
  private provenChanges = new ProvenChanges<ShopParty | null>()

  get parties() {
    return this.shopParties
  }

  async loadShopPartiesGql() {
    await this.partiesQuestion.ask(
      t('Universal Shop - error loading guests - error text', 'Something went wrong loading your guests'),
    )
  }

  createParty(input: ShopPartyInput) {
    const findSaved = () => this.shopParties.find(isSavedAs(input))
    return this.save(
      async () => {
        // Nobody needs the same one twice.
        const guest = findSaved()
        return guest ? { guest } : kavuMutate({ mutation: AddToPartyDocument, variables: { input } })
      },
      findSaved,
      t(
        'Universal Shop - error adding guest - error text',
        'Something went wrong adding the guest, please try again later',
      ),
      input,
    )
  }

  updateParty(input: ShopPartyInput) {
    return this.save(
      () => kavuMutate({ mutation: UpdatePartyDocument, variables: { input } }),
      () => this.shopParties.filter(({ id }) => id === input.id).find(isSavedAs(input)),
      t(
        'Universal Shop - error updating guest - error text',
        'Something went wrong updating the details of your guest, please try again later',
      ),
    )
  }

  /** Nothing when the guest could not be saved. */
  saveGuestAsParty(form: GuestFormData) {
    const input = partyInputFromGuestFormData(form)
    return form.id.value ? this.updateParty({ ...input, id: form.id.value }) : this.createParty(input)
  }

  /** A check that the backend cannot make keeps nobody from saving. Nothing when who has asked for it has left. */
  async validateGuest(form: GuestFormData, ticketTypeId?: string | number) {
    if (hasUnreadableDateOfBirth(form)) {
      const message = t(
        'Product Variant Card - Guest - date of birth unreadable',
        'Please enter a date as DD.MM.YYYY',
      )
      return withValidationFailures(form, id => (id === 'dateOfBirth' ? [failureThatSays(message)] : []))
    }
    const isWanted = this.saves.watch()
    const input = partyInputFromGuestFormData(form, ticketTypeId)
    const answer = await kavuMutate({ mutation: ValidatePartyDocument, variables: { input } }).catch(logError)
    if (!isWanted()) return undefined
    const failures = answer?.result?.validationResults.filter(({ attributeId }) => attributeId === 'keycard')
    return failures ? addProductValidationFailuresToGuestFormData(form, failures) : form
  }

  clearUserData() {
    this.partiesQuestion.drop()
    this.saves.drop()
    this.shopParties = []
  }

  private async save(
    send: () => Promise<{ guest: ShopParty | null }>,
    findSaved: () => ShopParty | undefined,
    failureText: string,
    added?: ShopPartyInput,
  ) {
    const isSameGuest = this.saves.watch()
    const request = () => send().then(data => data.guest)
    const load = () => this.partiesQuestion.ask()
    const guest = await answerOrToast(
      this.provenChanges.make(request, load, findSaved, isSameGuest, added),
      isSameGuest,
      wordsOfRefusalOr(failureText),
    )
    if (!guest) return undefined
    // At once, since the list may not load: prices depend on the guest as saved.
    const isNew = this.shopParties.every(({ id }) => id !== guest.id)
    this.shopParties = isNew
      ? [...this.shopParties, guest]
      : this.shopParties.map(party => (party.id === guest.id ? guest : party))
    this.loadShopPartiesGql()
    return guest
  }
}
