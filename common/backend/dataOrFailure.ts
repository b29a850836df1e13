import { ApolloError } from '@apollo/client'
import { type Errors, type Data as Parts, withoutGaps } from './withoutGaps'

/** Variables may be left out only where the operation needs none. */
export type WithVariables<Options, Variables> = Omit<Options, 'variables'> &
  (Record<string, never> extends Variables ? { variables?: Variables } : { variables: Variables })

/** The backend was reached and said no. */
export class Refusal extends Error {}

/** The backend tells in the guest's language what it has against their details. */
export const wordsOfRefusalOr = (text: string) => (failure: unknown) =>
  failure instanceof Refusal ? failure.message : text

interface Answer<Data> {
  data?: Data | null
  errors?: Errors
}

/** What errors name that come with the data stays as it was `known`. */
export async function dataOrFailure<Data>(request: Promise<Answer<Data>>, known?: Parts): Promise<Data> {
  const { data, errors } = await request.catch(error => {
    const [graphQLError] = error instanceof ApolloError ? error.graphQLErrors : []
    // What broke inside the backend has no words for guests, and a part that its answer lacks refuses nothing.
    const isRefusal =
      graphQLError &&
      graphQLError.extensions?.code !== 'INTERNAL_SERVER_ERROR' &&
      (graphQLError.path ?? []).length < 2
    throw isRefusal ? new Refusal(graphQLError.message) : error
  })
  // An answer of nothing but errors does not say that there is nothing.
  if (!data || (errors?.length && isNothing(data))) throw new Error('Unexpected server response')
  return withoutGaps(data as Parts, known, errors ?? []) as Data
}

/** Null, or a record of nulls, such as `{ product: null }` where only the product's title has failed. */
const isNothing = (part: unknown): boolean =>
  part === null ||
  (typeof part === 'object' &&
    !Array.isArray(part) &&
    Object.entries(part).every(([name, value]) => name === '__typename' || isNothing(value)))
