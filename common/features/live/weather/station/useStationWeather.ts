import { useLiveGetWeatherNowQuery, useLiveGetWeatherQuery } from 'common/backend/operationHooks.generated'
import { useSetter } from 'common/core/hooks/async'
import { daysFromToday } from '../forecast'

const POLL_INTERVAL = 60_000

/** The forecast is asked for at each visit and return, the current weather every minute. For observers. */
export function useStationWeather(id: string) {
  const { data, loading, refetch } = useLiveGetWeatherQuery({ fetchPolicy: 'cache-and-network' })
  // Its answers reach the query above through the cache, where both share the record of the current weather.
  useLiveGetWeatherNowQuery({ fetchPolicy: 'network-only', pollInterval: POLL_INTERVAL })
  const [isRetrying, retry] = useSetter(refetch)

  const forecast = data?.forecasts?.find(({ location }) => location.id === id)
  const days = daysFromToday(forecast?.days ?? [])
  const liveWeather = data?.weatherNow?.locations.find(({ locationId }) => locationId === id)
  return {
    isAwaited: isRetrying || (loading && days.length === 0),
    retry,
    station: data?.locations?.find(station => station.id === id),
    days,
    liveWeather: liveWeather && { ...liveWeather, updatedAt: data?.weatherNow?._updatedAt ?? '' },
  }
}
