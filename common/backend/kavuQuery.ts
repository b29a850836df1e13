import type { ApolloClient, OperationVariables, QueryOptions } from '@apollo/client'
import { dataOrFailure, type WithVariables } from './dataOrFailure'
import { kavuBackendApollo } from './kavuBackendApollo'

export const createApolloQueryFunction =
  (client: ApolloClient<unknown>) =>
  <Data, Variables extends OperationVariables>(
    options: WithVariables<QueryOptions<Variables, Data>, Variables>,
    known?: { [Part in keyof Data]?: unknown },
  ) =>
    dataOrFailure(client.query<Data, Variables>({ fetchPolicy: 'no-cache', ...options }), known)

/**
 * Asks the backend and gives the answer's data. Fails when none came, but not over errors that come with some: what they
 * name stays as it was `known`.
 */
export const kavuQuery = createApolloQueryFunction(kavuBackendApollo)
