import { logError } from 'common/base/logger'
import { difference, intersection, union } from 'common/base/sets'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { action, computed, observable, observableRef, runInAction } from 'mobx'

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
  @observable accessor loading = false
  @observable accessor loadFailed = false
  private saveTimeout: ReturnType<typeof setTimeout> | undefined = undefined
  private lastSave: Promise<unknown> = Promise.resolve()
  private saveAnswers = new LateAnswers()
  private loadAnswers = new LateAnswers()

  abstract load(): Promise<{ interestGroups: InterestGroup[]; declaredIds: Ids }>
  abstract loadOnlyInterestGroups(): Promise<InterestGroup[]>
  abstract save(selected: Interest[], unselected: Interest[]): Promise<void>

  get isLoading() {
    return this.loading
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

  /** Rejects when the backend does not answer. */
  loadInterests = () =>
    this.whileLoading(async () => {
      const isSameGuest = this.saveAnswers.watch()
      // Until a save has ended, the account may still tell what it had before.
      await this.lastSave
      if (isSameGuest()) await this.readAccount()
    })

  /** Needs no account. Rejects when the backend does not answer. */
  loadInterestGroups = () =>
    this.whileLoading(async () => {
      this.interestGroups = await this.loadOnlyInterestGroups()
    })

  private async readAccount() {
    const isWanted = this.loadAnswers.watch()
    const { interestGroups, declaredIds } = await this.load()
    if (!isWanted()) return
    runInAction(() => {
      this.interestGroups = interestGroups
      this.declaredIds = declaredIds
      this.savedIds = declaredIds
      // What the account has already is no change; left pending, it would take two presses to undo.
      this.toDeclare = difference(this.toDeclare, declaredIds)
      this.toRemove = intersection(this.toRemove, declaredIds)
    })
  }

  private async whileLoading(load: () => Promise<void>) {
    this.loading = true
    try {
      await load()
      this.loadFailed = false
    } catch (error) {
      this.loadFailed = true
      throw error
    } finally {
      this.loading = false
    }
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
      if (isWanted()) await this.readAccount()
      if (!isWanted()) return false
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
    // A load that is still on its way would bring back what the account had before.
    this.loadAnswers.drop()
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
    this.loadAnswers.drop()
    clearTimeout(this.saveTimeout)
    this.lastSave = Promise.resolve()
    this.savedIds = new Set()
    this.setSelection(new Set())
  }
}
