/*
 * Draws a translucent panel around its children, with a light gradient on top of either a blur or,
 * on Android, a nearly opaque white. Both variants share the same shape and centre the children.
 */
import { hexToRgba } from 'common/theme/hexToRgba'
import { isAndroid } from 'common/theme/screenMetrics'
import { BlurView } from 'expo-blur'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'

/**
 * The last two digits are the opacity: 33 is 51 of 255, or 20%, and 11 is about 7%.
 */
const colors = ['#ffffff33', '#ffffff11'] as const

interface GlassContainerProps extends Pick<ViewStyle, 'borderRadius' | 'width' | 'height'> {
  children?: ReactNode
}

/** A frosted panel. Android blurs too slowly for what scrolls under it, and gets a milky one. */
export function GlassContainer({ children, ...shape }: GlassContainerProps) {
  // Without the clipping, blur and gradient would stick out of the rounded corners.
  const style: ViewStyle = { ...shape, overflow: 'hidden' }
  const sheen = (
    <LinearGradient colors={colors} style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      {children}
    </LinearGradient>
  )
  return isAndroid ? (
    <View style={[style, { backgroundColor: hexToRgba('#ffffff', 0.8) }]}>{sheen}</View>
  ) : (
    <BlurView tint="light" intensity={80} style={style}>
      {sheen}
    </BlurView>
  )
}
