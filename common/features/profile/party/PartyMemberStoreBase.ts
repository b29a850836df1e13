/*
 * Keeps the group members and the ids of those selected, and leaves the requests themselves to
 * subclasses. Loads and refreshes run through loadWhile, and creating, updating and removing end
 * in receiveChangedGroup, which replaces the whole list. Two LateAnswers guard the answers, one
 * for loads and one for changes: a check taken before waiting tells afterwards whether the answer
 * may still be applied. Views read the flags and the selection, and the members and selected ids
 * are what gets persisted.
 */
import { delayAtLeast } from 'common/base/delay'
import { toggled } from 'common/base/lists'
import { logError } from 'common/base/logger'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { computed, observable, observableRef } from 'mobx'
import type { KeycardSystem } from '../keycard/Keycard'
import type { KeycardConfigs, NoKeycardConfig } from '../keycard/systems/keycardConfig'
import type { PartyMember, PartyMemberInput } from './PartyMember'
import type { PartyMemberType } from './partyMemberTypes'

export interface PartyMemberStoreConfig {
  /** For members whom no type fits. */
  defaultMemberType: PartyMemberType
  memberTypes: PartyMemberType[]
  /** In the order in which the picker offers them. */
  supportedKeycardTypes: KeycardSystem[]
  keycardConfig: KeycardConfigs
  noKeycardConfig: NoKeycardConfig
}

type SetBusy = (isBusy: boolean) => void

const SHORTEST_WAIT = 1000

/** The people the guest books for, and who of them comes along this time. */
export abstract class PartyMemberStoreBase implements PersistableStore {
  persistenceKey = 'PartyMemberStore'
  /**
   * Its keys are the same as those of getPersistedValues, so a new persisted value belongs in both
   * places.
   */
  entrySamples = { partyMembers: { id: '' }, selectedPartyMemberIds: '' }
  enabled = true
  @observable accessor rehydrated = false
  /** Null until they are loaded. */
  @observableRef accessor partyMembers: PartyMember[] | null = null
  /**
   * Observed by reference, like partyMembers, so a change has to assign a new array; pushing into
   * the old one would go unnoticed.
   */
  @observableRef accessor selectedPartyMemberIds: string[] = []
  @observable accessor loading = false
  @observable accessor refreshing = false
  private loads = new LateAnswers()
  private changes = new LateAnswers()

  /** Built at every read, so that its texts follow the language. */
  abstract get config(): PartyMemberStoreConfig
  /**
   * A null answer puts the group back to not loaded, which differs from an empty list.
   */
  abstract load(): Promise<PartyMember[] | null>
  /**
   * The answer's partyMembers has to be the whole group with the new member in it, since it takes
   * the place of the old list.
   */
  abstract create(
    input: PartyMemberInput,
  ): Promise<{ createdPartyMember: PartyMember; partyMembers: PartyMember[] }>
  abstract update(id: string, input: PartyMemberInput): Promise<{ partyMembers: PartyMember[] }>
  abstract remove(id: string): Promise<{ partyMembers: PartyMember[] }>

  /** The first load shows as a refresh. */
  get isRefreshing() {
    return (this.partyMembers === null && this.loading) || this.refreshing
  }

  /**
   * Never true together with isRefreshing, so two indicators do not run at once. With partyMembers
   * null and loading true, isRefreshing is true and this is false; once a list is there, even an
   * empty one, the same load turns this true.
   */
  get isLoading() {
    return this.loading && !this.isRefreshing
  }

  /** Null in place of an empty list. */
  @computed get selectedPartyMembers() {
    // Ids without a member drop out here, so a removed member whose id is still selected does no
    // harm.
    const selected = this.partyMembers?.filter(({ id }) => this.selectedPartyMemberIds.includes(id))
    return selected?.length ? selected : null
  }

  /** Rejects when the load fails. */
  loadPartyMembers = (delayed = false) => this.loadWhile('loading', delayed)

