import { LanguageProvider } from 'common/backend/LanguageProvider'
import { timeOfLoad } from 'common/backend/timeOfLoad'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { logError } from 'common/base/logger'
import { runInAction } from 'mobx'
import type { StoredExploreContent } from './ExploreContent'
import { ExploreContentStoreBase } from './ExploreContentStoreBase'
import { localizeAndMapExploreContent } from './mapping/localizeAndMapExploreContent'

/** The records that the app was built with. */
interface Snapshot {
  records(): Iterable<StoredExploreContent>
  /** When they were taken. */
  syncTimestamp: string
}

/** Starts from the snapshot at every launch and lays over it what has changed since. */
export class ExploreContentStoreKavu extends ExploreContentStoreBase {
  private lastSyncTimestamp: string | undefined
  /** The list of the last answer that brought a new one. */
  private removedEntries: string[] = []
  private running: Promise<boolean> | undefined

  constructor(
    public snapshot: Snapshot,
    ...stores: ConstructorParameters<typeof ExploreContentStoreBase>
  ) {
    super(...stores)
  }

  /** Only starts to map the snapshot: its records appear, all at once, a little later. */
  initContent() {
    this.snapshotMapped = this.load(async () => {
      const snapshot = await this.map(this.snapshot.records())
      runInAction(() => {
        this.staticContent = snapshot.content
        this.infoContent = snapshot.infoContent
        this.timetableStore.setTransportHighlightStations(snapshot.transportStations)
      })
    })
  }

  /**
   * True when records have come, changed or gone; see `syncState` for whether it worked. Who asks while a sync runs
   * gets its outcome.
   */
  async syncContent() {
    await this.snapshotMapped
    this.running ??= this.sync().finally(() => {
      this.running = undefined
    })
    return this.running
  }

  private async sync() {
    const { content } = this
    const today = getTodaysDate()
    const isDone = await this.load(async () => {
      const timestamp = timeOfLoad()
      const { items, deleted } = await this.getUpdatedKavuExploreContent(
        this.lastSyncTimestamp ?? this.snapshot.syncTimestamp,
      )
      const isNewList = deleted.join() !== this.removedEntries.join()
      if (items.length === 0 && !isNewList) return

      const changed = await this.map(items)
      const gone = new Set(isNewList ? deleted : [])
      const content = [...this.staticContent, ...changed.content]
      const infoContent = [...this.infoContent, ...changed.infoContent]
      runInAction(() => {
        this.staticContent = new Map(content.filter(([id]) => !gone.has(id)))
        this.infoContent = new Map(
          infoContent.filter(([key, { recordId }]) => !gone.has(key) && !gone.has(recordId)),
        )
        this.removedEntries = deleted
        this.lastSyncTimestamp = timestamp
      })
    })
    runInAction(() => {
      this.syncFailed = !isDone
      if (isDone) this.syncedOn = today
    })
    return this.content !== content
  }

  private map(records: Iterable<StoredExploreContent>) {
    return localizeAndMapExploreContent(records, LanguageProvider.language)
  }

  /** False after a failure, which leaves everything as it was. */
  private async load(step: () => Promise<void>) {
    this.loadingContent = true
    try {
      await step()
      return true
    } catch (error) {
      logError(error)
      return false
    } finally {
      this.loadingContent = false
    }
  }
}
