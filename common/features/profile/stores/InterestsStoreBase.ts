/*
 * Holds the interests on offer with two sets of ids, those declared on the account and those
 * picked since, and presents the two as one selection. Loading fills the groups and the declared
 * ids; saving moves the picks into the declared set at once and sends the whole selection, not
 * just the picks. Subclasses bring the backend by overriding load and save, which here fetch and
 * send nothing.
 */
import { logError } from 'common/base/logger'
import { union } from 'common/base/sets'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef, runInAction } from 'mobx'

export interface Interest {
  id: string
  name: string
  shortDescription: string
  image: { id: string; url: string }
}

export interface InterestGroup {
  id: string
  name: string
  interests: Interest[]
}

type Ids = ReadonlySet<string>

/** What the guest likes: as the account has it, and what was picked since. */
export class InterestsStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'InterestsStore'
  @observable accessor rehydrated = false
  @observableRef accessor interestGroups: InterestGroup[] = []
  @observableRef accessor declaredIds: Ids = new Set()
  @observableRef accessor toDeclare: Ids = new Set()

  get selectedIds() {
    return union(this.declaredIds, this.toDeclare)
  }

  get selectedInterests() {
    const interests = this.interestGroups.flatMap(group => group.interests)
    // An interest listed in two groups appears once, at its first place; a selected id found in no
    // group is left out.
    return interests.filter(
      ({ id }, index) =>
        this.selectedIds.has(id) && interests.findIndex(interest => interest.id === id) === index,
    )
  }

  async loadInterests() {
    const { interestGroups, declaredIds } = await this.load()
    // One action for both, so that no observer sees new groups with old ids.
    runInAction(() => {
      this.interestGroups = interestGroups
      this.declaredIds = declaredIds
    })
  }

  /** Starts saving and does not wait for it. */
  async toggleInterestsFromOnboarding(ids: string[]) {
    this.toDeclare = union(this.toDeclare, new Set(ids))
    this.saveInterests()
  }

  /** Shows the new state at once; a save that fails puts the former one back. */
  async saveInterests() {
    const { selectedInterests, declaredIds, toDeclare } = this
    runInAction(() => {
      // Must come before the picks are emptied, since selectedIds is computed from both sets.
      this.declaredIds = this.selectedIds
      this.toDeclare = new Set()
    })
    try {
      await this.save(selectedInterests)
    } catch (error) {
      logError(error)
      runInAction(() => {
        this.declaredIds = declaredIds
        this.toDeclare = toDeclare
      })
    }
  }

  async load(): Promise<{ interestGroups: InterestGroup[]; declaredIds: Ids }> {
    return { interestGroups: [], declaredIds: new Set() }
  }

  async save(_selected: Interest[]) {}

  /**
   * Neither set of ids is persisted, only the groups.
   */
  getPersistedValues() {
    return { interestGroups: this.interestGroups }
  }

  clearUserData() {
    this.declaredIds = new Set()
  }
}
