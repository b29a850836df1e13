import { ApolloError } from '@apollo/client'

/** Variables may be left out only where the operation needs none. */
export type WithVariables<Options, Variables> = Omit<Options, 'variables'> &
  (Record<string, never> extends Variables ? { variables?: Variables } : { variables: Variables })

/** The backend was reached and said no. */
export class Refusal extends Error {}

/** The backend tells in the guest's language what it has against their details. */
export const wordsOfRefusalOr = (text: string) => (failure: unknown) =>
  failure instanceof Refusal ? failure.message : text

export async function dataOrFailure<Data>(answer: Promise<{ data?: Data | null }>): Promise<Data> {
  const { data } = await answer.catch(error => {
    const [graphQLError] = error instanceof ApolloError ? error.graphQLErrors : []
    // What broke inside the backend has no words for guests.
    const isRefusal = graphQLError && graphQLError.extensions?.code !== 'INTERNAL_SERVER_ERROR'
    throw isRefusal ? new Refusal(graphQLError.message) : error
  })
  if (!data) throw new Error('Unexpected server response')
  return data
}
