import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { BackgroundContainer } from 'common/components/layout'
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { trackWeatherScreenViewed } from 'common/features/analytics/exploreTracking'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { daysByDate } from '../forecast'
import { useStationWeather } from './useStationWeather'
import { WeatherScreen } from './WeatherScreen'

export const WeatherStationDetailScreen = observer(function WeatherStationDetailScreen({
  route,
}: {
  route: { params: { id: string } }
}) {
  const { id } = route.params
  const { dateToday } = useGlobalContext().timeStore
  useEffect(() => {
    trackWeatherScreenViewed(id)
  }, [id])
  // The graph begins with today, so a screen that was left open overnight starts afresh.
  return <Station key={`${id} ${dateToday}`} id={id} today={dateToday} />
})

function Station({ id, today }: { id: string; today: string }) {
  const { loading, hasAnswer, station, forecast, liveWeather } = useStationWeather(id, today)
  const categories = {
    category: t('Weather screen - category name', 'Live'),
    subcategory: t('Weather screen - sub category name', 'Weather'),
  }

  if (!hasAnswer && loading) {
    return (
      <BackgroundContainer>
        <FullScreenLoadingIndicator />
      </BackgroundContainer>
    )
  }
  if (!station || !forecast || !liveWeather) {
    return (
      <StandardContentScreen title={station?.title ?? ''} {...categories}>
        <Body.std fontWeight="semi" textAlign="center">
          {t(
            'Weather screen - no data message',
            "It looks like we're missing forecast data for your chosen station. Please try again later.",
          )}
        </Body.std>
      </StandardContentScreen>
    )
  }
  return (
    <WeatherScreen
      {...categories}
      stationName={station.title}
      weather={daysByDate(forecast.days)}
      liveWeather={liveWeather}
      defaultPrecipType="snow"
      loading={loading}
    />
  )
}
