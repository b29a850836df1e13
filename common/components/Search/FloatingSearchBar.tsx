/*
 * Pins a search bar to the top of the screen, over a list, with a ground behind it whose opacity
 * the caller controls. The ground is a view with a shadow, or on Android a stretched picture.
 * Lists use the exported height to keep their first item clear of the bar.
 */
import { FILTER_BAR_BUTTON_HEIGHT } from 'common/components/StandardContentScreen/FilterBarButton'
import { applyTheme } from 'common/theme/applyTheme'
import { isAndroid, screenWidth, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { useIsDarkTheme } from 'common/theme/useTheme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { SearchBar } from './SearchBar'
import { SEARCH_BAR_HEIGHT } from './searchBarParts'

const MARGIN = 12

/** What a list keeps free at its top for the bar. */
export const FLOATING_SEARCH_BAR_HEIGHT = statusBarHeight + SEARCH_BAR_HEIGHT + 8 + MARGIN

interface FloatingSearchBarProps extends ComponentProps<typeof SearchBar> {
  /**
   * Takes a shared value itself, not its current number: Reanimated follows it inside the style,
   * so the ground can fade with the scroll without a render.
   */
  backgroundOpacity: number | SharedValue<number>
  /** Draws the ground behind a filter bar below the search bar as well. */
  backgroundShadowOnFilterBar?: boolean
}

export function FloatingSearchBar({
  backgroundOpacity,
  backgroundShadowOnFilterBar = false,
  ...searchBar
}: FloatingSearchBarProps) {
  // Both grounds accept the same props. The choice hangs on the platform, so it does not change
  // between renders and never remounts the ground.
  const Ground = isAndroid ? PictureGround : ShadowGround
  return (
    <Place>
      <Ground style={{ opacity: backgroundOpacity }} behindFilterBar={backgroundShadowOnFilterBar} />
      <SearchBar {...searchBar} />
    </Place>
  )
}

const Place = styled(View)(
  { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: statusBarHeight + MARGIN },
  applyTheme({ paddingHorizontal: 'xSmall', paddingBottom: 'xSmall', backgroundColor: 'appBackgroundColor' }),
)

/**
 * Lies absolutely, so it adds nothing to the height of its parent and may reach below it to cover
 * a filter bar.
 */
const ShadowGround = styled(Animated.View)<{ behindFilterBar: boolean }>(
  { position: 'absolute', top: 0, left: 0, right: 0 },
  applyTheme({ backgroundColor: 'white', shadow: 'std' }),
  ({ behindFilterBar }) => ({
    height: FLOATING_SEARCH_BAR_HEIGHT + (behindFilterBar ? FILTER_BAR_BUTTON_HEIGHT + 8 : 0),
  }),
)

interface PictureGroundProps extends Pick<ComponentProps<typeof Animated.Image>, 'style'> {
  behindFilterBar: boolean
}

function PictureGround({ behindFilterBar, style }: PictureGroundProps) {
  const isDarkTheme = useIsDarkTheme()
  // The picture keeps its height of 80 and moves down instead of growing, so that it lies further
  // down when there is a filter bar.
  const top = behindFilterBar ? FILTER_BAR_BUTTON_HEIGHT + MARGIN : 0
  return (
    <Animated.Image
      source={
        isDarkTheme
          ? require('./assets/dark-android-search-bar-header-background.png')
          : require('./assets/android-search-bar-header-background.png')
      }
      resizeMode="stretch"
      style={[{ position: 'absolute', top, left: 0, width: screenWidth, height: 80 }, style]}
    />
  )
}
