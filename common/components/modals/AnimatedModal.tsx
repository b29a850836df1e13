import { DOUBLE_TAP } from 'common/base/doubleTap'
import { AboveKeyboard } from 'common/components/AboveKeyboard'
import { useHasBeenTrue } from 'common/core/hooks/state'
import { onLinkFollowed } from 'common/core/navigation/uncoverScreens'
import { onBrowserBack } from 'common/platform/browserBack'
import { screenHeight } from 'common/theme/screenMetrics'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { PresenterContext, useModalTurn } from './modalTurns'

export interface AnimatedModalProps {
  isVisible: boolean
  children?: ReactNode
  /** Called when the content has come in or gone. */
  onModalShow?: () => void
  onModalHide?: () => void
  /** The phone's back button, Escape or the browser's back button; without it the modal stays open. */
  onRequestClose?: () => void
  /** A link or a message that opens another screen closes the modal, unless it must not end by itself. */
  staysOnTop?: boolean
}

interface FrameProps extends AnimatedModalProps {
  /** "slide" comes from the bottom edge and goes there, "rise" fades in while moving up a little. */
  animation: 'slide' | 'fade' | 'rise'
  justifyContent: ViewStyle['justifyContent']
  backdropColor?: string
  backdropOpacity: number
  onBackdropPress?: () => void
  avoidsKeyboard?: boolean
  /** What it asks or shows, if another may take its place while the modal stands. */
  subject?: object
}

const DURATION = 300
const RISE = 40

/** The frame that all modals and sheets share: covers the screen, dims it and moves its content in and out. */
export function AnimatedModal(props: FrameProps) {
  // A screen has many, and most are never opened.
  return useHasBeenTrue(props.isVisible) ? <Frame {...props} /> : null
}

function Frame(props: FrameProps) {
  const { isVisible, children, animation, justifyContent, backdropColor = 'black', backdropOpacity } = props
  const { staysOnTop, subject } = props
  const [isMounted, setMounted] = useState(isVisible)
  if (isVisible && !isMounted) setMounted(true)
  const { isPresented, presenter, onDismiss } = useModalTurn(isMounted)
  const isWaiting = isVisible && !isPresented

  const latest = useRef(props)
  latest.current = props

  const [isRead, setRead] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: what takes another's place has not been read either
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(() => setRead(true), DOUBLE_TAP)
    return () => {
      clearTimeout(timer)
      setRead(false)
    }
  }, [isVisible, subject])

  const shown = useSharedValue(0)
  useEffect(() => {
    const finish = () => {
      if (isVisible) return latest.current.onModalShow?.()
      setMounted(false)
      latest.current.onModalHide?.()
    }
    if (!isMounted || isWaiting) return
    shown.value = withTiming(isVisible ? 1 : 0, { duration: DURATION }, isFinished => {
      if (isFinished) scheduleOnRN(finish)
    })
  }, [isVisible, isMounted, isWaiting, shown])

  useEffect(() => {
    if (!isVisible) return
    return onBrowserBack(() => {
      latest.current.onRequestClose?.()
      return true
    })
  }, [isVisible])

  useEffect(() => {
    if (!isVisible || staysOnTop) return
    return onLinkFollowed(() => {
      const { onRequestClose, onBackdropPress } = latest.current
      const close = onRequestClose ?? onBackdropPress
      close?.()
    })
  }, [isVisible, staysOnTop])

  const backdropStyle = useAnimatedStyle(() => ({ opacity: shown.value * backdropOpacity }))
  const contentStyle = useAnimatedStyle(() => {
    const distance = animation === 'slide' ? screenHeight : animation === 'rise' ? RISE : 0
    return {
      opacity: animation === 'slide' ? 1 : shown.value,
      transform: [{ translateY: (1 - shown.value) * distance }],
    }
  })

  return (
    <Modal
      visible={isPresented}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => isVisible && props.onRequestClose?.()}
      onDismiss={onDismiss}
    >
      <GestureHandlerRootView style={styles.fill}>
        {/* A browser gives the focus to the first that takes it. Were that a button, a second Enter would press it. */}
        <View style={styles.start} tabIndex={-1} />
        {(isVisible || animation === 'rise') && (
          <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}>
            <View
              style={styles.fill}
              onStartShouldSetResponder={() => true}
              onResponderRelease={props.onBackdropPress}
            />
          </Animated.View>
        )}
        <AboveKeyboard pointerEvents="box-none" enabled={Boolean(props.avoidsKeyboard)}>
          <Animated.View style={[styles.fill, { justifyContent }, contentStyle]} pointerEvents="box-none">
            <PresenterContext value={presenter}>{children}</PresenterContext>
          </Animated.View>
        </AboveKeyboard>
        {/* The second tap of the one that opens or closes the modal is not meant for what it meets there. */}
        {!isRead && <View style={styles.cover} />}
      </GestureHandlerRootView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  start: { outlineStyle: 'solid', outlineWidth: 0 },
  // Nobody sees its colour, but without one Android's gestures go through it.
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
})
