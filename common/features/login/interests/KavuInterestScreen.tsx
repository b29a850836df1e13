/*
 * Shows the profile's interests as groups of chips and writes each press back to the interests
 * store. The screen supplies the frame, the loader and the failure notice, while an inner observer
 * reads the store and maps its sections to the shape that the onboarding group expects.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block, ContentScroller } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackSelfDeclarationScreenView } from 'common/features/analytics/profileTracking'
import { InterestsLoader } from 'common/features/profile/interests/InterestsLoader'
import { InterestsLoadFailure } from 'common/features/profile/interests/InterestsLoadFailure'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { OnboardingInterestGroup } from './OnboardingInterestGroup'

/** The profile's interests, in the look that the guest knows from the onboarding. */
export function KavuInterestScreen() {
  // Reports the view once per mount, not at each render.
  useEffectOnce(trackSelfDeclarationScreenView)
  return (
    <BasicScreen
      title={t('Profile - Interests - Title', 'Customize your interests')}
      RightComponent={InterestsLoader}
    >
      <DelayedRenderWrapper timeout={150} hideLoader>
        <ContentScroller>
          <InterestsLoadFailure />
          <Groups />
        </ContentScroller>
      </DelayedRenderWrapper>
    </BasicScreen>
  )
}

/**
 * An observer of its own, so a toggled interest renders the groups again without the screen around
 * them.
 */
const Groups = observer(function Groups() {
  const { interestsStore } = useProfileContext()
  // The group wants an array, so the selected ids are spread for it, while has() answers whether a
  // section starts open. A section with ids a and b starts open when b is selected, and closed
  // when neither is.
  const { sectionData, selectedIds } = interestsStore
  return (
    <Block marginTop="std">
      {sectionData.map(({ key, name, data }) => (
        <OnboardingInterestGroup
          key={key}
          interestGroup={{
            category: { title: name },
            items: data.map(({ id, name }) => ({ id, title: name })),
          }}
          startExpanded={data.some(({ id }) => selectedIds.has(id))}
          selectedIds={[...selectedIds]}
          onPress={id => interestsStore.toggleInterest({ id })}
        />
      ))}
    </Block>
  )
})
