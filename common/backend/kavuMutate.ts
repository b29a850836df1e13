import type { ApolloClient, MutationOptions, OperationVariables } from '@apollo/client'
import { dataOrFailure, type WithVariables } from './dataOrFailure'
import { kavuBackendApollo } from './kavuBackendApollo'

export const createApolloMutationFunction =
  (client: ApolloClient<unknown>) =>
  <Data, Variables extends OperationVariables>(
    options: WithVariables<MutationOptions<Data, Variables>, Variables>,
  ) =>
    dataOrFailure(client.mutate<Data, Variables>(options))

/** Sends a change to the backend and gives the answer's data. Fails with the first error's message. */
export const kavuMutate = createApolloMutationFunction(kavuBackendApollo)
