import { SnappingCarousel } from 'common/components/carousels/SnappingCarousel'
import { CenteredContainer, FloatingContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigate, navigateToUrl } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { CardPicture, cardHeightFor, StateGround } from './cardParts'
import {
  getImageTypeForStateType,
  type MembershipDeeplinkTarget,
  type MembershipDefinitionWithState,
  type MembershipStateOverlay,
  showCantActivateMoreMembershipsAlert,
} from './membershipStates'

export const MEMBERSHIP_CAROUSEL_CARD_WIDTH = screenWidth - 24 - 48
export const MEMBERSHIP_CAROUSEL_CARD_HEIGHT = cardHeightFor(MEMBERSHIP_CAROUSEL_CARD_WIDTH)

export function followMembershipTarget(target: MembershipDeeplinkTarget) {
  if (typeof target === 'object') navigate(target.routeName, target.params)
  else if (target) navigateToUrl(target)
}

interface MembershipProgramCarouselProps {
  membershipDefinitions: MembershipDefinitionWithState[]
  canActivateMemberships: boolean
}

export function MembershipProgramCarousel({
  membershipDefinitions,
  canActivateMemberships,
}: MembershipProgramCarouselProps) {
  const { onboardingStore } = useGlobalContext()
  const [selected, setSelected] = useState(0)
  const gap = useThemeSpaceSize('xSmall')

  const openCard = ({ state, deeplinkUrl }: MembershipDefinitionWithState) => {
    onboardingStore.setMembershipFeatureOnboarded()
    if (!state && !canActivateMemberships) showCantActivateMoreMembershipsAlert()
    else followMembershipTarget(deeplinkUrl)
  }

  const select = (position: number) => {
    // The carousel also reports where it starts, which is no swipe.
    if (position !== selected) onboardingStore.setMembershipFeatureOnboarded()
    setSelected(position)
  }

  return (
    <>
      <SnappingCarousel
        items={membershipDefinitions}
        itemWidth={MEMBERSHIP_CAROUSEL_CARD_WIDTH}
        itemSpacing="xSmall"
        leftSpacing={1.5 * gap}
        hideSelectedIndicator
        onSelectedChanged={select}
        renderItem={card => (
          <MembershipProgramCarouselItem
            title={card.title}
            image={
              getImageTypeForStateType(card.state) === 'ACTIVE' ? card.cardImage : card.disabledCardImage
            }
            stateOverlay={card.stateOverlay}
            onCardPress={() => openCard(card)}
          />
        )}
      />
      <Row justifyContent="center" aria-hidden>
        {membershipDefinitions.map(({ id }, position, { length }) => (
          <Dot key={id} isSelected={position === selected} fading={1 - (0.8 / length) * position} />
        ))}
      </Row>
    </>
  )
}

const Dot = styled(View)<{ isSelected: boolean; fading: number }>(
  { width: 6, height: 6, borderRadius: 3, marginHorizontal: 3 },
  ({ isSelected }) => applyTheme({ backgroundColor: isSelected ? 'accentColorDark' : 'gray6' }),
  ({ isSelected, fading }) => ({ opacity: isSelected ? 1 : fading }),
)

interface MembershipProgramCarouselItemProps {
  /** For screen readers; everybody else reads it in the picture. */
  title: string
  image: string | null
  stateOverlay: MembershipStateOverlay
  onCardPress: () => void
}

const MembershipProgramCarouselItem = observer(function MembershipProgramCarouselItem({
  title,
  image,
  stateOverlay,
  onCardPress,
}: MembershipProgramCarouselItemProps) {
  const { onboardingStore } = useGlobalContext()
  const gap = useThemeSpaceSize('xSmall')

  return (
    <Touchable
      aria-label={[title, stateOverlay.text].filter(Boolean).join(', ')}
      onPress={onCardPress}
      // The list cuts off a shadow that has no room.
      style={{ marginHorizontal: gap / 2, marginTop: 4, marginBottom: 20 }}
    >
      <CardPicture image={image} width={MEMBERSHIP_CAROUSEL_CARD_WIDTH}>
        {!!stateOverlay.text && (
          <FloatingContainer top={gap} left={gap}>
            <StateGround overlay={stateOverlay} paddingHorizontal="tiny" paddingVertical="micro">
              <Body.tiny color="white">{stateOverlay.text}</Body.tiny>
            </StateGround>
          </FloatingContainer>
        )}
        {!onboardingStore.membershipFeatureOnboarded && <MembershipCarouselItemOnboardingOverlay />}
      </CardPicture>
    </Touchable>
  )
})

const Veil = styled(Row)(
  {
    position: 'absolute',
    width: MEMBERSHIP_CAROUSEL_CARD_WIDTH,
    height: MEMBERSHIP_CAROUSEL_CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba('#000000', 0.4),
  },
  applyTheme({ borderRadius: 'lrg' }),
)

const MembershipCarouselItemOnboardingOverlay = () => (
  <Veil>
    <Hint icon="swipe-left" text={t('Membership onboarding - swipe right - text', 'Swipe left')} />
    <Hint icon="tap" text={t('Membership onboarding - tab for details - text', 'Tap for details')} />
  </Veil>
)

const Hint = ({ icon, text }: { icon: IconGlyphName; text: string }) => (
  <CenteredContainer marginHorizontal="small" style={{ gap: 4 }}>
    <KavuIcon name={icon} iconSize="semi" color="white" />
    <Body.small color="white">{text}</Body.small>
  </CenteredContainer>
)
