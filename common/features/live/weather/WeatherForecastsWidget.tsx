/*
 * Lists one WeatherWidget for each station, under a headline that the caller can leave out. The
 * days of a station first lose those before today and are then keyed by date, which is the shape
 * the widget takes. The filter asks for today's date during rendering, which is why this has to
 * stay an observer.
 */
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigateToLiveScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { daysByDate, daysFromToday, type Forecast } from './forecast'
import { WeatherWidget } from './WeatherWidget'

interface WeatherForecastsWidgetProps {
  forecasts: Forecast[]
  renderWithoutHeadline?: boolean
}

export const WeatherForecastsWidget = observer(function WeatherForecastsWidget({
  forecasts,
  renderWithoutHeadline,
}: WeatherForecastsWidgetProps) {
  const { exploreConfig } = useGlobalContext()
  return (
    <>
      {!renderWithoutHeadline && (
        <SectionHeadline
          headline={t('Explore - Live summary - Weather forecast headline', 'Weather forecast')}
          contentMargin
        />
      )}
      {forecasts.map(({ location: { id, title, location }, days }, position) => {
        // One handler serves the widget and the header from the config. If the config has no
        // header function, the result is undefined and the widget falls back to its own headline.
        const openStation = () => navigateToLiveScreen('WeatherDetailScreen', { id })
        return (
          <WeatherWidget
            key={id}
            location={title}
            elevation={location.alt}
            weather={daysByDate(daysFromToday(days))}
            last={position === forecasts.length - 1}
            onLinkPress={openStation}
            RenderCustomHeader={exploreConfig.renderWeatherWidgetHeader?.(title, location.alt, openStation)}
          />
        )
      })}
    </>
  )
})
