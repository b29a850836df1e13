/*
 * Keeps the flags for introductions already shown and the ids the guest has picked, as observable
 * state that can be persisted. Screens change it through its methods, and observers redraw in
 * response. The flags only go from false to true here, so setting one twice does no harm, whereas
 * the selections can be toggled and cleared.
 */
import { toggled } from 'common/base/lists'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable } from 'mobx'

/** What the guest has been shown once, and what was picked on the way in. */
export class OnboardingStore implements PersistableStore {
  enabled = true
  persistenceKey = 'OnboardingStore'
  entrySamples = { selectedInterestIds: '', selectedHighlights: '' }
  isPriority = true
  @observable accessor rehydrated = false
  @observable accessor rehydrating = false
  @observable accessor appOnboarded = false
  @observable accessor searchOnboarded = false
  @observable accessor featureOnboarded = false
  @observable accessor webcamGalleryOnboarded = false
  @observable accessor slopeMapOnboarded = false
  @observable accessor membershipFeatureOnboarded = false
  @observable accessor selectedInterestIds: string[] = []
  @observable accessor selectedHighlights: string[] = []

  setAppOnboarded() {
    this.appOnboarded = true
  }

  setSearchOnboarded() {
    this.searchOnboarded = true
  }

  setFeatureOnboarded() {
    this.featureOnboarded = true
  }

  setWebcamGalleryOnboarded() {
    this.webcamGalleryOnboarded = true
  }

  setSlopeMapOnboarded() {
    this.slopeMapOnboarded = true
  }

  setMembershipFeatureOnboarded() {
    this.membershipFeatureOnboarded = true
  }

  /**
   * Assigns the result instead of editing the list in place. The order of ids is up to toggled.
   */
  toggleSelectedInterestId(id: string) {
    this.selectedInterestIds = toggled(this.selectedInterestIds, id)
  }

  toggleSelectedHighlightId(id: string) {
    this.selectedHighlights = toggled(this.selectedHighlights, id)
  }

  /**
   * Leaves the highlights alone; the two selections are cleared separately.
   */
  clearSelectedInterests() {
    this.selectedInterestIds = []
  }

  clearSelectedHightLights() {
    this.selectedHighlights = []
  }

  /**
   * A new flag has to be added here too, or it is missing from the values to be saved. The
   * rehydration flags are left out because they describe the current run only.
   */
  getPersistedValues() {
    return {
      selectedInterestIds: this.selectedInterestIds,
      selectedHighlights: this.selectedHighlights,
      appOnboarded: this.appOnboarded,
      searchOnboarded: this.searchOnboarded,
      featureOnboarded: this.featureOnboarded,
      webcamGalleryOnboarded: this.webcamGalleryOnboarded,
      slopeMapOnboarded: this.slopeMapOnboarded,
      membershipFeatureOnboarded: this.membershipFeatureOnboarded,
    }
  }
}

/**
 * One shared instance, so that plain functions such as finishOnboarding can reach the state
 * without a React context.
 */
export const onboardingStore = new OnboardingStore()
