import { createGraphqlService } from './graphql/graphqlService'
import type { Service } from './Service'

/** By the first part of their path. */
export const createServices = (): Record<string, Service> => ({
  graphql: createGraphqlService(),
})
