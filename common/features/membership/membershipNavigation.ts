import type { RouteTable } from 'common/core/navigation/RouteTable'

/** The guest's own cards, in the profile tab. */
export const membershipScreens: RouteTable = {}

/** What staff do with the cards of guests, in the profile tab. */
export const membershipAdminScreens: RouteTable = {}

/** In the explore tab, where offers are browsed like all other content. */
export const membershipOfferScreens: RouteTable = {}
