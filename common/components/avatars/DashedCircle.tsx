import { CenteredContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'

/** The place of somebody who is yet to be added. */
export const DashedCircle = styled(CenteredContainer)<{ size: number; borderColor?: ThemeColor }>(
  ({ size }) => ({ width: size, height: size, borderStyle: 'dashed' }),
  ({ borderColor = 'primary' }) => applyTheme({ borderColor, borderRadius: 'xLrg', borderWidth: 'semi' }),
)
