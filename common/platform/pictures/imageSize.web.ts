/*
 * Loads the picture into an image element outside the page and reads its natural size.
 */
import type { GetImageSize } from './imageSize'

export const getImageSize: GetImageSize = uri =>
  new Promise((resolve, reject) => {
    const image = new Image()
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight })
    image.onerror = () => reject(new Error(`No picture at ${uri}`))
    image.src = uri
  })
