import { useLiveGetWeatherNowQuery, useLiveGetWeatherQuery } from 'common/backend/operationHooks.generated'
import { useSetter } from 'common/core/hooks/async'
import { daysFromToday } from '../forecast'

const POLL_INTERVAL = 60_000

/** The forecast is asked for at each visit and return, the current weather every minute. For observers. */
export function useStationWeather(id: string) {
  const { data, loading, refetch } = useLiveGetWeatherQuery()
  const { data: latest } = useLiveGetWeatherNowQuery({ pollInterval: POLL_INTERVAL })
  const [ofVisit, ofMinute] = [data?.weatherNow, latest?.weatherNow]
  const weatherNow = (ofVisit?._updatedAt ?? '') > (ofMinute?._updatedAt ?? '') ? ofVisit : ofMinute
  const [isRetrying, retry] = useSetter(refetch)

  const forecast = data?.forecasts?.find(({ location }) => location.id === id)
  const days = daysFromToday(forecast?.days ?? [])
  const liveWeather = weatherNow?.locations.find(({ locationId }) => locationId === id)
  return {
    isAwaited: isRetrying || (loading && days.length === 0),
    retry,
    station: data?.locations?.find(station => station.id === id),
    days,
    liveWeather: liveWeather && { ...liveWeather, updatedAt: weatherNow?._updatedAt ?? '' },
  }
}
