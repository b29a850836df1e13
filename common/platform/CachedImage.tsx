import { Image, type ImageContentFit } from 'expo-image'
import { type ImageResizeMode, type ImageStyle, Platform, type StyleProp } from 'react-native'

export interface CachedImageProps {
  uri: string
  style?: StyleProp<ImageStyle>
  resizeMode?: ImageResizeMode
  accessibilityLabel?: string
  onLoadEnd?: () => void
}

const contentFits: Partial<Record<ImageResizeMode, ImageContentFit>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
}

/** A picture from the web that stays on the device, so that it shows at once the next time. */
export function CachedImage({ uri, resizeMode = 'cover', onLoadEnd, ...props }: CachedImageProps) {
  return (
    <Image
      {...props}
      source={uri}
      contentFit={contentFits[resizeMode] ?? 'cover'}
      onLoadEnd={() => onLoadEnd?.()}
      // Browsers fade pictures in on the thread that scrolls.
      transition={Platform.OS === 'web' ? 0 : 150}
      // In a browser a swipe over it would otherwise carry the picture away.
      draggable={false}
    />
  )
}
