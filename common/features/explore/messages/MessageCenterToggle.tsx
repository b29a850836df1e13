/*
 * Shows an envelope button whose colour, marker and label follow notificationsStore. A press flips
 * the message list in that store and sets the search focus in exploreSearchStore to the opposite,
 * so the two do not claim the screen together.
 */
import { SearchBarButton } from 'common/components/Search/searchBarParts'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

/**
 * A function rather than a constant, so the text is looked up when it is needed and not while the
 * module loads, when translations may not be ready.
 */
export const getMessageCenterLabel = () => t('Message center search bar label', 'Message center')

/** Opens and closes the guest's messages from the search bar, and tells when there are new ones. */
export const MessageCenterToggle = observer(function MessageCenterToggle() {
  const { notificationsStore, exploreSearchStore } = useExploreContext()
  const isOpen = notificationsStore.showNotificationList
  // Either flag is enough for the marker and the longer label.
  const hasNews = notificationsStore.hasUnseenNotifications || notificationsStore.hasNewNotifications
  const toggle = () => {
    // Takes the state before the press: closing the list (isOpen is true) focuses the search,
    // opening it removes the focus. Both calls use the value from the last render, so the second
    // is not affected by the first.
    exploreSearchStore.setSearchFocused(isOpen)
    notificationsStore.setShowNotificationList(!isOpen)
  }
  return (
    <SearchBarButton
      aria-label={
        hasNews
          ? t('Message center - Toggle with news - label', 'Message center, new messages')
          : getMessageCenterLabel()
      }
      aria-expanded={isOpen}
      onPress={toggle}
    >
      <View>
        <KavuIcon name="envelope" iconSize="small" color={isOpen ? 'actionTextColor' : 'gray4'} />
        {hasNews && <Marker />}
      </View>
    </SearchBarButton>
  )
})

/**
 * Positioned absolutely, so it overhangs the upper right corner of the envelope without shifting
 * it when news arrives.
 */
const Marker = styled(View)(
  { position: 'absolute', top: -3, right: -5, width: 13, height: 13 },
  applyTheme({
    backgroundColor: 'accentColorDark',
    borderRadius: 'xLrg',
    borderWidth: 'lrg',
    borderColor: 'white',
  }),
)
