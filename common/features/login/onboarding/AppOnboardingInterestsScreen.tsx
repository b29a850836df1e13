/*
 * Lets a guest pick interests from groups fetched from the backend, and then continues to the
 * highlights or the login step. The picks live in the onboarding store: a press toggles an id
 * there, and the observer renders the chips and the button count anew. The area for the groups
 * shows placeholders, the groups or a failure notice, depending on the query.
 */
import { useGetOnboardingInterestDefinitionsQuery } from 'common/backend/operationHooks.generated'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block, ContentContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigate } from 'common/core/navigation/NavigationService'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import {
  OnboardingInterestGroup,
  OnboardingInterestGroupLoadingContainer,
} from '../interests/OnboardingInterestGroup'
import { OnboardingLoadFailure } from './OnboardingLoadFailure'
import { OnboardingStep } from './OnboardingStep'
import { ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS } from './onboardingConstants'
import { openLoginStep } from './onboardingExits'

export const AppOnboardingInterestsScreen = observer(function AppOnboardingInterestsScreen() {
  const { onboardingStore } = useGlobalContext()
  // Skips the cache when the step opens. Loading also turns true during a refetch, so a retry
  // without data brings the placeholders back in place of the failure notice.
  const { data, loading, refetch } = useGetOnboardingInterestDefinitionsQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  // One copy per render serves the count, the choice of the next step and the chips, so they agree
  // with each other. Reading the picks here is also what makes the observer follow them.
  const selectedIds = [...onboardingStore.selectedInterestIds]

  // With 3 picks the button reads CONTINUE (3/15) and opens the highlights, whose query is built
  // from the picks; with none it goes straight to the login step. An empty list of definitions
  // counts as an answer and shows neither groups nor the failure notice, while missing definitions
  // show the notice.
  return (
    <OnboardingStep
      buttonText={t(
        'Onboarding selected items button - max of items button - button text',
        'CONTINUE ({{numberSelected}}/{{maxNumSelectable}})',
        { numberSelected: selectedIds.length, maxNumSelectable: ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS },
      )}
      onContinue={() => (selectedIds.length > 0 ? navigate('AppOnboardingHighlights') : openLoginStep())}
    >
      <ContentContainer>
        <AppOnboardingInterestHeaderText />
        <Block marginVertical="semi">
          <AppOnboardingInterestSubText />
        </Block>
        <DelayedRenderWrapper animationDuration={300} hideLoader>
          {loading && !data
            ? [1, 2, 3].map(key => <OnboardingInterestGroupLoadingContainer key={key} />)
            : data?.onboardingInterestDefinitions?.map((group, index) => (
                <OnboardingInterestGroup
                  // biome-ignore lint/suspicious/noArrayIndexKey: groups have no id, and two may share a title
                  key={`${group.category.title}-${index}`}
                  interestGroup={group}
                  startExpanded={group.items.some(({ id }) => selectedIds.includes(id))}
                  selectedIds={selectedIds}
                  onPress={id => onboardingStore.toggleSelectedInterestId(id)}
                />
              ))}
          {!loading && !data?.onboardingInterestDefinitions && <OnboardingLoadFailure refetch={refetch} />}
        </DelayedRenderWrapper>
      </ContentContainer>
    </OnboardingStep>
  )
})

const AppOnboardingInterestHeaderText = () => (
  <Title.std role="heading">
    {t('Onboarding interest groups - title text', 'Choose a few things you like, or you could like')}
  </Title.std>
)

/**
 * The maximum is written out in this text, so it has to change together with
 * ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS.
 */
const AppOnboardingInterestSubText = () => (
  <Body.semi>
    {t(
      'Onboarding interest groups - subtitle text',
      'You can always chance your interest in your profile. We personalize your app, based on these interests. You can pick maximum 15 items',
    )}
  </Body.semi>
)
