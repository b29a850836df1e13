/*
 * The screen of entry counts: it runs the query, leaves title, error text and query result to
 * LiveQueryScreen and draws the widget once there are configs. Guests without premium get the same
 * widget, but locked.
 */
import { useLiveGetEntryCountConfigsQuery } from 'common/backend/operationHooks.generated'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackPremiumPageView, trackWidgetGageEntriesView } from 'common/features/analytics/liveTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { LiveQueryScreen } from '../landing/LiveQueryScreen'
import { LiveEntryCountWidget } from './LiveEntryCountWidget'

export const LiveEntryCountScreen = observer(function LiveEntryCountScreen() {
  const { hasPremium } = useProfileContext().attributeStore
  const queryResult = useLiveGetEntryCountConfigsQuery()
  // Counts the view once per mount, whether or not the query succeeds and the guest has premium.
  useEffectOnce(() => {
    trackPremiumPageView()
    trackWidgetGageEntriesView()
  })
  return (
    <LiveQueryScreen
      title={t('Live -  entry count screen - screen title ', 'Premium')}
      errorText={t(
        'Live - entry count screen- error text',
        'Something went wrong retrieving the latest entry count info, please try again later.',
      )}
      queryResult={queryResult}
      renderContent={({ entryCountConfigs }) =>
        entryCountConfigs && <LiveEntryCountWidget configs={entryCountConfigs} locked={!hasPremium} />
      }
    />
  )
})
