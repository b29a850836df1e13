import type { ContentLiveWeatherForecastFragment } from 'common/backend/operations.generated'
import { getNowMoment, getTodaysDate } from 'common/base/dateTime/momentTz'
import { isThunderstorm } from 'common/components/Weather/weatherCodes'

export type Forecast = ContentLiveWeatherForecastFragment
export type ForecastDay = Forecast['days'][number]
export type HourSlot = ForecastDay['hourForecasts'][number]
export type ThreeHourSlot = ForecastDay['threeHourForecasts'][number]
export type DaysByDate = Record<string, ForecastDay>

/** A later day takes the place of an earlier one with its date. */
export const daysByDate = (days: ForecastDay[]): DaysByDate =>
  Object.fromEntries(days.map(day => [day.date, day]))

/** Without a network, the forecast of an earlier day still tells the days that are left. For observers. */
export const daysFromToday = (days: ForecastDay[]) => days.filter(({ date }) => date >= getTodaysDate())

const NO_CODE = 99

/** The fairest weather between morning and evening, unless there is a thunderstorm to be back from. */
export function getBestWeatherIconCodeFromDay({ code, threeHourForecasts }: ForecastDay) {
  const daytime = threeHourForecasts
    .filter(({ hourFrom }) => hourFrom >= 6 && hourFrom <= 18)
    .map(slot => slot.code)
  const storms = daytime.filter(isThunderstorm)
  return storms.length > 0 ? Math.max(...storms) : Math.min(NO_CODE, code, ...daytime)
}

export function getCurrentWeatherThreeHours(days: DaysByDate) {
  const hour = getNowMoment().hour()
  const slots = days[getTodaysDate()]?.threeHourForecasts
  return slots?.find(({ hourFrom, hourTo }) => hourFrom <= hour && hour < hourTo) ?? null
}

export type Precipitation = Pick<HourSlot, 'precipInMm' | 'snowFallInCm'>

/** On most days the cold outweighs the warmth, so that what falls would be snow. High up, nights freeze in July, too. */
export const isFrosty = (days: Pick<ForecastDay, 'minTemp' | 'maxTemp'>[]) =>
  days.filter(({ minTemp, maxTemp }) => minTemp + maxTemp < 0).length > days.length / 2

/** Snow counts before rain; a dry day is told in what the season would bring. */
export function dailyPrecipitation({ precipInMm, snowFallInCm }: Precipitation, defaultPrecipType: string) {
  const isSnow = snowFallInCm > 0 || (precipInMm <= 0 && defaultPrecipType === 'snow')
  const amount = isSnow ? snowFallInCm : precipInMm
  return {
    isSnow,
    unit: isSnow ? 'cm' : 'mm',
    amount:
      amount > 0 && amount < 10 ? (Math.round(amount * 10) / 10).toFixed(1) : String(Math.floor(amount)),
  }
}

export const degrees = (temperature: number) => `${temperature}°`
export const wholeDegrees = (temperature: number) => degrees(Math.floor(temperature))
/** Between the lowest and the highest temperature of a day. */
export const RANGE_SIGN = '|'
