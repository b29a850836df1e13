import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { View } from 'react-native'

/** A short stroke, as on the way signs of the region. */
export const TalveroContentDivider = styled(View)<{ color: ThemeColor }>(
  { height: 2, width: 48 },
  applyTheme({ marginHorizontal: 'small' }),
  ({ color }) => applyTheme({ backgroundColor: color }),
)
