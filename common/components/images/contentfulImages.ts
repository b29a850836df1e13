import { pixelRatio, screenWidth } from 'common/theme/screenMetrics'

const CONTENTFUL_IMAGE_HOST = 'images.ctfassets.net'

export const DEFAULT_IMAGE_HEIGHT = 300

/** Asks the image service for the pixels that will be drawn; other hosts' addresses stay as they are. */
export function appendContentfulImageParams(
  url: string,
  width = screenWidth,
  height = DEFAULT_IMAGE_HEIGHT,
  fit = 'fill',
) {
  if (!url.includes(CONTENTFUL_IMAGE_HOST)) return url
  return `${url}?w=${Math.floor(width * pixelRatio)}&h=${Math.floor(height * pixelRatio)}&fit=${fit}`
}
