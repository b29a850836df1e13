import { applyTheme } from 'common/theme/applyTheme'
import { borderButtonHeaderHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { View } from 'react-native'

const SEARCH_BAR_MARGIN = 12

/** Keeps the place of a search bar, which the caller draws over it. */
export const SearchBarHeaderWrapper = styled(View)<{ backgroundColor?: ThemeColor }>(
  { height: borderButtonHeaderHeight + statusBarHeight + SEARCH_BAR_MARGIN, zIndex: 10 },
  ({ backgroundColor = 'white' }) => applyTheme({ backgroundColor }),
)
