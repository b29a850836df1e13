import { hexDigits } from './hash'

export interface ExploreContentImage {
  thumbnail: string
  medium: string
  image: string
  title: string | null
  author: string | null
  __typename: 'ExploreContentImage'
}

const CMS_PROJECT_ID = 'talvero0'
const pixelSizes = ['1600x1067', '2000x1333', '1920x1080', '1800x1200', '1500x1000', '1400x1050']

/**
 * The address of a picture without its width. The asset's name starts with the twelve digits of what the
 * picture shows (a category's id), so that the image service can draw it from the address alone. A key may end in
 * the size and type of its file, as in "finish@512x512.png".
 */
export function cmsPictureAddress(imageHost: string, motif: string, key: string) {
  const digits = hexDigits(key, 28)
  const size = pixelSizes[Number.parseInt(digits.slice(0, 4), 16) % pixelSizes.length]
  const file = key.split('@')[1] ?? `${size}.jpg`
  // Joined, it is one text in memory; added up, it would stay a chain of its parts, for each of many thousands.
  return [imageHost, 'images', CMS_PROJECT_ID, 'production', `${motif}${digits}-${file}`].join('/')
}

export function cmsPicture(
  imageHost: string,
  motif: string,
  key: string,
  author?: string,
): ExploreContentImage {
  const address = cmsPictureAddress(imageHost, motif, key)
  return {
    thumbnail: `${address}?w=400`,
    medium: `${address}?w=750`,
    image: `${address}?w=1152`,
    title: null,
    author: author ?? null,
    __typename: 'ExploreContentImage',
  }
}

/** Names for so many pictures of a record's own. */
export function pictureNames(id: string, count: number) {
  return count ? Array.from({ length: count }, (_, index) => `${id}/${index + 1}`) : undefined
}
