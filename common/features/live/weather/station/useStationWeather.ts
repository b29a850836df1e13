import { useApolloClient } from '@apollo/client'
import { useLiveGetWeatherNowQuery, useLiveGetWeatherQuery } from 'common/backend/operationHooks.generated'
import { LiveGetWeatherDocument } from 'common/backend/operations.generated'
import { useLastPresent } from 'common/core/hooks/useLastPresent'
import { useState } from 'react'

const POLL_INTERVAL = 60_000

/** The forecast is asked for once a day, the current weather every minute. */
export function useStationWeather(id: string, today: string) {
  const client = useApolloClient()
  const [isCachedToday] = useState(() =>
    client
      .readQuery({ query: LiveGetWeatherDocument })
      ?.forecasts?.some(({ location, days }) => location.id === id && days[0]?.date === today),
  )
  const { data, loading } = useLiveGetWeatherQuery({
    fetchPolicy: isCachedToday ? 'cache-first' : 'network-only',
    nextFetchPolicy: 'cache-first',
    isLasting: true,
  })
  // Its answers reach the query above through the cache, where both share the record of the current weather.
  useLiveGetWeatherNowQuery({ fetchPolicy: 'network-only', pollInterval: POLL_INTERVAL })
  const weatherNow = useLastPresent(data?.weatherNow)

  return {
    loading,
    hasAnswer: Boolean(data),
    station: data?.locations?.find(station => station.id === id),
    forecast: data?.forecasts?.find(({ location }) => location.id === id),
    liveWeather: weatherNow?.locations.find(({ locationId }) => locationId === id),
  }
}
