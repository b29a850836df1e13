/*
 * Runs tracking calls of explore, membership, profile and the shortcuts through the real plan and
 * records what would reach the three services. Each service is replaced by a proxy that appends
 * its name, the operation and the values to `received`, so one list shows both the content and the
 * order across services. The tables compare that list for single events, pages and keycards; the
 * tests after them cover sign-out, failing services and a plan that is switched off. The profile
 * store is shared, so the guest is signed out after each test.
 */
import { settings } from 'common/base/settings/settings'
import { openShortcut } from 'common/components/QuickAccessScreen/quickAccessShortcuts'
import { profileStores } from 'common/features/profile/profileStores'
import { engagement } from 'common/platform/services/engagement'
import { AvoKavu } from './AvoKavu'
import * as explore from './exploreTracking'
import * as membership from './membershipTracking'
import { ButtonId, PageCategory, PageId, StoreId } from './planValues'
import * as profile from './profileTracking'

jest.mock('common/core/navigation/NavigationService')
jest.mock('common/backend/DeviceIdProvider', () => ({}))
// `unidentify` needs a `randomUUID` that differs at each call, which Node's own module supplies.
jest.mock('expo-crypto', () => jest.requireActual('node:crypto'))
jest.mock('common/platform/services/engagement', () => ({ engagement: mockService('engagement') }))
jest.mock('common/platform/services/appAnalytics', () => ({ appAnalytics: mockService('app analytics') }))
jest.mock('common/platform/services/productAnalytics', () => ({
  createProductAnalytics: () => mockService('product analytics'),
}))

let received: unknown[][] = []

/**
 * The factories above are hoisted and run while the imports load, when `received` has no value
 * yet. That works because the list is touched only when an operation is called, and jest lets a
 * factory use an outer name that begins with `mock`.
 */
function mockService(service: string) {
  const take =
    (operation: string) =>
    (...values: unknown[]) => {
      received.push([service, operation, ...values])
    }
  // An operation is made at its first use and then kept, so a service needs no list of its
  // methods. Keeping it also lets `jest.spyOn` put a failing one in its place.
  return new Proxy<Record<string, unknown>>(
    {},
    { get: (operations, name: string) => (operations[name] ??= take(name)) },
  )
}

// A store that asks the backend through `fetch` gets a failure instead of an answer.
jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'))
beforeEach(() => {
  received = []
})
afterEach(() => {
  profileStores.profileStore.profile = null
})

/**
 * Only the two fields that `identify` passes on are filled, hence the cast.
 */
const signIn = () => {
  profileStores.profileStore.profile = { id: 'guest-7', email: 'guest@talvero.example' } as never
}

const page = { pageCategory: 'explore', pageId: 'explore_landing', cmsId: null }
const click = { buttonId: 'explore_quick_access', cmsId: 'guest-card' }
const favorite = { cmsId: 'trail-2' }

