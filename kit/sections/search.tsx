/*
 * Shows a search screen together with a floating search bar, both driven by one search text.
 * Typing, pressing a suggestion or a recent search, and clearing all write that state, and the
 * suggestions are filtered from it at each render. Submitting looks nothing up: it ends the focus
 * and shows the loading state for one second.
 */
import { FloatingSearchBar } from 'common/components/Search/FloatingSearchBar'
import { SearchScreen, type SearchSuggestion } from 'common/components/Search/SearchScreen'
import { useBoolean } from 'common/core/hooks/state'
import i18next from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'

export const title = 'Search'
export const fillsScreen = true

const terms = {
  en: ['Hiking trails', 'Bike tours', 'Restaurants'],
  de: ['Wanderwege', 'Velotouren', 'Restaurants'],
}

export function Section() {
  const raised = useSharedValue(1)
  const [searchText, setSearchText] = useState('')
  const [focused, focus, unfocus] = useBoolean(false)
  const [loading, setLoading] = useState(false)
  // Only the exact code `de` picks German; `de-CH` or `fr` falls back to English, so the lookup in
  // `terms` cannot miss.
  const language = i18next.language === 'de' ? 'de' : 'en'
  // The last title holds a backslash and an n, not a line break: typing `capanna` finds it, typing
  // `capanna alta` does not.
  const suggestions: SearchSuggestion[] = [
    ...terms[language].map(title => ({ title, icon: 'search' as const })),
    { title: 'Capanna\\nalta', icon: 'table-reserve', id: 'hut', distance: 2.4 },
  ]

  return (
    <View style={{ flex: 1 }}>
      <SearchScreen
        opacity={1}
        searchSuggestions={suggestions.filter(({ title }) =>
          title.toLowerCase().includes(searchText.toLowerCase()),
        )}
        recentSearches={['Webcams', 'Lago di Talvero']}
        onSuggestionPress={setSearchText}
        onItemPress={setSearchText}
      />
      <FloatingSearchBar
        backgroundOpacity={0}
        shadowOpacity={raised}
        searchText={searchText}
        placeholderText={language === 'de' ? 'Suche ...' : undefined}
        onSearchTextChange={setSearchText}
        focused={focused}
        onPress={focus}
        canGoBack
        onBack={unfocus}
        loading={loading}
        onSubmit={() => {
          unfocus()
          setLoading(true)
          setTimeout(() => setLoading(false), 1000)
        }}
        canClear={!!searchText}
        onClear={() => setSearchText('')}
      />
    </View>
  )
}
