/*
 * Lists the offers that the guest has redeemed. The query goes to RecordListScreen, which draws
 * the list and reloads it on a pull, and each offer becomes a MembershipListItem. A failure is
 * logged and shown as a toast in addition to the text within the list.
 */
import { useMembershipClaimedOffersListV2Query } from 'common/backend/operationHooks.generated'
import { commonDateFormat } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import { logError } from 'common/base/logger'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'
import { useEffect } from 'react'
import { MembershipListItem } from './MembershipListItem'
import { RecordListScreen } from './RecordListScreen'
import { getColorForStatus, getTextForStatus } from './statusLooks'

/**
 * A function and not a constant, so the text is translated when it is shown and not when the
 * module loads.
 */
const errorText = () =>
  t('Membership - Redeemed offers - Error loading message', 'An error occurred loading your redeemed offers')

export function MembershipOffersRedeemedListScreen() {
  const query = useMembershipClaimedOffersListV2Query({ notifyOnNetworkStatusChange: true })
  const { data, error, loading } = query

  // Depends on the error alone, so one failure gives one toast however often the screen renders.
  // The toast matters when offers are already listed, since RecordListScreen shows its error text
  // only in an empty list.
  useEffect(() => {
    if (!error) return
    logError(error)
    showToastShortCenter(errorText())
  }, [error])

  // Passing loading as refreshing shows the list's own spinner besides the one in the header, on
  // the first load as well as after a pull.
  return (
    <RecordListScreen
      title={t('Membership - Offers redeemed list - Screen title', 'Eingelöste Angebote')}
      query={query}
      items={data?.membershipClaimedOffersV2}
      refreshing={loading}
      errorText={errorText()}
      renderItem={({ offerTitle, createdAt }) => (
        <MembershipListItem
          topText={t('Membership - Redeemed offers - Exclusive offer', 'Exclusive offers')}
          title={offerTitle}
          validUntil={t('Membership - Redeemed offers - Redeemed on', 'Valid until: {{createdAt}}', {
            createdAt: momentTz(createdAt).format(commonDateFormat),
          })}
          status={getTextForStatus('ACTIVE')}
          statusColor={getColorForStatus('ACTIVE')}
        />
      )}
      emptyText={t(
        'Membership - Redeemed offers - No offers text',
        'The offers that you redeem will be listed here.',
      )}
    />
  )
}
