import { makeRecords, type SnapshotFacts, type StoredRecord } from './records/records'

interface SnapshotInfo {
  /** Changes with the content. */
  contentDigest: string
  /** When the records were taken; the first sync asks for what changed since. */
  syncTimestamp: string
}

/**
 * The destination's records as they were when the app was built. Nothing is read before it is asked for, and
 * the records are made once.
 */
export class ContentSnapshot {
  private entries: Record<string, StoredRecord> | undefined

  /** Pictures are fetched from the given host. */
  constructor(private readonly imageHost: string) {}

  /** One after the other, so that a reader can pause before it has them all. */
  records() {
    return makeRecords(snapshotFacts, this.imageHost)
  }

  get entriesById() {
    this.entries ??= Object.fromEntries([...this.records()].map(record => [record.id, record]))
    return this.entries
  }

  get entryIds() {
    return Object.keys(this.entriesById)
  }

  get contentDigest() {
    return snapshotInfo().contentDigest
  }

  get syncTimestamp() {
    return snapshotInfo().syncTimestamp
  }
}

// Required on first use, so that importing this module costs nothing, and typed here, so that the type checker
// does not read megabytes of JSON.
const snapshotInfo = (): SnapshotInfo => require('./snapshot/info.json')
const snapshotFacts: SnapshotFacts = {
  accommodations: inFiles('accommodations'),
  events: inFiles('events'),
  infoPages: inFiles('infoPages'),
  places: inFiles('places'),
  restaurants: inFiles('restaurants'),
  tours: inFiles('tours'),
  tourTexts: inFiles('tourTexts'),
  tourPaths: inFiles('tourPaths'),
  highlightStations: inFiles('highlightStations'),
}

/** Reads each file of the list when it is its turn. */
function inFiles<Facts>(list: keyof SnapshotFacts): Iterable<Facts> {
  return {
    *[Symbol.iterator]() {
      for (const read of require('./snapshot/files.js')[list]) yield* read()
    },
  }
}
