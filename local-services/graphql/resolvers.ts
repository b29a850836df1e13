import { accountResolvers } from './accounts/accountResolvers'
import { exploreResolvers } from './explore/exploreResolvers'
import { favoriteResolvers } from './favorites/favoriteResolvers'
import { feedResolvers } from './feed/feedResolvers'
import { interestResolvers } from './interests/interestResolvers'
import { liveResolvers } from './live/liveResolvers'
import { membershipResolvers } from './memberships/membershipResolvers'
import { staffResolvers } from './memberships/staffResolvers'
import { customerResolvers } from './shop/customerResolvers'
import { productResolvers } from './shop/productResolvers'

/** By domain. Fields without a resolver are read from the data as they stand there. */
export const resolvers = [
  accountResolvers,
  exploreResolvers,
  favoriteResolvers,
  feedResolvers,
  interestResolvers,
  liveResolvers,
  membershipResolvers,
  staffResolvers,
  productResolvers,
  customerResolvers,
]