// Each row holds a name, the call and the complete list of what the services get, in order.
// `toEqual` on the whole list also fails for a call too many, which is what the rows with a single
// service rely on.
test.each<[string, () => void, unknown[][]]>([
  [
    'a page goes to all services, which each name it their way',
    explore.trackExploreLandingView,
    [
      ['product analytics', 'track', 'page_viewed', page],
      ['engagement', 'logEvent', 'explore_landing_page_viewed', page],
      ['app analytics', 'logEvent', 'page_viewed', page],
      ['app analytics', 'logScreenView', 'explore_landing', 'explore'],
    ],
  ],
  [
    'a page of the shop is no screen',
    () => AvoKavu.shopLandingPageViewed({ storeId: StoreId.SHOP }),
    [
      ['product analytics', 'track', 'shop_landing_page_viewed', { storeId: 'shop' }],
      ['engagement', 'logEvent', 'shop_landing_page_viewed', { storeId: 'shop' }],
      ['app analytics', 'logEvent', 'shop_landing_page_viewed', { storeId: 'shop' }],
    ],
  ],
  [
    'a shortcut on a tab goes to all services',
    () =>
      openShortcut(
        {
          text: 'Guest card',
          icon: 'guest-card',
          deeplinkUrl: 'live',
          analyticsId: 'guest-card',
          requiresLogin: false,
        },
        'explore',
        true,
      ),
    [
      ['product analytics', 'track', 'button_clicked', click],
      ['engagement', 'logEvent', 'explore_quick_access_button_clicked', click],
      ['app analytics', 'logEvent', 'button_clicked', click],
    ],
  ],
  [
    'any other button goes to product analytics only',
    explore.trackSOSCall,
    [['product analytics', 'track', 'button_clicked', { buttonId: 'sos_initial_call', cmsId: null }]],
  ],
  [
    'what is kept about the guest comes before the event',
    () => {
      // A favourite needs a guest, as the next row shows for a removal. App analytics gets the
      // favourites as JSON text, the engagement service as a list.
      signIn()
      explore.trackFavoriteAdded('trail-2', ['trail-1', 'trail-2'])
    },
    [
      ['engagement', 'setAttribute', 'my_explore_favorites', ['trail-1', 'trail-2']],
      ['app analytics', 'setUserProperty', 'my_explore_favorites', '["trail-1","trail-2"]'],
      ['product analytics', 'track', 'favorite_added', favorite],
      ['engagement', 'logEvent', 'favorite_added', favorite],
      ['app analytics', 'logEvent', 'favorite_added', favorite],
    ],
  ],
  ['a favourite of nobody is not sent', () => explore.trackFavoriteRemoved('trail-2', []), []],
  [
    'a card outside of the explore feed goes to the engagement service only',
    () => explore.trackNewsFeedCardClicked('membership-feed', 'card-1'),
    [['engagement', 'logFeedCardClick', 'card-1']],
  ],
  [
    'new names go to the engagement service only, where there are any',
    () =>
      profile.trackProfileEdited({ avatar: null }, { firstName: 'Ladina', lastName: '', displayName: 'La' }),
    [
      ['engagement', 'setFirstName', 'Ladina'],
      ['engagement', 'setAttribute', 'displayName', 'La'],
    ],
  ],
])('%s', (_name, report, expected) => {
  report()
  expect(received).toEqual(expected)
})

/**
 * Without a category id the whole `primaryCategory` is undefined, as for the tour that counts as
 * 'tour_detail'.
 */
const record = (contentType: string, categoryId?: string) => ({
  id: 'r1',
  contentType,
  primaryCategory: categoryId ? { id: categoryId } : undefined,
})
const search = explore.trackEventsForSearchProps
const detail = explore.trackExploreDetailScreen
const card = explore.trackEventsForExploreDetailView
const offer = membership.trackMembershipOfferDetailScreenView

// The third entry is page id and category, the fourth the `cmsId`, which is null if left out. An
// empty list means that no page is reported.
test.each<[string, () => void, string[], (string | null)?]>([
  [
    'a search for beds',
    () => search({ contentType: 'poi' }, 'Unterkunft'),
    ['accommodation_list', 'explore'],
  ],
  ['a search that no editor knows', () => search(null, 'Unterkunft'), []],
  ['a search for webcams', () => search({ contentType: 'webcam' }, 'Cams'), ['webcams_all', 'webcams']],
  [
    'a search for food',
    () => search({ contentType: 'restaurant' }, 'Pizza'),
    ['restaurant_list', 'restaurants'],
  ],
  [
    'a search for bike trails among tours',
    () => search({ contentType: 'tour', tourType: 'bike-trail' }, ''),
    ['tour_list', 'explore'],
  ],
  [
    'a search for bike trails among places',
    () => search({ contentType: 'poi', tourType: 'bike-trail' }, ''),
    ['trail_list', 'explore'],
  ],
  ['a search for buses', () => search({ contentType: 'public-transport' }, 'Bus'), []],
  ['a place to stay', () => detail(record('poi', 'accommodation')), ['accomodation_detail', 'explore'], 'r1'],
  ['another place', () => detail(record('poi', 'museum')), ['poi_detail', 'explore'], 'r1'],
  ['a trail', () => detail(record('tour', 'hike-trail')), ['trail_detail', 'explore'], 'r1'],
  ['a tour without a category', () => detail(record('tour')), ['tour_detail', 'explore'], 'r1'],
  ['a webcam', () => detail(record('webcam')), []],
  ["a restaurant's card", () => card(record('restaurant')), ['restaurant_detail', 'explore']],
  ["another place's card", () => card(record('poi')), []],
  ['a weather station', () => explore.trackWeatherScreenViewed('s1'), ['weather_station', 'webcams'], 's1'],
  ['the offers', membership.trackGuestCardFeedScreenView, ['membership_offers', 'profile']],
  ['an offer', () => offer({ id: 'o1' }), ['membership_offer_detail', 'membership'], 'o1'],
  ['an offer that is gone', () => offer(undefined), []],
])('%s counts as the page it shows', (_name, report, [pageId, pageCategory], cmsId = null) => {
  report()
  // Product analytics gets an event first, so the first entry is enough. For an empty list
  // `pageId` is undefined and so is the expected value, which matches only if nothing was
  // received.
  expect(received[0]).toEqual(
    pageId && ['product analytics', 'track', 'page_viewed', { pageId, pageCategory, cmsId }],
  )
})

