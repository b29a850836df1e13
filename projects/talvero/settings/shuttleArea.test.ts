/*
 * Guards two settings that are edited apart: moving defaultCenter or redrawing the shuttle's area
 * may separate them.
 */
import { point } from '@turf/helpers'
import { isInsideArea } from 'common/components/MapboxMap/areas'
import { settingsBase } from './settingsBase'

test('the map for a pickup starts at a place that the shuttle serves', () => {
  const { shuttle } = settingsBase.features

  expect(isInsideArea(shuttle && point(shuttle.defaultCenter), shuttle?.area)).toBe(true)
})
