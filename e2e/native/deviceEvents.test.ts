/*
 * Feeds the app's wrappers for keyboard, position, compass and camera permission with hand-made
 * events and answers, and checks what they pass on. The listeners for position and compass are
 * taken from the recorded calls of the mocked package, so a wrapper must have subscribed before a
 * test can play anything to it. Where the two platforms differ, Platform.OS picks the event or the
 * expected result, so that the same tests hold for both.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AboveKeyboard } from 'common/components/AboveKeyboard'
import { geolocation, type Position } from 'common/platform/geolocation'
import { permissions } from 'common/platform/permissions'
import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import { createElement } from 'react'
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native'

// What the phones' packages send, as their sources have it.

const isAndroid = Platform.OS === 'android'

// Some tests put in a fake clock, which must not reach the ones after them.
afterEach(() => jest.useRealTimers())

test('a form is as high as its window again once the keyboard has closed', async () => {
  render(createElement(AboveKeyboard))
  const form = () => screen.root
  fireEvent(form(), 'layout', {
    persist() {},
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } },
  })
  const play = (event: string, screenY: number, height = 844 - screenY) =>
    act(async () => DeviceEventEmitter.emit(event, { duration: 0, endCoordinates: { screenY, height } }))
  const room = () => StyleSheet.flatten(form().props.style).paddingBottom

  // The second round finds out whether closing has left anything behind that spoils the next
  // opening.
  for (const _ of ['first', 'second']) {
    await play(isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', 544)
    // The form ends at 844 and the keyboard begins at 544, which leaves 300 to keep free.
    expect(room()).toBe(300)
    // Android measures its window without the bars.
    await play(isAndroid ? 'keyboardDidHide' : 'keyboardWillHide', isAndroid ? 772 : 844)
    // Taking the 772 of Android for the upper edge of a keyboard would leave 844 - 772 = 72 here.
    expect(room()).toBe(0)
  }

  // One that floats, or of keys that are plugged in.
  await play(isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', isAndroid ? 772 : 844, isAndroid ? -72 : 0)
  expect(room()).toBe(0)
})

describe('the position of the guest', () => {
  const now = Date.now()
  // The latitude serves to tell the positions apart in the expected calls. The age is in
  // milliseconds, counted back from the same moment at which the fake clock starts.
  const at = (latitude: number, age = 0, accuracy = 10): Position => ({
    coords: { latitude, longitude: 9.8, altitude: 1800, accuracy },
    timestamp: now - age,
  })
  const compass = { coords: { heading: 120 }, timestamp: now } as unknown as Position
  // Calls the listener of the latest watch, which is the second argument of watchPositionAsync.
  const hear = (position: Position) =>
    jest.mocked(Location.watchPositionAsync).mock.lastCall?.[1](position as never)

  beforeEach(() => {
    jest.useFakeTimers({ now })
    // Forgets the calls of the test before, so that lastCall and the number of watches belong to
    // the current one.
    jest.mocked(Location.watchPositionAsync).mockClear()
  })

  test('is neither a remembered place, nor one without coordinates, nor one that means nothing', async () => {
    const listener = jest.fn()
    const stop = geolocation.followPosition(listener)
    // Moves no time, but lets the pending promises run, as the watch begins only after some
    // awaited answers.
    await jest.advanceTimersByTimeAsync(0)
    // One is an hour old, one has a heading but no coordinates, one has a negative accuracy. Only
    // the last may arrive.
    for (const position of [at(46.1, 3_600_000), compass, at(46.2, 0, -1), at(46.3)]) hear(position)
    expect(listener.mock.calls).toEqual([[at(46.3)]])
    stop()
  })

  test('may be minutes old where the guest allows only the approximate one', async () => {
    const rough = isAndroid ? { android: { accuracy: 'coarse' } } : { ios: { accuracy: 'reduced' } }
    jest
      .spyOn(Location, 'getForegroundPermissionsAsync')
      .mockResolvedValueOnce({ granted: true, ...rough } as never)
    const listener = jest.fn()
    const stop = geolocation.followPosition(listener)
    await jest.advanceTimersByTimeAsync(0)
    // Ten minutes still pass here and an hour does not. With a precise permission ten minutes
    // would be too old, as the next test shows.
    for (const age of [600_000, 3_600_000]) hear(at(46.3, age, 2000))
    expect(listener.mock.calls).toEqual([[at(46.3, 600_000, 2000)]])
    stop()
  })

  test('is told on a phone whose clock goes ahead', async () => {
    const listener = jest.fn()
    const stop = geolocation.followPosition(listener)
    await jest.advanceTimersByTimeAsync(0)
    // The limit for a precise position is five minutes, inclusive: 301 seconds are dropped and 300
    // are told. This works to the millisecond because the fake clock stands still.
    for (const age of [301_000, 300_000]) hear(at(46.3, age))
    expect(listener.mock.calls).toEqual([[at(46.3, 300_000)]])
    stop()
  })

  test('goes while it is switched off in the phone, and is looked for anew afterwards', async () => {
    const services = jest.spyOn(Location, 'hasServicesEnabledAsync')
    const listener = jest.fn()
    const stop = geolocation.followPosition(listener)
    await jest.advanceTimersByTimeAsync(0)
    hear(at(46.3))
    services.mockResolvedValue(false)
    await jest.advanceTimersByTimeAsync(3000)
    // The listener hears undefined, so that an old position does not stay in use.
    expect(listener).toHaveBeenLastCalledWith(undefined)

    services.mockResolvedValue(true)
    await jest.advanceTimersByTimeAsync(3000)
    // One watch from the start and one from after the services came back. hear() now speaks to the
    // second.
    expect(Location.watchPositionAsync).toHaveBeenCalledTimes(2)
    hear(at(46.4))
    expect(listener).toHaveBeenLastCalledWith(at(46.4))
    stop()
  })
})

test('a compass that trembles turns nothing, also towards the north', () => {
  const listener = jest.fn()
  const stop = geolocation.followHeading(listener)
  // Read without any waiting, so followHeading has to subscribe before it returns. Here the
  // listener is the first argument.
  const hear = jest.mocked(Location.watchHeadingAsync).mock.lastCall?.[0]
  // From 358 it is 3 degrees to 1 and 1 degree to 359, so both are held back, while 4 is 6 degrees
  // away and is told. A plain subtraction would take 358 to 1 for a turn of 357.
  for (const trueHeading of [358, 1, 359, 4]) hear?.({ trueHeading, magHeading: 0, accuracy: 3 })
  expect(listener.mock.calls).toEqual([[358], [4]])
  stop()
})

test('the camera that was allowed "only this time" may be asked for again, until it is refused for good', async () => {
  const check = jest.mocked(ImagePicker.getCameraPermissionsAsync)
  const ask = jest.mocked(ImagePicker.requestCameraPermissionsAsync)
  const answer = (status: string, canAskAgain: boolean) =>
    ({ status, granted: status === 'granted', canAskAgain }) as never
  const allowed = answer('granted', true)
  const refusedOnce = answer('denied', true)
  // Android says so, too, when the permission has run out, or when a tap beside the question has put it off.
  const refused = answer('denied', false)
  // During the request the check still gives its earlier answer, and the new one only afterwards.
  // Both results are returned because they have to agree.
  const request = async (outcome: never) => {
    ask.mockResolvedValue(outcome)
    const status = await permissions.request('camera')
    check.mockResolvedValue(outcome)
    return [status, await permissions.check('camera')]
  }
  const both = (status: string) => [status, status]
  // An iPhone that says so means it.
  const open = isAndroid ? 'denied' : 'blocked'

  // From here on the order counts: what a refusal means depends on the answers before it.
  check.mockResolvedValue(answer('undetermined', true))
  expect(await request(allowed)).toEqual(both('granted'))
  check.mockResolvedValue(refused)
  expect(await permissions.check('camera')).toBe(open)
  expect(await request(refused)).toEqual(both(open))
  expect(await request(refusedOnce)).toEqual(both('denied'))
  // The same answer as two steps earlier, but now it follows a refusal that could still be asked
  // again, so it is final on Android too.
  expect(await request(refused)).toEqual(both('blocked'))

  // Then the guest allows it in the settings, and by the next winter Android has taken it back.
  check.mockResolvedValue(allowed)
  // Merely checking has to be enough to forget the earlier 'blocked', since a change in the
  // settings comes without a request.
  expect(await permissions.check('camera')).toBe('granted')
  check.mockResolvedValue(refused)
  expect(await permissions.check('camera')).toBe(open)
  expect(await request(refused)).toEqual(both(open))
  // The second such refusal in a row, with no permission in between, is final.
  expect(await request(refused)).toEqual(both('blocked'))
})
