import { ApolloError, type QueryResult } from '@apollo/client'
import { ApolloComponentContainer } from './ApolloComponentContainer'

const error = new ApolloError({ errorMessage: 'offline' })

test.each<[string, Partial<QueryResult<string>>, string | undefined]>([
  ['the first load', { loading: true }, 'loading'],
  ['an answer', { data: 'known' }, 'known'],
  ['an answer that is being renewed', { data: 'known', loading: true }, 'known'],
  ['a failure after an answer', { data: 'known', error }, 'known'],
  ['a first failure', { error }, 'offline'],
  ['an answer without data', {}, undefined],
])('%s', (_name, queryResult, shown) => {
  const view = ApolloComponentContainer({
    queryResult: { loading: false, ...queryResult } as QueryResult<string>,
    renderContent: data => data,
    renderError: ({ message }) => message,
    renderLoadingPlaceholder: () => 'loading',
  })
  expect(view).toBe(shown)
})
