/*
 * Checks that paths starting with explore reach the intended screen of the Explore tab, with the
 * id taken from the path.
 */
import { getStateFromPath } from '@react-navigation/native'
import { getLinkingConfig } from 'common/core/navigation/getLinkingConfig'
import { kavuExplorePathConfig } from './exploreNavigation'

const { config } = getLinkingConfig({ screens: kavuExplorePathConfig() })

test.each([
  ['explore', 'ExploreLanding', undefined],
  ['explore/detail/lake', 'ExplorePOIDetail', { id: 'lake' }],
  ['explore/detail/lake/opening-hours', 'ExplorePOIOpeningHours', { id: 'lake' }],
  ['explore/detail/lake/tour-map', 'ExploreTourMap', { id: 'lake' }],
  ['explore/info/arrival', 'ExploreInfo', { id: 'arrival' }],
  ['explore/transport-timetable', 'TransportTimetable', undefined],
])('%s leads to %s', (path, name, params) => {
  const tab = getStateFromPath(path, config)?.routes[0]

  expect(tab?.name).toBe('Explore')
  // The last route is the one on top; the landing screen may lie below it as the initial route.
  expect(tab?.state?.routes.at(-1)).toMatchObject({ name, ...(params && { params }) })
})
