import type { Resolvers } from '../Context'

export const accountResolvers: Resolvers = {}
