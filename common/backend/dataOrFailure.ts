import { ApolloError } from '@apollo/client'

/** Variables may be left out only where the operation needs none. */
export type WithVariables<Options, Variables> = Omit<Options, 'variables'> &
  (Record<string, never> extends Variables ? { variables?: Variables } : { variables: Variables })

export async function dataOrFailure<Data>(answer: Promise<{ data?: Data | null }>): Promise<Data> {
  const { data } = await answer.catch(error => {
    const [graphQLError] = error instanceof ApolloError ? error.graphQLErrors : []
    throw graphQLError ? new Error(graphQLError.message) : error
  })
  if (!data) throw new Error('Unexpected server response')
  return data
}
