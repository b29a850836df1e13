/*
 * Plays the SOS call from the button on a landing to the number dialled. The hook, the modal and
 * the SOS store are real; the phone, the alert dialog, tracking and the map's user location are
 * replaced. Positions are fed in through the props that the replaced location component last
 * received. Time is faked, so a test has to move it on before map, location or button are ready.
 */
import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { settings } from 'common/base/settings/settings'
import { GlobalContext, type GlobalStores } from 'common/core/contexts/featureContexts'
import { SOSSettingsStore } from 'common/core/global/SOSSettingsStore'
import { TimeStore } from 'common/core/global/TimeStore'
import type { Position } from 'common/platform/geolocation'
import { callPhone } from 'common/platform/links/phone'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { useSos } from './useSos'

/**
 * Jest lifts the mock factories above the other code and lets them use outer variables only if
 * their name starts with mock.
 */
let mockUserLocation: { showUserLocation: boolean; onLocationUpdate: (position: Position) => void }

jest.mock('common/platform/links/phone', () => ({ callPhone: jest.fn() }))
jest.mock('common/platform/messages/alertDialog')
jest.mock('common/features/analytics/exploreTracking', () => ({ trackSOSCall: () => {} }))
jest.mock('common/components/MapboxMap/MapboxMapUserLocation', () => ({
  MapboxMapUserLocation: (props: typeof mockUserLocation) => {
    mockUserLocation = props
    return null
  },
}))

/**
 * The number that was dialled tells which way the call took: the regional one or the national one.
 */
const numbers = { regionFallbackPhoneNumber: 'region', countryFallbackPhoneNumber: 'country' }
/**
 * Longitude comes first, as GeoJSON has it: 9 to 10 east, 46 to 47 north. The ring ends on the
 * point it began with.
 */
const square = [
  [
    [9, 46],
    [10, 46],
    [10, 47],
    [9, 47],
    [9, 46],
  ],
]

function Landing() {
  const { floatingButton, modal } = useSos('small')
  return (
    <>
      {floatingButton}
      {modal}
    </>
  )
}

/**
 * The moment is a Monday, ISOWeekday 1, at 11:00 UTC, within the open hours of 08:00 to 17:00.
 * Whatever content holds is laid over these defaults, so a test can spoil the area or the hours.
 */
function showLanding(sos: typeof settings.features.sos, hasLocationPermission = true, content = {}) {
  jest.replaceProperty(settings.features, 'sos', { ...numbers, ...sos })
  const timeStore = new TimeStore()
  timeStore.setCurrentDateTime('2026-01-05T11:00:00Z')
  const sosSettingsStore = Object.assign(new SOSSettingsStore(timeStore), {
    openTimes: { main: [{ ISOWeekday: 1, times: [{ from: '08:00', to: '17:00' }] }] },
    rescueArea: {
      type: 'FeatureCollection',
      features: [{ type: 'Feature', geometry: { type: 'Polygon', coordinates: square } }],
    },
    ...content,
  })
  // Permission counts as already requested, so the modal does not call requestLocationPermission,
  // which this small store does not have.
  const settingsStore = { hasLocationPermission, locationPermissionRequested: true }
  renderWithTheme(
    <GlobalContext value={{ sosSettingsStore, settingsStore } as unknown as GlobalStores}>
      <Landing />
    </GlobalContext>,
  )
}

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

/**
 * Two steps, because effects set off in the first act may only start their timers when it ends.
 * The second then covers the 650 ms until the location shows, and both together stay well below
 * the ten seconds.
 */
async function openModal() {
  fireEvent.press(screen.getByLabelText('SOS'))
  await wait(1000)
  await wait(1000)
}

/**
 * The latitude of 46.5 lies in the middle of the square, so the longitude alone decides between
 * inside and outside.
 */
const standAt = (longitude: number) =>
  act(() =>
    mockUserLocation.onLocationUpdate({
      coords: { longitude, latitude: 46.5, altitude: null, accuracy: null },
      timestamp: 0,
    }),
  )

/** The numbers dialled by a press on the button and on the confirmation, if one comes. */
function callForHelp() {
  // Forgets earlier dialogs and calls, so that the result belongs to this press alone.
  jest.clearAllMocks()
  fireEvent.press(screen.getByText('Call for help'))
  // The first press may at most open the dialog, not dial.
  expect(callPhone).not.toHaveBeenCalled()
  // The button at index 1 confirms. While the call button is still loading no dialog comes, the
  // chain ends in undefined and the result is an empty list.
  jest.mocked(showAlertDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  return jest.mocked(callPhone).mock.calls.flat()
}

// The first modal loads much of the platform's code.
jest.setTimeout(60_000)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

test('an edition without the call shows nothing of it', () => {
  showLanding({ enabled: false })
  expect(screen.toJSON()).toBeNull()
})

test('without the modal a press dials the national number at once', () => {
  showLanding({ enabled: true, disableCallModal: true })
  fireEvent.press(screen.getByLabelText('SOS'))
  expect(callPhone).toHaveBeenCalledWith('country')
})

// 9.5 lies inside the square from 9 to 10, 11 outside it.
test.each([
  [9.5, 'region'],
  [11, 'country'],
])('a guest at longitude %s reaches the %s', async (longitude, number) => {
  showLanding({ enabled: true })
  await openModal()
  expect(mockUserLocation.showUserLocation).toBe(true)
  standAt(longitude)
  expect(callForHelp()).toEqual([number])
})

test('the position is forgotten with the modal; without one the button waits ten seconds, then calls the country', async () => {
  showLanding({ enabled: true })
  await openModal()
  standAt(9.5)
  fireEvent.press(screen.getByLabelText('Close'))
  await wait(2000)

  await openModal()
  // Two seconds into the second opening: had the position of the first survived, this press would
  // dial.
  expect(callForHelp()).toEqual([])
  await wait(10_000)
  expect(callForHelp()).toEqual(['country'])
})

// Broken content of three kinds: a polygon whose ring is null, an area that is no collection, and
// open times with a null entry. The guest stands at 9.5 each time, and the call must still go
// through, to the national number.
test.each([
  [
    'an area without lines',
    { features: [{ type: 'Feature', geometry: { type: 'Polygon', coordinates: [null] } }] },
    {},
  ],
  ['an area that cannot be drawn', { type: 'Point' }, {}],
  ['hours that are none', null, { openTimes: { main: [null] } }],
])('%s keeps nobody from calling', async (_, rescueArea, content) => {
  // Keeps the errors these cases are expected to log out of the test output.
  jest.spyOn(console, 'error').mockReturnValue()
  showLanding({ enabled: true }, true, { rescueArea, ...content })
  await openModal()
  standAt(9.5)
  await wait(10_000)
  expect(callForHelp()).toEqual(['country'])
})

test('a guest who keeps their position to themselves can call right away', async () => {
  showLanding({ enabled: true }, false)
  await openModal()
  expect(screen.getByText('Open app settings')).toBeTruthy()
  // No ten seconds pass before this press: without permission the button does not wait.
  expect(callForHelp()).toEqual(['country'])
})
