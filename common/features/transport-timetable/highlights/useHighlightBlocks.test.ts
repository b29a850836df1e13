/*
 * Runs useHighlightBlocks against a real LocationStore, with the phone's position, the resume
 * event and the station service replaced by mocks. Each stop is named after the latitude it was
 * asked for, so the id of "My location" tells which position the shown stations belong to.
 */
import { act, renderHook } from '@testing-library/react-native'
import { LocationStore } from 'common/core/global/LocationStore'
import { AppStateService } from 'common/platform/AppStateService'
import { geolocation } from 'common/platform/geolocation'
import { useHighlightBlocks } from './useHighlightBlocks'

const HOUR = 3_600_000

/**
 * One object serves all tests in the file, so what a test changes stays for the next: after the
 * first one the avatar is null.
 */
const mockStores = {
  locationStore: new LocationStore(),
  settingsStore: { locationPermissionRequested: true, hasLocationPermission: true },
  profileStore: { avatar: 'mia.jpg' as string | null },
  timetableStore: { transportHighlightStations: [] },
  publicTransportService: {
    getStationsByGeo: jest.fn(async (latitude: number) => [{ id: `Stop at ${latitude}`, name: '' }]),
  },
}
/**
 * Jest lifts its mock calls above the imports. A function declaration is hoisted too, and it reads
 * mockStores only when a hook is called, by which time the object exists.
 */
function mockUseStores() {
  return mockStores
}
jest.mock('common/core/contexts/featureContexts', () => ({
  useGlobalContext: mockUseStores,
  useProfileContext: mockUseStores,
}))
jest.mock('../serviceContext', () => ({ useServiceContext: mockUseStores }))
jest.mock('../transportTimetableContext', () => ({ useTransportTimetableContext: mockUseStores }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const positionAt = (latitude: number) => ({
  coords: { latitude, longitude: 9.8, altitude: null, accuracy: null },
  timestamp: Date.now(),
})

async function openBoard() {
  const locate = jest.spyOn(geolocation, 'getCurrentPosition').mockResolvedValue(positionAt(46))
  let comeBack = () => {}
  // Keeps the listener that the hook's code registers, so that returnAfter can play the app coming
  // to the front.
  jest.spyOn(AppStateService, 'addOnResumeListener').mockImplementation(listener => {
    comeBack = listener
  })
  const { result, rerender } = renderHook(useHighlightBlocks)
  /** The screen that reads the blocks observes the stores. */
  const settle = async () => {
    // An empty async act lets pending promises finish. The rerender is needed because renderHook
    // observes no store, so a changed store alone would go unnoticed.
    await act(async () => {})
    await act(async () => rerender({}))
  }
  await settle()
  return {
    locate,
    settle,
    // A function, since result.current is replaced with each render and a stored value would go
    // stale.
    board: () => result.current,
    myLocation: () => result.current.blocks.find(({ type }) => type === 'AVATAR'),
    async returnAfter(time: number) {
      // The clock moves before the listener is called, so the listener already sees the time that
      // has passed.
      jest.setSystemTime(Date.now() + time)
      act(() => comeBack())
      await settle()
    },
  }
}

test('the picture of a guest leaves an open board with them', async () => {
  const { myLocation, settle } = await openBoard()
  expect(myLocation()).toMatchObject({ id: 'Stop at 46', image: 'mia.jpg' })

  mockStores.profileStore.avatar = null
  await settle()
  // The store holds null, but the block must have undefined, which is the hook's "?? undefined" at
  // work.
  expect(myLocation()).toMatchObject({ id: 'Stop at 46', image: undefined })
})

test('"My location" follows the guest, and is gone while nobody knows where they are', async () => {
  const { board, locate, myLocation, returnAfter, settle } = await openBoard()

  let find = (_position: ReturnType<typeof positionAt>) => {}
  locate.mockReturnValueOnce(
    new Promise(resolve => {
      // Holding back the answer leaves the search open, so the state in between can be checked.
      find = resolve
    }),
  )
  await returnAfter(5 * HOUR)
  expect([myLocation(), board().loadingNearby]).toEqual([undefined, true])
  find(positionAt(47))
  await settle()
  expect(myLocation()?.id).toBe('Stop at 47')

  locate.mockRejectedValueOnce(new Error('No signal'))
  await returnAfter(5 * HOUR)
  // The list is empty because the mocked timetable has no stations of its own.
  expect(board()).toMatchObject({ blocks: [], loadingNearby: false, nearbyError: false, isLost: true })
  // The phone goes on looking, and the guest goes on walking.
  for (const latitude of [48, 49]) {
    mockStores.locationStore.setLocationFromMapbox(positionAt(latitude))
    // The first round lets the hook see the new position, the second lets the stations for it
    // arrive.
    await settle()
    await settle()
    expect(myLocation()?.id).toBe(`Stop at ${latitude}`)
  }
})

test('stations that could not be loaded are asked for again', async () => {
  const { board, myLocation, returnAfter, settle } = await openBoard()
  const { getStationsByGeo } = mockStores.publicTransportService
  getStationsByGeo.mockRejectedValueOnce(new Error('offline'))
  mockStores.locationStore.setLocationFromMapbox(positionAt(50))
  await settle()
  await settle()
  expect(board()).toMatchObject({ blocks: [], nearbyError: true, isLost: false })

  // No time has passed, yet the failed search is repeated. The position is asked for afresh, hence
  // 46 and not 50.
  await returnAfter(0)
  expect(myLocation()?.id).toBe('Stop at 46')
})
