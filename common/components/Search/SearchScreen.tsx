/*
 * Lists what can be searched for in two groups, suggestions first and recent searches after, as
 * rows in one scrolling overlay. The owner holds the lists, the opacity and the effect of each
 * press; nothing is stored here. An empty group loses its headline as well, so with both empty
 * just the ground and the space at the end remain.
 */
import { readableTitle } from 'common/base/texts'
import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { ScrollView, type ViewStyle } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { FLOATING_SEARCH_BAR_HEIGHT } from './FloatingSearchBar'
import { SearchListItem } from './SearchListItem'
import { searchTextToIcon } from './searchTextToIcon'

export interface SearchSuggestion {
  /** May hold the editors' mark for a line break. */
  title: string
  icon: IconGlyphName
  /** Only suggestions of content have one. */
  id?: string
  /** In kilometres. */
  distance?: number
}

interface SearchScreenProps {
  searchSuggestions: SearchSuggestion[]
  /**
   * Gets the title as it was given, not the readableTitle that the row shows, so the owner can
   * match it against its own suggestions.
   */
  onSuggestionPress: (title: string, id?: string) => void
  recentSearches: string[]
  onItemPress: (searchText: string) => void
  /**
   * A shared value lets the overlay fade without rendering React again, which is why Overlay is an
   * Animated.View.
   */
  opacity: number | SharedValue<number>
  /**
   * Fading to 0 does not let touches through on every platform; 'none' does.
   */
  pointerEvents?: ViewStyle['pointerEvents']
  onScrollBeginDrag?: () => void
}

/** What the guest may search for, below the floating search bar. */
export function SearchScreen({
  searchSuggestions,
  onSuggestionPress,
  recentSearches,
  onItemPress,
  opacity,
  pointerEvents,
  onScrollBeginDrag,
}: SearchScreenProps) {
  // Also sets the space above the second headline: 'small' when it opens the list, 'semi' when it
  // follows suggestions.
  const hasSuggestions = searchSuggestions.length > 0
  // With taps set to 'handled', a row reacts to the first tap while the keyboard is open; by
  // default that tap would just close the keyboard.
  return (
    <Overlay style={{ opacity }} pointerEvents={pointerEvents}>
      <Scroller
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={onScrollBeginDrag}
      >
        {hasSuggestions && (
          <Headline marginTop="small">{t('Search screen - Suggested headline', 'Suggested')}</Headline>
        )}
        {searchSuggestions.map(({ title, icon, id, distance }, position) => (
          <SearchListItem
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may be alike, and rows keep nothing
            key={`suggested-${position}`}
            icon={icon}
            text={readableTitle(title)}
            distance={distance}
            onPress={() => onSuggestionPress(title, id)}
            last={position === searchSuggestions.length - 1}
          />
        ))}
        {recentSearches.length > 0 && (
          <Headline marginTop={hasSuggestions ? 'semi' : 'small'}>
            {t('Search screen - Recent searches headline', 'Recent Searches')}
          </Headline>
        )}
        {recentSearches.map((searchText, position) => (
          <SearchListItem
            // biome-ignore lint/suspicious/noArrayIndexKey: rows keep nothing
            key={`recent-${position}`}
            icon={searchTextToIcon(searchText)}
            text={searchText}
            onPress={() => onItemPress(searchText)}
            last={position === recentSearches.length - 1}
          />
        ))}
        <Block height={40} />
      </Scroller>
    </Overlay>
  )
}

/**
 * Covers the whole parent, the area behind the floating bar included; the padding makes the list
 * begin below the bar.
 */
const Overlay = styled(Animated.View)(
  { position: 'absolute', inset: 0, paddingTop: FLOATING_SEARCH_BAR_HEIGHT },
  applyTheme({ backgroundColor: 'appBackgroundColor' }),
)

const Scroller = styled(ScrollView)(applyTheme({ paddingRight: 'small' }))

function Headline({ marginTop, children }: { marginTop: ThemeSpace; children: string }) {
  return (
    <Block marginTop={marginTop} marginBottom="small" marginLeft="small">
      <Title.std color="primary">{children}</Title.std>
    </Block>
  )
}
