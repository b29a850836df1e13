/*
 * Lists the guest's tokens with pull to refresh, a footer for promo codes and two overlays that
 * cover the screen during a redemption or an activation. The tokens, the flags and the actions
 * come from the token store; the components observe it and pass its bound arrow functions on as
 * callbacks. Visiting the screen starts a load, from the loader in the header.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { ItemSeparator } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { PullToRefresh } from 'common/components/PullToRefresh'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { AddTokenFooter } from './AddTokenFooter'
import { TokensScreenListItem } from './TokensScreenListItem'

export const TokensScreen = observer(function TokensScreen() {
  // The tokens are null before the first load, which FlatList treats as an empty list.
  const { tokenStore } = useProfileContext()
  return (
    <BasicScreen title={t('Profile - Tokens - Title', 'Tokens')} RightComponent={TokensLoader}>
      <FlatList
        data={tokenStore.tokens}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TokensScreenListItem token={item} onActivateToken={tokenStore.onPressActivateToken} />
        )}
        ItemSeparatorComponent={ItemSeparator}
        refreshControl={
          <PullToRefresh refreshing={tokenStore.isRefreshing} onRefresh={tokenStore.refreshTokens} />
        }
      />
      <AddTokenFooter redeemPromoCode={tokenStore.redeemPromoCode} />
      <FullScreenLoadingOverlay
        isVisible={tokenStore.isRedeeming}
        message={t('Profile - Tokens - Verifying promo code', 'Verifying...')}
      />
      <FullScreenLoadingOverlay
        isVisible={tokenStore.isActivating}
        message={t('Profile - Tokens - Activating token', 'Activating...')}
      />
    </BasicScreen>
  )
})

const TokensLoader = observer(function TokensLoader() {
  const { tokenStore } = useProfileContext()
  // With true, the load takes at least a second. While tokens is still null it shows in the
  // pull-to-refresh spinner, afterwards in this indicator.
  useLoadOnVisit(() => tokenStore.loadTokens(true))
  return <HeaderActivityIndicator animating={tokenStore.isLoading} />
})
