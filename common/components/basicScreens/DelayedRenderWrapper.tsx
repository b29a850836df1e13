import { Spinner } from 'common/components/blocks/Spinner'
import { useTimeout } from 'common/core/hooks/effects'
import { useBoolean } from 'common/core/hooks/state'
import { animateLinear } from 'common/theme/animateLinear'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { type ReactNode, startTransition } from 'react'
import { View } from 'react-native'

interface PlaceholderProps {
  /** The placeholder is only as high as its spinner. */
  dontFlex?: boolean
  backgroundColor?: ThemeColor
}

interface DelayedRenderWrapperProps extends PlaceholderProps {
  children?: ReactNode
  timeout?: number
  animationDuration?: number
  noAnimation?: boolean
  hideLoader?: boolean
}

const Placeholder = styled(View)<PlaceholderProps>(
  { alignItems: 'center', justifyContent: 'center' },
  ({ dontFlex }) => (dontFlex ? applyTheme({ marginTop: 'small' }) : { flex: 1 }),
  ({ backgroundColor = 'appBackgroundColor' }) => applyTheme({ backgroundColor }),
)

const LoweredSpinner = styled(Spinner)(applyTheme({ marginTop: 'xLrg' }))

/** Lets a screen open with its frame at once; what is heavy to draw follows a moment later. */
export function DelayedRenderWrapper({
  children,
  timeout = 250,
  animationDuration = 150,
  noAnimation,
  hideLoader,
  ...placeholder
}: DelayedRenderWrapperProps) {
  const [isShown, show] = useBoolean(false)
  useTimeout(() => {
    if (!noAnimation) animateLinear(animationDuration)
    // Drawn in slices, between which the screen takes touches.
    startTransition(show)
  }, timeout)
  return isShown ? children : <Placeholder {...placeholder}>{!hideLoader && <LoweredSpinner />}</Placeholder>
}
