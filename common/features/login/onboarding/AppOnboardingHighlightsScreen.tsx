/*
 * Suggests highlights that match the picked interests, and leads on to the login step. The picks
 * go to the backend as a query, which returns ids; these are looked up in the explore content,
 * filtered, and split over two columns of cards. The count on the button comes from the highlights
 * selected in the onboarding store. While a first answer is pending an indicator shows, and
 * without content a failure notice offers to fetch again.
 */
import { useGetOnboardingPoiDefinitionsQuery } from 'common/backend/operationHooks.generated'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { Block, Column, ContentContainer, Row } from 'common/components/layout'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { isOver } from 'common/features/explore/records/eventOccurrences'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { HighLightNumOfLines, HighlightCardSize, OnboardingHighlightItem } from './OnboardingHighlightItem'
import { OnboardingLoadFailure } from './OnboardingLoadFailure'
import { OnboardingStep } from './OnboardingStep'
import { openLoginStep } from './onboardingExits'

export const AppOnboardingHighlightsScreen = observer(function AppOnboardingHighlightsScreen() {
  const { onboardingStore } = useGlobalContext()
  const { content } = useExploreContext().exploreContentStore
  // As they were when the step opened: a sign-in takes them out of the store.
  const [poiDeclarationValues] = useState(() => [...onboardingStore.selectedInterestIds])
  // Asks the network each time the step opens instead of reading the cache. With
  // notifyOnNetworkStatusChange, loading turns true again during a refetch, so the indicator
  // replaces the failure notice on a retry. The variables rest on the copied picks, so emptying
  // the store does not start another query.
  const { data, loading, refetch } = useGetOnboardingPoiDefinitionsQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    variables: { input: { poiDeclarationValues } },
  })
  // Drops ids that the explore content does not hold and those whose item is over, so the columns
  // are split by what can be shown. Without data the list is empty.
  const ids = (data?.content ?? []).filter(id => {
    const item = content.get(id)
    return item && !isOver(item)
  })
  // Rounded down, so an odd one goes to the small cards: 5 ids give 2 large and 3 small, and a
  // single id gives no large card at all.
  const half = Math.floor(ids.length / 2)

  return (
    <OnboardingStep
      buttonText={t(
        'Onboarding selected items button - button text',
        'CONTINUE ({{numberSelected}} SELECTED)',
        {
          numberSelected: onboardingStore.selectedHighlights.length,
        },
      )}
      onContinue={openLoginStep}
    >
      <ContentContainer>
        <AppOnboardingHightlightHeaderText />
        <Block marginTop="small" marginBottom="semi">
          <AppOnboardingHighlightSubText />
        </Block>
      </ContentContainer>
      {loading && !data ? (
        <Block marginTop="lrg">
          <FullScreenLoadingIndicator />
        </Block>
      ) : (
        <DelayedRenderWrapper animationDuration={300}>
          {!data?.content && <OnboardingLoadFailure refetch={refetch} />}
          <Row marginLeft="small">
            <HighlightColumn ids={ids.slice(0, half)} size="Large" />
            <HighlightColumn ids={ids.slice(half)} size="Small" />
          </Row>
        </DelayedRenderWrapper>
      )}
    </OnboardingStep>
  )
})

/**
 * Renders nothing for an empty list, so no blank column with its margin pushes the other one
 * aside. The size picks both the card height and the number of text lines, which keeps the two in
 * step.
 */
const HighlightColumn = ({ ids, size }: { ids: string[]; size: keyof typeof HighlightCardSize }) =>
  ids.length > 0 && (
    <Column marginRight="small">
      {ids.map(id => (
        <OnboardingHighlightItem
          key={id}
          id={id}
          height={HighlightCardSize[size]}
          numberOfLines={HighLightNumOfLines[size]}
        />
      ))}
    </Column>
  )

const AppOnboardingHightlightHeaderText = () => (
  <Title.std role="heading">
    {t('Onboarding highlight items - title text', "We've selected a few highlights you might like")}
  </Title.std>
)

const AppOnboardingHighlightSubText = () => (
  <Body.semi>
    {t(
      'Onboarding highlight items - subtitle text',
      "We'll add them to your favorites so you can find them later again",
    )}
  </Body.semi>
)
