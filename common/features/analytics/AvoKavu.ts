/*
 * Turns a table of events into typed reporting functions and connects them to the services that
 * receive the reports. The table names the arguments of each event, Values gives their types, and
 * createTrackingPlan builds AvoKavu from both and the ids in the JSON. Loading the module also
 * runs initAvo, so importers need no set-up call of their own before they report. From there an
 * event goes on through logAvoEvent, and its user properties through setUserAvoProperties.
 */
import { setShortcutClickReporter } from 'common/components/QuickAccessScreen/quickAccessShortcuts'
import { logAvoEvent, planOptions, setUserAvoProperties, whenEnabled } from './avoForwarding'
import { createTrackingPlan, type PlannedEvents } from './plan/createTrackingPlan'
import ids from './plan/kavuPlanIds.json'
import type { ButtonId, KeycardType, PageCategory, PageId, PictureType, StoreId } from './planValues'

/**
 * One type for each argument name, shared by the events that use it: cmsId is a string for
 * pageViewed as well as for favoriteAdded. The rows of events refer to these names, so a new
 * argument starts here. A name that ends in a question mark there, such as 'cmsId?', may be left
 * out by the caller.
 */
interface Values {
  analyticsCategory: string
  buttonId: ButtonId
  cardId: string
  carouselCardId: string
  /** Of the content that the event is about. */
  cmsId: string
  deletionAction: string
  email: string
  fromDestination: string
  itemsInShopCart: number
  keycardType: KeycardType
  /** "password", "passcode" or the provider of a social sign-in. */
  loginType: string
  /** All of them, as they are after the event. */
  myExploreFavorites: string[]
  myShopFavorites: string[]
  pageCategory: PageCategory
  pageId: PageId
  pictureType: PictureType
  productId: string
  providerId: string
  questId: string
  shopCategories: string[]
  storeId: StoreId
  toDestination: string
}

/** A new event needs a row here, and in `kavuPlanIds.json` what the service that keeps the plan calls it. */
const events = {
  pageViewed: { properties: ['pageCategory', 'pageId', 'cmsId?'] },
  buttonClicked: { properties: ['buttonId', 'cmsId?'] },
  newsFeedCardClicked: { properties: ['cardId', 'carouselCardId?'] },
  shopCategoryPageViewed: { properties: ['storeId?', 'analyticsCategory'] },
  shopProductViewed: { properties: ['productId', 'analyticsCategory?', 'shopCategories'] },
  shopCartViewed: {},
  shopFavoritesPageViewed: {},
  shopProductToCartAdded: {
    properties: ['productId', 'shopCategories?', 'providerId?', 'analyticsCategory'],
    userProperties: { items_in_shop_cart: 'itemsInShopCart' },
  },
  shopCheckoutPageViewed: {},
  favoriteAdded: {
    properties: ['cmsId'],
    userProperties: { my_explore_favorites: 'myExploreFavorites' },
  },
  favoriteRemoved: {
    properties: ['cmsId'],
    userProperties: { my_explore_favorites: 'myExploreFavorites' },
  },
  transportSearched: { properties: ['fromDestination', 'toDestination'] },
  pictureAdded: { properties: ['pictureType'] },
  primaryKeycardConnected: { properties: ['keycardType'] },
  loginStarted: { properties: ['loginType'] },
  loginCompleted: { properties: ['loginType'] },
  loginFailed: { properties: ['loginType'] },
  feedbackSubmitted: {},
  shopFavoritesAdded: {
    properties: ['productId'],
    userProperties: { my_shop_favorites: 'myShopFavorites' },
  },
  logoutCompleted: { forgetsUser: true },
  shopFavoritesRemoved: {
    properties: ['productId'],
    userProperties: { my_shop_favorites: 'myShopFavorites' },
  },
  shopLandingPageViewed: { properties: ['storeId'] },
  questAccepted: { properties: ['questId'] },
  questClaimed: { properties: ['questId'] },
  questDeclined: { properties: ['questId'] },
  identify: { userProperties: { email: 'email' } },
  shopProductFromCartRemoved: {
    properties: ['productId', 'providerId', 'deletionAction', 'analyticsCategory'],
    userProperties: { items_in_shop_cart: 'itemsInShopCart' },
  },
} as const satisfies PlannedEvents<Values>

/** Everything that the app may report: one function for each event, which returns nothing and never fails. */
export const AvoKavu = createTrackingPlan<Values, typeof events>(events, ids)

// whenEnabled reads the edition's setting once, while this module loads. When it is off, both
// handlers do nothing, and callers need no check of their own. The user id that comes first is
// dropped, so only the properties go on.
AvoKavu.initAvo(
  planOptions,
  {},
  {
    logEvent: whenEnabled(logAvoEvent),
    setUserProperties: whenEnabled((_userId, userProperties) => setUserAvoProperties(userProperties)),
  },
)

// Gives the shortcuts the same function that other buttons use, so their clicks also pass through
// logAvoEvent and its list of supported buttons.
setShortcutClickReporter(AvoKavu.buttonClicked)
