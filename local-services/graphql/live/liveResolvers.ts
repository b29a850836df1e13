/*
 * Answers the live queries: it picks areas, stations or webcams by the ids in the request and
 * hands them, with the current local time, to the functions that derive weather, statuses, snow
 * and visitor numbers. Lifts and trails pass through onSlopeMap for their drawing, while their
 * statuses are separate queries that carry liftId or trailId, so that the two can be joined.
 */
import { localNow } from '../../localTime'
import type { Resolvers } from '../Context'
import { byId } from '../records'
import { alertMessages } from './alertMessages'
import { type Area, areas, stationAt } from './areas'
import { landing, stations, stationsOf } from './landings'
import { onSlopeMap, slopeMapConfig } from './slopeMap'
import { snowReport } from './snow'
import { liftStatus, trailStatus } from './statuses'
import { visitorCounts } from './visitors'
import { currentWeather, forecastFor, weatherInWords, weatherLocation } from './weather'
import { webcamGroups, webcams } from './webcams'

interface ById {
  id: string
}
interface OfLanding {
  landingId?: string | null
}

/**
 * An unknown area gives undefined rather than an empty list, and the callers decide what that
 * means.
 */
const lifts = (area?: Area) => area?.lifts.map(onSlopeMap)

/** Nothing here is kept: every answer is worked out for the moment of the request. */
export const liveResolvers: Resolvers = {
  Query: {
    message: () => ({ alertMessage: alertMessages(localNow()) }),
    landing: (_source, { id }: Partial<ById>) => landing(id ?? 'talvero', localNow()),

    slopeMap: (_source, { id, pixelDensity }: ById & { pixelDensity: number }) => {
      const area = byId(areas, id)
      return area && slopeMapConfig(area, pixelDensity, localNow())
    },
    lifts: (_source, { id }: ById) => lifts(byId(areas, id)),
    trails: (_source, { id }: ById) => ({ trails: byId(areas, id)?.trails.map(onSlopeMap) }),
    // Webcams outside the areas have no areaId and so never match here.
    webcams: (_source, { id }: ById) => webcams.filter(({ areaId }) => areaId === id),
    // No id means the lifts of all areas, an unknown id an empty list.
    contentLiveGetLiftsForSlopeMapAtLocation: (_source, { id }: Partial<ById>) => ({
      id: id ?? 'talvero',
      lifts: id ? (lifts(byId(areas, id)) ?? []) : areas.flatMap(lifts),
    }),
    contentLiveGetLiftStatuses: () =>
      areas.flatMap(area =>
        area.lifts.map(lift => ({
          ...liftStatus(lift, area, localNow()),
          liftId: lift.id,
          lastRide: lift.hours[1],
        })),
      ),
    trailStatuses: () =>
      areas.flatMap(area =>
        area.trails.map(trail => ({ ...trailStatus(trail, area, localNow()), trailId: trail.id })),
      ),

    weatherNow: () => {
      // Read once, so that the summary and all stations speak of the same moment. The clones are
      // needed because startOf changes the moment it is called on.
      const now = localNow()
      return {
        _createdAt: now.clone().startOf('day').format(),
        _updatedAt: now.clone().startOf('minute').format(),
        id: 'weather-now',
        summary: weatherInWords(stationAt('talvero'), stationAt('ospizi-lischna'), now),
        locations: stations.map(station => currentWeather(station, now)),
      }
    },
    locations: () => stations.map(weatherLocation),
    forecasts: () => stations.map(station => forecastFor(station, localNow())),
    weatherForecasts: (_source, { landingId }: OfLanding) =>
      stationsOf(landingId).map(station => forecastFor(station, localNow())),

    group: (_source, { id }: ById) => byId(webcamGroups, id),
    groups: () => webcamGroups,
    snowReport(_source, { landingId }: OfLanding) {
      const measured = stationsOf(landingId)
      // Null when no station matches, since a report without stations would have nothing to take
      // its maxima from.
      return measured.length > 0 ? [snowReport(measured, localNow())] : null
    },
    entryCountConfigs: () => visitorCounts(localNow()),
  },
}
