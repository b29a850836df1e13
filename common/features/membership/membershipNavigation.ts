import type { RouteTable } from 'common/core/navigation/RouteTable'
import { MembershipActivateScreen } from './activation/MembershipActivateScreen'
import { MembershipApplicationListScreen, MembershipApplicationScreen } from './history/applicationScreens'
import { MembershipListScreen } from './history/MembershipListScreen'
import { MembershipOffersRedeemedListScreen } from './history/MembershipOffersRedeemedListScreen'
import { MembershipOfferDetailScreen } from './offers/MembershipOfferDetailScreen'
import { MembershipOfferListScreen } from './offers/MembershipOfferListScreen'
import { MembershipDetailScreen } from './programs/MembershipDetailScreen'
import { MembershipProgramLandingScreen } from './programs/MembershipProgramLandingScreen'
import { MembershipAdminMyPermissionListScreen } from './staff/MembershipAdminMyPermissionListScreen'
import { MembershipAdminRedeemOfferScreen } from './staff/MembershipAdminRedeemOfferScreen'
import { MembershipAdminRedeemedOfferListScreen, MembershipAdminScreen } from './staff/MembershipAdminScreen'

/** The guest's own cards, in the profile tab. */
export const membershipScreens: RouteTable = {
  MembershipActivate: { screen: MembershipActivateScreen, path: 'membership/activate/:id' },
  MembershipApplications: { screen: MembershipApplicationListScreen, path: 'membership/applications' },
  MembershipApplicationDetails: {
    screen: MembershipApplicationScreen,
    path: 'membership/applicationDetails/:id',
  },
  MembershipList: { screen: MembershipListScreen, path: 'membership/list' },
  MembershipOffersRedeemed: {
    screen: MembershipOffersRedeemedListScreen,
    path: 'membership/offers-redeemed',
  },
  MembershipDetail: { screen: MembershipDetailScreen, path: 'membership/detail/:id' },
  MembershipLanding: { screen: MembershipProgramLandingScreen, path: 'membership/:id' },
}

/** What staff do with the cards of guests, in the profile tab. */
export const membershipAdminScreens: RouteTable = {
  MembershipAdmin: { screen: MembershipAdminScreen, path: 'membership-admin' },
  MembershipAdminRedeemOffer: {
    screen: MembershipAdminRedeemOfferScreen,
    path: 'membership-admin-redeem-offer',
  },
  MembershipAdminOfflineActivation: {
    screen: MembershipActivateScreen,
    path: 'membership-admin-offline-activation',
  },
  MembershipAdminRedeemedOfferList: {
    screen: MembershipAdminRedeemedOfferListScreen,
    path: 'membership-admin-redeemed-offer-list',
  },
  MembershipAdminMyPermissionList: {
    screen: MembershipAdminMyPermissionListScreen,
    path: 'membership-admin-my-permission-list',
  },
}

/** In the explore tab, where offers are browsed like all other content. */
export const membershipOfferScreens: RouteTable = {
  MembershipOffersList: { screen: MembershipOfferListScreen, path: 'membership/offers' },
  MembershipOffer: { screen: MembershipOfferDetailScreen, path: 'membership/offer/:id' },
}
