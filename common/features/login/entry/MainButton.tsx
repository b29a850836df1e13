import { CTAButton } from 'common/components/buttons/CTAButton'
import { useThemeTouchableSize } from 'common/theme/useTheme'
import type { ComponentProps } from 'react'

/** The one way on from a step of the sign-in or the onboarding. */
export const MainButton = (props: ComponentProps<typeof CTAButton>) => (
  <CTAButton height={useThemeTouchableSize('std')} {...props} />
)
