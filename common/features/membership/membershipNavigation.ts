/*
 * Declares the membership routes as three tables, split by audience and by the tab they live in,
 * and feeds their names and parameters into the global navigation types. Each entry pairs a link
 * path with a function that loads the screen. The tables are checked with satisfies instead of
 * being annotated, so their exact keys and paths survive for the type declarations at the end.
 */
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'

/** The guest's own cards, in the profile tab. */
export const membershipScreens = {
  MembershipActivate: {
    // The require sits inside the function, so the screen's module is loaded when the function is
    // first called and not together with this table. The same holds for the other entries.
    screen: () => require('./activation/MembershipActivateScreen').MembershipActivateScreen,
    path: 'membership/activate/:id',
  },
  MembershipApplications: {
    screen: () => require('./history/applicationScreens').MembershipApplicationListScreen,
    path: 'membership/applications',
  },
  MembershipApplicationDetails: {
    // The name after the colon is the key under which the screen finds the value in its route
    // params, so it has to stay 'id' as long as the screen reads route.params.id.
    screen: () => require('./history/applicationScreens').MembershipApplicationScreen,
    path: 'membership/applicationDetails/:id',
  },
  MembershipList: {
    screen: () => require('./history/MembershipListScreen').MembershipListScreen,
    path: 'membership/list',
  },
  MembershipOffersRedeemed: {
    screen: () => require('./history/MembershipOffersRedeemedListScreen').MembershipOffersRedeemedListScreen,
    path: 'membership/offers-redeemed',
  },
  MembershipDetail: {
    screen: () => require('./programs/MembershipDetailScreen').MembershipDetailScreen,
    path: 'membership/detail/:id',
  },
  MembershipLanding: {
    // This pattern also fits paths such as membership/list, with 'list' as the id. The fixed paths
    // depend on being preferred to it when a link is matched.
    screen: () => require('./programs/MembershipProgramLandingScreen').MembershipProgramLandingScreen,
    path: 'membership/:id',
  },
} satisfies RouteTable

/** What staff do with the cards of guests, in the profile tab. */
export const membershipAdminScreens = {
  MembershipAdmin: {
    screen: () => require('./staff/MembershipAdminScreen').MembershipAdminScreen,
    path: 'membership-admin',
  },
  MembershipAdminRedeemOffer: {
    screen: () => require('./staff/MembershipAdminRedeemOfferScreen').MembershipAdminRedeemOfferScreen,
    path: 'membership-admin-redeem-offer',
  },
  MembershipAdminOfflineActivation: {
    // The same component as for MembershipActivate, reached here by a path that carries no id.
    screen: () => require('./activation/MembershipActivateScreen').MembershipActivateScreen,
    path: 'membership-admin-offline-activation',
  },
  MembershipAdminRedeemedOfferList: {
    screen: () => require('./staff/MembershipAdminScreen').MembershipAdminRedeemedOfferListScreen,
    path: 'membership-admin-redeemed-offer-list',
  },
  MembershipAdminMyPermissionList: {
    screen: () =>
      require('./staff/MembershipAdminMyPermissionListScreen').MembershipAdminMyPermissionListScreen,
    path: 'membership-admin-my-permission-list',
  },
} satisfies RouteTable

/** In the explore tab, where offers are browsed like all other content. */
export const membershipOfferScreens = {
  MembershipOffersList: {
    screen: () => require('./offers/MembershipOfferListScreen').MembershipOfferListScreen,
    path: 'membership/offers',
  },
  MembershipOffer: {
    screen: () => require('./offers/MembershipOfferDetailScreen').MembershipOfferDetailScreen,
    path: 'membership/offer/:id',
  },
} satisfies RouteTable

/**
 * Declarations in a global block merge with others of the same name, so tables declared elsewhere
 * can add to these interfaces too. Adding a route to a table above is enough to make it known
 * here, without a second list to maintain.
 */
declare global {
  namespace ReactNavigation {
    interface ProfileTab
      extends ScreensOf<typeof membershipScreens>,
        ScreensOf<typeof membershipAdminScreens> {}
    // Offers belong to another tab than the cards, which is why they have a table and an interface
    // of their own.
    interface ExploreTab extends ScreensOf<typeof membershipOfferScreens> {}
  }
}
