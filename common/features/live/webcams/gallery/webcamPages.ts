/*
 * Works out how large each webcam picture, its strip and the window on that strip are drawn. Each
 * picture is measured first, then scaled to one fixed gallery height, and strip and window follow
 * from the same proportions. A picture that cannot be measured yields a page marked with an error,
 * so one failure does not stop the others.
 */
import { getImageSize } from 'common/platform/pictures/imageSize'
import {
  headerHeight,
  iPhoneXBottomOffset,
  isAndroid,
  isIOS,
  isSmallScreen,
  screenHeight,
  screenWidth,
  statusBarHeight,
} from 'common/theme/screenMetrics'

export interface WebcamGalleryImage {
  id: string
  source: { uri: string }
}

export interface WebcamGalleryCaption {
  title: string
  altitude: string
}

interface Size {
  width: number
  height: number
}

/** How one picture is laid out in the gallery. */
export interface WebcamPageState {
  /**
   * Empty on the initial page and on one whose picture could not be measured.
   */
  uri: string
  image: Size
  /** The strip that shows the whole picture. */
  indicatorImage: Size
  /** The window on the strip that marks the part in view. */
  indicatorImageSlider: Size
  error: boolean
}

export const WEBCAM_GALLERY_FOOTER_HEIGHT = 71
export const WEBCAM_GALLERY_IMAGE_INDICATOR_HEIGHT = 38
export const WEBCAM_GALLERY_BOTTOM_INSET = iPhoneXBottomOffset + (isIOS ? 8 : 12)
const FOOTER_TOP_MARGIN = 8
const STRIP_VERTICAL_MARGINS = 32
const STRIP_SIDE_MARGINS = 48

/**
 * The picture gets the height that the other parts leave. With a bottom inset of 12, they take 71
 * + 38 + 12 + 8 + 32 = 161 besides the status bar and header.
 */
export const WEBCAM_GALLERY_IMAGE_HEIGHT =
  screenHeight -
  statusBarHeight -
  headerHeight -
  WEBCAM_GALLERY_FOOTER_HEIGHT -
  WEBCAM_GALLERY_IMAGE_INDICATOR_HEIGHT -
  (WEBCAM_GALLERY_BOTTOM_INSET + FOOTER_TOP_MARGIN + STRIP_VERTICAL_MARGINS)

/**
 * Shared by several pages, so it must not be changed in place.
 */
const noSize = { width: 0, height: 0 }

export const InitialWebcamPageState: WebcamPageState = {
  uri: '',
  image: noSize,
  indicatorImage: noSize,
  indicatorImageSlider: noSize,
  error: false,
}

/** Small Android phones lack the memory to measure the large variant. */
const possiblyShrinkImageUrl = (url: string) =>
  isAndroid && isSmallScreen ? url.replace('quarter', 'oneeighth') : url

/**
 * A failed request becomes a height of 0, and both end in the error result. This also keeps the
 * scaling below from dividing by zero.
 */
export async function getOriginalWebcamImageSize(url: string) {
  const size = await getImageSize(url).catch(() => noSize)
  return size.height > 0
    ? { ...size, error: false }
    : { width: screenWidth, height: WEBCAM_GALLERY_IMAGE_HEIGHT, error: true }
}

/**
 * For example, 4000 by 1000 at a gallery height of 600 becomes 2400 wide.
 */
export const scaleOriginalImageWidth = (width: number, height: number) =>
  (width * WEBCAM_GALLERY_IMAGE_HEIGHT) / height

/**
 * A picture of 4000 by 1000 gives a strip of 152. One of 16000 by 1000 would give 608, so on a
 * screen 400 wide it is cut to 352 and the picture is squeezed into it.
 */
export function scaleImageIndicatorSliderImage(width: number, height: number) {
  const stripWidth = (width * WEBCAM_GALLERY_IMAGE_INDICATOR_HEIGHT) / height
  return stripWidth < screenWidth ? stripWidth : screenWidth - STRIP_SIDE_MARGINS
}

/**
 * The window takes the share of the strip that the screen takes of the picture: 152 * 400 / 2400
 * is about 25.
 */
export const scaleImageIndicatorSliderOverlay = (galleryWidth: number, stripWidth: number) =>
  (stripWidth * screenWidth) / galleryWidth

/**
 * The shrunken address serves only for measuring, while the page keeps the full one. That works
 * because the scaling depends only on the proportions.
 */
export async function getWebcamGalleryPageSizes({ source }: WebcamGalleryImage): Promise<WebcamPageState> {
  const { width, height, error } = await getOriginalWebcamImageSize(possiblyShrinkImageUrl(source.uri))
  if (error) return { ...InitialWebcamPageState, image: { width, height }, error }
  const galleryWidth = scaleOriginalImageWidth(width, height)
  const stripWidth = scaleImageIndicatorSliderImage(width, height)
  return {
    uri: source.uri,
    image: { width: galleryWidth, height: WEBCAM_GALLERY_IMAGE_HEIGHT },
    indicatorImage: { width: stripWidth, height: WEBCAM_GALLERY_IMAGE_INDICATOR_HEIGHT },
    indicatorImageSlider: {
      width: scaleImageIndicatorSliderOverlay(galleryWidth, stripWidth),
      height: WEBCAM_GALLERY_IMAGE_INDICATOR_HEIGHT,
    },
    error,
  }
}

/** One after the other, so that they leave the connection to the picture in view. */
export async function prepAllImages(images: WebcamGalleryImage[]) {
  const pages: WebcamPageState[] = []
  for (const image of images) pages.push(await getWebcamGalleryPageSizes(image))
  return pages
}

/**
 * Both steps wrap around: of 5 pictures, 4 is followed by 0, and 0 is preceded by (0 + 5 - 1) % 5
 * = 4. Adding the count first avoids a negative remainder.
 */
export const moveToNextImage = (index: number, count: number) => (index + 1) % count
export const moveToPreviousImage = (index: number, count: number) => (index + count - 1) % count
