import { trackTransportConnectionSearched } from 'common/features/analytics/exploreTracking'
import type { PublicTransportConnection, PublicTransportStation } from './service/publicTransport'
import { TransportTimetableStore } from './timetableStore'

jest.mock('common/features/analytics/exploreTracking', () => ({
  trackTransportConnectionSearched: jest.fn(),
}))
beforeEach(() => jest.clearAllMocks())

/** An operation whose calls the test answers, in any order. */
function answeredByHand<Answer>() {
  const calls: { resolve: (answer: Answer) => void; reject: (error: Error) => void }[] = []
  const ask = jest.fn(() => new Promise<Answer>((resolve, reject) => calls.push({ resolve, reject })))
  return { ask, calls }
}

function setUp() {
  const store = new TransportTimetableStore()
  store.setFromStation({ id: '1', name: 'Village' })
  store.setToStation({ id: '2', name: 'Pass' })
  store.setDatetime('2024-03-05T14:07:45+01:00')
  const { ask, calls } = answeredByHand<PublicTransportConnection[]>()
  const load = (reset: boolean) => store.loadConnections({ getConnections: ask }, reset)
  return { store, ask, calls, load }
}

const leavingAt = (time: string) =>
  ({ id: time, departure: { time: `2024-03-05T${time}:00+01:00` } }) as PublicTransportConnection

test('pages follow one another in time, and a failed one keeps what was loaded', async () => {
  const { store, ask, calls, load } = setUp()
  const first = load(true)
  calls[0]?.resolve([leavingAt('14:10'), leavingAt('23:59')])
  await first
  expect(store).toMatchObject({ pageNumber: 1, loading: false })

  const second = load(false)
  calls[1]?.reject(new Error('offline'))
  await second

  expect(ask.mock.calls).toEqual([
    ['1', '2', '2024-03-05', '14:07', 0],
    ['1', '2', '2024-03-06', '00:01', 0],
  ])
  expect([store.error, store.pageNumber, store.connections.length]).toEqual([true, 0, 2])
  expect(jest.mocked(trackTransportConnectionSearched).mock.calls).toEqual([['Village', 'Pass']])

  store.setToStation({ name: '' })
  await load(true)
  expect([store.error, store.connections.length, calls.length]).toEqual([true, 2, 2])
})

test('loads that a later one has replaced change nothing, however they end', async () => {
  const { store, calls, load } = setUp()
  const replaced = [load(true), load(true)]
  store.swapStations()
  const latest = load(true)

  calls[0]?.resolve([leavingAt('14:10')])
  calls[1]?.reject(new Error('offline'))
  await Promise.all(replaced)
  expect([store.loading, store.error, store.connections]).toEqual([true, false, []])

  calls[2]?.resolve([leavingAt('14:20')])
  await latest
  expect(store.connections.map(({ id }) => id)).toEqual(['14:20'])
  expect(jest.mocked(trackTransportConnectionSearched).mock.calls).toEqual([['Pass', 'Village']])
})

test('the shown time is that of the search, and a search from now on follows the clock', async () => {
  jest.useFakeTimers({ now: new Date('2024-03-05T14:20:00+01:00'), doNotFake: ['nextTick'] })
  const { store, ask, calls, load } = setUp()
  const service = { getConnections: ask }
  store.leaveNow()
  const first = load(true)
  calls[0]?.resolve([leavingAt('14:25')])
  await first
  await store.followNow(service)
  jest.setSystemTime(new Date('2024-03-05T16:07:00+01:00'))
  expect(store.search.departure).toBe('2024-03-05T14:20:00+01:00')

  const offline = store.followNow(service)
  calls[1]?.reject(new Error('offline'))
  await offline
  expect([store.connections.length, store.error, store.search.departure]).toEqual([
    1,
    false,
    '2024-03-05T14:20:00+01:00',
  ])
  const renewed = store.followNow(service)
  calls[2]?.resolve([leavingAt('16:10')])
  await renewed
  expect([store.connections[0]?.id, store.search.departure]).toEqual(['16:10', '2024-03-05T16:07:00+01:00'])

  // A board in another tab begins with now, and leaves the list of tomorrow alone.
  store.setDatetime('2024-03-06T09:30:00+01:00')
  load(true)
  store.leaveNow()
  expect(store.search.departure).toBe('2024-03-06T09:30:00+01:00')
  await store.followNow(service)
  store.searchAgain(service)
  expect(ask.mock.calls.map(([, , date, time]: unknown[]) => `${date} ${time}`)).toEqual([
    '2024-03-05 14:20',
    '2024-03-05 16:07',
    '2024-03-05 16:07',
    '2024-03-06 09:30',
    '2024-03-06 09:30',
  ])
  jest.useRealTimers()
})

test('the latest station search decides, and its failure is known', async () => {
  const { store } = setUp()
  const { ask, calls } = answeredByHand<PublicTransportStation[]>()
  const search = (text: string) => store.loadStations({ getStationsByName: ask }, text)

  const searches = [search('T'), search('Tal')]
  calls[1]?.resolve([{ name: 'Talvero' }])
  calls[0]?.resolve([{ name: 'Tschanova' }])
  await Promise.all(searches)
  expect(store.searchStations).toEqual([{ name: 'Talvero' }])

  const failing = search('Talv')
  calls[2]?.reject(new Error('offline'))
  await failing
  expect([store.stationsError, store.stationsLoading]).toEqual([true, false])
})
