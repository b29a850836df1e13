import { logError } from 'common/base/logger'
import { difference, intersection, union } from 'common/base/sets'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { t } from 'i18next'
import { action, computed, observable, observableRef } from 'mobx'

export interface Interest {
  id: string
  title: string
  name: string
  description: string
  shortDescription: string
  image: { id: string; url: string }
}

export interface InterestGroup {
  id: string
  title: string
  name: string
  interests: Interest[]
}

type Ids = ReadonlySet<string>

interface Account {
  interestGroups: InterestGroup[]
  declaredIds: Ids
}

/** What the guest likes: as the account has it, and what was changed since. */
export abstract class InterestsStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'InterestsStore'
  entrySamples = { interestGroups: { id: '', interests: [{ id: '' }] } }
  saveTimeoutDuration = 1000
  @observable accessor rehydrated = false
  @observableRef accessor interestGroups: InterestGroup[] = []
  @observableRef accessor declaredIds: Ids = new Set()
  @observableRef accessor toDeclare: Ids = new Set()
  @observableRef accessor toRemove: Ids = new Set()
  /** What the account has for certain; the declared ones may still be on their way to it. */
  @observableRef private accessor savedIds: Ids = new Set()
  @observable private accessor isAccountKnown = false
  private saveTimeout: ReturnType<typeof setTimeout> | undefined = undefined
  private lastSave: Promise<unknown> = Promise.resolve()
  private saveAnswers = new LateAnswers()
  private question = new Question(
    async () => {
      const isSameGuest = this.saveAnswers.watch()
      // Until a save has ended, the account may still tell what it had before.
      await this.lastSave
      return isSameGuest() ? this.load() : null
    },
    (account: Account) => this.takeAccount(account),
  )

  abstract load(): Promise<Account>
  abstract loadOnlyInterestGroups(): Promise<InterestGroup[]>
  abstract save(selected: Interest[], unselected: Interest[]): Promise<void>

  get loading() {
    return this.question.isAsking
  }

  get isLoading() {
    return this.loading
  }

  /** A refresh that fails takes nothing away. */
  get loadFailed() {
    return this.question.hasFailed && !this.isAccountKnown
  }

  @computed get selectedIds() {
    return difference(union(this.declaredIds, this.toDeclare), this.toRemove)
  }

  /** Each once, though it may stand in several groups. */
  @computed get allInterests() {
    return this.interestGroups
      .flatMap(group => group.interests)
      .filter(({ id }, index, all) => all.findIndex(interest => interest.id === id) === index)
  }

  get selectedInterests() {
    return this.allInterests.filter(({ id }) => this.selectedIds.has(id))
  }

  get unselectedInterests() {
    return this.allInterests.filter(({ id }) => !this.selectedIds.has(id))
  }

  @computed get sectionData() {
    return this.interestGroups.map(({ id, name, interests }) => ({ key: id, name, data: interests }))
  }

  loadInterests = () => this.question.ask()

  /** Needs no account. Rejects when the backend does not answer. */
  loadInterestGroups = async () => {
    this.interestGroups = await this.loadOnlyInterestGroups()
  }

  private takeAccount({ interestGroups, declaredIds }: Account) {
    this.isAccountKnown = true
    this.interestGroups = interestGroups
    this.declaredIds = declaredIds
    this.savedIds = declaredIds
    // What the account has already is no change; left pending, it would take two presses to undo.
    this.toDeclare = difference(this.toDeclare, declaredIds)
    this.toRemove = intersection(this.toRemove, declaredIds)
  }

  toggleInterest = (interest: string | { id: string }) => {
    const id = typeof interest === 'string' ? interest : interest.id
    const ids = new Set([id])
    if (this.toDeclare.has(id)) this.toDeclare = difference(this.toDeclare, ids)
    else if (this.toRemove.has(id)) this.toRemove = difference(this.toRemove, ids)
    else if (this.declaredIds.has(id)) this.toRemove = union(this.toRemove, ids)
    else this.toDeclare = union(this.toDeclare, ids)
    this.triggerSave()
  }

  /** Adds to what the account has and saves at once; false when that fails. */
  toggleInterestsFromOnboarding(ids: string[]) {
    this.toDeclare = union(this.toDeclare, difference(new Set(ids), this.declaredIds))
    return this.saveInterests()
  }

  triggerSave() {
    clearTimeout(this.saveTimeout)
    const isPending = () => this.toDeclare.size + this.toRemove.size > 0
    if (isPending()) {
      // Another save may have been quicker.
      this.saveTimeout = setTimeout(() => isPending() && this.saveInterests(), this.saveTimeoutDuration)
    }
  }

  /** False when it fails; the changes then wait for the next save. */
  saveInterests() {
    const isWanted = this.saveAnswers.watch()
    const save = this.lastSave.then(() => this.addToAccount(isWanted))
    this.lastSave = save
    return save
  }

  private async addToAccount(isWanted: () => boolean) {
    try {
      // A save replaces all that the account has, and another phone may have changed that.
      const account = isWanted() && (await this.load())
      if (!account || !isWanted()) return false
      this.question.receive(account)
      await this.saveOrRollBack(isWanted)
      return true
    } catch (error) {
      logError(error)
      // They still show as chosen.
      if (isWanted())
        showToastLongCenter(
          t(
            'Profile - Interests - Save error',
            'Your interests could not be saved. We will try again later.',
          ),
        )
      return false
    }
  }

  private async saveOrRollBack(isWanted: () => boolean) {
    const { selectedInterests, unselectedInterests, selectedIds } = this
    this.setSelection(selectedIds)
    try {
      await this.save(selectedInterests, unselectedInterests)
      if (isWanted()) this.savedIds = selectedIds
    } catch (error) {
      // What was picked meanwhile stays picked, so the difference is taken anew.
      const { savedIds, selectedIds: wanted } = this
      if (isWanted()) this.setSelection(savedIds, difference(wanted, savedIds), difference(savedIds, wanted))
      throw error
    }
  }

  @action private setSelection(declaredIds: Ids, toDeclare: Ids = new Set(), toRemove: Ids = new Set()) {
    this.declaredIds = declaredIds
    this.toDeclare = toDeclare
    this.toRemove = toRemove
  }

  /** In a form that the device can keep: the app may be closed before they are saved. */
  get unsaved() {
    const { savedIds, selectedIds, toRemove } = this
    return {
      toDeclare: [...difference(selectedIds, savedIds)],
      toRemove: [...union(toRemove, difference(savedIds, selectedIds))],
    }
  }

  set unsaved({ toDeclare, toRemove }) {
    this.toDeclare = new Set(toDeclare)
    this.toRemove = new Set(toRemove)
  }

  getPersistedValues() {
    return { interestGroups: this.interestGroups, unsaved: this.unsaved }
  }

  clearUserData() {
    this.saveAnswers.drop()
    this.question.drop()
    this.isAccountKnown = false
    clearTimeout(this.saveTimeout)
    this.lastSave = Promise.resolve()
    this.savedIds = new Set()
    this.setSelection(new Set())
  }
}
