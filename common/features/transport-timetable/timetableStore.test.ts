import { momentTz } from 'common/base/dateTime/momentTz'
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

/** Lists its trains by the times at which they should leave, six at a time. */
function timetableOf(...trains: [time: string, delay?: number][]) {
  const timetable = { trains, isReachable: true, getConnections: jest.fn(list) }
  return timetable

  async function list(
    ...[, , date, time]: [from: string, to: string, date: string, time: string, page: number]
  ): Promise<PublicTransportConnection[]> {
    if (!timetable.isReachable) throw new Error('offline')
    return timetable.trains
      .filter(([planned]) => !momentTz(planned).isBefore(momentTz(`${date}T${time}`)))
      .slice(0, 6)
      .map(([time, delay = 0]) => ({ id: time, departure: { time, delay } }) as PublicTransportConnection)
  }
}
const idsOf = ({ connections }: TransportTimetableStore) => connections.map(({ id }) => id)

describe('by the clock', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(at('14:20')), doNotFake: ['nextTick'] }))
  afterEach(() => jest.useRealTimers())

  test('a list whose time has passed begins with now, as soon as there is a network', async () => {
    const { store } = setUp()
    const timetable = timetableOf([at('14:45')], [at('19:50')])
    store.setDatetime(at('14:45'))
    await store.loadConnections(timetable, true)
    await store.followNow(timetable)
    expect(timetable.getConnections.mock.calls).toEqual([['1', '2', '2024-03-05', '14:45', 0]])

    jest.setSystemTime(new Date(at('19:45')))
    timetable.isReachable = false
    await store.followNow(timetable)
    expect(store).toMatchObject({ error: false, isOutdated: true, searchedDatetime: at('19:45') })
    expect(idsOf(store)).toEqual([at('19:50')])

    timetable.isReachable = true
    await store.followNow(timetable)
    expect(store).toMatchObject({ datetime: '', isOutdated: false, searchedDatetime: at('19:45') })
    expect(idsOf(store)).toEqual([at('19:50')])

    jest.setSystemTime(new Date(at('21:00')))
    timetable.isReachable = false
    await store.followNow(timetable)
    expect(store).toMatchObject({ error: true, isOutdated: false, searchedDatetime: at('21:00') })
    expect(idsOf(store)).toEqual([])
  })

  test('who has read on finds the place again until that connection has left, however late', async () => {
    const { store } = setUp()
    const timetable = timetableOf([at('14:25')], [at('15:25'), 10], [at('16:25')])
    const goOffline = async (act: () => Promise<unknown>) => {
      timetable.isReachable = false
      await act()
      timetable.isReachable = true
    }
    store.setDatetime('')
    await store.loadConnections(timetable, true)
    store.place = store.connections[0]
    jest.setSystemTime(new Date(at('14:22')))
    await goOffline(() => quietly(() => store.followNow(timetable)))
    expect(timetable.getConnections.mock.lastCall).toEqual(['1', '2', '2024-03-05', '14:22', 0])

    store.place = store.connections[1]
    await goOffline(() => store.loadConnections(timetable, false))
    jest.setSystemTime(new Date(at('15:35')))
    await store.followNow(timetable)
    expect(timetable.getConnections.mock.lastCall).toEqual(['1', '2', '2024-03-05', '16:27', 0])
    timetable.getConnections.mockClear()
    await store.followNow(timetable)
    expect(timetable.getConnections).not.toHaveBeenCalled()

    await goOffline(() => store.searchAgain(timetable))
    expect(idsOf(store)).toEqual([at('15:25'), at('16:25')])
    expect(showToastLongCenter).toHaveBeenCalledTimes(1)

    jest.setSystemTime(new Date(at('15:36')))
    await store.followNow(timetable)
    expect(idsOf(store)).toEqual([at('16:25')])
  })

  /** As each screen does that is opened. */
  function openSearch({ lookedUp }: TransportTimetableStore, datetime = '', destination = '2') {
    const store = new TransportTimetableStore(lookedUp)
    store.setFromStation({ id: '1', name: 'Village' })
    store.setToStation({ id: destination, name: 'Pass' })
    store.setDatetime(datetime)
    return store
  }

  test('the way home that was looked up outlasts a search for now, and is found until it has left', async () => {
    const byDay = ['14:25', '14:55', '15:25', '15:55', '16:25', '16:55'].map((time): [string] => [at(time)])
    const timetable = timetableOf(...byDay, [at('22:10')], [at('23:10')])
    const board = new TransportTimetableStore()
    await openSearch(board, at('22:00')).searchAnew(timetable)
    await openSearch(board).searchAnew(timetable)
    timetable.isReachable = false
    const searchAt = async (time: string) => {
      jest.setSystemTime(new Date(time))
      const store = openSearch(board)
      await store.searchAnew(timetable)
      return [store.searchedDatetime, store.connections.length, store.isOutdated, store.error]
    }
    expect(await searchAt(at('16:30'))).toEqual([at('16:30'), 2, true, false])
    // The time above the list is that of the list.
    expect(await searchAt(at('21:30'))).toEqual([at('22:00'), 2, true, false])
    expect(await searchAt(at('22:45'))).toEqual([at('22:45'), 1, true, false])
    const morning = '2024-03-06T08:00:00+01:00'
    expect(await searchAt(morning)).toEqual([morning, 0, false, true])
  })

  test('without an answer the last one counts, also where an older one begins nearer, unless all of it has left', async () => {
    const byHalfHour = ['14:25', '14:55', '15:25', '15:55', '16:25', '16:55', '17:25', '17:55']
    const timetable = timetableOf(...byHalfHour.map((time): [string] => [at(time)]), [at('22:10')])
    const board = new TransportTimetableStore()
    await openSearch(board, at('22:00')).searchAnew(timetable)
    await openSearch(board, at('14:45')).searchAnew(timetable)
    timetable.trains[0] = [at('14:25'), 25]
    const store = openSearch(board)
    await store.searchAnew(timetable)
    timetable.isReachable = false
    jest.setSystemTime(new Date(at('14:46')))
    await store.followNow(timetable)
    expect(store.connections[0]?.departure).toEqual({ time: at('14:25'), delay: 25 })
    jest.setSystemTime(new Date(at('17:45')))
    await store.followNow(timetable)
    expect(idsOf(store)).toEqual([at('22:10')])
  })

  test('without an answer the last one that is late stays, also where another list begins nearer', async () => {
    const timetable = timetableOf([at('14:55')], [at('17:25'), 15], [at('18:00')], [at('18:30')])
    const board = new TransportTimetableStore()
    await openSearch(board, at('18:00')).searchAnew(timetable)
    timetable.trains.splice(2)
    const store = openSearch(board)
    await store.searchAnew(timetable)
    timetable.isReachable = false
    jest.setSystemTime(new Date(at('17:30')))
    await store.followNow(timetable)
    expect(idsOf(store)).toEqual([at('17:25')])
  })

  test('what was looked up is found without an answer: for its trip, that day or another, by the same guest', async () => {
    const timetable = timetableOf([at('14:25')], [at('23:05')], ['2024-03-06T08:05:00+01:00'])
    const board = new TransportTimetableStore()
    let store = board
    async function search(datetime?: string, destination?: string) {
      store = openSearch(board, datetime, destination)
      const answer = store.searchAnew(timetable)
      const atOnce = store.connections.length
      await answer
      return [atOnce, store.connections.length, store.isOutdated, store.error]
    }
    expect(await search('2024-03-06T08:00:00+01:00')).toEqual([0, 1, false, false])
    timetable.isReachable = false
    expect(await search()).toEqual([0, 1, true, false])

    timetable.isReachable = true
    expect(await search()).toEqual([0, 3, false, false])
    timetable.isReachable = false
    jest.setSystemTime(new Date(at('14:30')))
    expect(await search()).toEqual([3, 3, true, false])
    expect(await search('2024-03-06T08:05:00+01:00')).toEqual([1, 1, true, false])
    // Tomorrow's list begins nearer to it, but today's reaches over it. What has long left by then is gone from it.
    expect(await search(at('23:30'))).toEqual([2, 2, true, false])
    timetable.isReachable = true
    await store.followNow(timetable)
    expect(store.isOutdated).toBe(false)
    timetable.isReachable = false
    expect(await search('', '3')).toEqual([0, 0, false, true])

    timetable.isReachable = true
    const lateAnswer = search()
    board.clearUserData()
    await lateAnswer
    timetable.isReachable = false
    expect(await search()).toEqual([0, 0, false, true])
  })

  const lost = () => Promise.reject(new Error('offline'))
  const silent = () => new Promise<never>(() => {})
  test.each([
    ['late ones is lost', '12:20', lost, [at('14:25')], true],
    ['late ones does not come', '12:20', silent, [at('14:25')], true],
    ['the next ones is lost', '14:20', lost, [at('14:18'), at('14:25')], false],
    ['the next ones does not come', '14:20', silent, [at('14:18'), at('14:25')], false],
  ])('one answer is enough to go on, as when that on %s', async (_, start, end, ids, areLateMissing) => {
    const { store } = setUp()
    const timetable = timetableOf([at('14:18'), 5], [at('14:25')])
    const { getConnections } = timetable
    store.leaveNow()
    const answer = store.searchAnew({
      getConnections: (from, to, date, time, page) =>
        time === start ? end() : getConnections(from, to, date, time, page),
    })
    await jest.advanceTimersByTimeAsync(5000)
    await answer
    expect(idsOf(store)).toEqual(ids)
    expect(store).toMatchObject({ areLateMissing, loading: false, error: false })

    await store.followNow(timetable)
    expect(idsOf(store)).toEqual([at('14:18'), at('14:25')])
    expect(store.isInDoubt).toBe(false)
  })

  const everyFiveMinutes = Array.from({ length: 24 }, (_, index): [string] => [
    momentTz(at('20:10'))
      .add(5 * index, 'minutes')
      .format(),
  ])

  test.each([
    ['among few', [[at('21:05')], [at('22:05')]], at('22:06')],
    ['among many', [...everyFiveMinutes, [at('22:10')]], at('22:11')],
    ['after midnight', [['2024-03-05T23:58:00+01:00']], '2024-03-06T00:01:00+01:00'],
    ['in the night with an hour less', [['2024-03-31T01:58:00+01:00']], '2024-03-31T03:01:00+02:00'],
    ['in the night with an hour more', [['2024-10-27T02:58:00+02:00']], '2024-10-27T02:01:00+01:00'],
  ] as [string, [string][], string][])(
    'the last train stands first until it has left, whenever it is known to be late: %s',
    async (_, trains, now) => {
      const { store } = setUp()
      const next = '2024-12-24T06:05:00+01:00'
      const [last = ''] = trains.at(-1) ?? []
      const timetable = timetableOf(...trains, [next])
      jest.setSystemTime(momentTz(last).subtract(10, 'minutes').valueOf())
      await store.searchAnew(timetable)

      jest.setSystemTime(new Date(now))
      timetable.trains = [...trains.slice(0, -1), [last, 3], [next]]
      await store.followNow(timetable)
      expect(idsOf(store)).toEqual([last, next])
      // Whoever wants to leave at another time does not wait for it.
      store.setDatetime(momentTz(now).add(1, 'minute').format())
      await store.loadConnections(timetable, true)
      expect(idsOf(store)).toEqual([next])

      store.leaveNow()
      jest.setSystemTime(momentTz(last).add(4, 'minutes').valueOf())
      await store.searchAgain(timetable)
      expect(idsOf(store)).toEqual([next])
    },
  )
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
