/*
 * Lets guests look back at the membership applications they have sent, first as a list and then
 * one at a time. A pressed row hands only the application's id to the details route, and the
 * details screen asks the backend for the rest itself. List and details take status text and color
 * from the same two lookups, so a status reads alike in both, and they share one error text. The
 * answers given in the form go through one rendering helper, which is called twice so that the
 * additional comment ends up below the others.
 */
import {
  useMembershipApplicationsQuery,
  useMembershipGetApplicationDetailsQuery,
} from 'common/backend/operationHooks.generated'
import type { MembershipApplicationDetailsFragment } from 'common/backend/operations.generated'
import { commonDateFormat } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { Block, ContentContainer } from 'common/components/layout'
import { StandardContentScreenTop } from 'common/components/StandardContentScreen/StandardContentScreenTop'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigate } from 'common/core/navigation/NavigationService'
import { trackMembershipMyApplicationScreenView } from 'common/features/analytics/membershipTracking'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import type { ComponentProps } from 'react'
import { HorizontalInfoItem } from '../results/infoItems'
import { legibleShade } from '../results/legibleShade'
import { MembershipListItem } from './MembershipListItem'
import { RecordListScreen } from './RecordListScreen'
import {
  membershipColorFromApplicationReviewStatus,
  membershipStatusTextFromApplicationReviewStatus,
} from './statusLooks'

/**
 * A function rather than a constant, so that the text is looked up while a screen renders, in the
 * language in use at that time.
 */
const errorText = () =>
  t(
    'Membership - Applications - Error loading applications text',
    'Something went wrong retrieving your applications. Please try again.',
  )

export function MembershipApplicationListScreen() {
  // Notifying on status changes makes the screen render again when a refetch starts, so the query
  // object handed to the list screen does not carry a stale loading flag during a retry.
  const query = useMembershipApplicationsQuery({ notifyOnNetworkStatusChange: true })
  useEffectOnce(() => {
    trackMembershipMyApplicationScreenView()
  })

  // The list gets the whole query next to its items, which stay undefined until there is data.
  // That keeps "not there yet" apart from an empty array, the case the empty text is written for.
  return (
    <RecordListScreen
      title={t('Membership - Applications list - Screen title', 'My applications')}
      query={query}
      items={query.data?.membershipApplications}
      errorText={errorText()}
      emptyText={t(
        'Membership - Applications - No applications text',
        'Once submitted, you can check the status of your membership application here.',
      )}
      renderItem={({ id, createdAt, status }) => (
        <MembershipListItem
          validFrom={momentTz(createdAt).format(commonDateFormat)}
          status={membershipStatusTextFromApplicationReviewStatus(status)}
          statusColor={membershipColorFromApplicationReviewStatus(status)}
          rightIconName="caret-right"
          onPress={() => navigate('MembershipApplicationDetails', { id })}
        />
      )}
    />
  )
}

/**
 * Matched against the id of each answer to lift this one out of the normal rows.
 */
const COMMENT = 'additional-comment'

export function MembershipApplicationScreen({ route }: { route: { params: { id: string } } }) {
  // The cache is passed over when the screen opens, because a review can have changed the status
  // since the last visit. The status notifications are what bring the loading view back when a
  // failed request is tried again.
  const { data, loading, refetch } = useMembershipGetApplicationDetailsQuery({
    variables: { id: route.params.id },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })

  // Must come before the check for a missing application. Without data, a running request would
  // otherwise show the error text during the first load and during each retry. Once data is there,
  // a refetch leaves the content in place.
  if (!data && loading) return <EmptyScreen loading />
  // Both a failed request and an answer without an application end here, with refetch as the way
  // out.
  if (!data?.membershipApplication) return <EmptyScreen errorMessage={errorText()} refetch={refetch} />

  const { createdAt, status, reviewReason, applicationData } = data.membershipApplication
  const sent = momentTz(createdAt)
  // Answers of other kinds are dropped here, and a missing list becomes an empty one so that both
  // filters below can run. With the ids 'name', 'additional-comment' and 'email', the first filter
  // passes on 'name' and 'email' in that order, and the second passes on the comment.
  const answers = applicationData?.filter(input => input.__typename === 'StringUserInput') ?? []

  // The time of sending is formatted twice from one moment object, as date and as time, so the two
  // rows cannot disagree about the time zone. A status without a known look shows as an empty
  // text, and the reason is rendered for rejected applications alone.
  return (
    <InputFieldScrollViewScreen noShadow>
      <StandardContentScreenTop
        title={sent.format(commonDateFormat)}
        category={t('Membership - Applications Details Screen - Category', 'Mitgliedschaft')}
        subcategory={t('Membership - Applications Details Screen - Subcategory', 'REGISTRIERUNG')}
        categoryOnTop
        lowercaseCategory
      />
      <ContentContainer paddingBottom="std">
        <Heading text={t('Membership - Applications Details Screen - Details', 'Details')} />
        <DetailRow
          title={t('Membership - Applications Details Screen - Sent on', 'Sent on:')}
          info={sent.format(commonDateFormat)}
        />
        <DetailRow
          title={t('Membership - Applications Details Screen - Time', 'Time:')}
          info={sent.format('HH:mm')}
        />
        <DetailRow
          title={t('Membership - Applications Details Screen - Status', 'Status:')}
          info={membershipStatusTextFromApplicationReviewStatus(status) ?? ''}
          infoColor={legibleShade(membershipColorFromApplicationReviewStatus(status))}
        />
        {getApplicationDetailsInfoList(answers.filter(({ id }) => id !== COMMENT))}
        <Block marginTop="small">
          {getApplicationDetailsInfoList(answers.filter(({ id }) => id === COMMENT))}
        </Block>
        {status === 'REJECTED' && (
          <>
            <Heading
              text={t(
                'Membership - Applications Details Screen - Reason of rejection',
                'Reason of rejection',
              )}
            />
            <Body.semi color="red1">{reviewReason}</Body.semi>
          </>
        )}
      </ContentContainer>
    </InputFieldScrollViewScreen>
  )
}

const Heading = ({ text }: { text: string }) => (
  <Block marginTop="std" marginBottom="tiny">
    <Title.std>{text}</Title.std>
  </Block>
)

/**
 * The props are spread after the default weight, so a caller can still override it.
 */
const DetailRow = (props: ComponentProps<typeof HorizontalInfoItem>) => (
  <HorizontalInfoItem titleWeight="std" {...props} />
)

/**
 * Accepts the list as the backend type has it, including null, for which it returns undefined and
 * React renders nothing.
 */
function getApplicationDetailsInfoList(inputs: MembershipApplicationDetailsFragment['applicationData']) {
  return inputs?.map(input => {
    // Narrows the union to the kind of answer whose value is read below; the filtering done by the
    // caller is not relied on.
    if (input.__typename !== 'StringUserInput') return null
    const value = input.value ?? ''
    // A long address has no blank to break at.
    return (
      <DetailRow
        key={input.id}
        title={input.title ?? ''}
        info={input.id === 'email' ? value.split(/(?=@)/) : value}
      />
    )
  })
}
