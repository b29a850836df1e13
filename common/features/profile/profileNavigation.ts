/*
 * Defines the routes of the profile tab and builds from them both the stack navigator and the
 * linking config, so that a screen's name and path are written down once. The two exported
 * functions merge the tables in the same way and need the same extra screens and initial route;
 * otherwise links could lead to routes that the navigator lacks. The landing screen is also the
 * default content of a second table, used for the time without a sign-in.
 */
import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'
import { membershipAdminScreens, membershipScreens } from 'common/features/membership/membershipNavigation'

const LANDING = 'ProfileLanding'

/**
 * Each require sits in a function, so a screen's module is loaded when that function is called and
 * not when this table is built. Paths are relative to the tab's own, and a part such as :id
 * reaches the screen as the route parameter id. The check with satisfies keeps the exact route
 * names, which the ProfileTab type below relies on.
 */
export const profileScreens = {
  ShopTransactions: {
    screen: () => require('./orders/ticketShop/ShopOrdersListScreen').ShopOrdersListScreen,
    path: 'transactions/ticket-shop',
  },
  ShopOrderDetail: {
    screen: () => require('./orders/ticketShop/ShopOrderDetailScreen').ShopOrderDetailScreen,
    path: 'transactions/ticket-shop/:id',
  },
  AccountCredit: {
    screen: () => require('./credit/AccountCreditProfileScreen').AccountCreditProfileScreen,
    path: 'account-credit',
  },
  ProfileEdit: {
    screen: () => require('./account/EditProfileScreen').EditProfileScreen,
    path: 'edit-profile',
  },
  ProfileDeveloperTools: {
    screen: () => require('./developer/DeveloperToolsScreen').DeveloperToolsScreen,
    path: 'developer',
  },
  ProfileInterests: {
    screen: () => require('./interests/InterestsScreen').InterestsScreen,
    path: 'interests',
  },
  ProfilePrimaryKeycard: {
    screen: () => require('./keycard/PrimaryKeycardScreen').PrimaryKeycardScreen,
    path: 'keycard',
  },
  ProfileLanguage: { screen: () => require('./language/LanguageScreen').LanguageScreen, path: 'language' },
  ProfileParty: {
    screen: () => require('./party/PartyMembersScreen').PartyMembersScreen,
    path: 'party-members',
  },
  ProfilePayment: {
    screen: () => require('./payment/PaymentMethodsScreen').PaymentMethodsScreen,
    path: 'payment-methods',
  },
  ProfilePrivacyPolicy: {
    screen: () => require('./privacy/PrivacyPolicyScreen').PrivacyPolicyScreen,
    path: 'privacy-policy',
  },
  ProfileFeedback: { screen: () => require('./feedback/FeedbackScreen').FeedbackScreen, path: 'feedback' },
  ProfileTokens: { screen: () => require('./tokens/TokensScreen').TokensScreen, path: 'tokens' },
  ProfileDigitalIdentity: {
    screen: () => require('./identity/DigitalIdentityScreen').DigitalIdentityScreen,
    path: 'digital-identity',
  },
  ProfileTransactions: {
    // The same screen as ShopTransactions under a second name and path; the detail route that
    // follows likewise repeats ShopOrderDetail.
    screen: () => require('./orders/ticketShop/ShopOrdersListScreen').ShopOrdersListScreen,
    path: 'transactions',
  },
  ProfileTransactionDetail: {
    screen: () => require('./orders/ticketShop/ShopOrderDetailScreen').ShopOrderDetailScreen,
    path: 'transactions/:id',
  },
  ProfileInfo: {
    screen: () => require('common/features/explore/detail/ExploreInfoScreen').ExploreInfoScreen,
    path: 'info/:id',
  },
  ProfileDangerArea: {
    screen: () => require('./privacy/ProfileDangerAreaScreen').ProfileDangerAreaScreen,
    path: 'danger-area',
  },
  ProfileTransactionsList: {
    screen: () => require('./orders/ProfileTransactionsList').ProfileTransactionsList,
    path: 'shop-transactions',
  },
  ProfileTransactionDetails: {
    screen: () => require('./orders/details/ProfileTransactionDetails').ProfileTransactionDetails,
    path: 'shop-transaction/:id',
  },
} satisfies RouteTable

/** All that the tab has while nobody is signed in. */
export const profileAuthProtectedScreens = {
  [LANDING]: { screen: () => require('./landing/ProfileLanding').ProfileLanding, path: '' },
} satisfies RouteTable

/** An edition's extra screens replace those of the same name. */
const kavuProfileScreens = (extraScreens: RouteTable, initialRoute: string): RouteTable => ({
  [LANDING]: {
    // The initial route has the empty path, so that the tab's address "profile" opens it. If an
    // edition starts on another screen, the landing screen moves to "profile/landing" and leaves
    // the empty path to that one.
    screen: () => require('./landing/ProfileLanding').ProfileLanding,
    path: initialRoute === LANDING ? '' : 'landing',
  },
  ...profileScreens,
  ...membershipScreens,
  ...membershipAdminScreens,
  ...extraScreens,
})

/**
 * An edition can swap the signed-out screens as well, but the linking config below has no
 * parameter for them.
 */
export const kavuProfileStackNavigator = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
  authProtectedScreens = profileAuthProtectedScreens,
) =>
  createKavuStackNavigator({
    commonScreens: kavuProfileScreens(extraScreens, initialRoute),
    authProtectedScreens,
    initialRoute,
  })

export const extendedProfilePathConfigMap = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
): { Profile: TabPathConfig } => ({
  Profile: {
    path: 'profile',
    initialRouteName: initialRoute,
    screens: kavuProfileScreens(extraScreens, initialRoute),
  },
})

/**
 * Adds the route names and their parameters to React Navigation's global types. Membership screens
 * and an edition's extra screens are not part of this interface; being global, it can be extended
 * by further declarations.
 */
declare global {
  namespace ReactNavigation {
    interface ProfileTab
      extends ScreensOf<typeof profileScreens>,
        ScreensOf<typeof profileAuthProtectedScreens> {}
  }
}