test.each([
  ['SKIDATA_DESTINATION', 'skidata'],
  ['SWISS_PASS', 'swiss_pass'],
  ['TICKETCORNER', 'unknown'],
])('a keycard of the type %s is sent as "%s"', (type, keycardType) => {
  profile.trackPrimaryKeycardConnected(type)
  expect(received[0]).toEqual(['product analytics', 'track', 'primary_keycard_connected', { keycardType }])
})

test('each sign-out leaves somebody new without a name', () => {
  signIn()
  const { profileStore } = profileStores
  profileStore.identify()
  // `changeUser` has to come first: the language and the address then belong to the new user.
  expect(received).toEqual([
    ['engagement', 'changeUser', 'guest-7'],
    ['engagement', 'setLanguage', 'en'],
    ['engagement', 'setEmail', 'guest@talvero.example'],
  ])
  profileStore.unidentify()
  profileStore.unidentify()
  const users = received.filter(([, operation]) => operation === 'changeUser').map(([, , userId]) => userId)
  // 'guest-7' and one fresh id for each of the two sign-outs make three.
  expect(new Set(users).size).toBe(3)
  expect(received).toContainEqual(['app analytics', 'setUserProperty', 'my_explore_favorites', null])
  expect(received).toContainEqual(['engagement', 'setLastName', ''])
})

test('a failing service never stops the guest', () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  const fail = () => {
    throw new Error('no service')
  }
  jest.spyOn(engagement, 'changeUser').mockImplementation(fail)
  jest.spyOn(engagement, 'setAttribute').mockImplementation(fail)
  jest.spyOn(engagement, 'logEvent').mockImplementation(fail)
  signIn()
  profileStores.profileStore.identify()
  explore.trackFavoriteAdded('trail-2', ['trail-2'])
  // `identify` ends at `changeUser` and is logged once, its later steps skipped; the attribute and
  // the event each add one.
  expect(log).toHaveBeenCalledTimes(3)
  jest.restoreAllMocks()
})

// The switch is read once, when the modules load, so the plan has to be loaded anew with other
// settings. `doMock` is not hoisted and can use `services`, but must run before the `require`. The
// mocked services are created anew as well and still write to `received`, so an empty list proves
// silence.
test('an edition can switch the plan off', () => {
  jest.isolateModules(() => {
    const services = { ...settings.services, avo: { enabled: false } }
    jest.doMock('common/base/settings/settings', () => ({ settings: { ...settings, services } }))
    const isolated: typeof import('./AvoKavu') = require('./AvoKavu')
    isolated.AvoKavu.buttonClicked({ buttonId: ButtonId.SHOP_QUICK_ACCESS })
    isolated.AvoKavu.pageViewed({ pageId: PageId.POI_LIST, pageCategory: PageCategory.EXPLORE })
  })
  expect(received).toEqual([])
})
