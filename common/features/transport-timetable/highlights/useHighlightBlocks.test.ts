import { act, renderHook } from '@testing-library/react-native'
import { useHighlightBlocks } from './useHighlightBlocks'

const mockStores = {
  locationStore: { getLastLocation: async () => ({ latitude: 46.5, longitude: 9.8 }) },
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
