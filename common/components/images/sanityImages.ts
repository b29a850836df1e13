import { settings } from 'common/base/settings/settings'
import { pixelRatio } from 'common/theme/screenMetrics'

/** The image object of a CMS document, which may have none. */
type SanityImageReference = { asset?: { _ref?: string } | null } | null | undefined

/** Builds the address of a CMS image: `sanityImageUrlFor(image).width(400).url()`. */
export function sanityImageUrlFor(image: SanityImageReference) {
  const parameters = new Map<string, number>()
  const builder = {
    width(pixels: number) {
      parameters.set('w', pixels)
      return builder
    },
    height(pixels: number) {
      parameters.set('h', pixels)
      return builder
    },
    url() {
      // A reference reads "image-<id>-<width>x<height>-<format>".
      const [, name, format] = /^image-(.+)-(\w+)$/.exec(image?.asset?._ref ?? '') ?? []
      if (!name) return undefined
      const { projectId, dataset } = settings.services.sanity
      const query = [...parameters].map(([key, value]) => `${key}=${value}`).join('&')
      return `${settings.addresses.cmsImages}/${projectId}/${dataset}/${name}.${format}${query && `?${query}`}`
    },
  }
  return builder
}

export function sanityImageUrlForWidth(image: SanityImageReference, width: number, isScaled = true) {
  const pixels = isScaled ? Math.round(width * pixelRatio) : width
  return sanityImageUrlFor(image).width(pixels).url() ?? ''
}

/** The sizes in which explore records carry their pictures. */
export const sanityExploreContentImageFor = (image: SanityImageReference) => ({
  thumbnail: sanityImageUrlForWidth(image, 375, false),
  medium: sanityImageUrlForWidth(image, 400, false),
  image: sanityImageUrlForWidth(image, 750, false),
})
