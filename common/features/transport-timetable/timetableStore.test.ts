import { quietly } from 'common/base/quietly'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { trackTransportConnectionSearched } from 'common/features/analytics/exploreTracking'
import type { PublicTransportConnection, PublicTransportStation } from './service/publicTransport'
import { TransportTimetableStore } from './timetableStore'

jest.mock('common/core/feedback/toasts')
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

const at = (time: string) => `2024-03-05T${time}:00+01:00`
const leavingAt = (time: string, delay = 0) =>
  ({ id: time, departure: { time: at(time), delay } }) as PublicTransportConnection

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
  expect([store.error, store.pageNumber, store.connections.length]).toEqual([true, 1, 2])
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

describe('on a return', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(at('14:20')), doNotFake: ['nextTick'] }))
  afterEach(() => jest.useRealTimers())

  test('a list whose time has passed begins with now, as soon as there is a network', async () => {
    const { store, ask, calls, load } = setUp()
    const service = { getConnections: ask }
    store.setDatetime(at('14:45'))
    const first = load(true)
    calls[0]?.resolve([leavingAt('14:45')])
    await first
    await store.followNow(service)
    jest.setSystemTime(new Date(at('19:45')))

    const offline = store.followNow(service)
    calls[1]?.reject(new Error('offline'))
    await offline
    expect([store.connections[0]?.id, store.error, store.searchedDatetime]).toEqual([
      '14:45',
      false,
      at('14:45'),
    ])
    const renewed = store.followNow(service)
    calls[2]?.resolve([leavingAt('19:50')])
    await renewed
    expect([store.connections[0]?.id, store.datetime, store.searchedDatetime]).toEqual([
      '19:50',
      '',
      at('19:45'),
    ])
    expect(ask.mock.calls.map(([, , , time]: unknown[]) => time)).toEqual(['14:45', '19:45', '19:45'])
  })

  test('who has read on finds the place again until that connection has left, however late', async () => {
    const { store, ask, calls, load } = setUp()
    const service = { getConnections: ask }
    store.setDatetime('')
    const late = leavingAt('15:25', 10)
    for (const [index, page] of [[leavingAt('14:25')], [late, leavingAt('16:25')]].entries()) {
      const loading = load(index === 0)
      calls[index]?.resolve(page)
      await loading
    }
    store.place = store.connections[0]
    jest.setSystemTime(new Date(at('14:22')))
    const latest = quietly(() => store.followNow(service))
    expect(ask.mock.lastCall).toEqual(['1', '2', '2024-03-05', '14:22', 0])
    calls[2]?.reject(new Error('offline'))
    await latest

    store.place = late
    const lost = load(false)
    calls[3]?.reject(new Error('offline'))
    await lost

    jest.setSystemTime(new Date(at('15:35')))
    const further = store.followNow(service)
    expect(ask.mock.lastCall).toEqual(['1', '2', '2024-03-05', '16:27', 0])
    calls[4]?.resolve([])
    await further
    await store.followNow(service)
    expect(calls).toHaveLength(5)

    const pulled = store.searchAgain(service)
    expect(ask.mock.lastCall).toEqual(['1', '2', '2024-03-05', '15:25', 0])
    calls[5]?.reject(new Error('offline'))
    await pulled
    expect(store.connections).toHaveLength(3)
    expect(showToastLongCenter).toHaveBeenCalledTimes(1)

    jest.setSystemTime(new Date(at('15:36')))
    store.followNow(service)
    expect(ask.mock.lastCall).toEqual(['1', '2', '2024-03-05', '15:36', 0])
  })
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
