import {
  useGetAllWeatherForecastsQuery,
  useGetWeatherForecastFromLandingQuery,
} from 'common/backend/operationHooks.generated'
import type {
  ContentLiveWeatherNowFragment,
  GetAllWeatherForecastsQuery,
} from 'common/backend/operations.generated'
import { isToday } from 'common/base/dateTime/dateLabels'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block, ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type LiveQueryResult, LiveQueryScreen } from '../landing/LiveQueryScreen'
import { WeatherForecastsWidget } from './WeatherForecastsWidget'

/** The stations of one landing. */
export function WeatherStationsOverviewScreen({ route }: { route: { params: { id: string } } }) {
  const variables = { id: route.params.id }
  return (
    <Overview {...useGetWeatherForecastFromLandingQuery({ variables, fetchPolicy: 'cache-and-network' })} />
  )
}

export function WeatherStationsOverviewScreenAll() {
  return <Overview {...useGetAllWeatherForecastsQuery({ fetchPolicy: 'cache-and-network' })} />
}

const Overview = (queryResult: LiveQueryResult<GetAllWeatherForecastsQuery>) => (
  <LiveQueryScreen
    title={t('Live - Weather overview screen - screen title', 'Weather')}
    errorText={t(
      'Live - Weather overview screen - error text',
      'Something went wrong retrieving the latest weather forecast, please try again later.',
    )}
    queryResult={queryResult}
    renderContent={({ weatherForecasts, weatherNow }) =>
      weatherForecasts && (
        <DelayedRenderWrapper>
          <WeatherForecastsWidget forecasts={weatherForecasts} renderWithoutHeadline />
          <Block marginTop="std">{!!weatherNow?.summary && <WeatherSummary {...weatherNow} />}</Block>
        </DelayedRenderWrapper>
      )
    }
  />
)

/** It speaks of its own day only. */
const WeatherSummary = observer(function WeatherSummary({
  summary,
  _updatedAt,
}: Pick<ContentLiveWeatherNowFragment, 'summary' | '_updatedAt'>) {
  if (!isToday(_updatedAt)) return null
  return (
    <ContentContainer marginTop="small" marginBottom="std">
      <Block marginBottom="tiny">
        <Body.lrg fontWeight="semi">
          {t('Live - Weather overview screen - weather summary title', 'Weather summary')}
        </Body.lrg>
      </Block>
      <Body.std>{summary}</Body.std>
    </ContentContainer>
  )
})
