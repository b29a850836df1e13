import { useMembershipProgramByIdQuery } from 'common/backend/operationHooks.generated'
import { settings } from 'common/base/settings/settings'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { WebImage } from 'common/components/images/WebImage'
import {
  Block,
  BorderBottomContainer,
  CenteredContainer,
  ContentContainer,
  ContentDivider,
} from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { TouchableRow } from 'common/components/touchables'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigate, navigateToProfileScreen } from 'common/core/navigation/NavigationService'
import { trackMembershipLanding } from 'common/features/analytics/membershipTracking'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ReactNode } from 'react'
import { MembershipDetailStateDescriptionText } from './cardParts'
import { followMembershipTarget, MembershipProgramCarousel } from './MembershipProgramCarousel'
import {
  getCodeFormTarget,
  getMoreMembershipsCanBeActivated,
  getSortedMembershipsByActiveState,
  heldToday,
} from './membershipStates'

export const MembershipProgramLandingScreen = observer(function MembershipProgramLandingScreen({
  route,
}: {
  route: { params: { id: string } }
}) {
  const { id } = route.params
  useEffectOnce(trackMembershipLanding)
  const query = useMembershipProgramByIdQuery({ variables: { id }, notifyOnNetworkStatusChange: true })

  const { membershipProgram: program, activeOrUpcoming, applications } = query.data ?? {}

  if (!program || !activeOrUpcoming || !applications) {
    return query.loading ? <MembershipProgramLoading /> : <MembershipProgramError refetch={query.refetch} />
  }
  const cards = getSortedMembershipsByActiveState(
    id,
    program.memberships ?? [],
    heldToday(activeOrUpcoming),
    applications,
  )
  const canActivateMemberships = getMoreMembershipsCanBeActivated(
    program.multipleActiveMembershipsAllowed,
    applications,
    cards,
  )
  const codeForm = canActivateMemberships && getCodeFormTarget(cards)

  return (
    <StandardContentScreenHeavyTitle title={program.title} paddingBottom="std">
      <DelayedRenderWrapper hideLoader>
        <MembershipProgramCarousel
          membershipDefinitions={cards}
          canActivateMemberships={canActivateMemberships}
        />
        {codeForm && (
          <CenteredContainer marginTop="std">
            <LinkButton
              text={t('Membership - Landing - Printed card link text', 'Enter the code of a printed card')}
              onPress={() => followMembershipTarget(codeForm)}
            />
          </CenteredContainer>
        )}
        <ContentDivider />
        <MembershipProgramLandingContent
          title={program.programLandingDetail?.landingTitle}
          description={program.programLandingDetail?.landingDescription}
        />
      </DelayedRenderWrapper>
    </StandardContentScreenHeavyTitle>
  )
})

const MembershipProgramLoading = () => (
  <StandardContentScreenHeavyTitle title="">
    <FullScreenLoadingIndicator />
  </StandardContentScreenHeavyTitle>
)

const MembershipProgramError = ({ refetch }: { refetch: () => void }) => (
  <StandardContentScreenHeavyTitle title="">
    <GenericErrorBlock
      backgroundColor="transparent"
      text={t(
        'Membership - Applications - Error loading program text',
        'Something went wrong retrieving the program, please try again.',
      )}
      onRetryPress={refetch}
    />
  </StandardContentScreenHeavyTitle>
)

function MembershipProgramLandingContent(texts: ComponentProps<typeof MembershipDetailStateDescriptionText>) {
  return (
    <>
      <MembershipDetailStateDescriptionText {...texts} />
      <ContentDivider />
      <ContentContainer>
        <Title.small>{t('Membership - Landing - your info section', 'Good to know')}</Title.small>
        <ImageArrowLinkListItem
          text={t('Membership - Landing - FAQs link text', 'FAQs')}
          onPress={() => navigateToProfileScreen('ProfileInfo', { id: 'guestcard-faq' })}
        />
        {settings.app.projectId !== 'talvero' && (
          <ImageArrowLinkListItem
            text={t('Membership - Landing - Applications link text', 'My applications')}
            onPress={() => navigate('MembershipApplications')}
          />
        )}
        <ImageArrowLinkListItem
          text={t('Membership - Landing - Memberships link text', 'My guest cards')}
          onPress={() => navigate('MembershipList')}
        />
        <ImageArrowLinkListItem
          text={t(
            'Membership - Landing - Your redeemed membership offers',
            'Your redeemed membership offers',
          )}
          onPress={() => navigate('MembershipOffersRedeemed')}
        />
      </ContentContainer>
    </>
  )
}

interface ImageArrowLinkListItemProps {
  text: string
  imageUrl?: string
  onPress: () => void
  RightComponent?: ReactNode
}

const Thumbnail = styled(WebImage)({ borderRadius: 10 }, applyTheme({ marginRight: 'small' }))

function ImageArrowLinkListItem({ text, imageUrl, onPress, RightComponent }: ImageArrowLinkListItemProps) {
  return (
    <BorderBottomContainer>
      <TouchableRow flex={1} alignItems="center" paddingVertical="small" onPress={onPress}>
        {!!imageUrl && <Thumbnail source={{ uri: imageUrl }} width={66} height={66} />}
        <Block flex={1}>
          <Body.semi>{text}</Body.semi>
        </Block>
        {RightComponent}
        <KavuIcon name="caret-right" />
      </TouchableRow>
    </BorderBottomContainer>
  )
}
