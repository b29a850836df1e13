/** Asks the image service for a picture as high as a card needs it. */
export const resizeImageForCard = (url?: string | null) => (url ? `${url.split('?')[0]}?h=300` : undefined)
