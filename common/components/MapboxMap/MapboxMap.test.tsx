/*
 * Runs the map components with fake timers and a faked geolocation, so that the tests decide when
 * time passes and where the guest is. showMap renders a map and returns a function that changes
 * some of its props; wait moves the clock, arriveAt sends a fix, and drawn reads back what the
 * source and the default point layer received.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { featureCollection, point, polygon } from '@turf/helpers'
import { geolocation, type Position } from 'common/platform/geolocation'
import { showToast } from 'common/platform/messages/toast'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { type ComponentProps, createRef } from 'react'
import { type GPSLocationPicker, GPSLocationPickerMapboxMap } from './GPSLocationPickerMapboxMap'
import { MapboxMap } from './MapboxMap'

jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
/**
 * Returns an empty unsubscribe function; the recorded calls hold the listener that arriveAt uses.
 * clearAllMocks wipes those calls but keeps this return value.
 */
const followed = jest.spyOn(geolocation, 'followPosition').mockReturnValue(() => {})
jest.spyOn(geolocation, 'followHeading').mockReturnValue(() => {})
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

const places = (...ids: string[]) => featureCollection(ids.map(id => point([9.8, 46.5], { id }, { id })))
const camera = { flyTo: jest.fn(), fitBounds: jest.fn(), setCamera: jest.fn() }

function showMap(first: Partial<ComponentProps<typeof MapboxMap>>) {
  let props = {
    shape: places(),
    selectedFeature: '',
    defaultCategoryConfig: { color: '#112233', mapImage: 1, selectedMapImage: 2 },
    categoriesConfig: {},
    toursConfig: {},
    showUserLocation: false,
    cameraRef: camera,
    ...first,
  }
  renderWithTheme(<MapboxMap {...props} />)
  return (changes: typeof first) => {
    props = { ...props, ...changes }
    screen.rerender(<MapboxMap {...props} />)
  }
}

const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const part = (name: string) => screen.UNSAFE_getByType(name as never)
const layer = (id: string) => screen.root.findByProps({ id }).props
const drawn = () => ({
  ids: (part('ShapeSource').props.shape as GeoJSON.FeatureCollection).features.map(({ id }) => id),
  radius: layer('default-point').style.circleRadius,
})
/**
 * Speaks to the newest follower only, and does nothing if none has been registered since the mocks
 * were cleared.
 */
const arriveAt = (longitude: number, latitude: number) =>
  act(() => followed.mock.lastCall?.[0]({ coords: { longitude, latitude } } as Position))

test('only the newest shape is shown, after the markers have been hidden', () => {
  const change = showMap({ shape: places('a') })
  wait(50)
  change({ shape: places('b') })
  // The new shape at 50 cancelled the first timer and began its own 100, so 99 later nothing is
  // drawn yet, and 'a' never appears.
  wait(99)
  expect(drawn()).toEqual({ ids: [], radius: 0 })
  wait(1)
  expect(drawn()).toEqual({ ids: ['b'], radius: 0 })
  wait(100)
  expect(drawn()).toEqual({ ids: ['b'], radius: 8 })

  change({ shape: places() })
  // An empty shape waits 350 instead of 100; the old marker stays in the source with radius 0
  // until then.
  wait(349)
  expect(drawn()).toEqual({ ids: ['b'], radius: 0 })
  wait(1)
  expect(drawn()).toEqual({ ids: [], radius: 0 })
})

test('neither a selection nor the same content hands the shape to the map again', () => {
  const change = showMap({ shape: places('a', 'b'), selectedFeature: 'a' })
  wait(200)
  const source = part('ShapeSource').props
  const selected = () => layer('selected-point').filter[2][2]

  change({ shape: places('a', 'b'), selectedFeature: 'b' })
  expect(selected()).toBe('')
  // An empty id does not cancel the pending change, so 'b' still settles 100 later.
  change({ selectedFeature: '' })
  wait(100)
  expect(selected()).toBe('b')
  // toBe compares identity: the source must keep the very same props object through these changes.
  expect(part('ShapeSource').props).toBe(source)
})

test('a press reports the topmost feature as text', () => {
  const onFeatureSelected = jest.fn()
  showMap({ onFeatureSelected })
  fireEvent(part('ShapeSource'), 'press', { features: [] })
  // Id 0 is falsy but valid, and must arrive as '0'; the press without features before it reports
  // nothing.
  fireEvent(part('ShapeSource'), 'press', { features: [{ id: 0 }, { id: 'below' }] })
  expect(onFeatureSelected.mock.calls).toEqual([['0']])
})

test('each switch-on flies to the guest once, unless they are far away', () => {
  const change = showMap({ showUserLocation: true })
  const switchOn = () => {
    change({ showUserLocation: false })
    change({ showUserLocation: true })
  }
  arriveAt(9.8, 46.5)
  switchOn()
  // Beyond the region: it brings the toast and uses up this switch-on, so the next fix inside
  // neither flies nor toasts.
  arriveAt(9.8355, 46.86)
  arriveAt(9.8, 46.5)
  expect(showToast).toHaveBeenCalledTimes(1)
  expect(camera.flyTo).not.toHaveBeenCalled()

  switchOn()
  arriveAt(9.8355, 46.84)
  arriveAt(9.8, 46.5)
  expect(camera.flyTo.mock.calls).toEqual([[[9.8355, 46.84], 700, 15]])
})

test('a map beneath another one stays where it is, and does not look for the guest', () => {
  const change = showMap({ isCovered: true })
  // Switching on while covered leaves no flight pending, so uncovering the map later does not move
  // it.
  change({ showUserLocation: true })
  expect(followed).not.toHaveBeenCalled()
  change({ isCovered: false })
  arriveAt(9.8355, 46.84)
  expect(camera.flyTo).not.toHaveBeenCalled()
})

test('the picker knows whether the guest is in the area once it has a fix', () => {
  const square = (from: number, to: number) => [
    [from, from],
    [to, from],
    [to, to],
    [from, to],
    [from, from],
  ]
  const withoutGeometry = { type: 'Feature', geometry: null, properties: {} } as never
  // The second ring is a hole from 4 to 6: the point 2, 3 lies in the area, 5, 5 does not. The
  // feature without geometry must be passed over.
  const area = featureCollection([withoutGeometry, polygon([square(0, 9), square(4, 6)])])
  const picker = createRef<GPSLocationPicker>()
  renderWithTheme(<GPSLocationPickerMapboxMap ref={picker} shape={area} polygonId="area" showUserLocation />)
  expect(picker.current?.isUserInsideArea()).toBeNull()

  arriveAt(2, 3)
  expect(picker.current?.isUserInsideArea()).toBe(true)
  expect(picker.current?.getSelectedCoordinates()).toEqual({ longitude: 2, latitude: 3 })
  arriveAt(5, 5)
  expect(picker.current?.isUserInsideArea()).toBe(false)
})
