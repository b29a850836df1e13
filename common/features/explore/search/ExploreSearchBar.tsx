/*
 * Draws the floating search bar and connects it to the search, result and message stores. The same
 * bar serves the message list: while that is open, the bar shows its label in place of the search
 * text, and pressing the bar closes the messages before typing starts. Typed text and submitted
 * terms go through exploreStore, whereas focus is set directly on the search store.
 */
import { useNavigation } from '@react-navigation/native'
import { FloatingSearchBar } from 'common/components/Search/FloatingSearchBar'
import { SearchBarClearButton } from 'common/components/Search/searchBarParts'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useCleanupEffect, useEffectOnce, useTimeout } from 'common/core/hooks/effects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { keyboardDelay } from 'common/platform/keyboardDelay'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useSharedValue } from 'react-native-reanimated'
import { getMessageCenterLabel, MessageCenterToggle } from '../messages/MessageCenterToggle'

const FOCUS_DELAY = keyboardDelay(500)

export const ExploreSearchBar = observer(function ExploreSearchBar() {
  const {
    exploreStore,
    exploreSearchStore: searchStore,
    exploreContentStore,
    notificationsStore,
  } = useExploreContext()
  const { searchText, searchFocused, searchLoading } = searchStore
  const shadowOpacity = useSharedValue(1)
  // The search store outlives this component, so text and focus of an earlier visit would
  // otherwise still be there.
  useEffectOnce(() => {
    searchStore.clearSearchText()
    // The phone's own way back leaves it as it was.
    searchStore.setSearchFocused(false)
  })
  const { isFocused } = useNavigation()
  // By the time the delay ends, the guest may have moved on or opened the messages. Both are
  // therefore asked then, not when the timer is set.
  useTimeout(() => {
    if (isFocused() && !notificationsStore.showNotificationList) searchStore.setSearchFocused(true)
  }, FOCUS_DELAY)

  const showsMessages = notificationsStore.showNotificationList
  // Asks the store again instead of using showsMessages, since the cleanup may call it long after
  // the render that made it.
  const closeMessages = () => {
    // Closing counts as having seen them.
    if (notificationsStore.showNotificationList) notificationsStore.setShowNotificationList(false)
  }
  useCleanupEffect(closeMessages)
  const startTyping = () => {
    closeMessages()
    searchStore.setSearchFocused(true)
  }

  const goBack = () => {
    searchStore.setSearchFocused(false)
    exploreStore.clearSearchResults()
    navigateBack()
  }
  const submit = () => {
    // Blank text starts no search but still ends the focus; " lake " is submitted as "lake".
    const term = searchText.trim()
    if (term) exploreStore.submitSearch(term)
    searchStore.setSearchFocused(false)
  }

  // The input is handed to the store on Android only, where ExploreSearchScreen needs it to blur
  // the field when its list is dragged.
  return (
    <FloatingSearchBar
      searchText={showsMessages ? getMessageCenterLabel() : searchText}
      placeholderText={t('Explore landing - Search bar placeholder text', 'Search here...')}
      focused={searchFocused}
      loading={searchLoading || exploreContentStore.loading}
      canGoBack
      RightComponent={SearchBarButtons}
      onPress={startTyping}
      onSearchTextChange={text => exploreStore.setSearchText(text)}
      onBack={goBack}
      onSubmit={submit}
      setInputRef={isAndroid ? searchStore.setTextInputRef : undefined}
      backgroundOpacity={0}
      shadowOpacity={shadowOpacity}
    />
  )
})

/**
 * An observer of its own, because it is passed as a component and reads the stores itself. Defined
 * outside the bar, it keeps its identity between renders and is not mounted anew.
 */
const SearchBarButtons = observer(function SearchBarButtons() {
  const { exploreSearchStore: searchStore, notificationsStore } = useExploreContext()
  // Decides what the clear button does: with the messages open it closes them and leaves the text
  // alone, otherwise it empties the field. It is hidden only when neither applies.
  const showsMessages = notificationsStore.showNotificationList
  return (
    <>
      <SearchBarClearButton
        hidden={!showsMessages && searchStore.searchText === ''}
        onPress={
          showsMessages
            ? () => notificationsStore.setShowNotificationList(false)
            : searchStore.clearSearchText
        }
      />
      <MessageCenterToggle />
    </>
  )
})
