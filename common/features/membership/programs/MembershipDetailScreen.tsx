import { useMembershipGetDefinitionQuery } from 'common/backend/operationHooks.generated'
import type { MembershipDefinitionFragment } from 'common/backend/operations.generated'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, ContentContainer, ContentDivider, LoadingContainer } from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { KavuIcon } from 'common/theme/KavuIcon'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { CardPicture, MembershipDetailStateDescriptionText, StateGround } from './cardParts'
import { MembershipDetailLandingCardInputDataItem } from './MembershipDetailLandingCardInputDataItem'
import {
  EMPTY_STATE_OVERLAY,
  getImageTypeForStateType,
  getMembershipApplicationState,
  getMembershipDefinitionDetailsByActiveState,
  heldToday,
  type MembershipApplicationWithState,
  type MembershipStateOverlay,
  type MembershipWithState,
} from './membershipStates'

export const MembershipDetailScreen = observer(function MembershipDetailScreen({
  route,
}: {
  route: { params: { id: string } }
}) {
  const { id } = route.params
  const query = useMembershipGetDefinitionQuery({ variables: { id }, notifyOnNetworkStatusChange: true })
  const { membershipDefinition: definition, activeOrUpcoming, applications } = query.data ?? {}

  if (!definition || !activeOrUpcoming || !applications) {
    return query.loading ? <MembershipDetailLoading /> : <MembershipDetailError refetch={query.refetch} />
  }
  const memberships = heldToday(activeOrUpcoming)
  const membership = getMembershipDefinitionDetailsByActiveState(definition, memberships, applications)
  if (membership) return <MembershipDetailCardWithStateContent membershipWithState={membership} />
  const application = getMembershipApplicationState(definition, applications)
  if (application) return <MembershipDetailCardApplicationContent application={application} />
  return <MembershipDetailCardStatelessContent membershipDefinition={definition} />
})

const MembershipDetailLoading = () => (
  <StandardContentScreenHeavyTitle title="">
    <MembershipDetailLandingCard />
    <LoadingContainer>
      <Spinner />
    </LoadingContainer>
  </StandardContentScreenHeavyTitle>
)

const MembershipDetailError = ({ refetch }: { refetch: () => void }) => (
  <StandardContentScreenHeavyTitle title="">
    <GenericErrorBlock
      backgroundColor="transparent"
      text={t(
        'Membership - Applications - Error loading program text',
        'Something went wrong retrieving the membership details, please try again later.',
      )}
      onRetryPress={refetch}
    />
  </StandardContentScreenHeavyTitle>
)

const MembershipDetailCardWithStateContent = ({
  membershipWithState: membership,
}: {
  membershipWithState: MembershipWithState
}) => (
  <CardPage
    definition={membership.membershipDefinition}
    isActive={getImageTypeForStateType(membership.state) === 'ACTIVE'}
    stateOverlay={membership.stateOverlay}
  >
    <MembershipDetailLandingCardInputDataItem membership={membership} />
  </CardPage>
)

const MembershipDetailCardApplicationContent = ({
  application,
}: {
  application: MembershipApplicationWithState
}) => (
  <CardPage
    definition={application.membershipDefinition}
    isActive={application.status === 'APPROVED'}
    stateOverlay={application.stateOverlay}
  />
)

const MembershipDetailCardStatelessContent = ({
  membershipDefinition,
}: {
  membershipDefinition: MembershipDefinitionFragment
}) => <CardPage definition={membershipDefinition} isActive={false} stateOverlay={EMPTY_STATE_OVERLAY} />

interface CardPageProps {
  definition: Pick<
    MembershipDefinitionFragment,
    'cardImage' | 'disabledCardImage' | 'membershipActiveInactiveStateDetails'
  >
  isActive: boolean
  stateOverlay: MembershipStateOverlay
  children?: ReactNode
}

function CardPage({ definition, isActive, stateOverlay, children }: CardPageProps) {
  const texts = definition.membershipActiveInactiveStateDetails
  const [image, title, description] = isActive
    ? [definition.cardImage, texts?.membershipActiveTitle, texts?.membershipActiveDescription]
    : [definition.disabledCardImage, texts?.membershipInactiveTitle, texts?.membershipInactiveDescription]

  return (
    <StandardContentScreenHeavyTitle title="" paddingBottom="std">
      <MembershipDetailScreenStateInfoContainer stateOverlay={stateOverlay} />
      <MembershipDetailLandingCard image={image} />
      {children}
      <ContentDivider />
      {!!title && <MembershipDetailStateDescriptionText title={title} description={description} />}
    </StandardContentScreenHeavyTitle>
  )
}

function MembershipDetailScreenStateInfoContainer({
  stateOverlay,
}: {
  stateOverlay: MembershipStateOverlay
}) {
  if (!stateOverlay.text) return null
  return (
    <StateGround overlay={stateOverlay} marginHorizontal="small" marginBottom="small" padding="xSmall">
      <KavuIcon name="info" color="white" />
      <Block flex={1} marginLeft="xSmall">
        <Body.std color="white">{stateOverlay.text}</Body.std>
      </Block>
    </StateGround>
  )
}

const MembershipDetailLandingCard = ({ image }: { image?: string | null }) => (
  <ContentContainer>
    <CardPicture image={image} width={contentWidth} />
  </ContentContainer>
)