  /** Rejects when the load fails. */
  refreshPartyMembers = () => this.loadWhile('refreshing', true)

  /**
   * Has no catch, so a failure reaches the caller, while the flag is cleared either way. It is
   * also cleared when the answer came too late to be used.
   */
  private async loadWhile(flag: 'loading' | 'refreshing', delayed: boolean) {
    const isWanted = this.loads.watch()
    this[flag] = true
    try {
      const members = await (delayed ? delayAtLeast(this.load(), SHORTEST_WAIT) : this.load())
      if (isWanted()) this.partyMembers = members
    } finally {
      this[flag] = false
    }
  }

  createPartyMember = (input: PartyMemberInput) => this.saveMember(this.create(input))

  updatePartyMember = (member: PartyMember, input: PartyMemberInput) =>
    this.saveMember(this.update(member.id, input))

  /**
   * Takes a request that is already running and resolves to true only if its answer was applied. A
   * failure is logged, shown as a toast and turned into false, so callers need no catch of their
   * own.
   */
  private async saveMember(
    answer: Promise<{ createdPartyMember?: PartyMember; partyMembers: PartyMember[] }>,
  ) {
    const isWanted = this.changes.watch()
    try {
      const { createdPartyMember, partyMembers } = await answer
      if (!isWanted()) return false
      // Selects a new member right away. Its id is not yet selected, so the toggle adds it, and
      // until the list arrives in the next step selectedPartyMembers simply passes over it.
      if (createdPartyMember) this.togglePartyMember(createdPartyMember.id)
      this.receiveChangedGroup(partyMembers)
      return true
    } catch (error) {
      logError(error)
      showToastShortCenter(
        t('Party Member - Edit modal - Save error', 'An error occurred saving your group member.'),
      )
      return false
    }
  }

  /**
   * Only asks; without a confirmation neither setBusy nor the request is reached.
   */
  onPressRemovePartyMember = (member: PartyMember, setBusy: SetBusy) =>
    areYouSureAlert({
      message: t(
        'Party Member - Remove member - Prompt message',
        'Your group member will be removed. ({{firstName}})',
        {
          firstName: member.firstName,
        },
      ),
      okLabel: t('Party Member - Remove member - Remove button text', 'Remove'),
      okIsDestructive: true,
      cancelable: true,
      onConfirm: () => this.removePartyMember(member, setBusy),
    })

  /** The row stays busy after a success, since it leaves the list. */
  removePartyMember = async (member: PartyMember, setBusy: SetBusy) => {
    // Shares its guard with saveMember, so clearing the user data invalidates a removal and a save
    // alike.
    const isWanted = this.changes.watch()
    setBusy(true)
    try {
      const { partyMembers } = await delayAtLeast(this.remove(member.id), SHORTEST_WAIT)
      if (!isWanted()) return
      this.receiveChangedGroup(partyMembers)
      showToastShortCenter(
        t('Party Member - Remove member - Success message', 'Your group member was successfully removed.'),
      )
    } catch (error) {
      logError(error)
      // Frees the button so that the guest can try again.
      setBusy(false)
      showToastShortCenter(
        t(
          'Party Member - Remove member - Failure message',
          'Sorry, something went wrong removing your group member.',
        ),
      )
    }
  }

  private receiveChangedGroup(partyMembers: PartyMember[]) {
    // A load that is still on its way would bring back the group as it was.
    this.loads.drop()
    this.partyMembers = partyMembers
  }

  togglePartyMember = (id: string) => {
    const ids = this.selectedPartyMemberIds
    this.selectedPartyMemberIds = toggled(ids, id)
  }

  getPersistedValues() {
    return { partyMembers: this.partyMembers, selectedPartyMemberIds: this.selectedPartyMemberIds }
  }

  /**
   * The guards are dropped as well as the data, since an answer still on its way would otherwise
   * put the former user's group back.
   */
  clearUserData() {
    this.loads.drop()
    this.changes.drop()
    this.partyMembers = null
    this.selectedPartyMemberIds = []
  }
}
