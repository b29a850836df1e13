import { windowInsets } from 'common/platform/start/windowInsets'
import { Dimensions, PixelRatio, Platform } from 'react-native'

const LEAST_TABLET_SIDE = 600

/** As it will be once a phone that lies is held upright; what the system takes of its height stays the same. */
function upright({ width, height }: { width: number; height: number }) {
  const device = Dimensions.get('screen')
  const shortSide = Math.min(device.width, device.height)
  if (width <= height || shortSide >= LEAST_TABLET_SIDE) return { width, height }
  return { width: shortSide, height: Math.max(device.width, device.height) - (shortSide - height) }
}

// Read once: layouts keep the sizes that the app started with.
const screen = upright(Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen'))

export const isAndroid = Platform.OS === 'android'
/** Looks that differ by platform take their iOS form in a browser. */
export const isIOS = !isAndroid
export const getAndroidVersion = () => (isAndroid ? Number(Platform.Version) : undefined)

export const screenWidth = screen.width
export const screenHeight = screen.height
export const windowHeight = upright(Dimensions.get('window')).height
export const pixelRatio = PixelRatio.get()

export const isTablet = Math.min(screenWidth, screenHeight) >= LEAST_TABLET_SIDE
export const isLongScreen = !isTablet && screenHeight >= 800
export const isSmallScreen = screenWidth < 350
export const isLargeScreen = screenWidth >= 414

export const gutter = 16
export const contentWidth = screenWidth - 2 * gutter

export const statusBarHeight = windowInsets.top
export const hasIPhoneNotch = Platform.OS === 'ios' && windowInsets.bottom > 0
export const iPhoneXBottomOffset = windowInsets.bottom

export const headerHeight = 48
export const borderButtonHeaderHeight = 56
export const headerImageHeight = Math.round(screenWidth * 0.62)
export const footerHeight = 56 + iPhoneXBottomOffset
export const buttonHeight = 48

export const carouselCardWidth = Math.round(contentWidth / 1.35)
export const carouselCardImageHeight = Math.round(carouselCardWidth * 0.66)
export const carouselCardHeight = carouselCardImageHeight + 74

export const infinity = Number.POSITIVE_INFINITY
