/*
 * Loads the onboarding options, sorts them by priority and shows them as a list in which one item
 * at a time can be open. Beside that query it looks up the link that may have led to the install;
 * if there is one, the onboarding ends and the link is opened. The content area waits for both: it
 * shows an indicator until the lookup is over and the query has data or has stopped loading.
 * Without data a retry notice stands where the options would be. The login link lies outside this
 * switch, so it can be used while loading and after a failure.
 */
import { useGetOnboardingLandingDefinitionsQuery } from 'common/backend/operationHooks.generated'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { BackgroundContainer, Block, ContentScroller } from 'common/components/layout'
import { useLoader } from 'common/core/hooks/async'
import { getFirstReferringParamsBranchDeeplink } from 'common/core/navigation/deepLinkService'
import { onLinkFollowed } from 'common/core/navigation/uncoverScreens'
import { animateLinear } from 'common/theme/animateLinear'
import { iPhoneXBottomOffset, isIOS, isLongScreen } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useEffect, useState } from 'react'
import { LoginLink } from '../entry/LoginLink'
import { Panorama } from '../entry/Panorama'
import { OnboardingItemButton, type OnboardingOption } from './OnboardingItemButton'
import { OnboardingLoadFailure } from './OnboardingLoadFailure'
import { ONBOARDING_CONTENT_PADDING } from './onboardingConstants'
import { finishOnboarding, finishOnboardingWithLink, openLoginStep } from './onboardingExits'

/** The first thing a new guest sees, unless a link has brought them to the app. */
export function AppOnboardingLanding() {
  // Because status changes are notified, loading turns true again during a retry, so the failure
  // notice gives way to the indicator.
  const { data, loading, refetch } = useGetOnboardingLandingDefinitionsQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  // Holds the options back while it runs, so that a guest who is about to be sent to a link does
  // not start choosing.
  const { loading: isChecking } = useLoader(async () => {
    const installLink = await getFirstReferringParamsBranchDeeplink()
    if (installLink) await finishOnboardingWithLink(installLink)
  })
  // Whoever follows a link knows what they want. This screen lies under the other steps as long as they last.
  useEffect(() => onLinkFollowed(finishOnboarding), [])
  // Copied first, since sort works in place and the query result is not ours to change. Lower
  // numbers come first: priorities 3, 1, 2 are shown as 1, 2, 3.
  const options = [...(data?.onboardingLandingDefinitions ?? [])].sort((a, b) => a.priority - b.priority)

  // A reload with data at hand keeps the options on screen. An empty list from the backend counts
  // as loaded: it shows no options, but no failure notice either.
  return (
    <BackgroundContainer>
      <ContentScroller
        contentContainerStyle={{
          flexGrow: 1,
          paddingTop: ONBOARDING_CONTENT_PADDING,
          paddingBottom: iPhoneXBottomOffset,
        }}
      >
        <Block marginBottom={isLongScreen ? 'lrg' : 'std'}>
          <Title.std role="heading">
            {t('Onboarding - landing screen - header text', 'Choose an option')}
          </Title.std>
        </Block>
        <Block style={{ flexGrow: 1 }}>
          {isChecking || (loading && !data) ? (
            <FullScreenLoadingIndicator />
          ) : (
            <DelayedRenderWrapper hideLoader>
              {data?.onboardingLandingDefinitions ? (
                <Options options={options} />
              ) : (
                <OnboardingLoadFailure refetch={refetch} />
              )}
              <Panorama />
            </DelayedRenderWrapper>
          )}
        </Block>
        <LoginLink
          marginBottom="semi"
          question={t('App onboarding - already have account - info text', 'Do you already have an account?')}
          text={t('App onboarding - already have account - text', 'Login now')}
          onPress={openLoginStep}
        />
      </ContentScroller>
    </BackgroundContainer>
  )
}

/**
 * Titles serve as keys, so they have to differ from one another.
 */
function Options({ options }: { options: OnboardingOption[] }) {
  const [openIndex, setOpenIndex] = useState<number>()
  const toggle = (index: number) => {
    if (isIOS) animateLinear(250)
    // One index for the whole list means that opening an item closes the other. With 1 open, a
    // press on 2 stores 2, and a second press on 2 stores undefined, which closes them all.
    setOpenIndex(index === openIndex ? undefined : index)
  }
  return options.map((option, index) => (
    <OnboardingItemButton
      key={option.title}
      {...option}
      isExpanded={index === openIndex}
      onPress={() => toggle(index)}
    />
  ))
}
