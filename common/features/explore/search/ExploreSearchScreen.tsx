/*
 * Lays out the search page, with the bar on top of either the message list or the suggestions and
 * recent searches. Suggestions of two kinds are merged into one list, and the presence of an id
 * later tells them apart: a row with an id opens a record, while one without is submitted as a
 * search term. Recent searches are submitted as they stand.
 */
import { readableTitle } from 'common/base/texts'
import { BackgroundContainer } from 'common/components/layout'
import { SearchScreen, type SearchSuggestion } from 'common/components/Search/SearchScreen'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { isAndroid } from 'common/theme/screenMetrics'
import { observer } from 'mobx-react-lite'
import { MessageCenter } from '../messages/MessageCenter'
import { ExploreSearchBar } from './ExploreSearchBar'

export const ExploreSearchScreen = observer(function ExploreSearchScreen() {
  const { exploreStore, exploreSearchStore: searchStore, notificationsStore } = useExploreContext()
  const openSuggestion = useOpenSuggestion()
  const suggestions = useSuggestions()
  return (
    <BackgroundContainer>
      {notificationsStore.showNotificationList ? (
        <MessageCenter />
      ) : (
        <SearchScreen
          opacity={1}
          pointerEvents="auto"
          searchSuggestions={suggestions}
          onSuggestionPress={openSuggestion}
          recentSearches={searchStore.recentSearches}
          onItemPress={text => exploreStore.submitSearch(text)}
          // Elsewhere the list closes the keyboard by itself.
          onScrollBeginDrag={isAndroid ? () => searchStore.textInputRef?.blur() : undefined}
        />
      )}
      <ExploreSearchBar />
    </BackgroundContainer>
  )
})

/** First the terms that editors know, then records. */
function useSuggestions(): SearchSuggestion[] {
  const { exploreSearchStore, exploreContentStore } = useExploreContext()
  const { categories, defaultCategory } = useGlobalContext().exploreConfig
  // Term rows carry no id, and useOpenSuggestion relies on that. A record whose category is not
  // configured gets the icon of the default one, and its distance stays undefined while none is
  // known.
  return [
    ...exploreSearchStore.searchTermSuggestions.map(title => ({ title, icon: 'search' as const })),
    ...exploreSearchStore.searchSuggestions.map(({ id, title, primaryCategory }) => ({
      id,
      title,
      icon: (categories[primaryCategory.id] ?? defaultCategory).icon,
      distance: exploreContentStore.contentDistance?.get(id),
    })),
  ]
}

function useOpenSuggestion() {
  const { exploreStore, exploreSearchStore, exploreContentStore } = useExploreContext()
  return (title: string, id?: string) => {
    // Info pages have their own screen. Their title is not put into the field; resetting the field
    // is left to the delayed call, hence the early return.
    if (id && exploreContentStore.infoContent.has(id)) {
      navigateToExploreScreen('ExploreInfo', { id })
      exploreStore.clearSearchFocusAndTextAfterDelay()
      return
    }
    const text = readableTitle(title)
    if (id) {
      navigateToExploreScreen('ExplorePOIDetail', { id })
      // In the search store, false means that setting the text starts no suggestions, which would
      // be pointless for a record that is already open.
      exploreStore.setSearchText(text, false)
    } else {
      exploreStore.submitSearch(text)
    }
    // Reached both after opening a record and after submitting a term, but not for info pages.
    exploreSearchStore.setSearchFocused(false)
  }
}
