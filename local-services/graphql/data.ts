import { seedAccounts } from './accounts/seedAccounts'

/** Everything that the backend keeps, by domain. Dates are relative to the moment of seeding. */
export const seedData = () => ({
  accounts: seedAccounts(),
})

export type Data = ReturnType<typeof seedData>
