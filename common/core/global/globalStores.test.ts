/*
 * Exercises the global stores through their public methods, with the CMS, the network, the
 * position and the permissions replaced by prepared answers. Each test builds its own store, so no
 * store state passes from one to the next. Where a fake clock is used, it is set before the store
 * is made, because TimeStore reads the time at construction.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { delay } from 'common/base/delay'
import { geolocation } from 'common/platform/geolocation'
import * as alerts from 'common/platform/messages/alertDialog'
import { permissions } from 'common/platform/permissions'
import { autorun } from 'mobx'
import { AppUpdateStore } from './AppUpdateStore'
import { LocationStore } from './LocationStore'
import { QuickAccessHeaderStore } from './QuickAccessHeaderStore'
import { SettingsStore } from './SettingsStore'
import { SOSSettingsStore } from './SOSSettingsStore'
import { TimeStore } from './TimeStore'

const showAlert = jest.spyOn(alerts, 'showAlertDialog').mockReturnValue(undefined)
const askCms = jest.spyOn(sanityApiClient, 'fetch')

// Clearing drops the recorded calls, so that counts and lastCall start afresh, but keeps the spies
// in place. The console is muted because some tests feed in failures on purpose.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => jest.useRealTimers())

// Summer time puts the calendar two hours ahead of UTC. 08:04:59.999Z falls back to 08:00 and
// reads 10:00, while the minute falls back to 08:04; 22:05Z is already the next day.
test.each([
  ['2026-07-15T08:04:59.999Z', '10:00', '2026-07-15T08:04:00.000Z', '2026-07-15'],
  ['2026-07-15T22:05:00.000Z', '00:05', '2026-07-15T22:05:00.000Z', '2026-07-16'],
])('at %s the reference time is %s', (now, referenceTime, minute, today) => {
  const store = new TimeStore()
  store.setCurrentDateTime(now)
  expect([store.referenceTime, store.minuteIntervalDateTime, store.dateToday]).toEqual([
    referenceTime,
    minute,
    today,
  ])
})

// The autorun runs once on its own, at 22:00 local time. 21:59Z is 23:59 on the same day and adds
// nothing; 05:00Z is 07:00 on the 16th and adds the second entry.
test('who observes today hears of the next day, and of nothing before it', () => {
  const days: string[] = []
  jest.useFakeTimers({ now: new Date('2026-07-15T20:00:00Z') })
  const store = new TimeStore()
  const stop = autorun(() => days.push(getTodaysDate()))
  for (const time of ['2026-07-15T21:59:00Z', '2026-07-16T05:00:00Z']) {
    jest.setSystemTime(new Date(time))
    store.setCurrentDateTime(time)
  }
  stop()
  expect(days).toEqual(['2026-07-15', '2026-07-16'])
})

describe('shortcuts', () => {
  const header = { id: 'live', headerTitle: 'Live', buttons: [] }

  test('only what has changed is loaded, with a margin, and all of it in a new language', async () => {
    jest.useFakeTimers({ now: new Date('2026-07-15T10:00:00Z') })
    const store = new QuickAccessHeaderStore()
    const load = async (language: string, answer: object[] | Error) => {
      if (answer instanceof Error) askCms.mockRejectedValueOnce(answer)
      else askCms.mockResolvedValueOnce(answer)
      await store.loadHeaders(language)
      return askCms.mock.lastCall?.[1]?.since
    }

    // 1970 means everything. An empty first answer does not move the mark, a filled one sets it to
    // 10:00 less 30 minutes, and neither a failure nor a later empty answer takes it back. A new
    // language starts from 1970 again, yet the shortcuts already held stay.
    expect(await load('en', [])).toBe('1970-01-01T00:00:00Z')
    expect(await load('en', [header])).toBe('1970-01-01T00:00:00Z')
    expect(await load('en', new Error('no network'))).toBe('2026-07-15T09:30:00Z')
    expect(await load('en', [])).toBe('2026-07-15T09:30:00Z')
    expect(await load('de', [{ ...header, id: 'explore' }])).toBe('1970-01-01T00:00:00Z')
    expect(Object.keys(store.headers)).toEqual(['live', 'explore'])
  })

  test('shortcuts that editors have left unfinished are left out', async () => {
    const store = new QuickAccessHeaderStore()
    const weather = { text: 'Weather', icon: 'sun', deeplinkUrl: 'live/weather' }
    // The empty header, the empty button and the one without icon and link drop out. The remaining
    // header has no title and gets 'Live'.
    askCms.mockResolvedValueOnce([null, { id: 'live', buttons: [null, { text: 'Soon' }, weather] }])

    await store.loadHeaders('en')

    expect(store.headers).toEqual({ live: { id: 'live', headerTitle: 'Live', buttons: [weather] } })
  })

  test('a landing without shortcuts has its name for a title', () => {
    expect(new QuickAccessHeaderStore().getQuickAccessHeaderProps('live')).toEqual({
      tabId: 'live',
      title: 'Live',
      buttons: [],
    })
  })
})

describe('emergency calls', () => {
  const content = { regionSOSPhoneNumber: 1414, countrySOSPhoneNumber: '144', openTimes: null }
  const createStore = async (answer: object) => {
    const store = new SOSSettingsStore(new TimeStore())
    // submitLocationAlert dials through this method, so replacing it records the number and places
    // no call.
    const call = jest.spyOn(store, 'call').mockReturnValue()
    askCms.mockResolvedValueOnce(answer)
    await store.loadContent()
    return { store, call }
  }

  // Missing hours count as closed, so being inside does not help. In the second row isInside falls
  // back to its default, false.
  test.each([
    [true, '144'],
    [undefined, '144'],
  ])(
    'inside the area (%s) while the regional service has no hours, %s is dialed',
    async (isInside, number) => {
      const { store, call } = await createStore(content)
      store.submitLocationAlert(46.5, 9.8, 1800, 10, isInside)
      expect(call).toHaveBeenCalledWith(number)
    },
  )

  test.each([
    ['has no number', { regionSOSPhoneNumber: '' }, '144'],
    ['has one', {}, '1414'],
  ])(
    'inside the area while the regional service is open and %s, somebody is called',
    async (_, answer, number) => {
      // Has to precede the store, whose hours are judged by this clock. The 15th is a Wednesday,
      // ISO weekday 3, and 10:00Z is noon local time, within the hours.
      jest.useFakeTimers({ now: new Date('2026-07-15T10:00:00Z') })
      const openTimes = { main: [{ ISOWeekday: 3, times: [{ from: '08:00', to: '18:00' }] }] }
      const { store, call } = await createStore({ ...content, ...answer, openTimes })
      // The second load brings an empty national number, which is not taken over: 144 stays. The
      // regional one is empty in the first row, so 144 is dialed; in the second row the answer
      // lacks it, which keeps 1414.
      askCms.mockResolvedValueOnce({ ...answer, countrySOSPhoneNumber: '', openTimes })
      await store.loadContent()
      store.submitLocationAlert(46.5, 9.8, 1800, 10, true)
      expect(call).toHaveBeenCalledWith(number)
    },
  )

  test('an area that cannot be read changes nothing, not even the numbers', async () => {
    // The broken JSON throws before the first assignment, so the national number keeps its empty
    // starting value instead of becoming 144; the loading flag is lowered all the same.
    const { store } = await createStore({ ...content, rescueArea: '{"type":' })
    expect(store).toMatchObject({ countrySOSPhoneNumber: '', rescueArea: null, loadingContent: false })
  })
})

describe('permissions', () => {
  test('a blocked permission leads to the settings, a denied one is asked for again', async () => {
    const request = jest.spyOn(permissions, 'request').mockResolvedValue('granted')
    // The status after a location request comes from this second call, so mocking the request
    // alone would not be enough.
    jest.spyOn(permissions, 'check').mockResolvedValue('granted')
    const store = new SettingsStore()

    store.locationPermission = 'blocked'
    await store.requestLocationPermission()
    expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Location is needed' }))
    expect(request).not.toHaveBeenCalled()
    expect(store.locationPermissionRequested).toBe(false)

    store.locationPermission = 'denied'
    await store.requestLocationPermission()
    expect(store).toMatchObject({ hasLocationPermission: true, locationPermissionRequested: true })
  })

  test('the soft question for messages comes once a run', () => {
    jest.useFakeTimers()
    const store = new SettingsStore()
    const isAsked = () => {
      store.showPushPermissionModalAfterDelay()
      jest.advanceTimersByTime(250)
      return store.pushPermissionModalVisible
    }
    expect(isAsked()).toBe(true)
    store.hidePushPermissionModal()
    expect(isAsked()).toBe(false)
  })
})

test('a position that cannot be found leaves the last one in place for ten minutes', async () => {
  jest.useFakeTimers()
  const position = {
    coords: { latitude: 46.5, longitude: 9.8, altitude: null, accuracy: 5 },
    timestamp: Date.now(),
  }
  jest
    .spyOn(geolocation, 'getCurrentPosition')
    .mockResolvedValueOnce(position)
    .mockRejectedValueOnce(new Error('late'))
    .mockRejectedValueOnce(new Error('late'))
  const store = new LocationStore()

  expect(await store.updateLocation()).toEqual(position.coords)
  // Ten minutes to the millisecond still count as recent: the failed update answers null but the
  // store keeps the place. One millisecond later it is dropped.
  jest.advanceTimersByTime(10 * 60_000)
  expect(await store.updateLocation()).toBeNull()
  expect(store).toMatchObject({ locationUpdateFailed: true, updatingLocation: false })
  expect(store.location).toEqual(position.coords)
  jest.advanceTimersByTime(1)
  await store.updateLocation()
  expect(store.location).toBeNull()
})

test.each([
  [9, true],
  [11, false],
])('the place of %s minutes ago is known at the next start: %s', (minutes, isKnown) => {
  const location = { latitude: 46.5, longitude: 9.8, altitude: null, accuracy: 5 }
  // Fields are filled as if restored from storage, then afterRehydrate judges their age. Nine and
  // eleven minutes lie clear of the limit, since the real clock runs on here.
  const store = Object.assign(new LocationStore(), { location, lastUpdate: Date.now() - minutes * 60_000 })
  store.afterRehydrate()
  expect(store.location).toEqual(isKnown ? location : null)
})

test('a position that takes long is waited for no longer than a second, and kept when it comes', async () => {
  jest.useFakeTimers()
  const position = { coords: { latitude: 46.5, longitude: 9.8, altitude: null, accuracy: 5 }, timestamp: 7 }
  jest.spyOn(geolocation, 'getCurrentPosition').mockReturnValueOnce(delay(5000).then(() => position))
  const store = new LocationStore()

  const update = store.updateLocation()
  await jest.advanceTimersByTimeAsync(1000)
  expect([await update, store.location]).toEqual([null, null])
  // Now 5,000 ms in total: the position arrives after the caller has already been given null.
  await jest.advanceTimersByTimeAsync(4000)
  expect(store.location).toEqual(position.coords)
})

describe('updates of the app', () => {
  const check = async (store: AppUpdateStore, answer: Response | Error) => {
    const fetching = jest.spyOn(globalThis, 'fetch')
    if (answer instanceof Error) fetching.mockRejectedValueOnce(answer)
    else fetching.mockResolvedValueOnce(answer)
    await store.checkVersion()
    return showAlert.mock.lastCall?.[0]
  }

  test('one that may wait can be put off and comes back, one that must come has a single button', async () => {
    const store = new AppUpdateStore()
    const optional = await check(store, Response.json({ found: true }))
    expect(optional?.buttons?.map(button => button.text)).toEqual(['Update now', 'Cancel'])

    // The first dialog is still unanswered, so no second one appears. Cancel, the button at index
    // 1, is then pressed to answer it before the next check.
    await check(store, Response.json({ found: true }))
    expect(showAlert).toHaveBeenCalledTimes(1)
    optional?.buttons?.[1]?.onPress?.()

    const forced = await check(store, Response.json({ found: true, forceUpgrade: true }))
    expect(forced?.buttons).toHaveLength(1)
  })

  test('nothing is shown without an update or a network', async () => {
    const store = new AppUpdateStore()
    await check(store, Response.json({ found: false }))
    expect(store.version).toEqual({ found: false })
    await check(store, new Error('no network'))
    // A failure also clears the answer of the check before.
    expect(store.version).toBeNull()
    expect(showAlert).not.toHaveBeenCalled()
  })
})
