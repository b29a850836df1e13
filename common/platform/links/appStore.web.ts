/** A page is up to date once it is loaded anew. */
export const openStoreToUpdate = async () => window.location.reload()
