import { act, renderHook } from '@testing-library/react-native'
import { AppStateService } from 'common/platform/AppStateService'
import { deviceStorage } from 'common/platform/storage/deviceStorage'
import { getFetchPolicy, useCacheWithExpiration } from './useCacheWithExpiration'

const NOW = '2026-01-11T09:00:00.000Z'
const expiration = { key: 'stamp', expirationInSeconds: 86_400 }
const refetch = jest.fn(async () => {})
const useQuery = () => ({ loading: false, refetch }) as never

beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }))

test.each([
  ['2026-01-10T08:59:59.001Z', 'cache-first', '2026-01-10T08:59:59.001Z'],
  ['2026-01-10T08:59:59.000Z', 'cache-and-network', NOW],
  ['no time', 'cache-and-network', NOW],
])('the stamp %s gives %s and becomes %s', async (stamp, policy, after) => {
  await deviceStorage.setItem('stamp', stamp)

  expect(await getFetchPolicy('stamp', 86_400)).toBe(policy)
  expect(await deviceStorage.getItem('stamp')).toBe(after)
})

test.each([
  [false, 1],
  [true, 0],
])(
  'with requeryOnResume %s an old stamp refreshes once, %s times before a return',
  async (requeryOnResume, early) => {
    await deviceStorage.setItem('stamp', '2026-01-01T00:00:00.000Z')
    const listen = jest.spyOn(AppStateService, 'addOnResumeListener')
    refetch.mockClear()
    const { rerender } = renderHook(() =>
      useCacheWithExpiration(useQuery, {}, { ...expiration, requeryOnResume }),
    )
    await act(jest.runAllTimersAsync)
    expect(refetch).toHaveBeenCalledTimes(early)

    listen.mock.lastCall?.[0]()
    rerender({})
    await act(jest.runAllTimersAsync)

    expect(refetch).toHaveBeenCalledTimes(1)
  },
)
