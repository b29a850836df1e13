/*
 * Tests how the store loads free tables, drops outdated answers and proposes the next request.
 * `createStore` replaces the service's search with promises that the test settles by hand, so
 * answers can arrive late or fail at a chosen moment.
 */
import { showToast } from 'common/platform/messages/toast'
import { TableBookingStoreMock } from './TableBookingStoreMock'
import type { TableBooking } from './tableBooking'

jest.mock('common/platform/messages/toast')
jest.spyOn(console, 'error').mockReturnValue()
// The last test switches to fake timers.
afterAll(() => jest.useRealTimers())

const booking = (restaurantId: string) => ({ restaurantId, selectedDate: '2026-07-14T19:00' })

function createStore() {
  const store = new TableBookingStoreMock()
  // One entry per request, in the order of the calls: `answers[1]` settles the second one.
  const answers: { resolve: (bookings: TableBooking[]) => void; reject: (error: Error) => void }[] = []
  const find = jest.fn(
    () => new Promise<TableBooking[]>((resolve, reject) => answers.push({ resolve, reject })),
  )
  Object.assign(store.service, { findAvailableBookings: find })
  // The last argument maps the provider's restaurant ids to record ids, so tables of 17 are kept
  // under `hut`.
  const load = (numGuests: number) =>
    store.loadAvailableBookings(numGuests, '2026-07-14', '19:00', { 17: 'hut', 18: 'grill' })
  return { store, answers, find, load }
}

test('free tables are kept by record, and go with the request', async () => {
  const { store, answers, find, load } = createStore()
  const loading = load(2)
  expect(store).toMatchObject({ config: { numGuests: 2 }, loadingBookings: true })
  // 99 has no record in the map and is dropped, while both tables of 17 are kept.
  answers[0]?.resolve([booking('17'), booking('99'), booking('17')])
  await loading
  expect(find).toHaveBeenCalledWith(2, '2026-07-14', '19:00', ['17', '18'])
  expect(store.bookings).toEqual({ hut: [booking('17'), booking('17')] })

  store.clearSelectedConfig()
  expect(store).toMatchObject({ config: null, hasBookings: false })
})

test('a failed request has no tables, and a late answer changes nothing', async () => {
  const { store, answers, load } = createStore()
  const first = load(2)
  answers[0]?.resolve([booking('17')])
  await first

  const second = load(3)
  const third = load(4)
  // The third request is already under way, so this answer must neither add tables nor end the
  // loading state.
  answers[1]?.resolve([booking('18')])
  await second
  expect(store).toMatchObject({ hasBookings: false, loadingBookings: true })

  // `load` itself does not reject: the failure shows as a toast and an empty result.
  answers[2]?.reject(new Error())
  await third
  expect(store).toMatchObject({ config: { numGuests: 4 }, hasBookings: false, loadingBookings: false })
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('a new request starts from the last one, at a time that lies ahead', () => {
  jest.useFakeTimers({ now: new Date('2026-07-14T15:00:00+02:00') })
  const store = new TableBookingStoreMock()
  const startFrom = (date: string, time: string) => {
    store.config = { numGuests: 5, date, time }
    return store.validConfig
  }
  expect(store.validConfig).toEqual({ numGuests: 2, date: '2026-07-14', time: '19:00' })
  // `toBe` demands the very same object: a request that still lies ahead is returned untouched.
  expect(startFrom('2026-07-15', '09:00')).toBe(store.config)
  // 14:30 has passed at 15:00, so the time falls back to 19:00 while the five guests stay.
  expect(startFrom('2026-07-14', '14:30')).toEqual({ numGuests: 5, date: '2026-07-14', time: '19:00' })
})
