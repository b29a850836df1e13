import { useIsFocused } from '@react-navigation/native'
import { useLiveGetWeatherNowQuery, useLiveGetWeatherQuery } from 'common/backend/operationHooks.generated'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { logError } from 'common/base/logger'
import { useSetter } from 'common/core/hooks/async'
import { useEffect } from 'react'

const POLL_INTERVAL = 60_000

/** The forecast is asked for once a day, the current weather every minute. For observers. */
export function useStationWeather(id: string) {
  const { data, loading, refetch } = useLiveGetWeatherQuery({ fetchPolicy: 'cache-first', isLasting: true })
  // Its answers reach the query above through the cache, where both share the record of the current weather.
  useLiveGetWeatherNowQuery({ fetchPolicy: 'network-only', pollInterval: POLL_INTERVAL })

  const today = getTodaysDate()
  const days = data?.forecasts?.find(({ location }) => location.id === id)?.days ?? []
  const firstDay = days[0]?.date ?? today
  // The cache keeps a refusal, too, which would then last as long as a forecast.
  const isOutdated = firstDay < today || data?.forecasts === null
  const isInFront = useIsFocused()
  const [isRetrying, retry] = useSetter(refetch)
  useEffect(() => {
    if (isInFront && isOutdated) refetch().catch(logError)
  }, [isInFront, isOutdated, refetch])

  return {
    loading,
    isAwaited: isRetrying || (loading && !data),
    retry,
    station: data?.locations?.find(station => station.id === id),
    // Without a network, those that are left of the last forecast.
    days: days.filter(({ date }) => date >= today),
    liveWeather: data?.weatherNow?.locations.find(({ locationId }) => locationId === id),
  }
}
