import { Image, type ImageContentFit } from 'expo-image'
import { useEffect, useState } from 'react'
import { AppState, type ImageResizeMode, type ImageStyle, Platform, type StyleProp } from 'react-native'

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
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setFailed] = useState(false)

  // The first screens of the tabs stay for the whole run; their pictures would never be asked for again.
  useEffect(() => {
    if (!hasFailed) return
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      setFailed(false)
      setAttempt(count => count + 1)
    })
    return () => subscription.remove()
  }, [hasFailed])

  return (
    <Image
      key={attempt}
      // Without a name it only decorates, and browsers would read out its address.
      accessibilityLabel=""
      {...props}
      onError={() => setFailed(true)}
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
