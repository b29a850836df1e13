import { observable } from 'mobx'

/** Lets a developer choose the season of the live area, until the app restarts. */
class SeasonOverwriteStore {
  @observable accessor overwriteCurrentSeason = false
  @observable accessor overwrittenSeasonIsWinter = false

  toggleToggleSeasonOverwriteFlag = () => {
    this.overwriteCurrentSeason = !this.overwriteCurrentSeason
  }

  setToggleSeasonOverwriteIsWinterFlag = (isWinter: boolean) => {
    this.overwrittenSeasonIsWinter = isWinter
  }
}

declare module 'common/core/contexts/featureContexts' {
  interface LiveStores {
    liveFeedStore?: SeasonOverwriteStore
  }
}

/** Holds the flags in editions whose live context has no store for them. */
export const seasonOverwriteStore = new SeasonOverwriteStore()
