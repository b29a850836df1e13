/*
 * Builds the landing screen of the explore area: a quick-access header over one scroll view with
 * live alerts, optional status blocks and the feed `explore`. Header, loading and login state come
 * from the stores and are read inside an observer, so changes to them redraw the content. What an
 * edition adds comes through optional functions of `exploreConfig`; one that is not defined draws
 * nothing.
 */
import { BackgroundContainer, Block } from 'common/components/layout'
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useExploreContext, useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { trackExploreLandingView } from 'common/features/analytics/exploreTracking'
import { LiveAlertMessage } from 'common/features/live/alerts/LiveAlertMessage'
import { useSos } from 'common/features/live/sos/useSos'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { ExploreAndroidBackHandler } from '../search/ExploreAndroidBackHandler'
import { ContentFeed } from './ContentFeed'

/**
 * Selects both the header entry and the header props below, which have to belong to the same tab.
 */
const EXPLORE_QUICK_ACCESS_TAB_ID = 'explore'
const SHORTCUTS = 6

/**
 * The back handler and the onboarding stand beside the scroll view, not among its scrolling
 * children.
 */
export const ExploreLanding = () => (
  <BackgroundContainer>
    <ExploreLandingContent />
    {isAndroid && <ExploreAndroidBackHandler />}
    {useGlobalContext().exploreConfig.renderFeatureOnboarding?.()}
  </BackgroundContainer>
)

/** The one place that chooses what the landing shows. */
const ExploreLandingContent = () => <ExploreLandingDefaultContent />

const ExploreLandingDefaultContent = observer(function ExploreLandingDefaultContent() {
  const { quickAccessHeaderStore, exploreConfig } = useGlobalContext()
  const { userStore } = useLoginContext()
  const { exploreContentStore } = useExploreContext()
  // One call supplies the header button, the floating button and the modal, which go to three
  // different places of the screen.
  const sos = useSos('std')
  // May be undefined; then, or when the entry has no title, the translated default title is used.
  const header = quickAccessHeaderStore.headers[EXPLORE_QUICK_ACCESS_TAB_ID]
  // Handed over without being called, so that the hook decides when the view is reported.
  useOnFocusTrueOnce(trackExploreLandingView)
  return (
    <QuickAccessScrollViewScreen
      {...quickAccessHeaderStore.getQuickAccessHeaderProps(EXPLORE_QUICK_ACCESS_TAB_ID)}
      title={header?.headerTitle ?? t('Explore landing - Title', 'For you')}
      numberOfPlaceholderButtons={SHORTCUTS}
      onSearchPress={() => navigateToExploreScreen('ExploreSearchScreen')}
      loading={exploreContentStore.loading}
      isLoggedIn={userStore.isLoggedIn}
      headerLeftComponent={() => sos.headerButton}
      floatingComponent={() => sos.floatingButton}
    >
      <LiveAlertMessage />
      <Block marginTop="std" />
      {exploreConfig.renderExploreGastroOrderingStatusNFC?.()}
      {exploreConfig.renderExploreShuttleRidesStatusNFC?.()}
      <ContentFeed feedId="explore" />
      {sos.modal}
    </QuickAccessScrollViewScreen>
  )
})
