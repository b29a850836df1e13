import { Image, type ImageContentFit } from 'expo-image'
import { useEffect, useState } from 'react'
import {
  AppState,
  type ImageResizeMode,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { pictureAge, timeInAddress } from './pictureAge'

export interface CachedImageProps {
  uri: string
  style?: StyleProp<ImageStyle>
  resizeMode?: ImageResizeMode
  accessibilityLabel?: string
  onLoadEnd?: () => void
  /** Draws the age of a picture that could not be renewed; by default over the picture. Called with nothing when it is new. */
  onAge?: (time?: string) => void
}

const contentFits: Partial<Record<ImageResizeMode, ImageContentFit>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
}

/** Pictures are renewed that often. One that is older is told of, unless the next one comes in a moment. */
const RENEWED_EVERY = 5 * 60_000
const MOMENT = 3000

/** A picture from the web that stays on the device, so that it shows at once the next time. */
export function CachedImage({
  uri,
  style,
  resizeMode = 'cover',
  onLoadEnd,
  onAge,
  ...props
}: CachedImageProps) {
  const [attempt, setAttempt] = useState(0)
  const [failedUri, setFailedUri] = useState<string>()
  const [shownTime, setShownTime] = useState<string>()
  const [isOverdue, setOverdue] = useState(false)
  const time = timeInAddress(uri)
  // The one before stays until the next one has come.
  const isMissing = failedUri === uri && !shownTime

  // The first screens of the tabs stay for the whole run; their pictures would never be asked for again.
  useEffect(() => {
    if (!isMissing) return
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      setFailedUri(undefined)
      setAttempt(count => count + 1)
    })
    return () => subscription.remove()
  }, [isMissing])

  const isOld = !!time && !!shownTime && Date.parse(time) - Date.parse(shownTime) > RENEWED_EVERY
  useEffect(() => {
    if (!isOld) return
    const timer = setTimeout(() => setOverdue(true), MOMENT)
    return () => clearTimeout(timer)
  }, [isOld])

  const age = time && isOverdue ? shownTime : undefined
  useEffect(() => onAge?.(age), [onAge, age])

  const image = (
    <Image
      key={attempt}
      // Without a name it only decorates, and browsers would read out its address.
      accessibilityLabel=""
      {...props}
      style={time ? StyleSheet.absoluteFill : style}
      onError={() => {
        setFailedUri(uri)
        setOverdue(true)
      }}
      onLoad={
        time
          ? () => {
              setShownTime(time)
              setOverdue(false)
            }
          : undefined
      }
      source={uri}
      contentFit={contentFits[resizeMode] ?? 'cover'}
      onLoadEnd={() => onLoadEnd?.()}
      // Browsers fade pictures in on the thread that scrolls.
      transition={Platform.OS === 'web' ? 0 : 150}
      // In a browser a swipe over it would otherwise carry the picture away.
      draggable={false}
    />
  )
  if (!time) return image
  return (
    <View style={[style as StyleProp<ViewStyle>, { overflow: 'hidden' }]}>
      {image}
      {age && !onAge && pictureAge.draw(age)}
    </View>
  )
}
