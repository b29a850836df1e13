import { PerUser } from '../PerUser'

/** Ids of explore records, in the order in which the guest added them. */
export const seedFavorites = () => new PerUser<string[]>(() => [])
