import { useGetSnowReportFromLandingQuery } from 'common/backend/operationHooks.generated'
import { Block, ContentDividerWithoutMargin } from 'common/components/layout'
import { t } from 'i18next'
import { LiveQueryScreen } from '../landing/LiveQueryScreen'
import { LIVE_POLL_INTERVAL } from '../landing/LiveScreen'
import { AvalancheRiskLevelExplanation } from './AvalancheRiskLevelExplanation'
import { SnowReportWidget } from './SnowReportWidget'

export function SnowReportScreen({ route }: { route: { params: { id: string } } }) {
  const queryResult = useGetSnowReportFromLandingQuery({
    variables: { id: route.params.id },
    fetchPolicy: 'cache-and-network',
    pollInterval: LIVE_POLL_INTERVAL,
  })
  return (
    <LiveQueryScreen
      title={t('Live - Snow report screen - screen title', 'Snow report')}
      errorText={t(
        'Live - Snow report screen - error text',
        'Something went wrong retrieving the latest snow report info, please try again later.',
      )}
      queryResult={queryResult}
      renderContent={({ snowReport }) =>
        snowReport && (
          <>
            {snowReport.map((report, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: reports have no id
              <Block key={position} marginBottom="lrg">
                <SnowReportWidget snowReport={report} />
              </Block>
            ))}
            <ContentDividerWithoutMargin marginBottom="semi" />
            <AvalancheRiskLevelExplanation />
          </>
        )
      }
    />
  )
}
