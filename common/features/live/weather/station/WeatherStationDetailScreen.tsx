import { isToday } from 'common/base/dateTime/dateLabels'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { RetryButton } from 'common/components/blocks/RetryNotice'
import { BackgroundContainer, CenteredContainer } from 'common/components/layout'
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { trackWeatherScreenViewed } from 'common/features/analytics/exploreTracking'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { LiveScreen } from '../../landing/LiveScreen'
import { daysByDate, isFrosty } from '../forecast'
import { useStationWeather } from './useStationWeather'
import { WeatherScreen } from './WeatherScreen'

export const WeatherStationDetailScreen = ({ route }: { route: { params: { id: string } } }) => (
  <LiveScreen>
    <WeatherStation id={route.params.id} />
  </LiveScreen>
)

const WeatherStation = observer(function WeatherStation({ id }: { id: string }) {
  useEffect(() => {
    trackWeatherScreenViewed(id)
  }, [id])
  const { isAwaited, retry, station, days, liveWeather } = useStationWeather(id)
  const categories = {
    category: t('Weather screen - category name', 'Live'),
    subcategory: t('Weather screen - sub category name', 'Weather'),
  }

  if (isAwaited) {
    return (
      <BackgroundContainer>
        <FullScreenLoadingIndicator />
      </BackgroundContainer>
    )
  }
  if (!station || days.length === 0 || !liveWeather) {
    return (
      <StandardContentScreen title={station?.title ?? ''} {...categories}>
        <Body.std fontWeight="semi" textAlign="center">
          {t(
            'Weather screen - no data message',
            "It looks like we're missing forecast data for your chosen station. Please try again later.",
          )}
        </Body.std>
        <CenteredContainer marginTop="small">
          <RetryButton onRetry={retry} />
        </CenteredContainer>
      </StandardContentScreen>
    )
  }
  return (
    <WeatherScreen
      {...categories}
      stationName={station.title}
      weather={daysByDate(days)}
      liveWeather={isToday(liveWeather.updatedAt) ? liveWeather : undefined}
      defaultPrecipType={isFrosty(days) ? 'snow' : 'rain'}
    />
  )
})
