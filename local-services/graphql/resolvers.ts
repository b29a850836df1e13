import { accountResolvers } from './accounts/accountResolvers'

/** By domain. Fields without a resolver are read from the data as they stand there. */
export const resolvers = [accountResolvers]
