import { WeatherIcon } from 'common/components/Weather/WeatherIcon'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'

/** The sky as it is now: at night, under the moon. */
export const CurrentWeatherIcon = observer(function CurrentWeatherIcon(
  props: Omit<ComponentProps<typeof WeatherIcon>, 'hour'>,
) {
  const { timeStore } = useGlobalContext()
  return <WeatherIcon {...props} hour={timeStore.referenceDateTimeAsMoment.hour()} />
})
