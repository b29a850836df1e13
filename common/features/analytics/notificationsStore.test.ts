/*
 * Checks the notifications store together with the real card mapping, with only the engagement
 * service replaced by mocks. Each test starts on fake timers with a new store that has already
 * loaded the cards A, B and C. The tests then compare the ids in the store's lists, and the
 * impressions and dismissals that reached the service.
 */
import { engagement } from 'common/platform/services/engagement'
import { NotificationsStoreBase } from './notificationsStore'

// Jest moves this call above the imports, so the store already gets the mocked service when it
// loads.
jest.mock('common/platform/services/engagement', () => ({
  engagement: {
    refreshContentCards: jest.fn(),
    getContentCards: jest.fn(),
    logContentCardImpression: jest.fn(),
    logContentCardDismissal: jest.fn(),
  },
}))
const service = jest.mocked(engagement)

/**
 * The service gives the time in seconds and the editors' data as JSON text, hence the division and
 * the stringify. Two hours lie between this time and the fake clock's start, which gives '2 hours
 * ago' below.
 */
const card = (id: string, data: object = { type: 'STANDARD' }, more: object = {}) => ({
  id,
  created: Date.parse('2024-07-09T10:00:00Z') / 1000,
  extras: { data: JSON.stringify(data) },
  ...more,
})

/**
 * The promise is not awaited at once, because the fetch waits a second on the fake clock. Awaiting
 * it before moving the clock would never end.
 */
const load = async (store: NotificationsStoreBase, cards: object[]) => {
  service.getContentCards.mockResolvedValue(cards as never)
  const loading = store.loadNotifications()
  await jest.advanceTimersByTimeAsync(1000)
  await loading
}

const listOf = (store: NotificationsStoreBase) => ({
  cards: store.notificationsList.map(({ id }) => id).join(),
  new: store.newNotificationIds.join(),
  unseen: store.unseenNotificationIds.join(),
})
const impressions = () => service.logContentCardImpression.mock.calls.flat().join()
const dismissals = () => service.logContentCardDismissal.mock.calls.flat().join()

let store: NotificationsStoreBase
// This first load logs an impression of A, so the impressions expected in the tests begin with A.
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2024-07-09T12:00:00Z') })
  store = new NotificationsStoreBase()
  await load(store, [card('A'), card('B'), card('C')])
})
// Clears the recorded calls but keeps mocked answers; load sets a new answer each time.
afterEach(() => {
  jest.clearAllMocks()
  jest.useRealTimers()
})

test('new messages come first and none is lost', async () => {
  expect(listOf(store)).toEqual({ cards: 'A,B,C', new: 'A,B,C', unseen: 'B,C' })

  // Only D is new here. C moves to the front with the fetched cards but keeps its old content, and
  // D alone gets an impression.
  await load(store, [card('C', { type: 'STANDARD' }, { cardDescription: 'Edited' }), card('D')])
  expect(listOf(store)).toEqual({ cards: 'C,D,A,B', new: 'D,A,B,C', unseen: 'B,C' })
  expect(impressions()).toBe('A,D')

  // A fetch without new ids must leave the very same object in place, hence toBe and not toEqual.
  const before = store.contentCards
  await load(store, [card('C', { type: 'STANDARD' }, { cardDescription: 'Edited' })])
  expect(store.contentCards).toBe(before)
  expect(before.C?.cardDescription).toBeUndefined()
})

test('messages that arrive after the sign-out are not kept', async () => {
  // Not awaited, so the sign-out falls into the time in which the cards are still being fetched.
  const loading = load(store, [card('PICKUP')])
  store.clearUserData()
  await loading
  expect(listOf(store)).toEqual({ cards: '', new: '', unseen: '' })
})

test('a dismissed message makes room for the next and stays in the list', () => {
  // B moves up to the front, so it gets an impression and leaves the unseen ids, where only C
  // remains.
  store.dismissNotification('A')
  expect(listOf(store)).toEqual({ cards: 'A,B,C', new: 'B,C', unseen: 'C' })
  expect([impressions(), dismissals()]).toEqual(['A,B', 'A'])
})

test('a deleted message is gone', () => {
  store.deleteNotification('B')
  expect(listOf(store)).toEqual({ cards: 'A,C', new: 'A,C', unseen: 'B,C' })
  expect([impressions(), dismissals()]).toEqual(['A,A', 'B'])
})

test('the marks go a moment after the list opens, everything goes with the guest', () => {
  store.setShowNotificationList(true)
  // One millisecond short of the 400 that the marks last, to fix the limit from both sides.
  jest.advanceTimersByTime(399)
  expect(store.hasNewNotifications && store.hasUnseenNotifications).toBe(true)
  jest.advanceTimersByTime(1)
  expect(store.hasNewNotifications || store.hasUnseenNotifications).toBe(false)
  store.clearUserData()
  expect(store.notificationsList).toEqual([])
})

test('a failing service changes nothing, and is not taken for one without messages', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  const before = listOf(store)
  service.getContentCards.mockRejectedValue(new Error('offline'))
  const loading = store.loadNotifications()
  await jest.advanceTimersByTimeAsync(1000)
  await expect(loading).resolves.toBeUndefined()
  expect(store.question.isAnswered).toBe(false)

  service.logContentCardDismissal.mockImplementationOnce(() => {
    throw new Error('no service')
  })
  // An id that the store does not have changes no list, yet the dismissal is still sent, and here
  // it throws. With the failed fetch that makes two logged errors.
  store.deleteNotification('nothing')
  expect(listOf(store)).toEqual(before)
  expect(log).toHaveBeenCalledTimes(2)
})

test('cards show what their kind has, and those of other kinds are left out', async () => {
  const button2 = { icon: 'bus', text: 'Timetable', url: 'explore/transport-timetable' }
  const pickup = { qrCodeData: 'PICKUP', orderNumber: '7' }
  const link = { url: 'live', domain: 'See' }
  // Removes A, B and C, so that the list holds only the cards given here.
  store.clearUserData()
  await load(store, [
    card('standard', { type: 'STANDARD', buttonIcon: 'tag', ...pickup }, link),
    card('keycard', { type: 'KEYCARD_PICKUP', categoryIcon: 'qr-code', button2, ...pickup }, { url: 'live' }),
    card('mistyped', { type: 'STANDARD', categoryName: { en: 'News' }, button2: { text: 'See' } }),
    card('other', { type: 'SURVEY' }),
    card('empty', {}),
    { ...card('broken'), extras: { data: '{' } },
    { ...card('foreign'), extras: {} },
  ])
  // The standard card loses its pickup data, the keycard has no link button for want of a domain,
  // and the mistyped values are dropped without losing the card. toEqual ignores undefined fields
  // such as headerText.
  expect(store.notificationsList).toEqual([
    {
      id: 'standard',
      headerIcon: 'compass-direction',
      timeAgo: '2 hours ago',
      buttons: [{ icon: 'tag', text: 'See', url: 'live' }],
    },
    { id: 'keycard', headerIcon: 'qr-code', timeAgo: '2 hours ago', buttons: [button2], ...pickup },
    { id: 'mistyped', headerIcon: 'compass-direction', timeAgo: '2 hours ago', buttons: [] },
  ])
})
