import { ContentSnapshot } from 'content/contentSnapshot'

const snapshot = new ContentSnapshot('')

/** The explore records as the backend and the CMS keep them. Pictures are named without this server's address. */
export const destinationRecords = () => Object.values(snapshot.entriesById)
