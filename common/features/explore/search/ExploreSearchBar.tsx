import { useNavigation } from '@react-navigation/native'
import { FloatingSearchBar } from 'common/components/Search/FloatingSearchBar'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce, useTimeout } from 'common/core/hooks/effects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useSharedValue } from 'react-native-reanimated'

/** The screen has come in by then, and the keyboard does not disturb it. */
const FOCUS_DELAY = 500

export const ExploreSearchBar = observer(function ExploreSearchBar() {
  const { exploreStore, exploreSearchStore: searchStore, exploreContentStore } = useExploreContext()
  const { searchText, searchFocused, searchLoading } = searchStore
  const shadowOpacity = useSharedValue(1)
  useEffectOnce(searchStore.clearSearchText)
  const { isFocused } = useNavigation()
  useTimeout(() => {
    if (isFocused()) searchStore.setSearchFocused(true)
  }, FOCUS_DELAY)

  const goBack = () => {
    searchStore.setSearchFocused(false)
    exploreStore.clearSearchResults()
    navigateBack()
  }
  const submit = () => {
    const term = searchText.trim()
    if (term) exploreStore.submitSearch(term)
    searchStore.setSearchFocused(false)
  }

  return (
    <FloatingSearchBar
      searchText={searchText}
      placeholderText={t('Explore landing - Search bar placeholder text', 'Search here...')}
      focused={searchFocused}
      loading={searchLoading || exploreContentStore.loading}
      canGoBack
      canClear={searchText !== ''}
      onPress={() => searchStore.setSearchFocused(true)}
      onSearchTextChange={text => exploreStore.setSearchText(text)}
      onClear={searchStore.clearSearchText}
      onBack={goBack}
      onSubmit={submit}
      setInputRef={isAndroid ? searchStore.setTextInputRef : undefined}
      backgroundOpacity={0}
      shadowOpacity={shadowOpacity}
    />
  )
})
