const SYNC_MARGIN = 30 * 60_000

/** For the next load to start from: clocks differ, and editors save while the app loads. */
export const timeOfLoad = () => new Date(Date.now() - SYNC_MARGIN).toISOString().replace(/\.\d+/, '')
