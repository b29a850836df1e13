/*
 * Assembles the live pages for the whole destination or a single mountain as a list of typed
 * blocks. An id picks the page, and the same moment is passed down to lifts, trails, snow, weather
 * and visitors, so all figures on a page belong to one instant. Both kinds of page share summary,
 * which condenses one or more areas into a row of figures. The destination page uses it for the
 * valley and again, shortened, for a card on each area.
 */
import type { Moment } from 'moment-timezone'
import type { Localized } from '../Localized'
import { type Area, areas, place, stationAt } from './areas'
import { baseDepth, newSnow, snowReport } from './snow'
import { liftStatus, seasonAt, trailStatus } from './statuses'
import { visitorCounts } from './visitors'
import { forecastFor, type Station, weatherAt } from './weather'
import { webcamGroups, webcams } from './webcams'

const DESTINATION = 'talvero'
/**
 * The village has to stay first, because stationsOf takes it from the front of the list.
 */
const valleyStations = ['talvero', 'punt-marola', 'plan-suler', 'ospizi-lischna'].map(stationAt)
export const stations = [...valleyStations, ...areas.map(({ station }) => station)]

const lakes = [
  { id: 'lej-talvero', warmest: 17 },
  { id: 'lej-arvetta', warmest: 16 },
  { id: 'lej-sarun', warmest: 11 },
]

/** The whole destination, or one of its areas. */
export function landing(id: string, now: Moment) {
  const area = areas.find(area => area.id === id)
  // An unknown id gives null, not an empty page.
  if (!area && id !== DESTINATION) return null
  return {
    id,
    data: area ? areaBlocks(area, now) : destinationBlocks(now),
    quickAccessHeaderId: area ? `live-${id}` : 'live',
  }
}

/** The stations whose weather and snow a landing shows. */
export function stationsOf(landingId?: string | null): Station[] {
  // Without an id all eight stations are returned, with "talvero" the village and the four
  // summits, with an area just its own. An unknown id gives an empty list.
  if (!landingId) return stations
  if (landingId === DESTINATION) return stations.slice(0, 1).concat(areas.map(({ station }) => station))
  return areas.filter(({ id }) => id === landingId).map(({ station }) => station)
}

const destinationBlocks = (now: Moment) => [
  block('LiveSummary', summary({ en: 'The valley today', de: 'Das Tal heute' }, areas, now)),
  block(
    'LiveResortSummary',
    areas.map(area => areaSummary(area, now)),
  ),
  block('SlopeMapCarousel', {
    slopeMapCarousel: areas.map(({ id }) => id),
    terrainMapCarousel: [
      {
        title: { en: 'All tracks of the valley', de: 'Alle Loipen im Tal' },
        description: { en: 'From Giavrina to Plan Sulèr', de: 'Von Giavrina bis Plan Sulèr' },
        terrainImage: '/images/tracks-of-the-valley?w=900&h=760&category=cross-country',
        deeplinkUrl: 'live/info/track-pass',
      },
    ],
  }),
  block(
    'WeatherForecast',
    stationsOf(DESTINATION).map(station => forecastFor(station, now)),
  ),
  block('WebcamCategoryGroup', webcamGroups[0]),
  block('SnowReport', snowReport(stationsOf(DESTINATION), now)),
  block('LakeData', lakeData(now)),
  block('EntryCountConfig', visitorCounts(now)),
]

const areaBlocks = (area: Area, now: Moment) => [
  block('LiveSummary', summary({ en: 'On the mountain today', de: 'Heute am Berg' }, [area], now)),
  block('SlopeMapId', area.id),
  block('WeatherForecast', [forecastFor(area.station, now)]),
  block(
    'WebcamCategoryGroup',
    webcamGroups.find(({ id }) => id === area.id),
  ),
  block('SnowReport', snowReport([area.station], now)),
]

/**
 * The two type names differ only in their first letter: __typename starts with a capital, _type
 * does not.
 */
const block = (kind: string, data: unknown) => ({
  __typename: `ContentLiveLandingLayout${kind}`,
  _type: `contentLiveLandingLayout${kind}`,
  data,
})

function areaSummary(area: Area, now: Moment) {
  // Computes the full summary and then drops new snow and the village weather, whose stat carries
  // the village's station id.
  const whole = summary(area.title, [area], now)
  return {
    // A card has room for two rows.
    summary: { ...whole, stats: whole.stats.filter(({ id }) => id !== 'SnowFall' && id !== DESTINATION) },
    livePageReference: area.id,
    webcams: webcams.filter(({ areaId }) => areaId === area.id),
  }
}

/**
 * Needs at least one area, since the station is taken from the first of the sorted list. With
 * several areas the links lead to the destination, with one to that area.
 */
