/** Where the first load of what the editors have changed starts from. */
export const EPOCH = '1970-01-01T00:00:00Z'

const SYNC_MARGIN = 30 * 60_000

/** For the next load to start from: clocks differ, and editors save while the app loads. */
export const timeOfLoad = () => new Date(Date.now() - SYNC_MARGIN).toISOString().replace(/\.\d+/, '')
