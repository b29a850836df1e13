/*
 * A pill-shaped button that floats over other content and leads to a map. The general one leaves
 * place and action to its caller, while the theme decides on icon, colours and letter case; the
 * one for search results fixes both and opens the map as a modal.
 */
import { Touchable } from 'common/components/touchables'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeComponents, useThemeSpaceSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ViewStyle } from 'react-native'

/**
 * Exported because the list of results keeps this much room free at its end, so that the last card
 * can be scrolled clear of the button.
 */
export const FLOATING_MAP_BUTTON_HEIGHT = 44

interface FloatingMapButtonProps {
  onPress: () => void
  /** Offsets from the edges; without one at the sides the button stands in the middle. */
  place: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
}

export function FloatingMapButton({ onPress, place }: FloatingMapButtonProps) {
  // Comes from the theme, so that editions can differ without a change here.
  const look = useThemeComponents().exploreSearchToggleMapButton
  // Made once and placed on one side of the text only, depending on iconOnLeft.
  const icon = <KavuIcon name={look.icon} iconSize="small" color={look.iconColor} />
  return (
    <Pill
      accessibilityRole="button"
      look={{ backgroundColor: look.backgroundColor }}
      onPress={onPress}
      style={place}
    >
      {look.iconOnLeft && icon}
      <Body.semi color={look.textColor} style={{ textTransform: look.textTransform }}>
        {t('Explore - Search results map button - button text', 'Map')}
      </Body.semi>
      {!look.iconOnLeft && icon}
    </Pill>
  )
}

/**
 * Out of the flow of the layout, so it takes no room from what lies beneath. The fixed styles come
 * first, then those from the theme, and last the background that is known only at render; it goes
 * through applyTheme because it is given as a theme value and not as a plain style.
 */
const Pill = styled(Touchable)<{ look: Parameters<typeof applyTheme>[0] }>(
  {
    position: 'absolute',
    alignSelf: 'center',
    height: FLOATING_MAP_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  applyTheme({ borderRadius: 'xLrg', shadow: 'std', paddingHorizontal: 'std' }),
  ({ look }) => applyTheme(look),
)

/** Shows the same results on the map. */
export const ExploreSearchResultsMapToggleButton = () => (
  <FloatingMapButton
    place={{ bottom: useThemeSpaceSize('small') }}
    onPress={() => navigateToExploreScreen('ExploreSearchResultsMap', { modal: true })}
  />
)
