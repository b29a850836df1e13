/*
 * Lists the guest's membership cards, each with its number, title, status and days. The query's
 * cards get their status worked out anew for today before they reach RecordListScreen, which
 * handles loading, errors, the empty list and pulling to reload. Each card is then drawn by
 * renderItem, which sees that new status and not the one the backend sent.
 */
import { useMembershipGetUserMembershipsQuery } from 'common/backend/operationHooks.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { TransactionListItemKavu } from 'common/components/TransactionListItemKavu'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackMyMembershipsScreenView } from 'common/features/analytics/membershipTracking'
import { Text } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { statusToday } from '../programs/membershipStates'
import { legibleShade } from '../results/legibleShade'
import { RecordListScreen } from './RecordListScreen'
import {
  membershipStatusColorFromMembershipStatus,
  membershipStatusTextFromMembershipStatus,
} from './statusLooks'

/**
 * One labelled day in short form: 4 July 2025 is shown as 04.07.25.
 */
const DayLine = ({ label, date }: { label: string; date: string }) => (
  <Body.small color="gray5">
    <Text>{label}: </Text>
    {momentTz(date).format('DD.MM.YY')}
  </Body.small>
)

export const MembershipListScreen = observer(function MembershipListScreen() {
  // With notifyOnNetworkStatusChange, loading turns true on a reload as well and not just the
  // first time, so the header shows its spinner after a pull.
  const query = useMembershipGetUserMembershipsQuery({ notifyOnNetworkStatusChange: true })
  // Counts one view for each time the screen is mounted; reloading the list does not add another.
  useEffectOnce(() => {
    trackMyMembershipsScreenView()
  })

  // While there is no data, items is undefined, which RecordListScreen tells apart from an empty
  // list: once loading has ended, the first shows the error text and the second the text about no
  // memberships. The spread makes new objects, so the query's cached cards are not changed. A card
  // without an endDate shows no "Valid to" line. The status colour goes through legibleShade here
  // because TransactionListItemKavu is given the finished colour.
  return (
    <RecordListScreen
      title={t('Membership - List - Screen title', 'Meine Gästekarten')}
      query={query}
      items={query.data?.memberships?.map(card => ({ ...card, status: statusToday(card) }))}
      errorText={t(
        'Membership - List - Error loading memberships text',
        'Something went wrong retrieving your memberships. Please try again.',
      )}
      emptyText={t(
        'Membership - List - No memberships text',
        'Your active, upcoming, and previous memberships will be available here...',
      )}
      renderItem={({ membershipNumber, membershipDefinition, status, startDate, endDate }) => (
        <TransactionListItemKavu
          orderNumber={membershipNumber}
          orderNumberLabelText={t('Membership - Memberships - Membership number label', 'Membership')}
          subTitle={membershipDefinition.title}
          statusText={membershipStatusTextFromMembershipStatus(status)}
          statusColor={legibleShade(membershipStatusColorFromMembershipStatus(status))}
          customContent={
            <>
              <DayLine
                label={t('Membership - User membership list - Valid from label', 'Valid from')}
                date={startDate}
              />
              {!!endDate && (
                <DayLine
                  label={t('Membership - User membership list - Valid to label', 'Valid to')}
                  date={endDate}
                />
              )}
            </>
          }
        />
      )}
    />
  )
})
