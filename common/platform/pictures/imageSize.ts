import { Image } from 'expo-image'

/** Fails when the picture cannot be read. */
export type GetImageSize = (uri: string) => Promise<{ width: number; height: number }>

// Asks the loader that later shows the picture, which then finds it in its cache.
export const getImageSize: GetImageSize = async uri => {
  const image = await Image.loadAsync(uri)
  const { width, height } = image
  image.release()
  return { width, height }
}
