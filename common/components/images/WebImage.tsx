/*
 * Shows a picture by its web address through CachedImage, or a plain View where there is no usable
 * address. Both get the same ground, and the caller's style follows it, so it can override size
 * and colour.
 */
import { CachedImage, type CachedImageProps } from 'common/platform/pictures/CachedImage'
import type { ThemeColor } from 'common/theme/Theme'
import { useTheme } from 'common/theme/useTheme'
import { type ImageSourcePropType, View, type ViewStyle } from 'react-native'

interface WebImageProps extends Omit<CachedImageProps, 'uri'> {
  source?: ImageSourcePropType
  width?: ViewStyle['width']
  height?: ViewStyle['height']
  backgroundColor?: ThemeColor
}

/** A picture from the web; its ground shows until it has come, and stays where there is none. */
export function WebImage({ source, width, height, backgroundColor, style, ...props }: WebImageProps) {
  const { colors, darkTheme } = useTheme()
  const ground = {
    width,
    height,
    backgroundColor: colors[backgroundColor ?? (darkTheme ? 'gray2' : 'gray1')],
  }
  const uri = webAddress(source)
  if (!uri) return <View style={[ground, style as ViewStyle]} />
  return <CachedImage {...props} uri={uri} style={[ground, style]} />
}

/**
 * Accepts a single source object whose `uri` starts with "http", which covers https too. Numbers
 * for bundled images, arrays of sources, `file:` addresses and a missing source all give
 * undefined.
 */
function webAddress(source?: ImageSourcePropType) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined
  return uri?.startsWith('http') ? uri : undefined
}
