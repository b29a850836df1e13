import { seedAccounts } from './accounts/seedAccounts'
import { seedExplore } from './explore/seedExplore'
import { seedFavorites } from './favorites/seedFavorites'
import { seedInterests } from './interests/seedInterests'
import { seedMemberships } from './memberships/seedMemberships'
import { seedShop } from './shop/seedShop'

/** Everything that the backend keeps, by domain. Dates are relative to the moment of seeding. */
export const seedData = () => ({
  accounts: seedAccounts(),
  explore: seedExplore(),
  favorites: seedFavorites(),
  interests: seedInterests(),
  memberships: seedMemberships(),
  shop: seedShop(),
})

export type Data = ReturnType<typeof seedData>
