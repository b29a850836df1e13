/*
 * Chooses between two reasons for an empty list of favourites. A guest who is not logged in gets a
 * hint with a button to the login; for the others `EmptyAnswer` receives the store's question, a
 * failure text with a retry, and the invitation to add something as its children.
 */
import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { CenteredContainer } from 'common/components/layout'
import { useExploreContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

/**
 * Goes along as a parameter of the login screen; the heart button's hook opens the same screen
 * without it.
 */
const redirectAfterLogin = { url: 'explore/favorites' }

/** Stands in an empty list of favourites, and says why. */
export const NoFavorites = observer(function NoFavorites() {
  const { exploreStore } = useExploreContext()
  const { userStore } = useLoginContext()
  // Comes before the question is looked at, so a signed-out guest sees the login hint whatever
  // state the request is in.
  if (!userStore.isLoggedIn) {
    return (
      <CenteredContainer paddingHorizontal="small">
        <Text>{t('Favorite - Signed out', 'Log in to see your favorites.')}</Text>
        <LinkButton
          text={t('Favorite - Log in', 'Log in')}
          onPress={() => navigateToExploreScreen('ExploreLogin', { redirectAfterLogin })}
        />
      </CenteredContainer>
    )
  }
  return (
    <EmptyAnswer
      question={exploreStore.favoritesStore.question}
      failureText={t('Favorite - Not loaded', 'Your favorites could not be loaded.')}
      onRetry={() => exploreStore.loadFavorites()}
    >
      <CenteredContainer paddingHorizontal="small">
        <Text>
          {t(
            'Bottom Drawer - empty list message favorites',
            'Add your first favorites now - look for the "heart" icon.',
          )}
        </Text>
      </CenteredContainer>
    </EmptyAnswer>
  )
})

const Text = ({ children }: { children: string }) => (
  <Body.semi color="gray5" textAlign="center">
    {children}
  </Body.semi>
)
