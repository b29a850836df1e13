import { collectFacts } from 'content/collect'
import { recordsByFamily, type StoredRecord } from 'content/records/records'

let records: StoredRecord[] | undefined

/** The explore records as the backend and the CMS keep them. Pictures are named without this server's address. */
export function destinationRecords() {
  records ??= recordsByFamily(collectFacts(), '').flat()
  return records
}
