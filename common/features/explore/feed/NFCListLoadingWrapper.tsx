import { compareStructural } from 'mobx'
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

interface NFCListLoadingWrapperProps {
  /** What the children show; they are drawn anew only when it differs by value. */
  cards: unknown[]
  placeholder: () => ReactNode
  children: ReactNode
}

const FADED = 0.1
const FADE_OUT = 750
const FADE_IN = 500

/** Shows the placeholder until the first cards come, and fades from one list of cards to the next. */
export function NFCListLoadingWrapper({ cards, placeholder, children }: NFCListLoadingWrapperProps) {
  const [shown, setShown] = useState(cards.length > 0 ? { content: children } : null)
  const latest = useRef(cards)
  const opacity = useSharedValue(1)
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }))

  // biome-ignore lint/correctness/useExhaustiveDependencies: the children follow from the cards
  useLayoutEffect(() => {
    const previous = latest.current
    if (compareStructural(previous, cards)) return
    latest.current = cards
    cancelAnimation(opacity)
    if (previous.length === 0) {
      opacity.value = 1
      setShown({ content: children })
      return
    }
    const swap = () => {
      // Newer cards may have come while the call was on its way from the UI thread.
      if (latest.current !== cards) return
      setShown({ content: children })
      opacity.value = withTiming(1, { duration: FADE_IN })
    }
    opacity.value = withTiming(FADED, { duration: FADE_OUT }, isFinished => {
      if (isFinished) scheduleOnRN(swap)
    })
  }, [cards])

  return <Animated.View style={fade}>{shown ? shown.content : placeholder()}</Animated.View>
}