function summary(title: string | Localized, shown: Area[], now: Moment) {
  // The highest has the most snow and the earliest.
  const station = shown.map(({ station }) => station).sort((a, b) => b.altitude - a.altitude)[0] as Station
  const lifts = shown.flatMap(area => area.lifts.map(lift => liftStatus(lift, area, now)))
  const landingId = shown.length > 1 ? DESTINATION : shown[0]?.id
  const snowLink = `live/snow-report/${landingId}`
  // Without snow on the ground both snow figures are left out, instead of showing 0 cm.
  const depth = baseDepth(station, now)
  const snowStats = [
    stat('SnowDepth', `${depth} cm`, { en: 'Snow depth', de: 'Schneehöhe' }, snowLink),
    stat('SnowFall', `${newSnow(station, now)} cm`, { en: 'New snow', de: 'Neuschnee' }, snowLink),
  ]
  return {
    title,
    linkUrl: `live/weather-overview/${landingId}`,
    linkText: { en: 'Forecast', de: 'Prognose' },
    _updatedAt: now.clone().startOf('minute').format(),
    stats: [
      openStatus('lifts', { en: 'Lifts open', de: 'Lifte offen' }, 'lift-cablecar', lifts),
      trailStat(shown, now),
      ...(depth > 0 ? snowStats : []),
      weatherStat(station, now),
      weatherStat(stationAt(DESTINATION), now, { en: 'In the village', de: 'Im Dorf' }),
    ],
  }
}

const trailKinds = {
  slopes: { types: ['SLOPE'], words: { en: 'Slopes open', de: 'Pisten offen' }, icon: 'skiing-filled' },
  sledgeRuns: {
    types: ['SLEDDING_TRAIL'],
    // Narrow phones break the long word where the soft hyphen is.
    words: { en: 'Runs open', de: 'Schlittel\u00adbahnen offen' },
    icon: 'sledding-filled',
  },
  trails: {
    types: ['HIKE_TRAIL', 'BIKE_TRAIL'],
    words: { en: 'Trails open', de: 'Wege offen' },
    icon: 'hiking-filled',
  },
}

function trailStat(shown: Area[], now: Moment) {
  // The type is added to each status because the choice of kind and the final filter both depend
  // on it.
  const trails = shown.flatMap(area =>
    area.trails.map(trail => ({ ...trailStatus(trail, area, now), type: trail.type })),
  )
  const hasSlopes = trails.some(({ type }) => type === 'SLOPE')
  // Outside winter, May and November included, hiking and biking trails count. In winter slopes
  // come first, and sledge runs appear only where no slope is shown, as on Muot Sarnura.
  const kind = seasonAt(now) !== 'winter' ? 'trails' : hasSlopes ? 'slopes' : 'sledgeRuns'
  const { types, words, icon } = trailKinds[kind]
  return openStatus(
    kind,
    words,
    icon,
    trails.filter(({ type }) => types.includes(type)),
  )
}

/**
 * The subtitle is the place if one is given and otherwise the weather in words. The station's id
 * replaces the general "Weather", so the two weather figures of a summary can be told apart.
 */
function weatherStat(station: Station, now: Moment, place?: Localized) {
  const { code, words, temperature } = weatherAt(station, now)
  return {
    ...stat('Weather', `${Math.round(temperature)} °C`, place ?? words, `live/weather/${station.id}`),
    id: station.id,
    weatherCode: code,
  }
}

const stat = (kind: string, title: string, subtitle: Localized, deepLinkUrl = '') => ({
  __typename: `ContentLiveSummaryStat${kind}`,
  id: kind,
  title,
  subtitle,
  deepLinkUrl,
})

/**
 * Counts lifts or trails by status. The total includes those whose status is null: three open, one
 * pending, two closed and one null show as "3 / 7".
 */
function openStatus(
  id: string,
  subtitle: Localized,
  icon: string,
  statuses: Pick<ReturnType<typeof liftStatus>, 'status'>[],
) {
  const count = (wanted: string | null) => statuses.filter(({ status }) => status === wanted).length
  const open = count('OPEN')
  return {
    ...stat('OpenStatus', `${open} / ${statuses.length}`, subtitle),
    id,
    icon,
    open,
    pending: count('PENDING'),
    closed: count('CLOSED'),
    nonOperational: count(null),
  }
}

function lakeData(now: Moment) {
  // A yearly wave that is 1 on day 220 and close to 0 half a year away. The power of 1.5 below
  // lowers the values in between: on day 129 the wave is about 0.5, and Lej Talvero, at most 17
  // degrees, has 1 + 16 × 0.356, rounded to 6.7.
  const summer = (1 + Math.cos(((now.dayOfYear() - 220) / 365) * 2 * Math.PI)) / 2
  return lakes.map(({ id, warmest }) => ({
    icon: `/images/${id}?w=102&h=102`,
    entries: [{ temperature: Math.round(10 * (1 + (warmest - 1) * summer ** 1.5)) / 10 }],
    location: { title: place(id).name },
  }))
}
