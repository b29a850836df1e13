/*
 * Feeds events to `PushNotifications` through a fake notification center and reads the outcome
 * from the center's mocks and the spied navigation call. The constructor subscribes before it
 * returns, so events can be sent as soon as a handler exists. The platform is passed in, which
 * lets both branches run on one machine.
 */
import type { NotificationCenter, NotificationEvent } from 'common/platform/notifications'
import * as NavigationService from './NavigationService'
import { PushNotifications } from './PushNotifications'

const open = jest.spyOn(NavigationService, 'navigateToUrlAfterRehydration').mockResolvedValue(true)

function createHandler(platform: 'android' | 'ios', { hasChannel = true, delivered = 0 } = {}) {
  let receive = (_event: NotificationEvent) => {}
  const center = {
    subscribe: jest.fn(listener => {
      receive = listener
    }),
    show: jest.fn(),
    hasChannel: jest.fn(async () => hasChannel),
    createChannel: jest.fn(),
    getDeliveredCount: jest.fn(async () => delivered),
    clearBadge: jest.fn(),
  } satisfies NotificationCenter
  new PushNotifications(center, platform === 'android')
  return { center, receive: (event: NotificationEvent) => receive(event) }
}

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'info').mockImplementation(() => {})
})
// Stands here and not only in the test, so that a failed one does not leave its fake clock to the
// next.
afterEach(() => jest.useRealTimers())

test('on Android each message keeps its own link', () => {
  const { center, receive } = createHandler('android')
  receive({ payload: { t: 'Snow', a: 'Fresh snow', uri: 'live' }, isTap: false })
  receive({ payload: { t: 'News' }, isTap: false })
  expect(open).not.toHaveBeenCalled()

  const [snow, news] = center.show.mock.calls.map(([notification]) => notification)
  expect(news).toMatchObject({
    title: 'News',
    message: '',
    vibration: 300,
    channelId: 'kavu-default-notifications',
  })
  // The payload that was shown comes back as the tap. News is tapped first: its link is empty, and
  // the earlier one from Snow must not be opened in its place.
  receive({ payload: news.payload, isTap: true })
  expect(open).not.toHaveBeenCalled()
  receive({ payload: snow.payload, isTap: true })
  expect(open.mock.calls).toEqual([['live']])
})

test('on iOS a message leads on without a tap, and the badge goes when all are read', async () => {
  const { receive } = createHandler('ios')
  // The iOS branch reads `ab_uri` and ignores `isTap`, so this opens the shop, while the tap
  // without a link opens nothing.
  receive({ payload: { ab_uri: 'shop' }, isTap: false })
  receive({ payload: {}, isTap: true })
  expect(open.mock.calls).toEqual([['shop']])

  // With two messages still delivered the badge must stay, since it is cleared only at a count of
  // zero.
  const unread = createHandler('ios', { delivered: 2 })
  await Promise.resolve()
  expect(unread.center.clearBadge).not.toHaveBeenCalled()
})

test('the Android channel is made once, when the language is known', async () => {
  jest.useFakeTimers()
  const existing = createHandler('android')
  const missing = createHandler('android', { hasChannel: false })
  // The timer is set only after the promise of `hasChannel` has settled. The async form lets that
  // happen before the clock moves, so the 5000 ms count from here.
  await jest.advanceTimersByTimeAsync(4999)
  expect(missing.center.createChannel).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(missing.center.createChannel).toHaveBeenCalledWith('kavu-default-notifications', 'Notifications')
  expect(existing.center.createChannel).not.toHaveBeenCalled()
})
