import { act, renderHook } from '@testing-library/react-native'
import type { Position } from 'common/platform/geolocation'
import { observable, runInAction } from 'mobx'
import { useHighlightBlocks } from './useHighlightBlocks'

const here = { latitude: 46.5, longitude: 9.8, altitude: null, accuracy: null }
const mockStores = {
  locationStore: observable({
    location: here as Position['coords'] | null,
    getLastLocation: async () => mockStores.locationStore.location,
  }),
  settingsStore: { locationPermissionRequested: true, hasLocationPermission: true },
  profileStore: { avatar: 'mia.jpg' as string | null },
  timetableStore: { transportHighlightStations: [] },
  publicTransportService: { getStationsByGeo: async () => [{ id: '1', name: 'Square' }] },
}
function mockUseStores() {
  return mockStores
}
jest.mock('common/core/contexts/featureContexts', () => ({
  useGlobalContext: mockUseStores,
  useProfileContext: mockUseStores,
}))
jest.mock('../serviceContext', () => ({ useServiceContext: mockUseStores }))
jest.mock('../transportTimetableContext', () => ({ useTransportTimetableContext: mockUseStores }))

test('the picture of a guest leaves an open board with them', async () => {
  const { result, rerender } = renderHook(useHighlightBlocks)
  await act(async () => {})
  const myLocation = () => result.current.blocks.find(({ type }) => type === 'AVATAR')
  expect(myLocation()).toMatchObject({ id: '1', image: 'mia.jpg' })

  mockStores.profileStore.avatar = null
  rerender({})
  expect(myLocation()).toMatchObject({ id: '1', image: undefined })
})

test('the nearest stations come with the position, however late the phone finds it', async () => {
  runInAction(() => {
    mockStores.locationStore.location = null
  })
  const { result } = renderHook(useHighlightBlocks)
  expect(result.current.loadingNearby).toBe(true)
  await act(async () => {})
  expect(result.current).toMatchObject({ blocks: [], loadingNearby: false, nearbyError: false })

  await act(async () =>
    runInAction(() => {
      mockStores.locationStore.location = here
    }),
  )
  expect(result.current.blocks).toHaveLength(2)
})
