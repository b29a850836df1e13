import { LanguageProvider } from 'common/backend/LanguageProvider'
import { momentTz } from 'common/base/dateTime/momentTz'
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

  /** True when records have come, changed or gone; see `syncState` for whether it worked. */
  async syncContent() {
    await this.snapshotMapped
    if (this.loadingContent) return false
    const { content } = this
    const isDone = await this.load(async () => {
      // Taken before the request: what changes while it runs comes with the next answer.
      const timestamp = momentTz().format()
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
    if (isDone) this.syncState = 'done'
    else if (this.syncState === 'waiting') this.syncState = 'failed'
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
